/** The parts of a figure. Each is painted in two goes: what lies behind the body, and what lies before it. */
export const PaintGroup = {
  BACKGROUND: 0,
  R_ARM: 1,
  R_LEG: 2,
  TORSO_INNER: 3,
  TORSO: 4,
  NECK: 5,
  HEAD: 6,
  HEAD_OUTER: 7,
  L_LEG: 8,
  L_ARM: 9,
} as const;
export type PaintGroup = (typeof PaintGroup)[keyof typeof PaintGroup];

const G = PaintGroup;

/** From the bottom of the picture to its top. */
const ORDER: [group: PaintGroup, side: 'back' | 'front'][] = [
  [G.BACKGROUND, 'back'],
  [G.HEAD_OUTER, 'back'],
  [G.TORSO, 'back'],
  [G.HEAD, 'back'],
  [G.R_ARM, 'back'],
  [G.R_ARM, 'front'],
  [G.TORSO_INNER, 'back'],
  [G.R_LEG, 'back'],
  [G.R_LEG, 'front'],
  [G.NECK, 'back'],
  [G.NECK, 'front'],
  [G.TORSO_INNER, 'front'],
  [G.L_LEG, 'back'],
  [G.L_LEG, 'front'],
  [G.TORSO, 'front'],
  [G.HEAD, 'front'],
  [G.L_ARM, 'back'],
  [G.L_ARM, 'front'],
  [G.HEAD_OUTER, 'front'],
  [G.BACKGROUND, 'front'],
];

/** Place of a group in the order of painting, 0 to 19. */
export const slotOf = (wanted: PaintGroup, isFront: boolean): number =>
  ORDER.findIndex(([group, side]) => group === wanted && (side === 'front') === isFront);

/** Groups by bone; what lies on the trunk or the head may belong to the inner or outer one instead. */
const GROUPS: PaintGroup[] = [
  G.BACKGROUND,
  ...Array<PaintGroup>(3).fill(G.R_ARM),
  ...Array<PaintGroup>(3).fill(G.R_LEG),
  ...Array<PaintGroup>(2).fill(G.TORSO),
  G.NECK,
  G.HEAD,
  ...Array<PaintGroup>(3).fill(G.L_LEG),
  ...Array<PaintGroup>(3).fill(G.L_ARM),
];

/** The bone that a piece hangs on, from its id. */
export const parseBoneId = (spriteId: number): number => Math.trunc(Math.abs(spriteId) / 10);

/** Nothing for a bone that no figure has. */
export const groupOf = (bone: number): PaintGroup | undefined => GROUPS[bone];
