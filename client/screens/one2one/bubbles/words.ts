import { $new } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { Bubble, BubbleKind } from './Bubble.ts';

const WITHHELD_LUMT = 2095;

export const words: BubbleKind = {
  fill(bubble) {
    if (bubble.message.isHiddenAutoTimeout()) {
      bubble.add($new('div', 'one2one-chatMsg-textArea', Lumt.get(WITHHELD_LUMT)));
    } else bubble.addWords();
    bubble.addLinkButton();
  },
};

/** News that the server has written, with or without a button of its own. */
export const news: BubbleKind = { ...words, cloth: 'bubble-news' };

/** Kinds that say nothing here. */
export const nothing: BubbleKind = { hasNoFoot: true, fill: (_bubble: Bubble) => undefined };
