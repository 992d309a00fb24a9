import { type Gender, MEASURES } from './measures.ts';
import { type PoseId, POSES } from './poses.ts';

/** Where a bone's joint lies and how far the bone is turned, in degrees. */
export interface Joint {
  x: number;
  y: number;
  turn: number;
}

/** The point that lies at (x, y) from a joint, seen along its bone. */
function from(joint: Joint, x: number, y: number, turn: number): Joint {
  const angle = (joint.turn * Math.PI) / 180;
  const [cosine, sine] = [Math.cos(angle), Math.sin(angle)];
  return { x: joint.x + x * cosine - y * sine, y: joint.y + x * sine + y * cosine, turn };
}

/** Joints by bone for a figure that looks right and stands on (0, 0). */
export function skeleton(gender: Gender, pose: PoseId): Joint[] {
  const cut = MEASURES[gender];
  const { trunk, head, nearArm, farArm, nearLeg, farLeg } = POSES[pose];

  const limb = (root: Joint, upper: number, lower: number, [, second, third]: readonly [number, number, number]) => {
    const middle = from(root, 0, upper, second);
    return [root, middle, from(middle, 0, lower, third)] as const;
  };
  const legs = (height: number) => [
    limb({ x: -14, y: height + 2, turn: nearLeg[0] }, cut.thigh, cut.shin, nearLeg),
    limb({ x: 14, y: height, turn: farLeg[0] }, cut.thigh, cut.shin, farLeg),
  ];
  // The lower foot stands on the ground.
  const hips = -Math.max(...legs(0).map(([, , ankle]) => ankle.y)) - cut.ankle;
  const [near, far] = legs(hips) as [ReturnType<typeof limb>, ReturnType<typeof limb>];

  const torso = { x: 0, y: hips, turn: trunk };
  const shoulder = (x: number, y: number, turn: number) => from(torso, x, y - cut.trunk, turn);
  const nearSide = limb(shoulder(8 - cut.shoulder, 17, nearArm[0]), cut.upperArm, cut.forearm, nearArm);
  const farSide = limb(shoulder(cut.shoulder - 8, 16, farArm[0]), cut.upperArm, cut.forearm, farArm);
  return [
    { x: 19, y: -345, turn: 0 },
    ...farSide,
    far[2],
    far[1],
    far[0],
    torso,
    { ...torso, turn: 0 },
    shoulder(2, 6, trunk),
    shoulder(1, -8, head),
    near[2],
    near[1],
    near[0],
    ...nearSide,
  ];
}
