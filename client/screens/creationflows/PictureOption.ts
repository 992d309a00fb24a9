/*
 * A press on the place opens a chooser, and what it delivers is kept, painted and reported through
 * `onChange`. One chooser at a time belongs to an answer, and the answer is busy for as long as
 * that chooser is. When the dialog closes early, the chooser's sign covers the place while the
 * former content stays in force until something new arrives.
 */
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { paintAnswer } from './paintAnswer.ts';
import type { PollOption } from './PollOption.ts';
import { PollMediaFlowController } from './PollMediaFlowController.ts';

/** An answer that is a picture or a look: an empty place first, which a press fills. */
export class PictureOption implements PollOption {
  readonly #onChange: () => void;
  readonly #$picture = $new('button', 'poll-picture').on('click', () => this.#choose());
  readonly #$number = $new('b', 'poll-picture-number');
  readonly #$delete = $new('button', 'button button-quiet poll-picture-delete')
    .attr('aria-label', Lumt.get(1015))
    .append($new('i', 'glyph glyph-trash'));
  readonly $element = $new('div', 'poll-picture-place').append(this.#$picture).append(this.#$number);
  #content: string | number = '';
  #chooser: PollMediaFlowController | undefined;

  constructor(content: string | number | undefined, onChange: () => void) {
    this.#onChange = onChange;
    this.$element.append(this.#$delete.on('click', () => this.#delete()));
    // `#show` and not `#take`: filling in saved content is no change to report.
    this.#show(content ?? '');
  }

  getContent(): string | number {
    return this.#content;
  }

  isBusy(): boolean {
    return this.#chooser?.isBusy() ?? false;
  }

  /**
   * Empty answers get no number: with the first and third of three filled, the third is called 2.
   */
  setNumber(number: number | undefined): void {
    this.#$number.text(number ?? '');
    this.#$picture.attr('aria-label', number === undefined ? Lumt.get(3298) : `${Lumt.get(3300)} ${number}`);
  }

  destroy(): void {
    this.#chooser?.destroy();
    this.$element.remove();
  }

  #choose(): void {
    if (this.#chooser) return; // its picture is still on its way, and shows that
    this.#chooser = new PollMediaFlowController({
      onChange: this.#onChange,
      onChosen: (content) => this.#take(content),
      onLeft: ($sign) => this.#$picture.empty().append($sign),
      // When a picture came, `onChosen` has run before this and replaced the sign, so none is
      // found. After a cancelled or failed upload the sign is still there, and the former content
      // is painted again.
      onEnd: () => {
        this.#chooser = undefined;
        if (this.#$picture.find('.sewing').length > 0) this.#show(this.#content); // nothing came
      },
    });
  }

  /** What is on its way to take its place goes, too. */
  #delete(): void {
    // The chooser goes first, so that it is no longer busy when `#take` reports the change.
    this.#chooser?.destroy();
    this.#take('');
  }

  #take(content: string | number): void {
    this.#show(content);
    this.#onChange();
  }

  /**
   * Compares with '' strictly, so the number 0 would count as content. Each call paints into a new
   * span, and anything still added to an earlier one stays out of sight.
   */
  #show(content: string | number): void {
    this.#content = content;
    const $inside: ElementSet = $new('span', 'poll-picture-content');
    this.#$picture.empty().append($inside);
    this.$element.toggleClass('empty', content === '');
    if (content === '') $inside.append($new('i', 'icon icon-addpicture'));
    else paintAnswer($inside, content);
  }
}
