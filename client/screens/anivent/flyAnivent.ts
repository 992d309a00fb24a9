import { Dimensions } from '../../framework/Dimensions.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { lessMotion } from '../../framework/environment/lessMotion.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';

/** How long a bird is in sight, in ms. */
const FLIGHT_TIME = 8000;

/**
 * Flies a bird, which is in the page already, from one side of the screen to the other, between two heights that are given
 * as parts of the screen's. Where nothing should move, it sits in the air instead.
 */
export function flyAnivent(
  $bird: ElementSet,
  top: number,
  bottom: number,
  onFinish: () => void,
  isToTheRight = Math.random() > 0.5,
): void {
  const width = Dimensions.get().getContentAreaWidth();
  const height = Dimensions.get().getContentAreaHeight();
  const birdWidth = $bird.get()?.offsetWidth ?? 0;
  const someHeight = () => Math.round(height * (bottom - top) * Math.random() + height * top);
  const place = (x: number, y: number) => `translate(${x}px, ${y}px)`;
  $bird.toggleClass('anivent-right-to-left', !isToTheRight);

  if (lessMotion.matches) {
    const x = birdWidth + Math.random() * Math.max(0, width - 2 * birdWidth);
    $bird.css('transform', place(Math.round(x), someHeight()));
    startTimeout(onFinish, FLIGHT_TIME, true);
    return;
  }
  const [from, to] = isToTheRight ? [-birdWidth, width] : [width, -birdWidth];
  $bird.css('transform', place(from, someHeight()));
  $bird.get()?.getBoundingClientRect(); // so that the flight begins there
  $bird.css({ transition: `transform ${FLIGHT_TIME}ms linear`, transform: place(to, someHeight()) });
  whenTransitionEnds($bird, onFinish);
}
