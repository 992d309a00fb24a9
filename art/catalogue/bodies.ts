/*
 * Turns a gender and a skin colour into a catalogue item that draws the bare figure in that
 * colour.
 */
import { body } from '../figure/body.ts';
import type { Gender } from '../figure/measures.ts';
import { COVERS_BOY_PANTS, COVERS_GIRL_PANTS, COVERS_GIRL_TOP } from '../garments/category.ts';
import type { Colour } from '../base/colours.ts';
import type { Design } from '../garments/garment.ts';
import { PALETTES } from '../garments/palettes.ts';
import type { Item } from './item.ts';

const draw: Design = (cut, { main }) => body(cut, main);

/**
 * Only `main` reaches the drawing; the rest of the first palette just completes the cloth.
 */
export const bodyOf = (gender: Gender, skin: Colour): Item => ({
  category: 'BODIES',
  gender,
  flags: COVERS_GIRL_TOP | COVERS_GIRL_PANTS | COVERS_BOY_PANTS,
  draw,
  cloth: { ...PALETTES[0], main: skin },
});
