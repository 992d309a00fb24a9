/*
 * Draws the friendship button and asks before a friendship ends. Neither function changes the
 * friendship itself: the caller passes in its state and does the ending in `onYes`.
 */
import { AvatarGender } from '../../../contract/codes/items.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { Account } from './Account.ts';

const isBoy = (account: Account): boolean => account.getGender() === AvatarGender.BOY;

/** Draws the button by which a friendship with somebody begins, or ends where there is one. */
export function showFriendship($button: ElementSet, partner: Account, isFriend: boolean): void {
  // A hidden gender leaves the figure undefined, which becomes null below, so the button gives
  // nothing away.
  const figure = partner.isHiddenGender() ? undefined : isBoy(partner) ? 'boy' : 'girl';
  $button
    .addClass('friendship')
    .toggleClass('isFriend', isFriend)
    .attr('data-figure', figure ?? null);
  $button.attr('aria-label', Lumt.get(isFriend ? 1174 : 1865));
}

export function askToEndFriendship(partner: Account, onYes: () => void): void {
  // The name comes from a function because `replace` would read signs such as `$&` in a plain
  // string as patterns.
  const question = Lumt.get(isBoy(partner) ? 1392 : 1393).replace('$AVATAR$', () => partner.getNameFiltered());
  showConfirm(question, Lumt.get(1174), Lumt.get(1073), Lumt.get(1035), onYes);
}
