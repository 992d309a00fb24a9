/*
 * Builds the SVG markup of level stars as plain strings and keeps nothing between calls.
 * `getLevelStarSVG` picks colours and shape from the account's type first, then from its flags,
 * and last from its level. The three generators each bind one shape to `draw`, which layers
 * shadow, felt and stitch. A null thread travels through all of them and means that there is no
 * stitch.
 */
import { AccountType } from '../../../contract/codes/accounts.ts';

/** Thread of the stitch in a large star, cloth, and outline. */
type Colours = readonly [thread: string, cloth: string, line: string];

/**
 * Shared by all entries of `STAR_COLOURS`, and used directly by `getLevelStarSVG`, which skips the
 * thread in the entry so that it can pass null instead.
 */
const THREAD = '#fffbe8';

/**
 * The stars of all kinds of accounts. They carry their colours in their own markup, as they are painted on canvases, too:
 * `generateLevelStarSvg(...STAR_COLOURS.moderator)`.
 */
export const STAR_COLOURS = {
  player: [THREAD, '#f2b138', '#79583c'],
  lite: [THREAD, '#afc8e4', '#565a82'],
  level100: [THREAD, '#ffd75e', '#a0522a'],
  designer: [THREAD, '#d5cfdb', '#6f647d'],
  sma: [THREAD, '#a9c98a', '#4a5f43'],
  focusGroup: [THREAD, '#86cbbf', '#3a6667'],
  moderator: [THREAD, '#e98a5b', '#7c3f38'],
  guide: [THREAD, '#7b4fa0', '#4e3462'],
  commercial: [THREAD, '#c9402b', '#6a2f38'],
} as const satisfies Record<string, Colours>;

/**
 * Looked up only for types other than NORMAL and EMPLOYEE. Such a type without an entry here gets
 * an empty string, not a default star.
 */
const BY_TYPE: Partial<Record<AccountType, Colours>> = {
  [AccountType.MODERATOR]: STAR_COLOURS.moderator,
  [AccountType.FRIEND_MAREL_CHARACTER]: STAR_COLOURS.guide,
  [AccountType.FRIEND_TOBEN_CHARACTER]: STAR_COLOURS.guide,
  [AccountType.POLICE_CHARACTER]: STAR_COLOURS.guide,
  [AccountType.COMMERCIAL]: STAR_COLOURS.commercial,
  [AccountType.PARTNER]: STAR_COLOURS.commercial,
};

/** A shape and the stitch inside it; both wait for their colours. */
interface Shape {
  /**
   * The coordinates of `outer` and `inner` are in the units of this box.
   */
  viewBox: string;
  size: string;
  /**
   * An element left open on purpose: `draw` adds the paint attributes and the closing `/>`, and
   * uses it twice, for shadow and felt. `inner` is left open likewise.
   */
  outer: string;
  inner: string;
}

const FIVE_POINTS: Shape = {
  viewBox: '0 0 90 90',
  size: 'width="90" height="90" style="width:100%;height:auto;max-height:100%"',
  outer:
    '<path d="M84.9 42.6L72.2 55.6L74.9 73.6C76.4 83.4 70.4 87.8 61.6 83.6L45 75.3L28.4 83.6C19.6 87.8 13.7 83.3 15.1 73.6L17.8 55.6L5.1 42.6C-1.8 35.6 0.4 28.5 9.9 26.7L28.2 23.6L36.6 7.5C41.2 -1.4 48.8 -1.4 53.4 7.5L61.8 23.6L80.1 26.7C89.6 28.5 91.8 35.6 84.9 42.6Z"',
  inner: '<polygon points="45,64.2 64.8,74 61.6,52.1 77.1,36.3 55.2,32.7 45,13 34.8,32.7 12.9,36.3 28.5,52.1 25.2,74"',
};

const SIX_POINTS: Shape = {
  viewBox: '0 0 102 94',
  size: 'style="width:100%;height:auto;max-height:100%;margin-top:7%"',
  outer:
    '<path d="M97.55 50.79L81 62.28L79.3 82.42C78.85 87.83 74.62 90.42 69.75 88.42L51 79.56L32.25 88.43C27.39 90.43 23.15 87.83 22.7 82.43L21.06 62.28L4.46 50.79C-0.15 47.6 -0.15 42.4 4.46 39.21L21.06 27.72L22.7 7.58C23.15 2.17 27.39 -0.42 32.25 1.58L51 10.43L69.75 1.57C74.62 -0.43 78.85 2.17 79.3 7.57L81 27.72L97.6 39.21C102.15 42.4 102.15 47.6 97.55 50.79Z"',
  inner:
    '<polygon points="51,68.5 32.32,77.33 30.64,56.75 13.66,45 30.64,33.25 32.32,12.67 51,21.5 69.68,12.66 71.37,33.25 88.35,45 71.37,56.75 69.69,77.33"',
};

/**
 * The radius of 43% is 38.7 in a box of 90. With half of the outline, 2.5, it reaches 41.2 from
 * the centre, so it stays inside the 45 there are.
 */
const DISC: Shape = {
  viewBox: '0 0 90 90',
  size: 'width="90" height="90" style="width:100%;height:auto;max-height:100%"',
  outer: '<circle cx="50%" cy="50%" r="43%"',
  inner: '<circle cx="45" cy="46" r="30"',
};

/** A piece of felt with its shadow. Only a large star has a stitch. */
function draw({ viewBox, size, outer, inner }: Shape, thread: string | null, cloth: string, line: string): string {
  // Round caps add half the stroke width at both ends of a dash, so 8 on and 5 off look like
  // stitches of 11 with gaps of 2. Further down, the order of the array is the order of painting,
  // with the shadow lowest, and `join` turns a null thread into nothing.
  const stitch = `stroke-width="3" stroke-dasharray="8 5" stroke-linecap="round" stroke-linejoin="round"`;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" class="hw-accelerate" viewBox="${viewBox}" ${size}>`,
    `${outer} transform="translate(1 3)" fill="#2b2440" fill-opacity="0.2"/>`,
    `${outer} fill="${cloth}" stroke="${line}" stroke-width="5" stroke-linejoin="round"/>`,
    thread && `${inner} fill="none" stroke="${thread}" ${stitch}/>`,
    '</svg>',
  ].join('');
}

/** Without a thread the star has no stitch inside. */
export const generateLevelStarSvg = (thread: string | null, cloth: string, line: string): string =>
  draw(FIVE_POINTS, thread, cloth, line);

export const generateLevel100StarSvg = (thread: string | null): string =>
  draw(SIX_POINTS, thread, STAR_COLOURS.level100[1], STAR_COLOURS.level100[2]);

export const generateTeskuLiteSvg = (thread: string | null): string =>
  draw(DISC, thread, STAR_COLOURS.lite[1], STAR_COLOURS.lite[2]);

/**
 * Any object with these methods will do, so a star can be drawn without a whole `Account`.
 */
interface StarBearer {
  getType(): AccountType;
  getLevelNumber(): number | '';
  isTeskuLite(): boolean;
  isDesigner(): boolean;
  isSMA(): boolean;
  isFG(): boolean;
}

/** The star of an account. Its shape and colour tell what kind of account it is; some kinds have none. */
export function getLevelStarSVG(account: StarBearer, drawInner: boolean): string {
  const type = account.getType();
  const thread = drawInner ? THREAD : null;
  const star = ([, cloth, line]: Colours) => generateLevelStarSvg(thread, cloth, line);
  // Special types are settled here, whatever their flags or level say.
  if (type !== AccountType.NORMAL && type !== AccountType.EMPLOYEE) {
    const colours = BY_TYPE[type];
    return colours ? star(colours) : '';
  }
  // The first match wins, so the order is a ranking: a designer at level 100 keeps the designer's
  // star.
  if (account.isTeskuLite()) return generateTeskuLiteSvg(thread);
  if (account.isDesigner()) return star(STAR_COLOURS.designer);
  if (account.isSMA()) return star(STAR_COLOURS.sma);
  if (account.isFG()) return star(STAR_COLOURS.focusGroup);
  // Exactly 100: any other level, and the empty string of those without one, falls through to the
  // usual star.
  if (account.getLevelNumber() === 100) return generateLevel100StarSvg(thread);
  return star(STAR_COLOURS.player);
}
