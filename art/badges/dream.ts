import { GOLD } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';
import { face } from './face.ts';

/** An animal that only exists asleep. */
export const dream =
  piece('M6 22C-8 18 -8 44 6 46ZM58 22C72 18 72 44 58 46Z', GOLD, { shade: 4 }) +
  face({ fur: '#8FCFB2', ears: 'round', inner: GOLD, isAsleep: true, nose: '#3A5A44' }) +
  piece('M27 15L32 -7L37 15Q32 18 27 15Z', '#F7D98A', { shade: 2 }) +
  rule('M29 8L35 5M28 13L36 10', '#C98A2A', 2.2);
