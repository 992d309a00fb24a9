/*
 * Wires the buttons beside the figure to the layering and to the full-screen display. The two
 * layer buttons move the active item and then tell the owner, if it asked for that; the owner
 * passes the state that the layering reports to show, which hides or reveals both together.
 */
import { ItemLayerMoveState } from '../../../../contract/codes/items.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { DressUpItemLayering } from '../../../players/items/DressUpItemLayering.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import type { AvatarView } from './AvatarView.ts';

/** Beside the figure: what was put on last goes forward and back, and the figure is shown as large as the screen. */
export class LayerButtons {
  readonly #$buttons: ElementSet;

  constructor($page: ElementSet, layering: DressUpItemLayering, avatar: AvatarView, onMoved?: () => void) {
    const bind = (name: string, move: () => void) =>
      part($page, `.dressUp-view-mainArea-${name}`).on('click', () => {
        // The move is finished before onMoved runs, so the owner already finds the new order.
        move();
        onMoved?.();
      });
    bind('layerForwardBtn', () => layering.moveItemRightOneLayer());
    bind('layerBackBtn', () => layering.moveItemLeftOneLayer());
    this.#$buttons = $page.find('.dressUp-view-mainArea-layerForwardBtn, .dressUp-view-mainArea-layerBackBtn');
    // The figure is read at the press, not at construction, so the large view has what is worn by
    // then. This button isn't part of the set that show hides.
    part($page, '.dressUp-view-mainArea-zoomBtn').on('click', () =>
      LookBookController.get().displayFullScreen(
        avatar.getAvatarData(),
        true,
        ClientContext.get().getAccount().isTeskuLite(),
      ),
    );
  }

  /** Only while there is something to move. */
  show(state: ItemLayerMoveState): void {
    this.#$buttons.toggleClass('hidden', state === ItemLayerMoveState.NONE);
  }
}
