/*
 * Puts the avatar of the profile's account into the header and wires two places to press. The
 * figure opens the same avatar full screen; the download button opens a bubble in which the avatar
 * can be kept, drawn on a fixed background. The avatar view lives as long as the profile view and
 * is closed with it.
 */
import { AccountAvatarView } from '../../../players/accounts/AccountAvatarView.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import { downloadChoice } from '../../../players/avatars/downloadChoice.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { cdnWrapUrl } from '../../../framework/start/cdnWrapUrl.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import type { ProfileView } from '../ProfileView.ts';
import { bubblePlaces } from './places.ts';

const BACKGROUND = 'lookbook/img/look_bg_0.jpg';

/**
 * Asked anew at each call, because the active layout can differ from one call to the next.
 */
export const largeFigure = (): AvatarPaintTarget =>
  LayoutTarget.w320.isActive() ? AvatarPaintTarget.IMG270x314 : AvatarPaintTarget.IMG516x602;

/** The figure of whose profile it is. A press shows it large, and the owner can keep it as a picture. */
export function initFigure(view: ProfileView): void {
  const { $header, account, isOwn } = view;
  const $figure = part($header, '.profile-avatar').on('click', () => {
    // This is about the player who looks, not about the account whose profile it is.
    const isLite = ClientContext.get().getAccount().isTeskuLite();
    LookBookController.get().displayFullScreen(account.getAvatar(), false, isLite, 0);
    if (account.isCommercialCharacter()) {
      AdTrackingUtil.doTrack('ACCOUNT_PROFILE_IMAGE_FULLVIEW', account.getAccountId());
    }
  });
  const figure = new AccountAvatarView(account, largeFigure(), $figure, true);
  view.onClose(() => figure.closeView());

  const $download = part($header, '.profile-download').on('click', () => {
    view.openBubble($download, bubblePlaces().download, (bubble) =>
      downloadChoice(bubble, account.getAvatarJson(), cdnWrapUrl(BACKGROUND)),
    );
  });
  // Strangers get no download at all: the button leaves the page and isn't just hidden.
  if (!isOwn) $download.remove();
}
