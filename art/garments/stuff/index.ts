import type { Category } from '../category.ts';
import { wings } from './wings.ts';
import { balloon } from './balloon.ts';
import { guitar } from './guitar.ts';
import { skateboard } from './skateboard.ts';
import { pinwheel } from './pinwheel.ts';
import { iceCream } from './iceCream.ts';
import { bionicArm } from './bionicArm.ts';
import { shoulderMouse } from './shoulderMouse.ts';

/** Things in the hand or on the back. */
export const stuff = {
  name: 'STUFF',
  flags: 0,
  designs: { wings, balloon, guitar, skateboard, pinwheel, iceCream, bionicArm, shoulderMouse },
} satisfies Category;
