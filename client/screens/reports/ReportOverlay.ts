/*
 * Lets a player report something that another has written or shown. `open` shows the overlay and
 * asks the server whether a report is allowed; the answer sets the class that decides what the
 * form shows. On submit the reason and the text are read from the form and sent together with the
 * content. The overlay closes when the report is accepted, while a refusal leaves it open for
 * another try. The layout decides both the kind of overlay and the way reasons are offered.
 */
import type { UserReportType } from '../../../contract/codes/accounts.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { REPORT_REASONS, type ReportedContent } from '../../../contract/reports.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { FullScreenMobileOverlay } from '../../framework/overlays/FullScreenMobileOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { expandTextArea } from '../../framework/util/expandTextArea.ts';
import { Emojis } from '../keyboard/Emojis.ts';

export const getReportTemplate$ = template('.report');

const MOST_ROWS = 4;

/** Asks what is wrong with something that another player has written or shown, and tells the moderators. */
export class ReportOverlay {
  readonly #content: ReportedContent;
  readonly #contentSubId: number | null | undefined;
  readonly #$form = getReportTemplate$();
  readonly #overlay: CenteredOverlay | FullScreenMobileOverlay;
  /**
   * True from sending until a refusal; after a success it stays true, so the closing form can't
   * send a second report.
   */
  #isSending = false;

  constructor(content: ReportedContent, contentSubId: number | null | undefined, onClose: () => void) {
    this.#content = content;
    this.#contentSubId = contentSubId;
    this.#addReasons();
    this.#overlay = LayoutTarget.w320.isActive()
      ? new FullScreenMobileOverlay(this.#$form, { onClose })
      : new CenteredOverlay(this.#$form, DimmingMode.ALL, { onClose });
    part(this.#$form, '.close').on('click', () => this.#close());
    part(this.#$form, '.report-textfield').on('input', (_event, field) => onWriting(field as HTMLTextAreaElement));
    this.#$form.on('submit', (event) => {
      event.preventDefault();
      this.#submit();
    });
  }

  /** Opens at once; the form appears when the server has said that there is no report yet. */
  open(): void {
    this.#overlay.open();
    pavrin.getGlobalPage().pipeRequest(
      'userreport.allow',
      this.#content,
      (_handle, { allowReport }) => {
        // The form counts as busy until this answer, whichever it is.
        this.#$form.attr('aria-busy', null).addClass(allowReport ? 'isAllowed' : 'isReported');
      },
      (_handle, error) => {
        // Without an answer on whether a report is allowed the form is of no use, so it closes
        // before the refusal is told.
        this.#close();
        tellRefusal(error);
      },
    );
  }

  /** Phones choose from a list of their own, which is easier to reach than six boxes. */
  #addReasons(): void {
    const $reasons = part(this.#$form, '.report-reasons').attr('aria-label', Lumt.get(1250));
    if (LayoutTarget.w320.isActive()) {
      const $list = $new('select', 'report-dropdown field').attr('aria-label', Lumt.get(1250));
      // Its empty value becomes 0 in `#submit`, the same as no choice.
      $list.append($new('option', '', Lumt.get(1250)).attr('value', ''));
      for (const [reason, lumt] of REPORT_REASONS)
        $list.append($new('option', '', Lumt.get(lumt)).attr('value', reason));
      // Carries the same name as the radio buttons, so `#submit` reads either kind in the same
      // way.
      $reasons.append($list.attr('name', 'reason'));
      return;
    }
    for (const [reason, lumt] of REPORT_REASONS) $reasons.append(choice(reason, Lumt.get(lumt)));
  }

  #submit(): void {
    if (this.#isSending) return;
    const answers = new FormData(this.#$form.get() as HTMLFormElement);
    // With no radio button chosen `get` gives null, and `Number(null)` is 0, so a reason must have
    // a number other than 0.
    const reason = Number(answers.get('reason'));
    if (!reason) {
      showAlertUsingSimpleTextOverlay(1094);
      return;
    }
    this.#isSending = true;
    // The sub id is tested by type, so 0 is sent, while null and undefined are left out.
    const report = {
      ...this.#content,
      reportTypeId: reason as UserReportType,
      reportText: part(this.#$form, '.report-textfield').val(),
      ...(typeof this.#contentSubId === 'number' && { contentSubId: this.#contentSubId }),
    };
    pavrin.getGlobalPage().pipeRequest(
      'userreport.submit',
      report,
      () => {
        this.#close();
        showAlertUsingSimpleTextOverlay(1095);
      },
      (_handle, error) => {
        this.#isSending = false;
        tellRefusal(error);
      },
    );
  }

  #close(): void {
    // Closes this overlay and leaves others open; without a handle nothing happens.
    this.#overlay.getHdl()?.closeOnlyThis();
  }
}

/** Smileys become emoji, with the caret right behind them, and the field grows. */
function onWriting(field: HTMLTextAreaElement): void {
  const withEmoji = (words: string) => Emojis.get().replaceSmileysWithEmoticons(words);
  const words = withEmoji(field.value);
  // Written back only after a change, because assigning the value would otherwise move the caret
  // with each key.
  if (words !== field.value) {
    // Converts the text before the caret by itself to learn its new length. If `:-)` turns into an
    // emoji of two code units, a caret at 3 goes to 2.
    const caret = withEmoji(field.value.slice(0, field.selectionEnd)).length;
    field.value = words;
    field.setSelectionRange(caret, caret);
  }
  expandTextArea(field, MOST_ROWS);
}

/**
 * The shared name makes the browser keep at most one reason chosen.
 */
const choice = (reason: UserReportType, words: string): ElementSet =>
  $new('label', 'report-checkbox choice-label mediumText', words).prepend(
    $new('input', 'choice').attr('type', 'radio').attr('name', 'reason').attr('value', reason),
  );
