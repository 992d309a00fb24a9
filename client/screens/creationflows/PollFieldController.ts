import { PollType } from '../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import type { EmojiInput } from '../keyboard/EmojiInput.ts';
import { partHeader } from './partHeader.ts';
import { PictureOption } from './PictureOption.ts';
import type { PollOption } from './PollOption.ts';
import { WordOption } from './WordOption.ts';

/** The answers that have been given: words, or the numbers of pictures and looks as JSON text. */
export interface Poll {
  pollType: PollType;
  pollOptions: (string | number)[];
}

const FEWEST_OPTIONS = 2;
const MOST_OPTIONS = 6;

/** The part of a composer that makes a poll: its answers are words or pictures, and the words of the post its question. */
export class PollFieldController {
  readonly #onChange: () => void;
  readonly #$choices = $new('div', 'create-part-choices');
  readonly #$options = $new('div', 'poll-options');
  readonly #$more = $new('button', 'poll-option-more')
    .attr('aria-label', Lumt.get(2531))
    .append($new('i', 'glyph glyph-plus'));
  readonly #$element: ElementSet;
  #pollType: PollType = PollType.NOT_POLL;
  #options: PollOption[] = [];

  constructor(onChange: () => void, onClose: () => void) {
    this.#onChange = onChange;
    this.#$choices
      .append(this.#typeButton(PollType.MEDIA, 'pictures', 2606))
      .append(this.#typeButton(PollType.TEXT, 'friends', 2605));
    this.#$more.on('click', () => this.#addByHand());
    this.#$element = $new('div', 'create-part')
      .append(partHeader(2575, onClose))
      .append(this.#$choices)
      .append(this.#$options);
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** The answers that have been given, or nothing where it isn't even clear what they are made of. */
  getContent(): Poll | null {
    if (this.#pollType === PollType.NOT_POLL) return null;
    const pollOptions = this.#options.map((option) => option.getContent()).filter((content) => content !== '');
    return { pollType: this.#pollType, pollOptions };
  }

  /** A picture is still on its way. */
  isBusy(): boolean {
    return this.#options.some((option) => option.isBusy());
  }

  /** The answer that is written in this field, if it is one. */
  findInput(field: EventTarget | null): EmojiInput | undefined {
    for (const option of this.#options) if (option instanceof WordOption && option.isField(field)) return option.emojis;
    return undefined;
  }

  autoLoad(poll: Poll | null): void {
    if (poll && poll.pollType !== PollType.NOT_POLL) this.#begin(poll.pollType, poll.pollOptions);
  }

  /** Back to the choice between words and pictures. */
  clear(): void {
    for (const option of this.#options.splice(0)) option.destroy();
    this.#pollType = PollType.NOT_POLL;
    this.#$options.empty();
    this.#$choices.removeClass('hidden');
  }

  destroy(): void {
    this.clear();
    this.#$element.remove();
  }

  #typeButton(pollType: PollType, icon: string, label: TextId): ElementSet {
    return $new('button', `button button-quiet button-tall poll-type-${icon}`)
      .append($new('i', `icon icon-${icon}`))
      .append($new('span', '', Lumt.get(label)))
      .on('click', () => {
        this.#begin(pollType);
        this.#onChange();
      });
  }

  #begin(pollType: PollType, saved: (string | number)[] = []): void {
    this.clear();
    this.#pollType = pollType;
    this.#$choices.addClass('hidden');
    this.#$options.toggleClass('poll-options-pictures', pollType === PollType.MEDIA).append(this.#$more.show());
    for (let i = 0; i < Math.max(FEWEST_OPTIONS, saved.length); i++) this.#add(saved[i]);
  }

  #addByHand(): void {
    this.#add();
    this.#$more.get()?.scrollIntoView({ block: 'nearest' });
    this.#onChange();
  }

  #add(content?: string | number): void {
    if (this.#options.length >= MOST_OPTIONS) return;
    const Option = this.#pollType === PollType.TEXT ? WordOption : PictureOption;
    const option = new Option(content, () => {
      this.#number();
      this.#onChange();
    });
    this.#options.push(option);
    this.#$more.before(option.$element);
    if (this.#options.length === MOST_OPTIONS) this.#$more.hide();
    this.#number();
  }

  /** Only answers that have been given are counted. */
  #number(): void {
    let number = 0;
    for (const option of this.#options) option.setNumber(option.getContent() === '' ? undefined : ++number);
  }
}
