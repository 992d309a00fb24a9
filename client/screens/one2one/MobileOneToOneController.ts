/*
 * Runs a chat between two that fills a phone's screen, with the partner's name, the messages, the
 * buttons and the ways to profile, room and pet. The constructor builds the parts in a fixed
 * order, since the chat controller has to exist before the base class can close the writing field.
 * transitionDone switches the buttons and the chat on, and closingOneToOne ends the keyboard
 * following, the name view, both controllers and the tie to the partner.
 */
import type { Account } from '../../players/accounts/Account.ts';
import { AccountNameView } from '../../players/accounts/AccountNameView.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../framework/util/AdTrackingUtil.ts';
import { pets } from '../pets/slot.ts';
import { aboveSoftKeyboard } from './aboveSoftKeyboard.ts';
import { ChatController } from './ChatController.ts';
import type { ChatMsg } from './ChatMsg.ts';
import { CONFIGS } from './ChatOverlayConfig.ts';
import { MobileOneToOneContentOverlayController } from './MobileOneToOneContentOverlayController.ts';
import { OneToOneScreen } from './OneToOneScreen.ts';

export const getMobileOneToOneTemplate$ = template('.w640OneToOneOverlay');

const NAME_WIDTH = 150;

/** A chat between two on phones: a screen of its own. */
export class MobileOneToOneController extends OneToOneScreen {
  /**
   * Field initialisers run right after super() returns: the base constructor can't use the screen
   * yet, but the lines below super(partner) can.
   */
  readonly #$screen = getMobileOneToOneTemplate$();
  readonly #$footer = part(this.#$screen, '.phoneChat-footer');
  readonly #name: AccountNameView;
  readonly #chat: ChatController;
  readonly #content: MobileOneToOneContentOverlayController;
  readonly #stopFollowingKeyboard: () => void;

  constructor(partner: Account) {
    super(partner);
    this.#name = new AccountNameView(partner, {
      disableOnClick: true,
      addView: true,
      maxNameWidth: NAME_WIDTH,
      showOnlineStatus: true,
    });
    part(this.#$screen, '.phoneChat-name').append(this.#name.getNameDomElement$());
    this.#chat = new ChatController(this.#$screen, this, CONFIGS.phoneOneToOne, this.#$footer);
    this.#content = new MobileOneToOneContentOverlayController(this.#$screen, this);
    // The arrow reads #chat when it is called. The function that comes back is kept, as closing
    // needs it to stop the following.
    this.#stopFollowingKeyboard = aboveSoftKeyboard(this.#$screen, () => this.#chat.scrollToNewest());
    // Here only the player's own moderator permissions count as leave to write to strangers.
    // closeField reaches the chat through getChatCtrl, so #chat must be set by now.
    this.closeField(this.me.hasModeratorPermissions());
    if (partner.isNonInteractable()) part(this.#$screen, '.chat-buttons').remove();
    if (partner.isCommercialCharacter()) this.#markAsAd();
    this.#bind();
  }

  getOverlayContainer(): ElementSet {
    return this.#$screen;
  }

  /** The screen has slid in. */
  transitionDone(): void {
    this.#content.setActive(true);
    this.#chat.onReady();
  }

  closingOneToOne(): void {
    this.#stopFollowingKeyboard();
    this.#name.closeView();
    this.#content.closingOverlay();
    this.#chat.closingOverlay();
    this.closeViews();
  }

  getChatCtrl(): ChatController {
    return this.#chat;
  }

  /**
   * Friendship plays no part, unlike in the tablet's chat: a Lite player gets true with every
   * partner.
   */
  chatDisabledByTeskuLite(): boolean {
    return this.me.isTeskuLite();
  }

  endChoosing(): void {
    this.#content.flowFinished();
  }

  /** Films play in their bubble. */
  viewVideo(message: ChatMsg): void {
    AdTrackingUtil.doTrack('CHAT_MESSAGE_VIDEO_VIEW', message.getScheduledMessageId());
  }

  isPiluWindowOpen(): boolean {
    return this.#content.isPiluWindowOpen();
  }

  getChatMenuPiluButton$(): ElementSet {
    return this.#content.getPiluButton$();
  }

  getPayoutStart$(): ElementSet {
    return part(this.#$screen, '.chatFrame');
  }

  getLastOnlineContainer$(): ElementSet {
    return part(this.#$screen, '.one2one-lastOnline');
  }

  closeActions(isPartnerGone: boolean): void {
    // The buttons are taken out of the footer altogether, while the profile button is only hidden,
    // and only if the partner is gone.
    part(this.#$footer, '.chat-buttons').remove();
    if (isPartnerGone) part(this.#$screen, '.phoneChat-profileBtn').hide();
  }

  protected showFriendship(): void {
    this.#content.setFriendBtn();
  }

  #bind(): void {
    part(this.#$screen, '.chat-closeBtn').on('click', () => OverlayController.get().closeTop());
    // Both addresses are worked out once, here. A click closes the overlays before it navigates.
    for (const [name, address] of [
      ['profile', this.getProfileAddress()],
      ['room', this.getRoomAddress()],
    ] as const) {
      part(this.#$screen, `.phoneChat-${name}Btn`).on('click', () => {
        OverlayController.get().closeAll();
        pavrin.navigateTo(address);
      });
    }
    const petId = this.partner.isWalkingPet() ? this.partner.getAvatarPetId() : null;
    // Without a pet id or a pets module the button is neither shown nor bound. The click asks
    // pets.current again, as it may be empty by then.
    if (!petId || !pets.current) return;
    part(this.#$screen, '.phoneChat-petBtn')
      .removeClass('hidden')
      .on('click', () => pets.current?.openPet(petId));
  }

  #markAsAd(): void {
    part(this.#$screen, '.phoneChat-name').append($new('span', 'chat-sponsored smallText boldText', Lumt.get(1517)));
    const picture = this.partner.getCommercialCharacterProfileButton(true);
    // Without a picture the profile button stays as the template has it; the sponsored label is
    // added in either case.
    if (!picture) return;
    part(this.#$screen, '.phoneChat-profileBtn')
      .empty()
      .addClass('custombutton')
      .css('background-image', cssAddress(picture));
  }
}
