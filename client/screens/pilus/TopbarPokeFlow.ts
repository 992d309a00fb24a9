/*
 * Leads through sending a creature in one dialog: a tile is picked, the list of players takes the
 * place of the tiles, and a click on a player sends the request. `#step` goes from SELECT_POKE to
 * SELECT_USER to AWAIT_SERVER and back through `#goBack`. `#selected` and `#isSending` are kept
 * apart from the step, because a paid waking and a sending can both be out at once, and the dialog
 * may be closed before either answer. The answers therefore check the state they find.
 */
import { TopbarPokeFlowStep } from '../../../contract/codes/chat.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { affords, spend } from '../../players/accounts/purchase.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { placeInContent } from '../../framework/util/places.ts';
import { chats } from '../one2one/slot.ts';
import { PiluController } from './PiluController.ts';
import { PiluDataStore } from './PiluDataStore.ts';
import { PiluItemCollectionView } from './PiluItemCollectionView.ts';
import { PiluView } from './PiluView.ts';
import { PokeSuggestionController } from './PokeSuggestionController.ts';
import type { PokeSuggestionItemController } from './PokeSuggestionItemController.ts';

export const getPokeFlowTemplate$ = template('.pokeFlowOverlay');

const { SELECT_POKE, SELECT_USER, AWAIT_SERVER } = TopbarPokeFlowStep;
const FLIGHT_SECONDS = 1.5;
const CHOOSE_PILU_LUMT = 1173;
const CHOOSE_PLAYER_LUMT = 1172;

/** Sends a creature: one picks it, then the player who gets it, and the points fly from its tile into the top bar. */
export class TopbarPokeFlow {
  static #open: TopbarPokeFlow | undefined;

  readonly #$dialog = getPokeFlowTemplate$();
  readonly #$content = part(this.#$dialog, '.pokeFlowOverlay-content');
  readonly #$pilus = part(this.#$dialog, '.topbar-pokeFlow-pokeView');
  readonly #$players: ElementSet;
  readonly #tiles: PiluItemCollectionView;
  readonly #overlay: CenteredOverlay;
  #step: TopbarPokeFlowStep = SELECT_POKE;
  /** Stays until the answer is there: its points fly from its tile. */
  #selected: PiluView | undefined;
  #isSending = false;
  #isClosed = false;

  static openPokeFlow(): void {
    // A dialog that is already open comes to the front; a second one would take the shared
    // suggestion list away from it.
    const hdl = TopbarPokeFlow.#open && TopbarPokeFlow.#open.#overlay.getHdl();
    if (hdl) OverlayController.get().moveToFront(hdl);
    else TopbarPokeFlow.#open = new TopbarPokeFlow();
  }

  private constructor() {
    this.#$players = PokeSuggestionController.get().getHtml$((accountId, row) => this.#selectUser(accountId, row));
    this.#tiles = new PiluItemCollectionView(
      PiluDataStore.get().getOwnedPilusCollection(),
      (tile) => this.#onSendClick(tile),
      (tile) => this.#onBuyoutClick(tile),
    );
    this.#$pilus.append(this.#tiles.getHtml$());
    part(this.#$dialog, '.buttons-greenClose').on('click', () => OverlayController.get().closeTop());
    this.#overlay = new CenteredOverlay(this.#$dialog, DimmingMode.ALL, {
      keepTopbarAlwaysOpen: true,
      topAlignUnderTopBarDynamicW320: true,
      onClose: () => this.#close(),
    });
    this.#overlay.open();
  }

  // Picking a creature

  #onSendClick(tile: PiluView): void {
    if (this.#selected) return;
    tile.getPiluItemData().waitForServerResponse();
    PiluController.get().updateTopbarWithPilusReady();
    this.#select(tile);
  }

  #onBuyoutClick(tile: PiluView): void {
    const pilu = tile.getPiluItemData();
    if (EventUtil.clickSpam() || this.#selected || PiluController.get().isBeingWoken(pilu)) return;
    // The price is read once, so the amount asked about is the amount paid, even if the rest has
    // gone on while the question was open.
    const price = pilu.getCurrentCooldownPrice();
    if (price === 0) {
      this.#select(tile);
      return;
    }
    if (!affords({ diamonds: price }, 1111)) return;
    showConfirm(
      Lumt.get(1082).replace('$CURRENCY$', String(price)),
      Lumt.get(1081),
      Lumt.get(1067),
      Lumt.get(1035),
      () => this.#buyOut(tile, price),
      () => PiluController.get().letGo(pilu),
    );
  }

  #buyOut(tile: PiluView, price: number): void {
    // The question may be answered late, when another tile is picked or the dialog is gone; then
    // nothing is spent.
    if (this.#selected || this.#isClosed) return;
    spend({ diamonds: price });
    // The callback runs on a refusal and takes the player list away again. `#select` does not wait
    // for the answer, so a player can be picked while the waking is still out.
    PiluController.get().buyoutPilu(tile.getPiluItemData().getContentId(), price, () => this.#goBack());
    this.#select(tile);
  }

  #select(tile: PiluView): void {
    this.#selected = tile;
    this.#step = SELECT_USER;
    const $icon = $new('i', 'topbar-pokeFlow-selected-pilu-icon');
    PiluView.setBackground($icon, tile.getPiluItemData().getPiluType());
    this.#showHeader($icon, CHOOSE_PLAYER_LUMT);
    this.#$pilus.remove();
    this.#$content.append(this.#$players);
    PokeSuggestionController.get().loadSListContent();
  }

  #showHeader($selected: ElementSet | null, lumtId: typeof CHOOSE_PILU_LUMT | typeof CHOOSE_PLAYER_LUMT): void {
    const $header = part(this.#$dialog, '.pokeFlowOverlay-header');
    $header.find('.topbar-pokeFlow-selected-pilu-icon').remove();
    part($header, '.pokeFlowOverlay-header-icon').toggleClass('notDisplayed', $selected !== null);
    part($header, '.pokeFlowOverlay-header-text').text(Lumt.get(lumtId));
    if ($selected) $header.prepend($selected);
  }

  // Picking a player

  #selectUser(accountId: number, row: PokeSuggestionItemController): void {
    const partner = LayoutTarget.w320.isActive() ? null : chats.current?.getCurrentRecepient();
    // The list leaves the chat partner out only when a page is produced; the chat may have changed
    // since, so it is checked again here. A group never counts as the partner.
    const isChatPartner = partner?.isGroup === false && partner.id === accountId;
    const tile = this.#selected;
    if (this.#step !== SELECT_USER || !tile || isChatPartner) return;
    row.setLoadingAnimation();
    // From here a further click on a row stops at the check above, so one tile is sent once.
    this.#step = AWAIT_SERVER;
    this.#isSending = true;
    PiluController.get().sendPilu(
      tile.getPiluItemData().getContentId(),
      accountId,
      () => this.#onSent(tile),
      () => {
        // Cleared before `#goBack`, which would otherwise keep `#selected` and leave every tile
        // blocked.
        this.#isSending = false;
        this.#goBack();
        handleError(Lumt.get(1772));
      },
    );
  }

  #onSent(tile: PiluView): void {
    this.#isSending = false;
    // Read before `#goBack` sets the step back. It is false if a refused waking has already
    // returned to the tiles; the points then come without a flight.
    const wasWaiting = this.#step === AWAIT_SERVER;
    this.#goBack();
    const player = ClientContext.get().getClientData();
    const points = tile.getPiluItemData().getPoints();
    if (!wasWaiting || this.#isClosed) {
      player?.addPoints(points);
      return;
    }
    // The tile can be measured now that `#goBack` has put it back into the dialog. The flight
    // starts a quarter in: a tile at left 100 that is 80 wide gives 120.
    const { left, top, width, height } = placeInContent(tile.getHtml$());
    player?.addPoints(points, left + width / 4, top + height / 4, FLIGHT_SECONDS);
  }

  /** The creatures show again, and another one can be picked as soon as nothing is under way for this one. */
  #goBack(): void {
    // A refused waking can come here while the sending is out; the tile then stays selected, which
    // blocks the others until that answer.
    if (!this.#isSending) this.#selected = undefined;
    if (this.#isClosed || this.#step === SELECT_POKE) return;
    this.#step = SELECT_POKE;
    PokeSuggestionController.get().reset();
    this.#$players.remove();
    this.#showHeader(null, CHOOSE_PILU_LUMT);
    this.#$content.append(this.#$pilus);
  }

  /** Whatever has closed the dialog. Requests that are out still count. */
  #close(): void {
    this.#isClosed = true;
    TopbarPokeFlow.#open = undefined;
    PokeSuggestionController.get().destroy();
    // A creature whose sending is out is not let go: its answer is still to come.
    if (!this.#isSending && this.#selected) PiluController.get().letGo(this.#selected.getPiluItemData());
    this.#tiles.closeView();
    this.#$players.remove();
  }
}
