/*
 * Holds the skeleton used for drawing against the client's own pose strings, bone by bone, for
 * both figures in every pose.
 */
import { expect, test } from 'vitest';
import { AvatarGender } from '../../contract/codes/items.ts';
import { Mat3 } from '../../contract/Mat3.ts';
import { POSE_STRINGS, readPose } from '../../contract/skeleton.ts';
import type { PoseId } from './poses.ts';
import { skeleton } from './skeleton.ts';

test.each([
  ['girl', AvatarGender.GIRL],
  ['boy', AvatarGender.BOY],
] as const)('the client places every piece of a %s where it is drawn here', (gender, figure) => {
  POSE_STRINGS[figure].forEach((text, pose) => {
    const joints = skeleton(gender, pose as PoseId);
    readPose(figure, text).forEach((matrix, bone) => {
      const { x, y, turn } = joints[bone]!;
      // The client's figures look left.
      const placed = new Mat3().scale(-1, 1).multiply(matrix);
      const drawn = new Mat3().translate(x, y).rotate((turn * Math.PI) / 180);
      // Bone 0, the background, is mirrored instead of turned, just as `paint` does it.
      if (bone === 0) drawn.scale(-1, 1);
      for (const part of ['a', 'b', 'c', 'd'] as const)
        expect(placed[part], `bone ${bone}`).toBeCloseTo(drawn[part], 4);
      // Positions may differ by about 0.01, half of 10 to the power of -1.7; the turns above only
      // by 0.00005.
      for (const part of ['tx', 'ty'] as const) expect(placed[part], `bone ${bone}`).toBeCloseTo(drawn[part], 1.7);
    });
  });
});
