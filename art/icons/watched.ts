import { INK } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';

/** An eye: how often something was looked at. */
export const watched =
  `<path d="M5 32C16 14 48 14 59 32C48 50 16 50 5 32Z" fill="#FFF" stroke="${INK}" stroke-width="5" stroke-linejoin="round"/>` +
  fill(ellipse(32, 32, 10.5), INK);
