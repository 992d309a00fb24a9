/*
 * Opens the dialogs about rules and help, and puts its single instance into the `rules` slot,
 * through which other screens can reach it. Short and full rules each keep a flag from opening to
 * closing, so a second call meanwhile does nothing. The help text and the upload quiz have no such
 * flag: each call opens another.
 */
import { startTimeout, stopTimer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { TextDialog } from './TextDialog.ts';
import { type UploadKind, UploadQuiz } from './UploadQuiz.ts';
import { rules } from './slot.ts';

/** Whoever has the full rules open for so long has read them, in ms. */
const READING_TIME = 30_000;

/** The rules in two lengths, the help text, and the questions before an upload. */
export class RulesOverlayController {
  static #instance: RulesOverlayController | undefined;

  #isShortOpen = false;
  #isFullOpen = false;

  static init(onSuccess?: () => void): void {
    rules.current = RulesOverlayController.get();
    onSuccess?.();
  }

  static get(): RulesOverlayController {
    RulesOverlayController.#instance ??= new RulesOverlayController();
    return RulesOverlayController.#instance;
  }

  openShort(): void {
    if (this.#isShortOpen) return;
    this.#isShortOpen = true;
    new TextDialog({
      header: 1271,
      words: 1272,
      onMore: () => this.openFull(),
      onClose: () => {
        this.#isShortOpen = false;
      },
    });
  }

  openFull(): void {
    if (this.#isFullOpen) return;
    this.#isFullOpen = true;
    const page = pavrin.getGlobalPage();
    // Closing the dialog before the time is up stops this timer, and no request goes out. Opening
    // it again starts the 30 seconds anew.
    const reading = startTimeout(() => page.pipeRequest('rules.full.seen', {}), READING_TIME, page);
    new TextDialog({
      header: 1271,
      words: 1273,
      isLong: true,
      // The only place that clears the flag: without it, the full rules could not be opened a
      // second time.
      onClose: () => {
        stopTimer(reading);
        this.#isFullOpen = false;
      },
    });
  }

  openSupport(): void {
    new TextDialog({ header: 1489, words: 1490 });
  }

  openUploadQuiz(kind: UploadKind, isVideo: boolean, onAccept: () => void, onDecline?: () => void): void {
    new UploadQuiz(kind, isVideo, onAccept, onDecline);
  }
}
