/*
 * Places the fields of a composer in an overlay over the dimmed page and hands back the function
 * that closes it. The caller learns through two callbacks when the opening transition is over and
 * when the overlay has closed. The figure of the player is made in the first and given up in the
 * second.
 */
import { CloseMode, DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { AccountAvatarView } from '../../players/accounts/AccountAvatarView.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { getCreateContentOverlayTemplate$ } from './templates.ts';

export interface PlaceEvents {
  onOpened: () => void;
  onClosed: () => void;
}

/** Shows the fields of a composer over the dimmed page, with the player's figure beside them. Returns how to close them. */
export function openOverPage($fields: ElementSet, { onOpened, onClosed }: PlaceEvents): () => void {
  const $element = getCreateContentOverlayTemplate$();
  // `hdl` gets its value only further down. That works because this runs on a click or a later
  // call, after `openOverlay` has returned.
  const close = () => hdl.closeOnlyThis();
  $fields.append($new('button', 'close').attr('aria-label', Lumt.get(2315)).on('click', close));
  let figure: AccountAvatarView | undefined;
  const paintFigure = () => {
    const $figure = $element.find('.create-content-avatar');
    figure = new AccountAvatarView(ClientContext.get().getAccount(), AvatarPaintTarget.IMG600x700, $figure, true);
  };
  const hdl = OverlayController.get().openOverlay($element, DimmingMode.ALL, {
    $reactiveContainer: $element.find('.create-content-box').append($fields),
    openMode: OpenMode.NONE,
    closeMode: CloseMode.INSTANT,
    onOpenTransitionCompleted: () => {
      // The narrow layout gets no figure, so `figure` can still be undefined when `onClose` runs.
      if (!LayoutTarget.w320.isActive()) paintFigure();
      onOpened();
    },
    onClose: () => {
      figure?.closeView();
      onClosed();
    },
  });
  return close;
}
