/** Turns of a limb's three bones in degrees, from the trunk outwards; 0 hangs straight down. */
type Turns = [number, number, number];

interface Pose {
  trunk: number;
  head: number;
  nearArm: Turns;
  farArm: Turns;
  nearLeg: Turns;
  farLeg: Turns;
}

/** The six poses by id; the first one sleeps. */
export const POSES = [
  { trunk: 1, head: 9, nearArm: [6, 2, 0], farArm: [-6, -2, 0], nearLeg: [2, 1, 0], farLeg: [-3, -1, 0] },
  { trunk: 0, head: 0, nearArm: [10, 4, 4], farArm: [-10, -6, -4], nearLeg: [3, 1, 0], farLeg: [-4, -2, 0] },
  // hand on hip
  { trunk: -2, head: 3, nearArm: [34, -52, -50], farArm: [-12, -14, -8], nearLeg: [8, 4, 0], farLeg: [-9, -1, 0] },
  // waves
  { trunk: 2, head: -3, nearArm: [14, 4, 2], farArm: [-34, -150, -158], nearLeg: [2, 0, 0], farLeg: [-12, 6, 4] },
  // stands wide
  { trunk: 0, head: 2, nearArm: [20, 8, 8], farArm: [-22, -10, -8], nearLeg: [10, 5, 0], farLeg: [-12, -6, 0] },
  // hands together
  { trunk: 3, head: -4, nearArm: [28, -68, -74], farArm: [-26, 60, 66], nearLeg: [4, 2, 0], farLeg: [-16, 14, 10] },
] as const satisfies Pose[];

export type PoseId = 0 | 1 | 2 | 3 | 4 | 5;
