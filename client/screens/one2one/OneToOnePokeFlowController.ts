/*
 * Shows the player's creatures in a chat and sends the one that is picked. The collection view
 * reports two kinds of picks: one goes straight to #go, the other first asks whether to wake the
 * creature for diamonds. Either way the creature is marked as waiting before the constructor's
 * send callback runs.
 */
import { affords, spend } from '../../players/accounts/purchase.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { PiluController } from '../pilus/PiluController.ts';
import { PiluDataStore } from '../pilus/PiluDataStore.ts';
import { PiluItemCollectionView } from '../pilus/PiluItemCollectionView.ts';
import type { PiluTile } from '../pilus/PiluTile.ts';

/** `price`: the diamonds that have woken the creature, null where it was awake. */
type Send = (tile: PiluTile, price: number | null, onSuccess: () => void) => void;

/** The player's creatures in a chat. One that is ready goes at once; one that rests can be woken for diamonds. */
export class OneToOnePokeFlowController {
  readonly #send: Send;
  readonly #creatures: PiluItemCollectionView;
  readonly #$element = $new('div', 'pokeFlow');

  constructor(send: Send) {
    this.#send = send;
    this.#creatures = new PiluItemCollectionView(
      PiluDataStore.get().getOwnedPilusCollection(),
      (tile) => {
        // Marked before the topbar is updated, so that the update already finds this creature
        // waiting.
        tile.getPiluItemData().waitForServerResponse();
        PiluController.get().updateTopbarWithPilusReady();
        this.#go(tile, null);
      },
      (tile) => this.#offerToWake(tile),
    );
    this.#$element.append(this.#creatures.getHtml$());
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  destroy(): void {
    this.#creatures.closeView();
  }

  #offerToWake(tile: PiluTile): void {
    const pilu = tile.getPiluItemData();
    if (EventUtil.clickSpam() || pilu.isAwaitingServerResponse()) return; // it is on its way
    // Read once, so that the question, the spending and the price passed on agree, however late
    // the player answers.
    const price = pilu.getCurrentCooldownPrice();
    if (!affords({ diamonds: price }, 1111)) return;
    // Nothing is marked or spent until the player confirms.
    const wake = () => {
      pilu.waitForServerResponse();
      spend({ diamonds: price });
      this.#go(tile, price);
    };
    // A price of 5 puts 5 in the place of $CURRENCY$; replace changes only the first one in the
    // text.
    const question = Lumt.get(1082).replace('$CURRENCY$', String(price));
    showConfirm(question, Lumt.get(1081), Lumt.get(1067), Lumt.get(1035), wake);
  }

  #go(tile: PiluTile, price: number | null): void {
    // The server time is taken when the success callback runs, not at the click.
    this.#send(tile, price, () =>
      PiluController.get().sentPiluFromOneToOne(tile.getPiluItemData(), RealmUtil.get().getServerTimeSecs()),
    );
  }
}
