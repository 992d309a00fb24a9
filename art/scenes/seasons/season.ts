import type { Colour } from '../../base/colours.ts';
import type { Svg } from '../../base/svg.ts';
import type { Frame } from '../frames/frame.ts';
import type { SkyColours } from '../sky.ts';

/** What a season changes: sky, hills and one prop. The land itself stays the same. */
export interface Season {
  sky: SkyColours;
  /** Cloths of the far and of the near hills. */
  far: Colour[];
  near: Colour[];
  /** The sun or the moon, around 0, 0. */
  light: Svg;
  /** Colour of the clouds, oat where absent. */
  wool?: Colour;
  /** Two trees, which take turns. */
  trees: [Svg, Svg];
  /** Wool lies along the hills. */
  snow?: boolean;
  /** The prop that flies or hangs in the air. */
  air?: (frame: Frame, asleep: boolean) => Svg;
  /** Props that stand between people and houses; they take turns. */
  standing?: Svg[];
  /** A small prop on every second cloud of the walls. */
  keepsake?: Svg;
  /** Cloths of the friend bar. */
  friends: Colour;
  cafe: Colour;
}
