/*
 * Sets the lid on the can: the lid ends at y 21 and the can begins at 20, so no gap shows between
 * them.
 */
import { piece, seam } from './felts.ts';

const TIN = '#8FA3B8';
const LID = '#A9BACB';

export const bin =
  piece('M12 20H52L48 60H16Z', TIN) +
  piece('M7 12H57V21H7Z', LID, { shade: 2 }) +
  piece('M25 5H39V12H25Z', LID, { shade: 1, outline: 2.6 }) +
  seam('M25 29L27 52M39 29L37 52', 3);
