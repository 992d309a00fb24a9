import { GOLD, PLUM, POPPY, SKY, TEAL } from '../../base/colours.ts';
import type { GarmentCloth } from '../garment.ts';

const dyed = (main: string, second = GOLD, thread = POPPY): GarmentCloth => ({ main, second, thread });

/** Colours of hair, each with its bands and beads: the natural ones first, the bright ones last. None may come or go. */
export const HAIR_COLOURS: GarmentCloth[] = [
  dyed('#2B2130'),
  dyed('#4A2E23', TEAL, GOLD),
  dyed('#5B3A24'),
  dyed('#6B4A30', POPPY, GOLD),
  dyed('#8E3B2E', GOLD, TEAL),
  dyed('#B5652E', TEAL, GOLD),
  dyed('#D9763A', PLUM, GOLD),
  dyed('#D9A441', POPPY, TEAL),
  dyed('#E8C98A', TEAL, POPPY),
  dyed('#8A8FB0', PLUM, GOLD),
  dyed('#3A2A6A', SKY, GOLD),
  dyed('#C65F8A', TEAL, GOLD),
  dyed('#3F8F8C', POPPY, GOLD),
];

/** Styles that cover the hair. They are sewn from cloth like any other garment. */
export const COVERED = ['hijab', 'turban'];
