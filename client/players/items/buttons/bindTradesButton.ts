/*
 * Turns a given button into the way to one seller's offers, labelled differently for the player's
 * own account.
 */
import { type KnownType, ThingType } from '../../../../contract/market.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { Account } from '../../accounts/Account.ts';
import { ClientContext } from '../../accounts/ClientContext.ts';
import { openTradeOverview } from '../../market/openTradeOverview.ts';
import { ItemCollectionController } from '../ItemCollectionController.ts';

/** Opens what somebody sells. It looks like the button of all that players sell. */
export function bindTradesButton(
  $button: ElementSet,
  seller: Account,
  typeOf = (): KnownType => ThingType.CLOTHES,
): void {
  const isOwn = ClientContext.get().isOwnAccount(seller.getAccountId());
  // The name is given by a function so that a `$&` in it stays as written and isn't read as a
  // replacement pattern. `typeOf` is asked at each press, so the kind may change after binding.
  $button
    .attr('aria-label', isOwn ? Lumt.get(3471) : Lumt.get(3472).replace('$NAME$', () => seller.getName()))
    .css('background-image', ItemCollectionController.get().getSecondHandCollection().getBackgroundImage())
    .on('click', () => openTradeOverview(seller.getAccountId(), typeOf()));
}
