/*
 * Draws the things that players send each other: creatures and gifts. A creature is a bare
 * picture, while a gift has a heading that depends on who looks at it and whether it was opened.
 * Opening changes the message, and the heading is then drawn again from it.
 */
import { $new } from '../../../framework/dom/ElementSet.ts';
import { pressable } from '../../../framework/dom/pressable.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { gifts } from '../../gift/slot.ts';
import type { ChatMsg } from '../ChatMsg.ts';
import type { Bubble, BubbleKind } from './Bubble.ts';
import { $newHeading } from './friendship.ts';

/** The first creature stands in for those that nobody knows any more. */
const FIRST_CREATURE = 1;

/** Stands free beside its time. */
export const creature: BubbleKind = {
  isFree: true,
  // Type 7 gives the class `pilutype7`, and null gives `pilutype1`.
  fill: (bubble) => bubble.add($new('i', `pilu pilutype${bubble.message.getPiluTypeId() ?? FIRST_CREATURE}`)),
};

/** How creatures were sent once: nothing is known of them but that there was one. */
export const poke: BubbleKind = { ...creature, hasNoFoot: true };

/**
 * Whose gift it is comes first, so for the giver it makes no difference whether it was opened. An
 * opened gift for the reader gives 1557 in the phone layout and 1559 elsewhere.
 */
function giftLumt(message: ChatMsg): TextId {
  const isPhone = LayoutTarget.w320.isActive();
  if (!message.isForMe()) return isPhone ? 1595 : 1596;
  if (message.isUsed()) return isPhone ? 1557 : 1559;
  return isPhone ? 1556 : 1558;
}

function showGift(bubble: Bubble): void {
  // Without this a gift that has just been opened would have two headings.
  bubble.$bubble.find('.one2one-heading').remove();
  bubble.add($newHeading('gift', giftLumt(bubble.message)));
}

export const gift: BubbleKind = {
  cloth: 'bubble-gift',
  hasNoFoot: true,
  fill(bubble) {
    const { message, $bubble } = bubble;
    showGift(bubble);
    const there = gifts.current;
    if (!there || !message.isForMe()) return;
    // The text may hold tags, which a label can't use: each becomes a space, so that the words on
    // both sides of a line break don't run together.
    pressable($bubble.addClass('clickable'), Lumt.get(giftLumt(message)).replaceAll(/<[^>]*>/g, ' '), () => {
      if (!message.isUsed()) {
        there.giftOpenedFromOne2One(message, () => {
          message.setIsUsed(true);
          showGift(bubble);
        });
      }
      // Runs at each press, for an opened gift too, and doesn't wait for the callback above.
      there.openGiftOverlay(message.getContentId() ?? 0);
    });
  },
};
