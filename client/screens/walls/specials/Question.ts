/*
 * Builds a question from its record and sends the player's answer. The constructor fills the
 * template and picks by `a` one of three ways to answer, which put their controls into the answer
 * box. All three end in `#send`, which locks the buttons while the request is under way. Success
 * replaces the question with thanks, and a refusal unlocks it.
 */
import type { Special } from '../../../../contract/walls.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { getNextId } from '../../../framework/util/UiUtil.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { getFullsizeUrl } from '../../../players/image/imageUrls.ts';

export const getQuestionTemplate$ = template('.feedback-wrapper');

/**
 * Only the feedback kind of the special posts, so that `q`, `a`, `g` and `o` are typed.
 */
type Asked = Extract<Special, { t: 'feedback' }>;

/** Between the wall's upper edge and what the player answers, in px: the bar and some air. */
const BELOW_BAR = 150;
/** From the happiest face down, with its name for who cannot see it. */
const FACES = [
  [5, 6155],
  [4, 6156],
  [3, 6157],
  [2, 6158],
  [1, 6159],
] as const;

/** A question that Tesku asks between two posts: answered in words, with a face, or by choosing. */
export class Question {
  readonly #asked: Asked;
  readonly #$question = getQuestionTemplate$();
  readonly #$answer = part(this.#$question, '.answer-wrapper');
  readonly #$submit = part(this.#$question, '.feedback-submit');

  constructor(asked: Asked) {
    this.#asked = asked;
    // The question may hold markup, so it goes in as inert markup and not as plain text.
    insertInertMarkup(part(this.#$question, '.feedback-body'), asked.q);
    if (asked.g) part(this.#$question, '.feedback-media').append($new('img').attr('src', getFullsizeUrl(asked.g)));
    if (asked.a === 1) this.#askForWords();
    else if (asked.a === 2) this.#askForFace();
    else this.#askForOption();
  }

  getElement$(): ElementSet {
    return this.#$question;
  }

  #askForWords(): void {
    const $words = $new('textarea', 'field').attr('rows', 3).attr('placeholder', Lumt.get(3311));
    this.#$answer.append($words.attr('aria-label', Lumt.get(3311)));
    // `null` takes the attribute away and an empty string sets it: the button shows while there
    // are words and hides again when they are deleted.
    $words.on('input', () => this.#$submit.attr('hidden', $words.val() ? null : ''));
    // The phone's keyboard takes half of the screen.
    if (LayoutTarget.w320.isActive()) $words.on('focus', () => this.#scrollTo(this.#$answer));
    this.#$submit.on('click', () => {
      if ($words.val()) this.#send($words.val());
      else showAlert(Lumt.get(2308));
    });
  }

  #askForFace(): void {
    // A press on a face is the answer itself, so there is nothing left to submit.
    this.#$submit.remove();
    for (const [points, name] of FACES) {
      const $face = $new('button', `feedback-smiley s${points}`).attr('aria-label', Lumt.get(name));
      this.#$answer.append($face.on('click', () => this.#send(points)));
    }
  }

  #askForOption(): void {
    // Radio buttons with the same name form one group. A fresh name for each question keeps a
    // choice here from clearing one in another question.
    const name = `question-${getNextId()}`;
    // Shuffling works in place, so it gets a copy; the record keeps its order. The answer is
    // unaffected by the shuffle, as it is the option's own `i` and not its position.
    const options = [...(this.#asked.o ?? [])];
    Utils.shuffleArray(options);
    for (const { t, i } of options) {
      const $choice = $new('input', 'choice').attr('type', 'radio').attr('name', name).attr('value', i);
      const $words = $new('span');
      insertInertMarkup($words, t);
      this.#$answer.append($new('label', 'feedback-option choice-label').append($choice).append($words));
    }
    // The change event bubbles up from the radio buttons, so one listener on the box serves all
    // options.
    this.#$answer.on('change', () => this.#$submit.attr('hidden', null));
    this.#$submit.on('click', () => this.#send(Number(this.#$answer.find(':checked').val())));
  }

  /** Sends once, and offers it again only when it has not arrived. */
  #send(answer: string | number): void {
    // Looked up at the time of sending, so this takes in the faces as well as the submit button,
    // whichever are there.
    const $buttons = this.#$question.find('button').attr('disabled', '');
    pavrin.getPage().pipeRequest(
      'walls.feedback.submit',
      { id: this.#asked.id, a: answer },
      () => this.#thank(),
      (_handle, error) => {
        $buttons.attr('disabled', null);
        tellRefusal(error);
      },
    );
  }

  /**
   * Runs once the server has accepted the answer. The controls are removed for good, so the
   * question can't be answered again in this element.
   */
  #thank(): void {
    part(this.#$question, '.feedback-header').addClass('submitted').find('h2').text(Lumt.get(3306));
    part(this.#$question, '.feedback-media').empty();
    part(this.#$question, '.feedback-body').text(Lumt.get(3307));
    this.#$answer.remove();
    this.#$submit.remove();
    this.#scrollTo(this.#$question);
  }

  /**
   * Moves the wall so that the element's upper edge lies `BELOW_BAR` under the wall's. With the
   * wall at 50 and the element at 700, it scrolls by 700 - 50 - 150 = 500; an element at 120 gives
   * -80 and scrolls back. Outside a `.wall` nothing happens.
   */
  #scrollTo($element: ElementSet): void {
    const list = this.#$question.closest('.wall').get();
    const top = $element.get()?.getBoundingClientRect().top ?? 0;
    if (list) list.scrollTop += top - list.getBoundingClientRect().top - BELOW_BAR;
  }
}
