import type { Svg } from '../../base/svg.ts';
import { accessories } from './accessories.ts';
import { bathroom } from './bathroom.ts';
import { beds } from './beds.ts';
import { carpets } from './carpets.ts';
import { chairs } from './chairs.ts';
import { couches } from './couches.ts';
import { decorations } from './decorations.ts';
import { doors } from './doors.ts';
import { floors } from './floors.ts';
import { kitchen } from './kitchen.ts';
import { media } from './media.ts';
import { outdoors } from './outdoors.ts';
import { storage } from './storage.ts';
import { tables } from './tables.ts';
import { wallpapers } from './wallpapers.ts';

/** Categories of things for rooms. */
export const FURNITURE: Record<string, Svg> = {
  tables,
  chairs,
  couches,
  beds,
  storage,
  kitchen,
  bathroom,
  media,
  accessories,
  outdoors,
  wallpapers,
  floors,
  carpets,
  doors,
  decorations,
};
