import { line, POPPY } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';

/** The disc in a refused field. */
export const alert =
  fill(ellipse(13.5, 13.5, 13.5), line(POPPY)) +
  fill(ellipse(13.5, 13.5, 11.8), POPPY) +
  rule('M13.5 7V14.6M13.5 19.7v.1', '#FFF', 3.8);

/** Hangs under the red bubble and points at its field. */
export const errorArrow =
  fill('M1 0L16 18Q20 23 24 18L39 0Z', POPPY) + rule('M1 -1L16 18Q20 23 24 18L39 -1', line(POPPY), 2);
