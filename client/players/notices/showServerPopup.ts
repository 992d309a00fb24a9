/*
 * Shows markup sent by the server in a small or a full-size overlay and decides when it may be
 * closed. Opening is followed by a short pause, after which the close button appears at once or a
 * counter runs down first. Closing ends the counter and, unless the pop-up was asked for, reports
 * the trigger to the server.
 */
import { DimmingMode } from '../../../contract/codes/interface.ts';
import type { Pushes } from '../../../contract/messages.ts';
import { pageBar } from '../../framework/bars.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { FullSizeOverlay } from '../../framework/overlays/FullSizeOverlay.ts';
import { startInterval, startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';

/** The player has asked for this one. */
const ASKED_FOR = 2;
/** Time for which every other pop-up stays, in seconds. */
const COUNTDOWN = 4;
const AFTER_OPENING = 10;
const SECOND = 1000;

/** A pop-up that the server has written. Its close button comes after a countdown, unless the player has asked for it. */
export function showServerPopup({ p: kind, h: markup, t: trigger }: Pushes['show.popup']): void {
  const isSmall = LayoutTarget.w320.isActive() || kind === 'fixedsize';
  if (!isSmall && kind !== 'fullsize') return;
  // A small pop-up never counts as asked for, so with trigger 2 it still counts down and is
  // reported.
  const wasAskedFor = !isSmall && trigger === ASKED_FOR;
  const content = $new('div');
  insertInertMarkup(content, markup);
  const counter = content.find('.closeBtn-counter');
  let countdown: Timer | undefined;

  const Overlay = isSmall ? FixedSizeOverlay : FullSizeOverlay;
  const overlay = new Overlay(content, {
    dimmerClickDisabled: true,
    // A pop-up can go before the counter has reached 0; the interval hangs on the global page and
    // would otherwise run on.
    onClose() {
      stopTimer(countdown);
      if (!wasAskedFor) pavrin.getPage().pipeRequest('account.overlay.check', { t: trigger });
    },
  });
  if (isSmall) overlay._dimmingMode = DimmingMode.DIM_ALL_COVER_OTHER_OVERLAYS;
  overlay.open();

  const letClose = () => {
    overlay._showCloseBtn(true);
    if (!isSmall) counter.remove();
  };
  // Shows 4 at once, then 3, 2, 1 and 0 a second apart; at 0 the interval stops and the button
  // comes, 4010 ms after opening.
  const count = () => {
    let left = COUNTDOWN;
    counter.text(left);
    const tick = () => {
      // Repeated at each tick, so a bar that appears during the countdown is covered as well.
      coverTopbar(content);
      counter.text(--left);
      if (left > 0) return;
      stopTimer(countdown);
      letClose();
    };
    countdown = startInterval(tick, SECOND, pavrin.getGlobalPage());
  };
  startTimeout(wasAskedFor ? letClose : count, AFTER_OPENING);
}

function coverTopbar(content: ElementSet): void {
  if (!pageBar.current) return;
  pageBar.current.hideUnderDim();
  content.closest('.vFixedSizeOverlay, .fullSizeOverlay').addClass('coversTopbar');
}
