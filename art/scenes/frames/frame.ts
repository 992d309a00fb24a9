import type { Line } from '../props/bunting.ts';
import type { Bend } from '../props/tape-road.ts';
import type { Ridge } from '../ridge.ts';

/** Where something is: its base point or its middle, and how large it is drawn. */
export type Place = [x: number, y: number, size: number];
/** Where something stands on a hill, and how large it is drawn. */
export type Stand = [x: number, size: number];

/**
 * How the land is cut for one layout. Positions are in land units, in which a house is 156 high.
 * The pictures are taller than most screens and shown from the lower edge up, so only sky and clouds lie high up.
 */
export interface Frame {
  /** Size of the picture in CSS pixels, and CSS pixels for each land unit. */
  width: number;
  height: number;
  unit: number;
  /** File pixels for each CSS pixel. */
  density: number;
  /** The three ranges of hills, from the pale one far away to the one that children stand on. */
  back: Ridge;
  far: Ridge;
  near: Ridge;
  /** The light of the day, and the moon of the night: it hangs where the message of the closed hours leaves it room. */
  light: Place;
  moon: Place;
  clouds: Place[];
  houses: Stand[];
  trees: Stand[];
  road: { far: Bend[]; near: Bend[] };
  /** Room that houses, trees and people leave for a season's prop. */
  gaps: { far: Stand[]; near: Place[] };
  /** Where things hang down from above, and where a line can be strung. */
  hung: Place[];
  lines: Line[];
  /** Where the fox sleeps at night. */
  bed: Place;
}
