import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { androidForceDomTreeRepaint } from '../../framework/util/androidRepaint.ts';
import { AnimationUtils } from '../../framework/util/AnimationUtils.ts';
import { placeInContent } from '../../framework/util/places.ts';

export interface Gain {
  amount: number;
  /** Where it was won, in the content area. */
  x: number;
  y: number;
  /** Seconds of flight; 0.7 if not given. */
  duration?: number | undefined;
}

/** How a kind of gain looks and where it goes. */
export interface Flight {
  classes: string;
  $goal: ElementSet;
  /** It stands for so many ms before it flies. */
  delay: number;
  /** Its middle stands where it was won, not its corner. */
  isCentred: boolean;
}

/** A "+12" flies from where it was won into its counter. `onLand` follows in any case. */
export function flyGain({ amount, x, y, duration }: Gain, flight: Flight, onLand: () => void): void {
  const $gain = $new('div', `topbar-gain whiteText ${flight.classes}`, `+${amount}`).appendTo('#flyingStuff');
  const { width, height } = placeInContent($gain);
  const [left, top] = flight.isCentred ? [x - width / 2, y - height / 2] : [x, y];
  $gain.css({ left, top });
  const land = () => {
    $gain.remove();
    onLand();
    androidForceDomTreeRepaint(true, false);
  };
  const start = () => AnimationUtils.animatePathToElement($gain, flight.$goal, true, duration, land, true);
  startTimeout(start, flight.delay, pavrin.getGlobalPage());
}
