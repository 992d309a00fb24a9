/*
 * Builds the SVG markup of an account's star as a string. `getLevelStarSVG` first goes by the
 * account's type; normal accounts and employees are then told apart by consent, role and level, in
 * that order. The choice yields a set of colours and a shape, which `draw` joins into one element.
 * The generators are exported too, so a star can be drawn without an account. Nothing is kept
 * between calls.
 */
import { AccountType } from '../../contract/codes/accounts.ts';

/** Inner figure, three colours of the gradient, and the ending that keeps the gradient apart from those of other stars. */
type Colours = [inner: string, start: string, centre: string, end: string, suffix: string];

/**
 * Serves both the ordinary star and the disc of restricted accounts, so both use the gradient id
 * `grad_n`.
 */
const PLAYER: Colours = ['#4495d0', '#a6daf2', '#4395d0', '#185290', 'n'];
const LEVEL_100: Colours = ['#fded69', '#fded69', '#fad416', '#e2800c', '100'];
const DESIGNER: Colours = ['#BBBDBE', '#e9eaea', '#babcbd', '#6a6c6e', 'd'];
const SMA: Colours = ['#6e8e3b', '#d0ddad', '#6d8e3d', '#3a5a1a', 'sma'];
const FOCUS_GROUP: Colours = ['#53baaa', '#a6d6cc', '#008b93', '#2b2422', 'fg'];
const GUIDE: Colours = ['#823f91', '#d0a2d4', '#823f91', '#481856', 's'];
const COMMERCIAL: Colours = ['#e42843', '#f75171', '#e52643', '#ab0d1d', 'c'];

/**
 * A type without an entry gets no star at all, as with a parent. Normal accounts and employees
 * never reach this table.
 */
const BY_TYPE: Partial<Record<AccountType, Colours>> = {
  [AccountType.MODERATOR]: ['#f19321', '#fcca3a', '#f29225', '#d84b10', 'm'],
  [AccountType.FRIEND_MAREL_CHARACTER]: GUIDE,
  [AccountType.FRIEND_TOBEN_CHARACTER]: GUIDE,
  [AccountType.POLICE_CHARACTER]: GUIDE,
  [AccountType.COMMERCIAL]: COMMERCIAL,
  [AccountType.PARTNER]: COMMERCIAL,
};

/** A shape and the figure inside it; both wait for their colour. */
interface Shape {
  viewBox: string;
  size: string;
  /**
   * An SVG tag left open on purpose: `draw` appends the fill, the filter and the closing `/>`, so
   * a finished element here would break the markup. The same holds for `inner`.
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
 * The box is 90 wide, so the outer radius of 43% comes to 38.7. The inner radius of 30 leaves a
 * rim of about 8.7 in the outer colour.
 */
const DISC: Shape = {
  viewBox: '0 0 90 90',
  size: 'width="90" height="90" style="width:100%;height:auto;max-height:100%"',
  outer: '<circle cx="50%" cy="50%" r="43%"',
  inner: '<circle cx="45" cy="46" r="30"',
};

/**
 * The list must hold three colours and then the suffix. Its type does not enforce the length, and
 * a missing entry would be written into the markup as the word "undefined".
 */
function draw(shape: Shape, inner: string | null, [start, centre, end, suffix]: string[]): string {
  // When `inner` is null, that entry of the array is null as well, and `join` turns it into
  // nothing. The outer shape comes before the inner one because later SVG elements are painted on
  // top.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" class="hw-accelerate" viewBox="${shape.viewBox}" ${shape.size}>`,
    `<linearGradient id="grad_${suffix}" gradientUnits="userSpaceOnUse" x1="10%" y1="0%" x2="100%" y2="0%" gradientTransform="rotate(45 0 32)">`,
    `<stop offset="0%" stop-color="${start}"/><stop offset="50%" stop-color="${centre}"/><stop offset="100%" stop-color="${end}"/>`,
    `</linearGradient><filter id="dropShadow_${suffix}"><feGaussianBlur in="SourceAlpha" stdDeviation="0"/>`,
    '<feComponentTransfer><feFuncA type="linear" slope="0.5"/></feComponentTransfer><feOffset dy="4"/>',
    '<feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>',
    `${shape.outer} fill="url(#grad_${suffix})" filter="url(#dropShadow_${suffix})"/>`,
    inner &&
      `<filter id="blurMe"><feGaussianBlur stdDeviation="2"/></filter>${shape.inner} fill="${inner}" filter="url(#blurMe)"/>`,
    '</svg>',
  ].join('');
}

/** Without an inner colour the star has no figure inside. */
export const generateLevelStarSvg = (inner: string | null, ...gradient: string[]): string =>
  draw(FIVE_POINTS, inner, gradient);

/**
 * `slice(1)` drops the inner colour, which `draw` takes separately, and leaves the four strings
 * that it reads as the gradient.
 */
export const generateLevel100StarSvg = (inner: string | null): string => draw(SIX_POINTS, inner, LEVEL_100.slice(1));

export const generateTeskuLiteSvg = (inner: string | null): string => draw(DISC, inner, PLAYER.slice(1));

interface StarBearer {
  getType(): AccountType;
  /**
   * An empty string means that there is no level to show; it never equals 100, so it cannot lead
   * to the six-pointed star.
   */
  getLevelNumber(): number | '';
  isTeskuLite(): boolean;
  isDesigner(): boolean;
  isSMA(): boolean;
  isFG(): boolean;
}

/** The star of an account. Its shape and colour tell what kind of account it is; some kinds have none. */
export function getLevelStarSVG(account: StarBearer, drawInner: boolean): string {
  const type = account.getType();
  // Splits a set of colours into the inner one, which is passed on only if wanted, and the four
  // strings of the gradient.
  const star = ([inner, ...gradient]: Colours) => generateLevelStarSvg(drawInner ? inner : null, ...gradient);
  // For all other types the table alone decides. A restricted moderator on level 100 therefore
  // still gets the moderator's five points with `grad_m`.
  if (type !== AccountType.NORMAL && type !== AccountType.EMPLOYEE) {
    const colours = BY_TYPE[type];
    return colours ? star(colours) : '';
  }
  // The first match wins, so the order matters: a restricted designer gets the disc, and a
  // designer on level 100 keeps the designer's star.
  if (account.isTeskuLite()) return generateTeskuLiteSvg(drawInner ? PLAYER[0] : null);
  if (account.isDesigner()) return star(DESIGNER);
  if (account.isSMA()) return star(SMA);
  if (account.isFG()) return star(FOCUS_GROUP);
  if (account.getLevelNumber() === 100) return generateLevel100StarSvg(drawInner ? LEVEL_100[0] : null);
  return star(PLAYER);
}
