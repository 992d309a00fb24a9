/*
 * Builds catalogue records by measuring one drawing per design and direction, then giving the
 * result to each palette of that group. Measuring comes first, because a record needs the box of
 * its drawing for size and offset. The prefix comes last, as it is a digest of the finished record
 * and the group's drawings.
 */
import { createHash } from 'node:crypto';
import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { RoomItemCategory } from '../../../contract/codes/items.ts';
import { FILE_PREFIX_LENGTH, type RoomItemRecord, writeRoomItemRecord } from '../../../contract/roomItemRecord.ts';
import { type Box, measure } from '../../catalogue/measure.ts';
import { PATTERN } from '../category.ts';
import { tileSize } from '../surfaces.ts';
import { designOf, drawingOf, type Thing, THINGS } from './things.ts';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** The catalogue texts of everything that can stand in a room, by id. */
export async function makeRecords(): Promise<Record<number, string>> {
  const runs = new Map<string, [id: number, thing: Thing][]>();
  for (const [id, thing] of THINGS) {
    // Turned things form a run of their own: mirroring changes the box, and the cells swap.
    const run = `${thing.name} ${thing.isTurned}`;
    runs.set(run, [...(runs.get(run) ?? []), [id, thing]]);
  }
  // A design is as large in every palette.
  const samples = [...runs.values()].map((things) => ({ things, drawing: drawingOf(things[0]![1]) }));
  const boxOf = await measure(
    samples.map(({ drawing }) => drawing),
    'furniture',
    1,
  );
  const texts = samples.flatMap(({ things, drawing }) => {
    const record = writeRoomItemRecord(recordOf(things[0]![1], boxOf(drawing)));
    // The drawings of the whole run are hashed, so a change in one palette renews the prefix of
    // its siblings too.
    const prefix = prefixOf(record + things.map(([, thing]) => drawingOf(thing)).join(''));
    return things.map(([id]) => [id, prefix + record] as const);
  });
  return Object.fromEntries(texts);
}

function recordOf({ name, isTurned }: Thing, box: Box): RoomItemRecord {
  const { design, category, flags } = designOf(name);
  const about = { category: RoomItemCategory[category.name], flags };
  if (flags & PATTERN) {
    const [width, height] = tileSize(design, flags);
    return { ...about, width, height, lenX: 0, lenY: 0, sprites: [] };
  }
  // A turned design of 4 by 2 cells takes 2 by 4; toReversed copies, so the shared design keeps
  // its order.
  const [lenX, lenY] = isTurned ? design.cells.toReversed() : design.cells;
  const { x, y, width, height } = box;
  // The offset undoes the box's corner: a drawing that starts at x -40 is moved right by 40.
  const sprite = new AvatarSprite(0, 0, width, height, -x, -y).setAngle(0);
  return { ...about, width, height, lenX: lenX!, lenY: lenY!, sprites: [sprite] };
}

/** What is drawn anew gets another address, so that nobody is shown an old picture which a browser has kept. */
function prefixOf(drawings: string): string {
  const digest = createHash('sha256').update(drawings).digest();
  // Each byte picks a letter by its remainder: 200 % 62 is 14, an "O".
  return Array.from(digest.subarray(0, FILE_PREFIX_LENGTH), (byte) => LETTERS[byte % LETTERS.length]).join('');
}
