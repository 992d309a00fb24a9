import type { Bend } from './tape-road.ts';
import { type Ridge, ridge } from './ridge.ts';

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
  light: Place;
  clouds: Place[];
  kites: Place[];
  houses: Stand[];
  trees: Stand[];
  road: { far: Bend[]; near: Bend[] };
}

const browser: Frame = {
  width: 1366,
  height: 768,
  unit: 1,
  density: 1.4,
  back: ridge([-20, 470], [160, 500], [380, 455], [620, 470], [800, 490], [1000, 440], [1200, 460], [1390, 430]),
  far: ridge([-20, 540], [160, 492], [340, 472], [560, 502], [800, 542], [1000, 535], [1200, 482], [1390, 490]),
  near: ridge([-20, 650], [250, 600], [500, 602], [800, 640], [1050, 655], [1250, 605], [1390, 600]),
  light: [1090, 250, 1],
  clouds: [
    [135, 145, 1],
    [1190, 96, 0.95],
    [1256, 405, 0.7],
  ],
  kites: [
    [250, 300, 1],
    [1010, 120, 0.7],
  ],
  houses: [
    [470, 1],
    [572, 0.72],
    [880, 1],
    [972, 0.7],
  ],
  trees: [
    [80, 1],
    [140, 0.8],
    [1320, 1],
    [400, 0.8],
    [790, 0.7],
  ],
  road: {
    far: [
      [880, 562, 9],
      [780, 572, 14],
      [660, 574, 18],
      [620, 590, 24],
      [690, 614, 30],
      [720, 650, 36],
    ],
    near: [
      [690, 600, 38],
      [670, 640, 44],
      [620, 680, 56],
      [680, 725, 74],
      [800, 790, 100],
    ],
  },
};

const tablet: Frame = {
  width: 768,
  height: 1232,
  unit: 1,
  density: 1.5,
  back: ridge([-20, 850], [120, 815], [330, 850], [520, 820], [680, 845], [790, 820]),
  far: ridge([-20, 905], [130, 862], [330, 880], [480, 915], [640, 880], [790, 868]),
  near: ridge([-20, 1010], [170, 985], [400, 1010], [620, 985], [790, 1005]),
  light: [640, 640, 0.9],
  clouds: [
    [60, 330, 1],
    [650, 250, 0.9],
    [90, 660, 0.75],
    [730, 540, 0.8],
  ],
  kites: [[120, 560, 0.85]],
  houses: [
    [180, 0.95],
    [318, 0.66],
    [452, 0.72],
    [592, 0.95],
  ],
  trees: [
    [40, 1],
    [88, 0.75],
    [385, 0.62],
    [728, 1],
  ],
  road: {
    far: [
      [592, 912, 9],
      [520, 930, 14],
      [430, 944, 20],
      [400, 966, 26],
      [440, 1010, 34],
    ],
    near: [
      [430, 980, 34],
      [410, 1030, 44],
      [350, 1070, 56],
      [380, 1130, 78],
      [470, 1250, 110],
    ],
  },
};

const phone: Frame = {
  width: 320,
  height: 740,
  unit: 4 / 7,
  density: 2,
  back: ridge([-20, 955], [110, 925], [270, 965], [430, 930], [580, 950]),
  far: ridge([-20, 1030], [80, 985], [250, 1020], [340, 1040], [470, 1000], [580, 990]),
  near: ridge([-20, 1130], [130, 1095], [300, 1120], [450, 1100], [580, 1125]),
  light: [460, 640, 0.85],
  clouds: [
    [20, 570, 0.95],
    [520, 730, 0.75],
    [470, 190, 0.8],
    [60, 330, 0.6],
  ],
  kites: [[95, 505, 0.62]],
  houses: [
    [78, 0.88],
    [482, 0.98],
  ],
  trees: [
    [158, 0.76],
    [280, 0.72],
    [405, 0.6],
  ],
  road: {
    far: [
      [482, 1030, 9],
      [400, 1044, 14],
      [300, 1066, 20],
      [270, 1090, 26],
      [310, 1140, 32],
    ],
    near: [
      [300, 1095, 32],
      [280, 1150, 44],
      [230, 1190, 54],
      [260, 1250, 76],
      [340, 1320, 100],
    ],
  },
};

export const FRAMES = { w320: phone, w768: tablet, browser };
export type Layout = keyof typeof FRAMES;
export const LAYOUTS = Object.keys(FRAMES) as Layout[];
