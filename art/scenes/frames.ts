import type { Line } from './props/bunting.ts';
import type { Bend } from './props/tape-road.ts';
import type { Person } from './people.ts';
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
  /** The light of the day, and the moon of the night: it hangs where the message of the closed hours leaves it room. */
  light: Place;
  moon: Place;
  clouds: Place[];
  kites: Place[];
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
  /** Who greets newcomers by day, from the back to the front. */
  people: [who: Person, ...place: Place][];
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
  moon: [1090, 250, 1.1],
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
      [880, 556, 9],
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
  gaps: {
    far: [
      [24, 0.8],
      [250, 0.9],
      [690, 0.75],
      [1130, 0.9],
      [1225, 0.8],
    ],
    near: [
      [535, 642, 1.1],
      [775, 676, 1.2],
      [868, 680, 0.95],
    ],
  },
  hung: [
    [68, 235, 1],
    [200, 290, 0.8],
    [320, 110, 0.95],
    [410, 210, 0.6],
    [960, 200, 0.7],
    [1045, 90, 0.9],
    [1215, 255, 0.85],
    [1310, 140, 0.75],
  ],
  lines: [
    [-20, 250, 470, 352],
    [972, 446, 1390, 240],
  ],
  bed: [800, 706, 0.95],
  people: [
    ['fox', 456, 750, 0.42],
    ['tailorbird', 955, 750, 0.4],
  ],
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
  moon: [704, 480, 0.9],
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
      [592, 899, 9],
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
  gaps: {
    far: [
      [250, 0.7],
      [525, 0.7],
      [660, 0.8],
    ],
    near: [
      [164, 1196, 0.8],
      [604, 1200, 0.85],
      [22, 1206, 0.7],
      [744, 1204, 0.75],
    ],
  },
  hung: [
    [50, 480, 0.9],
    [140, 690, 0.7],
    [250, 330, 0.8],
    [520, 300, 0.7],
    [610, 430, 0.9],
    [725, 660, 0.75],
  ],
  lines: [
    [-20, 640, 180, 734],
    [180, 734, 592, 756],
    [592, 756, 790, 640],
  ],
  bed: [400, 1090, 1],
  people: [
    ['fox', 346, 1134, 0.42],
    ['tailorbird', 442, 1134, 0.36],
  ],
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
  moon: [372, 896, 1],
  clouds: [
    [30, 720, 0.85],
    [520, 760, 0.75],
    [470, 190, 0.8],
    [60, 260, 0.6],
  ],
  kites: [[62, 560, 0.66]],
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
      [482, 1008, 9],
      [452, 1028, 11],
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
  gaps: {
    far: [
      [215, 0.55],
      [345, 0.6],
    ],
    near: [
      [52, 1146, 1],
      [508, 1150, 1.1],
    ],
  },
  hung: [
    [38, 480, 0.8],
    [105, 640, 0.6],
    [215, 370, 0.7],
    [360, 340, 0.6],
    [525, 540, 0.85],
  ],
  lines: [
    [-20, 800, 78, 858],
    [78, 858, 482, 852],
    [482, 852, 580, 790],
  ],
  bed: [290, 1190, 1.2],
  people: [['fox', 276, 1197, 0.35]],
};

export const FRAMES = { w320: phone, w768: tablet, browser };
export type Layout = keyof typeof FRAMES;
export const LAYOUTS = Object.keys(FRAMES) as Layout[];
