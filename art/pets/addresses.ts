/*
 * Maps the addresses of pet pictures to their art, each with a size and a draw function. Some
 * entries hand back a drawing that is already finished, others build it from a colour when draw is
 * called. Shared sizes such as HOME and COVER are spread first, so that a density written after
 * them wins.
 */
import { happyStar } from '../levels/star.ts';
import { PLUM, POPPY, TEAL } from '../base/colours.ts';
import { crown } from '../icons/crown.ts';
import { pencil } from '../icons/pencil.ts';
import { treat } from '../icons/treat.ts';
import type { Picture, Pictures } from '../picture.ts';
import type { Svg } from '../base/svg.ts';
import { petBadges } from './badges.ts';
import { bonusClock } from './games/bonusClock.ts';
import { birdCover, COVER, memoryCover } from './games/covers.ts';
import { LEAF, LEAVES, leafSheet } from './games/door.ts';
import { HOUSE, memoryHouse } from './games/spoolHouse.ts';
import { garden, HOME } from './home/garden.ts';
import { RUG, rug } from './home/rug.ts';
import { RING, ring, shop } from './home/shop.ts';

/**
 * Every icon gets the same square canvas, so art passed in here has to be drawn for 64 by 64.
 */
const icon = (art: Svg): Picture => ({ width: 64, height: 64, density: 2.5, draw: () => art });

/**
 * Doors are numbered by their place in LEAVES: the first colour becomes door0.png, on a sheet four
 * leaves wide. Reordering LEAVES therefore changes which address gets which colour. An address
 * need not describe its picture: the one of the UI sheet gives a single pencil.
 */
export const petPictures: Pictures = {
  'pets/img/fenby_mugshot_icons_spritesheet.png': { width: 191, height: 23, draw: petBadges },
  'pets/img/garden.png': { ...HOME, density: 1.5, draw: () => garden },
  'pets/img/shop.jpg': { ...HOME, density: 1.5, draw: () => shop },
  'pets/img/rug_plum.png': { ...RUG, draw: () => rug(PLUM) },
  'pets/img/rug_teal.png': { ...RUG, draw: () => rug(TEAL) },
  'pets/img/rug_poppy.png': { ...RUG, draw: () => rug(POPPY) },
  'pets/img/hoop.png': { ...RING, density: 1, draw: () => ring('#BFE3D8') },
  'pets/img/hoop_peach.png': { ...RING, density: 1, draw: () => ring('#F6C9B0') },
  'pets/img/memory_house.png': { ...HOUSE, density: 1.5, draw: () => memoryHouse },
  ...Object.fromEntries(
    LEAVES.map((colour, i) => [
      `pets/img/door${i}.png`,
      { width: 4 * LEAF.width, height: LEAF.height, density: 1.5, draw: () => leafSheet(colour) },
    ]),
  ),
  'pets/img/bonus.png': { width: 150, height: 125, draw: () => bonusClock },
  'pets/img/record.png': { width: 200, height: 200, draw: () => happyStar },
  'pets/img/game1.png': { ...COVER, draw: () => memoryCover },
  // By these addresses web views that cannot tint ask for a grey copy.
  'pets/img/fenby_ui_spritesheet.png': icon(pencil),
  'pets/img/w768/pets_icons_spritesheet_w768_v2.png': icon(treat),
  'pets/img/w768/pet_game_overlay_game2.png': { ...COVER, draw: () => birdCover },
  'pets/img/w768/pet-game-hi-score_icon.png': icon(crown),
};
