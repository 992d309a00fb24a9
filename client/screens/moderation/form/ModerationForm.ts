/*
 * Shows the form in which a moderator composes a letter to a player, sends it over the pipe and
 * lists the earlier notes. The two lists drive the rest: each change rewrites its part of the
 * letter and decides whether the send button is there. After a success the form returns to the
 * state in which nothing is chosen, and the history is fetched again. After a refusal choices and
 * words stay, so that the moderator can try once more.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { AccountThumbnailView } from '../../../players/accounts/AccountThumbnailView.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { ModerationNote } from './ModerationNote.ts';
import { reasons } from './reasons.ts';
import { steps } from './steps.ts';

export const getModerationTemplate$ = template('.moderation');

/** Nothing is chosen. */
const NONE = '0';
const SIGNATURE = 1246;

/** The letter to a player who was unkind: a step and a reason, the words to change, and what was there before. */
export class ModerationForm {
  readonly #accountId: number;
  readonly #$form = getModerationTemplate$();
  readonly #$step = part(this.#$form, '.moderation-step');
  readonly #$reason = part(this.#$form, '.moderation-reason');
  readonly #$words = part(this.#$form, '.moderation-words');
  readonly #overlay: CenteredOverlay;
  #isSending = false;

  constructor(accountId: number) {
    this.#accountId = accountId;
    // Values start at 1 because 0 means that nothing is chosen: the first step has value 1 and
    // place 0.
    fill(
      this.#$step,
      1371,
      steps.map(({ title }, place) => [place + 1, title]),
    );
    // The value of a reason is the id of its words, so `#showReason` needs no look into the list.
    fill(
      this.#$reason,
      1372,
      reasons.map(([title, words]) => [words, title]),
    );
    this.#$step.on('change', () => this.#showStep());
    this.#$reason.on('change', () => this.#showReason());
    // Must come after the lists are filled, since it selects the option for `NONE`.
    this.#reset();
    part(this.#$form, '.moderation-send').on('click', () => this.#send());

    const drummel = new AccountThumbnailView(RealmUtil.get().getPoliceAccountId(), '', false, true);
    part(this.#$form, '.moderation-drummel').append(drummel.getThumbnail$());
    // The thumbnail lives as long as the overlay and is closed with it.
    this.#overlay = new CenteredOverlay(this.#$form, DimmingMode.ALL, { onClose: () => drummel.closeView() });
    part(this.#$form, '.close').on('click', () => this.#overlay.closeAllAboveIncludingThis());
  }

  open(): void {
    AccountDataStore.get().getAccount(this.#accountId, (account) => {
      if (!account) return;
      // A function as the replacement puts the name in literally. In a plain string, signs such as
      // $& would be read as patterns.
      const title = Lumt.get(1373).replace('$AVATAR$', () => account.getNameFiltered());
      part(this.#$form, '.moderation-player').html(formatHeaderText(title) ?? '');
    });
    this.#overlay.open();
    this.#showHistory();
  }

  #showHistory(): void {
    const $history = part(this.#$form, '.moderation-history');
    pavrin
      .getGlobalPage()
      .pipeRequest('moderation.get.history', { accountId: this.#accountId }, (_handle, { notes }) => {
        // Each answer replaces the whole list, so fetching again after a letter doesn't double the
        // notes.
        $history.empty();
        for (const note of notes) $history.append($new('div').html(new ModerationNote(note).toHtmlString()));
      });
  }

  #reset(): void {
    this.#$step.val(NONE);
    this.#$reason.val(NONE);
    // Setting a value from code fires no change event, so both parts are brought up to date by
    // hand.
    this.#showStep();
    this.#showReason();
  }

  #chosenStep() {
    // Value '2' gives place 1, the second step. `NONE` gives place -1, where an array has nothing,
    // so the result is undefined.
    return steps[Number(this.#$step.val()) - 1];
  }

  /** The letter begins and ends as its kind does. */
  #showStep(): void {
    const step = this.#chosenStep();
    part(this.#$form, '.moderation-header').text(step ? Lumt.get(step.header) : '');
    part(this.#$form, '.moderation-footer').text(step ? endingOf(step.footer) : '');
    this.#showSend();
  }

  #showReason(): void {
    const reason = Number(this.#$reason.val()) as TextId;
    // Another reason overwrites whatever the moderator has typed; a change of the step leaves the
    // words alone.
    this.#$words.val(reason ? Lumt.get(reason) : '');
    this.#showSend();
  }

  #showSend(): void {
    // Both lists must have a choice, but the letter counts as empty by the step alone, as header
    // and footer hang on that.
    const isReady = this.#$step.val() !== NONE && this.#$reason.val() !== NONE;
    part(this.#$form, '.moderation-send').attr('hidden', isReady ? null : '');
    part(this.#$form, '.moderation-letter').toggleClass('isEmpty', this.#$step.val() === NONE);
  }

  #send(): void {
    const step = this.#chosenStep();
    // The button stays in sight while a letter is under way, so a second click must be stopped
    // here. Both answers below lift the lock again.
    if (this.#isSending || !step) return;
    this.#isSending = true;
    // Only the words in the middle are the moderator's to change; header and ending are taken
    // afresh from the step.
    pavrin.getGlobalPage().pipeRequest(
      'moderation.punish.submit',
      {
        accountId: this.#accountId,
        type: step.type,
        timeoutLength: step.timeoutLength,
        reasonText: `${this.#$words.val()}\n\n${endingOf(step.footer)}`,
        reasonHeader: Lumt.get(step.header),
      },
      () => {
        this.#isSending = false;
        this.#showHistory();
        this.#reset();
        showAlert(Lumt.get(1381));
      },
      (_handle, refusal) => {
        this.#isSending = false;
        tellRefusal(refusal);
      },
    );
  }
}

/**
 * For footer 1244 this is text 1244, an empty line, and the signature, text 1246. The form shows
 * the same ending that is sent.
 */
const endingOf = (footer: TextId): string => `${Lumt.get(footer)}\n\n${Lumt.get(SIGNATURE)}`;

/**
 * Puts the entry for no choice first, with `NONE` as its value.
 */
function fill($list: ElementSet, none: TextId, choices: (readonly [value: number, label: TextId])[]): void {
  for (const [value, label] of [[NONE, none] as const, ...choices]) {
    $list.append($new('option', '', Lumt.get(label)).attr('value', value));
  }
}
