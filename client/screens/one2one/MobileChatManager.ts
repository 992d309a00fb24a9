import type { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { FullScreenMobileOverlay } from '../../framework/overlays/FullScreenMobileOverlay.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import type { ChatMsg } from './ChatMsg.ts';
import { MobileOneToManyController } from './MobileOneToManyController.ts';
import { MobileOneToOneController } from './MobileOneToOneController.ts';
import type { Chats, Recepient } from './slot.ts';

interface Open {
  readonly screen: MobileOneToOneController | MobileOneToManyController;
  readonly overlay: FullScreenMobileOverlay;
}

/** The chats of phones: a screen of its own each, one at a time. */
export class MobileChatManager implements Chats {
  #open: Open | undefined;

  /** Everything else closes, an open chat too, be it with the same partner. */
  openOneToOne(account: Account): void {
    if (ClientContext.get().isOwnAccount(account.getAccountId())) return;
    this.#show(() => new MobileOneToOneController(account));
  }

  openOneToMany(groupId: number): void {
    this.#show(() => new MobileOneToManyController(groupId));
  }

  isChatOverlayOpen(): boolean {
    return this.#open !== undefined;
  }

  getCurrentRecepient(): Recepient | null {
    const screen = this.#open?.screen;
    return screen ? { id: screen.getRecepientId(), isGroup: screen.isGroupChat() } : null;
  }

  sendChatMsg(message: ChatMsg, onSuccess?: () => void): void {
    this.#open?.screen.sendChatMsg(message, onSuccess);
  }

  /** At once, without sliding away. */
  closeCurrentChatOverlay(): void {
    const overlay = this.#open?.overlay;
    const hdl = overlay?.getHdl();
    if (hdl) OverlayController.get().closeAllAbove(hdl, false);
    overlay?.closeNoTransition();
  }

  #show(create: () => Open['screen']): void {
    this.closeCurrentChatOverlay();
    OverlayController.get().closeAll();
    const screen = create();
    const overlay = new FullScreenMobileOverlay(screen.getOverlayContainer(), {
      onOpenTransitionCompleted: () => {
        if (this.#open?.screen !== screen) return;
        $('#contentarea').hide(); // phones have no strength to paint what nobody sees
        screen.transitionDone();
      },
      onClosing: () => screen.getChatCtrl().stopReading(),
      onClose: () => this.#hasClosed(screen),
    });
    this.#open = { screen, overlay };
    overlay.open();
  }

  /** One that still slides away while the next one is open ends only itself. */
  #hasClosed(screen: Open['screen']): void {
    screen.closingOneToOne();
    if (this.#open?.screen !== screen) return;
    this.#open = undefined;
    $('#contentarea').show();
  }
}
