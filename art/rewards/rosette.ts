/*
 * Layers a rosette: ribbons at the back, a pleated disc over their upper ends, and a star in
 * front.
 */
import { POPPY, TEAL } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';
import { star } from '../icons/star.ts';

const pleats = Array.from({ length: 24 }, (_, i) => {
  // Points are 15 degrees apart and alternate between 24 and 19 from the centre 32, 25: the first
  // is 56.0 25.0, the second 50.4 29.9. An even count keeps the alternation whole where the ring
  // closes.
  const [turn, reach] = [(i * Math.PI) / 12, i % 2 ? 19 : 24];
  return `${(32 + reach * Math.cos(turn)).toFixed(1)} ${(25 + reach * Math.sin(turn)).toFixed(1)}`;
});

export const rosette =
  piece('M22 36L14 60L25 55L30 62L34 40ZM42 36L50 60L39 55L34 62L31 40Z', TEAL, { shade: 3 }) +
  piece(`M${pleats.join('L')}Z`, POPPY) +
  at(17.5, 10.5, 0.45, star);
