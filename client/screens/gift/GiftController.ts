/*
 * Runs the buying, sending and unwrapping of gifts behind the `gifts` slot, which `init` fills
 * with the one instance. The list overlay calls back into `purchaseGift`, which takes one of two
 * ways: through the open chat with the receiver, or as a request of its own. Either way the price
 * leaves the player's money before the server has answered. Unwrapping changes the wardrobe only
 * after the server has agreed.
 */
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { late } from '../../framework/start/late.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { affords, purchase, spend } from '../../players/accounts/purchase.ts';
import { DressUpItemDataStore } from '../../players/items/DressUpItemDataStore.ts';
import { ChatMsg } from '../one2one/ChatMsg.ts';
import { chats } from '../one2one/slot.ts';
import { dressUpPage } from '../shop/slot.ts';
import type { GiftItem } from './GiftItem.ts';
import { gifts, type Gifts } from './slot.ts';

const openList = late(
  () => import('./list/GiftListOverlay.ts'),
  ({ GiftListOverlay }, receiver: Account, onBuy: (item: GiftItem) => boolean) =>
    new GiftListOverlay(receiver, onBuy).open(),
);
const openCard = late(
  () => import('./card/GiftOverlay.ts'),
  ({ GiftOverlay }, avatarItemId: number) => new GiftOverlay(avatarItemId).open(),
);

/** What players give each other to wear: how it is bought, sent and unwrapped. */
export class GiftController implements Gifts {
  static readonly #instance = new GiftController();

  static init(onSuccess: () => void): void {
    gifts.current = GiftController.get();
    onSuccess();
  }

  static get(): GiftController {
    return GiftController.#instance;
  }

  openGiftListOverlay(receiver: Account): void {
    openList(receiver, (item) => this.purchaseGift(item, receiver.getAccountId()));
  }

  openGiftOverlay(avatarItemId: number): void {
    openCard(avatarItemId);
  }

  /** Buys a gift and sends it, into the open chat or past it. False where the player has too little. */
  purchaseGift(item: GiftItem, receiver: number, onSuccess?: () => void): boolean {
    const [diamonds, sapphires] = [item.getDiamondPrice(), item.getSapphirePrice()];
    if (!affords({ diamonds, sapphires })) return false;
    // A sapphire price wins: 4 sapphires with 40 diamonds on the record cost 4 sapphires and no
    // diamonds.
    const price = sapphires > 0 ? { sapphires } : { diamonds };
    const chat = chats.current?.getCurrentRecepient();
    // A group, or a chat with somebody else, doesn't count: then the gift goes past the chat.
    if (chat && !chat.isGroup && chat.id === receiver) {
      spend(price); // the chat gives it back if the server refuses
      chats.current?.sendChatMsg(ChatMsg.createFromGiftItem(item, receiver), onSuccess);
      return true;
    }
    purchase({
      price,
      isPaidAtOnce: true,
      name: 'gift.item.buy',
      fields: { aiid: item.getAvatarItemId(), diamondPrice: diamonds, sapphirePrice: sapphires, receiver },
      onDone() {
        showAlertUsingSimpleTextOverlay(1553, 1605);
        onSuccess?.();
      },
      onRefused: tellRefusal,
    });
    // True before the answer: the request is out, and a refusal comes later through `onRefused`.
    return true;
  }

  /** The player has unwrapped a gift in a chat: from now on it hangs in the wardrobe. */
  giftOpenedFromOne2One(message: ChatMsg, onSuccess?: () => void): void {
    // Asked of the global page, so the answer still counts when the chat's page has been unloaded.
    pavrin.getGlobalPage().pipeRequest(
      'gift.item.open',
      {
        msgId: Number(message.getId()),
        otherAccountId: message.getFromRecepientId(),
        type: message.getMsgType(),
        contentId: message.getContentId() ?? 0,
      },
      () => {
        // `contentId2` names the thing in the wardrobe, unlike `contentId`, the item sent to the
        // server: in the test 70 and 12.
        DressUpItemDataStore.get().markItemVisible(message.getContentId2() ?? 0);
        dressUpPage.current?.notifyGiftOpened();
        onSuccess?.();
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  }
}
