/*
 * Puts a set of upload rules to the player in a dialog and reports the outcome through onAccept or
 * onDecline. The constructor picks the picture or video texts, strips the template down to one of
 * two layouts and opens the overlay. One by one, a yes moves #current on to the next rule until
 * the last one accepts; all at once, the first yes accepts. Both ways end in #agree, while a no
 * leaves the quiz where it is.
 */
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { RoomForWords } from '../../framework/dialogs/RoomForWords.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { showHeader } from './showRichText.ts';
import { PICTURE_RULES, type UploadRule, VIDEO_RULES } from './uploadRules.ts';

export const getUploadQuizTemplate$ = template('.upload-quiz');

export type UploadKind = 'one by one' | 'all at once';

const READ_MORE = 1731;

/** Asks whether a picture or video may be shown, before it is sent. Whoever closes it sends nothing. */
export class UploadQuiz {
  readonly #texts;
  readonly #onAccept: () => void;
  readonly #$quiz = getUploadQuizTemplate$();
  readonly #overlay: CenteredOverlay;
  /** The rule that is asked for; undefined when all are, or when everything has been said. */
  #current: number | undefined;
  #isAccepted = false;

  constructor(kind: UploadKind, isVideo: boolean, onAccept: () => void, onDecline?: () => void) {
    this.#texts = isVideo ? VIDEO_RULES : PICTURE_RULES;
    this.#onAccept = onAccept;
    showHeader(part(this.#$quiz, '.upload-quiz-header'), this.#texts.header);
    // Both ways of asking run before #overlay is assigned, so they may only touch the texts and
    // the template.
    if (kind === 'one by one') this.#askOneByOne();
    else this.#askAllAtOnce();

    const around = LayoutTarget.w320.isActive() ? 187 : 290;
    const room = new RoomForWords(part(this.#$quiz, '.upload-quiz-content'), around);
    this.#overlay = new CenteredOverlay(this.#$quiz, DimmingMode.ALL, {
      closesOnBack: true,
      onClose: () => {
        room.end();
        // The quiz also closes after a yes; without this check an accepted upload would be
        // reported as declined too.
        if (!this.#isAccepted) onDecline?.();
      },
    });
    room.fit();
    part(this.#$quiz, '.close').on('click', () => this.#overlay.closeAllAboveIncludingThis());
    part(this.#$quiz, '.upload-quiz-no').on('click', () => this.#decline());
    part(this.#$quiz, '.upload-quiz-yes').on('click', () => this.#agree());
    this.#overlay.open();
  }

  #askOneByOne(): void {
    part(this.#$quiz, '.upload-quiz-all').remove();
    part(this.#$quiz, '.upload-quiz-question').text(Lumt.get(this.#texts.question));
    const $icons = part(this.#$quiz, '.upload-quiz-icons');
    for (const rule of this.#texts.rules) $icons.append($new('li').append(pictureOf(rule)));
    this.#showRule(0);
  }

  #askAllAtOnce(): void {
    part(this.#$quiz, '.upload-quiz-one').remove();
    part(this.#$quiz, '.upload-quiz-question').text(Lumt.get(this.#texts.questionForAll));
    const $list = part(this.#$quiz, '.upload-quiz-all');
    for (const rule of this.#texts.rules) {
      const $row = $new('button', 'upload-quiz-row');
      $row.append(pictureOf(rule)).append($new('b', 'mediumText boldText', Lumt.get(rule.title)));
      $row.append($new('span', 'link', Lumt.get(READ_MORE)));
      // Reading a rule is no answer: #current and #isAccepted stay as they are.
      $row.on('click', () => {
        const words = Lumt.get(rule.words).replaceAll('<br>', '');
        showAlertUsingSimpleTextOverlay(words, rule.title, 1056);
      });
      $list.append($new('li').append($row));
    }
  }

  #showRule(index: number): void {
    const rule = this.#texts.rules[index];
    if (!rule) return;
    this.#current = index;
    part(this.#$quiz, '.upload-quiz-icons')
      .children()
      .each((icon, i) => {
        if (i === index) icon.setAttribute('aria-current', 'step');
        else icon.removeAttribute('aria-current');
      });
    part(this.#$quiz, '.upload-quiz-rule h3').text(Lumt.get(rule.title));
    insertInertMarkup(part(this.#$quiz, '.upload-quiz-rule p'), Lumt.get(rule.words));
  }

  #agree(): void {
    if (this.#isAccepted) return; // it is on its way out
    // With five rules the last index is 4: a yes at 0 to 3 shows the next rule, a yes at 4 falls
    // through and accepts. All at once leaves #current undefined, so the first yes gets there.
    if (this.#current !== undefined && this.#current < this.#texts.rules.length - 1) {
      this.#showRule(this.#current + 1);
      return;
    }
    // Set before the closing, because onClose reads it to skip onDecline, and before onAccept, so
    // that a further press returns at the top.
    this.#isAccepted = true;
    this.#onAccept();
    this.#overlay.closeAllAboveIncludingThis();
  }

  /**
   * Explains why the upload can't go ahead but doesn't close the quiz: #current stays, so the same
   * rule can still be agreed to, and onDecline waits for the closing.
   */
  #decline(): void {
    showAlertUsingSimpleTextOverlay(this.#texts.declined, this.#texts.header, 1056);
  }
}

/**
 * Being a const below the class, it is set only once the module has run; that is early enough, as
 * it is first called when a quiz is built.
 */
const pictureOf = ({ icon }: UploadRule): ElementSet =>
  $new('span', 'upload-quiz-patch').append($new('i', `icon icon-${icon}`));
