import { createHash } from 'node:crypto';
import { AvatarGender, AvatarItemCategory } from '../../contract/codes/items.ts';
import { DataUtil } from '../../contract/DataUtil.ts';
import { ItemFlag, writeItemRecord } from '../../contract/itemRecord.ts';
import type { Svg } from '../base/svg.ts';
import { itemOf, RUNS } from '../catalogue.ts';
import type { GarmentCloth } from '../garments/garment.ts';
import { PALETTES } from '../garments/palettes.ts';
import { FIXED } from './fixed.ts';
import { type Item, piecesOf } from './item.ts';
import { measure } from './measure.ts';
import { type Layout, layOut, sheet } from './sheet.ts';

const GENDERS = { girl: AvatarGender.GIRL, boy: AvatarGender.BOY, both: AvatarGender.BOTH };

/** Shows everything that a design draws on any cloth, so that pieces which look alike in it always do. */
const SAMPLE: GarmentCloth = { ...PALETTES[0], weave: 'argyle', motif: 'kite' };

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
/** The highest end of an image key that leaves room for some colours. */
const LAST_KEY = 36 ** 6 - 100;

/** The records of all items, each with its id, in order. */
export async function makeRecords(): Promise<[id: number, record: string][]> {
  const offers = [...RUNS.map(({ ids }) => ids), ...[...FIXED.keys()].map((id) => [id])]
    .toSorted(([a = 0], [b = 0]) => a - b)
    .map((ids) => ids.map((id) => ({ id, item: itemOf(id)! })));
  const layoutOf = await layOutCuts(offers.flatMap((offer) => offer.map(({ item }) => item)));
  return offers.flatMap((offer) => recordsOf(offer, layoutOf(offer[0]!.item)));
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

/** Records of one garment in all its colours. */
function recordsOf(offer: { id: number; item: Item }[], { sprites, width, height }: Layout): [number, string][] {
  const encoded = sprites.map((sprite) => DataUtil.writeInt12S(sprite.id ?? 0) + sprite.writeEncoded()).join('');
  const keyOf = imageKeys(encoded, offer.map(({ id, item }) => id + sheet(piecesOf(item), sprites)).join(''));
  return offer.map(({ id, item: { category, gender, flags } }, i) => [
    id,
    writeItemRecord({
      category: AvatarItemCategory[category],
      flags: GENDERS[gender] | flags | ItemFlag.RESOLUTION_2X,
      imageKey: keyOf(i),
      sprites: encoded,
      width,
      height,
    }),
  ]);
}

/**
 * A sheet that is drawn anew gets another address, so that nobody is shown an old one which a browser has kept. The
 * start of the key follows from the cut and its end counts up from colour to colour: that packs well.
 */
function imageKeys(cut: string, drawings: Svg): (colour: number) => string {
  const start = Array.from(digest(cut).subarray(0, 8), (byte) => LETTERS[byte % LETTERS.length]).join('');
  const first = digest(drawings).readUInt32BE() % LAST_KEY;
  return (colour) => start + (first + colour).toString(36).padStart(6, '0');
}

const digest = (content: string): Buffer => createHash('sha256').update(content).digest();
