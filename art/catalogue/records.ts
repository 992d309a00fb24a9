import { createHash } from 'node:crypto';
import { AvatarGender, AvatarItemCategory } from '../../contract/codes/items.ts';
import { DataUtil } from '../../contract/DataUtil.ts';
import { ItemFlag, writeItemRecord } from '../../contract/itemRecord.ts';
import type { Svg } from '../base/svg.ts';
import type { GarmentCloth } from '../garments/garment.ts';
import { PALETTES } from '../garments/palettes.ts';
import { type Item, piecesOf } from './item.ts';
import { measure } from './measure.ts';
import { type Layout, layOut, sheet } from './sheet.ts';

const GENDERS = { girl: AvatarGender.GIRL, boy: AvatarGender.BOY, both: AvatarGender.BOTH };

/** Shows everything that a design draws on any cloth, so that pieces which look alike in it always do. */
const SAMPLE: GarmentCloth = { ...PALETTES[0], weave: 'argyle', motif: 'kite' };

const CAPITALS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';
const SMALL = '0123456789abcdefghijklmnopqrstuvwxyz';

/** Makes the records of items, each with its id. */
export async function makeRecords(items: ReadonlyMap<number, Item>): Promise<Map<number, string>> {
  const layoutOf = await layOutCuts([...items.values()]);
  return new Map([...items].map(([id, item]) => [id, recordOf(id, item, layoutOf(item))]));
}

/** Lays out one sheet for each cut, as all its colours have the same. */
async function layOutCuts(items: readonly Item[]): Promise<(item: Item) => Layout> {
  const designs = [...new Set(items.map(({ draw }) => draw))];
  const numbers = new Map(designs.map((draw, number) => [draw, number]));
  const nameOf = ({ draw, gender, altered = false }: Item) => `${numbers.get(draw)} ${gender} ${altered}`;

  const samples = new Map(items.map((item) => [nameOf(item), { ...item, cloth: SAMPLE }]));
  const cuts = [...samples].map(([name, item]) => ({ name, pieces: piecesOf(item) }));
  const boxOf = await measure(cuts.flatMap(({ pieces }) => pieces.map(({ art }) => art)));
  const layouts = new Map(cuts.map(({ name, pieces }) => [name, layOut(pieces, boxOf)]));
  return (item) => layouts.get(nameOf(item))!;
}

function recordOf(id: number, item: Item, { sprites, width, height }: Layout): string {
  const art = sheet(piecesOf(item), sprites);
  return writeItemRecord({
    category: AvatarItemCategory[item.category],
    flags: GENDERS[item.gender] | item.flags | ItemFlag.RESOLUTION_2X,
    imageKey: keyOf(`${id}${art}`),
    sprites: sprites.map((sprite) => DataUtil.writeInt12S(sprite.id ?? 0) + sprite.writeEncoded()).join(''),
    width,
    height,
  });
}

/** A sheet that is drawn anew gets another address, so nobody is shown an old one that a browser has kept. */
function keyOf(content: Svg): string {
  const digest = createHash('sha256').update(content).digest();
  const letters = (from: number, to: number, alphabet: string) =>
    Array.from(digest.subarray(from, to), (byte) => alphabet[byte % alphabet.length]).join('');
  return letters(0, 8, CAPITALS + CAPITALS.toLowerCase() + SMALL.slice(0, 10)) + letters(8, 14, SMALL);
}
