/*
 * Runs a chat between two with a figure for each player and a panel that can slide in beside the
 * messages. The constructor builds the figures, the chat and the panel from one frame, then
 * decides whether the player may write. ready switches on the panel's buttons and the chat once
 * the frame is in place, and closingOverlay undoes it all. The panel calls back through
 * transitContentWindow, and the base class through showFriendship.
 */
import { ContentAreaViewType } from '../../../contract/codes/walls.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { ChatController } from './ChatController.ts';
import { ChatFigure } from './ChatFigure.ts';
import type { ChatMsg } from './ChatMsg.ts';
import { CONFIGS } from './ChatOverlayConfig.ts';
import { closesBeside } from './closesBeside.ts';
import { ContentWindowController, type PanelScreen } from './ContentWindowController.ts';
import { OneToOneScreen } from './OneToOneScreen.ts';

/**
 * The overlays are closed first, so that they don't stay above the page that comes.
 */
function leaveFor(address: string): void {
  OverlayController.get().closeAll();
  pavrin.navigateTo(address);
}

/** A chat between two on tablets and in browsers: both figures face each other, and what they say stands between them. */
export class OneToOneOverlayController extends OneToOneScreen implements PanelScreen {
  readonly #$frame: ElementSet;
  readonly #$partner: ElementSet;
  readonly #figures: ChatFigure[];
  readonly #chat: ChatController;
  readonly #panel: ContentWindowController;

  constructor($frame: ElementSet, partner: Account) {
    super(partner);
    this.#$frame = $frame;
    this.#$partner = part($frame, '.one2one-herAvatar');
    const { IMG600x700, IMG600x700_LOOKLEFT } = AvatarPaintTarget;
    this.#figures = [
      new ChatFigure(this.#$partner, partner, IMG600x700, () => leaveFor(this.getProfileAddress())),
      new ChatFigure(part($frame, '.one2one-myAvatar'), this.me, IMG600x700_LOOKLEFT, () =>
        leaveFor('/walls/wallm.fjor'),
      ),
    ];
    const $area = part($frame, '.one2one-chatArea');
    this.#chat = new ChatController($area, this, CONFIGS.tabletOneToOne, this.#$partner);
    this.#panel = new ContentWindowController($frame, this);
    // closeField needs #chat, so this comes after it. A player for whom isPartner() holds may
    // write to a stranger even without moderator permissions: `false || true` keeps the field
    // open, unless the partner is non-interactable.
    this.closeField(this.me.hasModeratorPermissions() || this.me.isPartner());
    if (partner.isCommercialCharacter()) this.#markAsAd();
    part($frame, '.one2one-buttons-profileBtn').on('click', () => leaveFor(this.getProfileAddress()));
    part($frame, '.one2one-buttons-roomBtn').on('click', () => leaveFor(this.getRoomAddress()));
    closesBeside($frame);
  }

  /** The chat has slid in. */
  ready(): void {
    this.#panel.activateActionButtons();
    this.#chat.onReady();
  }

  closingOverlay(): void {
    // The buttons are switched off before the chat and the panel behind them go; the partner is
    // let go last.
    this.#panel.deactivateActionButtons();
    this.#chat.closingOverlay();
    this.#panel.closingOverlay();
    for (const figure of this.#figures) figure.closeView();
    this.closeViews();
  }

  getChatCtrl(): ChatController {
    return this.#chat;
  }

  /** In Tesku Lite one writes emoji, to whom one could write words otherwise. */
  chatDisabledByTeskuLite(): boolean {
    // A Lite player gets true with a friend. With a stranger the answer is false, unless the
    // stranger is commercial or one of the two has moderator permissions, because forceAllowMedia
    // holds then.
    return this.me.isTeskuLite() && (this.forceAllowMedia() || this.partner.isFriend());
  }

  endChoosing(): void {
    this.#panel.endChoosing();
  }

  viewVideo(message: ChatMsg): void {
    this.#panel.viewVideo(message);
  }

  isPiluWindowOpen(): boolean {
    // An open panel may show something else, so the view type has to match too.
    return this.#panel.isWindowOpen() && this.#panel.getCurrentViewType() === ContentAreaViewType.POKE_FLOW;
  }

  getChatMenuPiluButton$(): ElementSet {
    return this.#panel.getPiluButton$();
  }

  getPayoutStart$(): ElementSet {
    return this.#$partner;
  }

  getLastOnlineContainer$(): ElementSet {
    return part(this.#$partner, '.one2one-lastOnline');
  }

  /** The figures step aside for the panel, and the chat makes room. */
  transitContentWindow(isIn: boolean): void {
    part(this.#$frame, '.chat-stage').toggleClass('hasPanel', isIn);
    // The figures can be clicked to leave the chat; inert prevents that while the panel is in.
    part(this.#$frame, '.one2one-figure').attr('inert', isIn ? '' : null);
  }

  closeActions(isPartnerGone: boolean): void {
    // The panel's buttons are hidden in either case, the profile button only if the partner is
    // gone.
    this.#panel.hideButtons();
    if (isPartnerGone) part(this.#$frame, '.one2one-buttons-profileBtn').hide();
  }

  protected showFriendship(): void {
    this.#panel.setFriendBtn();
  }

  #markAsAd(): void {
    part(this.#$partner, '.one2one-avatarName').append(
      $new('span', 'chat-sponsored smallText boldText', Lumt.get(1517)),
    );
    const picture = this.partner.getCommercialCharacterProfileButton(false);
    // Without a picture the profile button keeps its usual look, though the sponsored label is
    // already there.
    if (!picture) return;
    part(this.#$partner, '.one2one-buttons-profileBtn')
      .empty()
      .addClass('custombutton')
      .css('background-image', cssAddress(picture));
  }
}
