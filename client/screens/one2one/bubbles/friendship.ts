/*
 * Draws the two messages about friendship: a request with its two answers, and the news that one
 * was accepted. Both begin with the same kind of heading, which the gift bubble borrows too. A
 * press hands the message and the answer to the chat; nothing here marks the message as answered,
 * so its state is read afresh each time a bubble is filled.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { formatHeaderBackground } from '../../../framework/texts/headerText.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import type { BubbleKind } from './Bubble.ts';

const ANSWERED_LUMT = 1043;

/** A picture beside a few large words. */
export function $newHeading(icon: string, lumt: TextId): ElementSet {
  const $words = $new('span', 'one2one-heading-words');
  insertInertMarkup($words, formatHeaderBackground(Lumt.get(lumt)));
  return $new('div', 'one2one-heading')
    .append($new('i', `icon icon-${icon}`))
    .append($words);
}

export const friendRequest: BubbleKind = {
  cloth: 'bubble-friendship',
  fill(bubble) {
    const { message, chat } = bubble;
    bubble.add($newHeading('befriend', 1042));
    if (!message.isForMe()) return;
    const $note = $new('p', 'one2one-chat-friendResponseSent', Lumt.get(ANSWERED_LUMT));
    const $answers = $new('div', 'one2one-chat-friendAnswers');
    for (const [accept, name, glyph, lumt] of [
      [true, 'one2one-chat-friendYes', 'check', 1073],
      [false, 'one2one-chat-friendNo button-quiet', 'close', 1074],
    ] as const) {
      // The glyph has no words, so the label carries the meaning. Each turn of the loop has its
      // own `accept`, so the first button answers true and the second false.
      $new('button', `${name} button button-small`)
        .attr('aria-label', Lumt.get(lumt))
        .append($new('i', `glyph glyph-${glyph}`))
        .on('click', () => chat.msgFriendshipRequestResponse(message, accept))
        .appendTo($answers);
    }
    // Buttons and note are both put in, whatever the state: the class is the one thing here that
    // tells an answered request from an open one.
    bubble.$bubble.toggleClass('isAnswered', message.isUsed());
    bubble.add($answers);
    bubble.add($note);
  },
};

export const friendAccepted: BubbleKind = {
  cloth: 'bubble-friendship',
  fill: (bubble) => bubble.add($newHeading('heart', 1044)),
};
