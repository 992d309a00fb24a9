import type { Category } from './category.ts';
import { tables } from './tables/index.ts';
import { chairs } from './chairs/index.ts';
import { couches } from './couches/index.ts';
import { beds } from './beds/index.ts';
import { storage } from './storage/index.ts';
import { kitchen } from './kitchen/index.ts';
import { bathroom } from './bathroom/index.ts';
import { media } from './media/index.ts';
import { accessories } from './accessories/index.ts';
import { outdoors } from './outdoors/index.ts';
import { wallpapers } from './wallpapers/index.ts';
import { floors } from './floors/index.ts';
import { carpets } from './carpets/index.ts';
import { openings } from './openings/index.ts';
import { decor } from './decor/index.ts';

/** Everything for rooms, by the name of its folder. */
export const FURNITURE = {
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
  openings,
  decor,
} satisfies Record<string, Category>;
