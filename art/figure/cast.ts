/*
 * Describes five dressed figures purely as data; nothing is drawn until a `Look` is handed to
 * `figure`. `wear` joins a design from a shelf with its flags and its cloth, and `figure` later
 * cuts that design to the wearer's measures. The order in `worn` matters, because what comes later
 * is painted further out: a jacket listed before its tee would end up beneath it. Fields left out
 * take the defaults of `figure`, so the boy in the cap stands in pose 1 and smiles.
 */
import { bags } from '../garments/bags/index.ts';
import { dresses } from '../garments/dresses/index.ts';
import type { GarmentCloth } from '../garments/garment.ts';
import { hair } from '../garments/hair/index.ts';
import { hats } from '../garments/hats/index.ts';
import { jackets } from '../garments/jackets/index.ts';
import { pants } from '../garments/pants/index.ts';
import { scarves } from '../garments/scarves/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { tops } from '../garments/tops/index.ts';
import { type Look, wear } from './figure.ts';

/**
 * Colours go by position, and since all three are plain strings, swapped ones still compile.
 * Without a fourth argument `weave` is undefined. A motif has no place here and is spread in
 * afterwards, as on Drummel's cap.
 */
const cloth = (main: string, second: string, thread: string, weave?: GarmentCloth['weave']): GarmentCloth => ({
  main,
  second,
  thread,
  weave,
});

/**
 * The same colour as the seams of the suit in body.ts. It serves as second colour on some garments
 * and as thread on others.
 */
const CREAM = '#FFF3DC';

/** The guides Marel, Toben and Drummel, and the children who stand beside them on the first page. */
export const CAST = {
  marel: {
    gender: 'girl',
    skin: '#E9B48A',
    eyes: '#3E7A5A',
    pose: 2,
    mouth: 'open',
    worn: [
      wear(shoes, 'trainers', cloth('#F2B138', '#D98F1E', CREAM)),
      wear(pants, 'jeans', cloth('#2F6F77', CREAM, '#A8D5CF')),
      wear(dresses, 'pinafore', cloth('#1F7A78', '#E4573D', '#F2B138')),
      wear(hair, 'sideBraid', cloth('#8E3B2E', '#F2B138', '#1F7A78')),
    ],
  },
  toben: {
    gender: 'boy',
    skin: '#8A5535',
    eyes: '#6B3F22',
    pose: 3,
    mouth: 'grin',
    worn: [
      wear(shoes, 'highTops', cloth('#E4573D', CREAM, '#F2B138')),
      wear(pants, 'cargo', cloth('#4A4E86', CREAM, '#F2B138')),
      wear(tops, 'tee', cloth('#F2B138', '#D98F1E', CREAM)),
      wear(jackets, 'college', cloth('#1F7A78', '#F2B138', CREAM)),
      wear(hair, 'afro', cloth('#2B2130', '#F2B138', '#1F7A78')),
    ],
  },
  drummel: {
    gender: 'boy',
    skin: '#E3A77C',
    eyes: '#3B6FA8',
    pose: 1,
    worn: [
      wear(shoes, 'highTops', cloth('#3A3358', CREAM, '#F2B138')),
      wear(pants, 'joggers', cloth('#2B3A5C', '#F2B138', CREAM)),
      wear(jackets, 'ringmaster', cloth('#2E5E8C', '#F2B138', CREAM)),
      wear(hair, 'crop', cloth('#8A8FB0', '#F2B138', '#1F7A78')),
      wear(hats, 'cap', { ...cloth('#2B3A5C', '#F2B138', '#F2B138'), motif: 'star' }),
    ],
  },
  boyInCap: {
    gender: 'boy',
    skin: '#6E4028',
    eyes: '#4A2B18',
    worn: [
      wear(shoes, 'trainers', cloth('#2E5E8C', '#F2B138', CREAM)),
      wear(pants, 'joggers', cloth('#E9DFC9', '#2E5E8C', '#C8473A')),
      wear(tops, 'tee', cloth('#2E5E8C', '#F2B138', CREAM, 'zigzag')),
      wear(bags, 'messenger', cloth('#B98A5A', '#8A5535', CREAM)),
      wear(hair, 'crop', cloth('#1F1B2E', '#F2B138', '#1F7A78')),
      wear(hats, 'cap', cloth('#C8473A', CREAM, '#F2B138')),
    ],
  },
  girlInDots: {
    gender: 'girl',
    skin: '#F0BE96',
    eyes: '#5B3A29',
    pose: 5,
    worn: [
      wear(shoes, 'maryJanes', cloth('#B8456B', '#F7D08A', CREAM)),
      wear(pants, 'leggings', cloth('#2B3A5C', CREAM, '#F7D08A')),
      wear(tops, 'kurta', cloth('#3E8E9E', CREAM, '#E4573D', 'dots')),
      wear(scarves, 'scarf', cloth('#F2B138', '#C8473A', CREAM)),
      wear(hair, 'sideBraid', cloth('#2B2130', '#F2B138', '#C8473A')),
    ],
  },
} satisfies Record<string, Look>;
