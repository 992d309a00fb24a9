import type { EmojiTabs } from '../../../contract/codes/chat.ts';
import { type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { HORIZONTAL } from '../../framework/lists/axis.ts';
import { MouseDrag } from '../../framework/lists/MouseDrag.ts';
import { ScrollBar } from '../../framework/lists/ScrollBar.ts';
import { ScrollMotion } from '../../framework/lists/ScrollMotion.ts';
import { Viewport } from '../../framework/lists/Viewport.ts';
import { WheelSteps } from '../../framework/lists/WheelSteps.ts';
import { Emojis } from './Emojis.ts';

/** How many emoji further each arrow key goes: they stand three in a column. */
const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, ArrowLeft: -3, ArrowRight: 3 };

/** The emoji of one tab, which scroll sideways: by finger, with a mouse in any way, or with the arrow keys. */
export class EmojiArea {
  readonly #$area: ElementSet;
  readonly #scrollBar: ScrollBar | undefined;
  #$tab: ElementSet | undefined;

  constructor($area: ElementSet, onEmoji: (emoji: string) => void) {
    this.#$area = $area;
    $area.on('click', '.emojiIcon', (_event, target) => onEmoji(target.textContent));
    $area.on('keydown', '.emojiIcon', (event, target) => this.#onKey(event as KeyboardEvent, target));
    const area = $area.get();
    if (!area || BrowserSupport.get().hasTouch()) return;
    const view = new Viewport(area, HORIZONTAL);
    this.#scrollBar = new ScrollBar(area, HORIZONTAL);
    new MouseDrag(view);
    new WheelSteps(view, new ScrollMotion(view, () => undefined));
  }

  show(tab: EmojiTabs): void {
    this.#$tab?.remove();
    this.#$tab = Emojis.get().getTab(tab);
    this.#$area.append(this.#$tab);
    this.#$area.get()?.scrollTo({ left: 0 });
    this.#scrollBar?.refresh();
  }

  #onKey(event: KeyboardEvent, emoji: HTMLElement): void {
    const step = STEPS[event.key];
    const all = this.#$tab?.find('.emojiIcon').elements ?? [];
    const next = step && all[all.indexOf(emoji) + step];
    if (!next) return;
    event.preventDefault(); // the area would scroll by itself
    emoji.tabIndex = -1;
    next.tabIndex = 0;
    next.focus();
  }
}
