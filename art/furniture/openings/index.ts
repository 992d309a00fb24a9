/*
 * Gathers the nine window and door designs into one category that carries the WALL flag.
 */
import { type Category, WALL } from '../category.ts';
import { curtainWindow } from './curtainWindow.ts';
import { catWindow } from './catWindow.ts';
import { buttonWindow } from './buttonWindow.ts';
import { frostWindow } from './frostWindow.ts';
import { spaceHatch } from './spaceHatch.ts';
import { cottageDoor } from './cottageDoor.ts';
import { gardenDoors } from './gardenDoors.ts';
import { mouseDoor } from './mouseDoor.ts';
import { woolCurtain } from './woolCurtain.ts';

/**
 * The shorthand makes each key the name of its import, so renaming one renames the design's key.
 * satisfies checks the shape yet keeps those exact keys in the type.
 */
export const openings = {
  name: 'WINDOWS_AND_DOORS',
  flags: WALL,
  designs: {
    curtainWindow,
    catWindow,
    buttonWindow,
    frostWindow,
    spaceHatch,
    cottageDoor,
    gardenDoors,
    mouseDoor,
    woolCurtain,
  },
} satisfies Category;
