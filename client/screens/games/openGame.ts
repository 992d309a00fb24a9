import { DimmingMode } from '../../../contract/codes/interface.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { Dimensions } from '../../framework/Dimensions.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { ThemeController } from '../../framework/environment/ThemeController.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';

/** So high must a screen be for a whole board; on a lower one the board is smaller. */
const PHONE_BOARD = 480;
const BOARD = 900;

/** The land behind a game. While a season runs it has its own, which is there already. */
export const getBackgroundImageSrc = (): string =>
  LayoutTarget.w320.isActive() ? 'img/w640/login_bg.jpg' : 'img/w768/login_bg.jpg';

/** Computers have the sky of their pages, which is there already: the land is too narrow for them. */
const shownLand = () => (LayoutTarget.browser.isActive() ? 'img/browser/sky_bg.jpg' : getBackgroundImageSrc());

/** Goes on when the land is there, or can't be had. */
export function loadBackground(onReady: () => void): void {
  if (ThemeController.getThemeString()) {
    onReady();
    return;
  }
  const picture = new Image();
  picture.src = shownLand();
  picture.decode().then(onReady, onReady);
}

export interface GameOverlay {
  /** Waits until the sounds are there that must come without delay. */
  needsSounds?: boolean;
  onOpened?: () => void;
  /** However it has closed. */
  onClose: () => void;
}

/** Lays a game over everything, the top bar too. Returns the overlay, which opens when all is there. */
export function openGame(
  $content: ElementSet,
  { needsSounds = true, onOpened, onClose }: GameOverlay,
): CenteredOverlay {
  $content.addClass('game-land');
  const fit = () => {
    const height = document.body.clientHeight;
    const needed = LayoutTarget.w320.isActive() ? PHONE_BOARD : BOARD;
    $content.css({ height, '--fit': String(Math.min(1, height / needed)) });
  };
  fit();
  Dimensions.get().addWindowResizeListener(fit);
  const overlay = new CenteredOverlay($content, DimmingMode.ALL_AND_TOPBAR, {
    closesOnBack: true,
    onOpenTransitionCompleted: onOpened,
    onClose() {
      Dimensions.get().removeWindowResizeListener(fit);
      onClose();
    },
  });
  const open = () => overlay.open();
  if (needsSounds) AudioClip.loadAll(AudioClip.AUDIOCLIP_GAME_DIAMONDS, () => loadBackground(open));
  else loadBackground(open);
  return overlay;
}
