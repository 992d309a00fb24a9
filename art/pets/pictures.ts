import { createHash } from 'node:crypto';
import { PetAge } from '../../contract/codes/pets.ts';
import { PET_GROUND, type PetVisualRecord } from '../../contract/pets.ts';
import { at } from '../base/svg.ts';
import { measure } from '../catalogue/measure.ts';
import { raster, smallPng } from '../raster.ts';
import type { Kind } from './kind.ts';
import { GROUPS } from './kinds.ts';

const AGES = [PetAge.BABY, PetAge.CHILD, PetAge.ADULT] as const;

/** So large is one of a pet's pixels beside a figure. */
const BESIDE_FIGURE = 0.42;
/** The room that a figure needs to its side, and how high pets fly there. */
const ELBOW_ROOM = 72;
const FLIGHT = 34;

/** One pet at one age: which part of its drawing is the picture. */
export interface PetPicture {
  kind: number;
  age: PetAge;
  left: number;
  top: number;
  width: number;
  height: number;
}

export const KINDS: readonly Kind[] = Object.values(GROUPS).flat();

/** Measures all pets. Each picture comes with a name that changes with its drawing. */
export async function measurePets(): Promise<(PetPicture & { name: string })[]> {
  const drawn = KINDS.flatMap((kind) => AGES.map((age) => ({ kind: kind.id, age, art: kind.draw(age) })));
  const boxOf = await measure(drawn.map(({ art }) => art));
  return drawn.map(({ kind, age, art }) => {
    const { x, y, width, height } = boxOf(art); // in half pixels
    const [left, top] = [Math.floor(x / 2), Math.floor(y / 2)];
    return {
      kind,
      age,
      left,
      top,
      width: Math.ceil((x + width) / 2) - left,
      height: Math.ceil((y + height) / 2) - top,
      name: `${kind}-${age}-${createHash('sha256').update(art).digest('hex').slice(0, 12)}`,
    };
  });
}

/** How clients place a picture: on the ground, beside a figure, in the air. */
export function placed({ kind, left, width, height }: PetPicture): Omit<PetVisualRecord, 'assetPath'> {
  const flies = KINDS.find(({ id }) => id === kind)?.flies;
  const dx = Math.round(ELBOW_ROOM - left * BESIDE_FIGURE);
  return { sx: left, sy: PET_GROUND - height, sw: width, sh: height, dx, dy: flies ? -FLIGHT : 0 };
}

export async function paint({ kind, age, left, top, width, height }: PetPicture): Promise<Buffer> {
  const art = KINDS.find(({ id }) => id === kind)?.draw(age);
  if (!art) throw new Error(`There is no kind ${kind} of pet`);
  return smallPng(await raster(at(-left, -top, 1, art), width, height));
}
