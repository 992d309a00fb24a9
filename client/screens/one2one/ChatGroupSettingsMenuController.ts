import { DimmingMode } from '../../../contract/codes/interface.ts';
import { SeeWhoContentType } from '../../../contract/codes/walls.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { Dimensions } from '../../framework/Dimensions.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { keepInSight } from '../../framework/overlays/keepInSight.ts';
import { OverlayController, type OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { placeInContent } from '../../framework/util/places.ts';
import { SeeWhoController } from '../seewho/SeeWhoController.ts';
import type { ChatGroupItemData } from './ChatGroupItemData.ts';
import { leaveGroup, removeGroup } from './leaveGroup.ts';

/** Lower screens have no room for the menu beside its button, in px. */
const ROOM = 700;
/** On phones, in px. */
const HALF_A_TAP = 10;

/** The menu of a group's owner: members leave, the owner does, or the group is gone. It opens beside its button. */
export class ChatGroupSettingsMenuController {
  readonly #group: ChatGroupItemData;
  readonly #$menu = $new('div', 'speech-menu speech-menu-linen chatgroup-menu');
  readonly #$entries = $new('div', 'speech-menu-content').appendTo(this.#$menu);
  #overlay: OverlayHdl | undefined;

  constructor(group: ChatGroupItemData) {
    this.#group = group;
    const id = group.getGroupId();
    this.#addEntry(1668, 'button-quiet', () => this.#editMembers());
    this.#addEntry(1669, 'button-quiet', () => leaveGroup(id));
    this.#addEntry(1670, 'button-main', () => removeGroup(id));
  }

  open($button: ElementSet, onClose: () => void): void {
    const { left, top, width, height } = placeInContent($button);
    const isPhone = LayoutTarget.w320.isActive();
    const isBeside = !isPhone && Dimensions.get().getContentAreaHeight() >= ROOM;
    this.#$menu
      .addClass(isPhone ? 'below' : isBeside ? 'speech-menu-beside' : 'centred')
      .css('--x', `${left + width / 2}px`)
      .css('--y', `${top + height / 2}px`);
    this.#overlay = OverlayController.get().openOverlay(this.#$menu, DimmingMode.NO_DIM, {
      closesOnBack: true,
      onPostDomPreTransition: () => {
        if (!isPhone) return;
        const tap = left + width / 2 - placeInContent(this.#$menu).left - HALF_A_TAP;
        this.#$menu.css('--tap', `${tap}px`);
        keepInSight(this.#$menu, Dimensions.get().getStaticTopbarHeight());
      },
      onClose,
    });
  }

  #addEntry(lumt: TextId, cloth: string, action: () => void): void {
    $new('button', `button ${cloth}`, Lumt.get(lumt)).on('click', action).appendTo(this.#$entries);
  }

  #editMembers(): void {
    const group = this.#group;
    const others = [...new Set(group.getAccountIds())].filter((id) => !ClientContext.get().isOwnAccount(id));
    const remove = (chosen: readonly number[]) => {
      const kicked = chosen.filter((id) => group.isPartOfGroup(id));
      const request = { groupId: group.getGroupId(), joining: [], kicked };
      pavrin
        .getGlobalPage()
        .pipeRequest('chat.chatgroup.memberedit', request, undefined, (_handle, error) => tellRefusal(error));
      if (this.#overlay) OverlayController.get().closeOverlay(this.#overlay);
    };
    const list = new SeeWhoController(0, SeeWhoContentType.GROUP_CHAT_REMOVE, others.length);
    list.setAccountList(others, Lumt.get(1104), remove, Lumt.get(1679));
  }
}
