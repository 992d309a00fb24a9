import { DataUtil } from './DataUtil.ts';

/**
 * Twenty thousand item records in the size of one picture, ready without being read. Neighbouring ids are one garment
 * in several colours: their records differ in the last six characters of the image key alone, which count up from one
 * to the next.
 *
 * The first line holds what follows from the cut: start of the image key, sprites and sheet size. The second line holds
 * the runs of neighbours in rising order, each in as many characters: two digits for each of the fields below, then the
 * end of the first image key.
 */
const KEY_START = 8;
const KEY_END = 6;
const BASE = 36;

/** Where the fields of a run begin. */
const FIRST_ID = 0;
const COUNT = 4;
const CATEGORY = 6;
const FLAGS = 8;
const CUT = 10;
const KEY = 12;
const RUN = KEY + KEY_END;

/** An id takes two fields. */
const FIELD = 4096;

const keyEnd = (value: number): string => value.toString(BASE).padStart(KEY_END, '0');

/** Packs records, given with their ids in rising order. */
export function packItems(records: Iterable<readonly [id: number, record: string]>): string {
  const cuts = new Map<string, number>();
  const runs: { first: number; count: number; fields: string; key: number }[] = [];
  for (const [id, record] of records) {
    const [category, flags, imageKey = '', ...rest] = record.split(',');
    const cut = [imageKey.slice(0, KEY_START), ...rest].join(',');
    if (!cuts.has(cut)) cuts.set(cut, cuts.size);
    const fields = [category, flags, cuts.get(cut)].map((value) => DataUtil.writeInt12U(Number(value))).join('');
    const key = Number.parseInt(imageKey.slice(KEY_START), BASE);
    const last = runs.at(-1);
    const isNext = last && last.first + last.count === id && last.key + last.count === key;
    if (isNext && last.fields === fields) last.count++;
    else runs.push({ first: id, count: 1, fields, key });
  }
  const packed = runs.map(({ first, count, fields, key }) => {
    const numbers = [Math.floor(first / FIELD), first % FIELD, count];
    return numbers.map(DataUtil.writeInt12U).join('') + fields + keyEnd(key);
  });
  return `${[...cuts.keys()].join(' ')}\n${packed.join('')}`;
}

/** Packed records. One is written out when it is asked for: most never are. */
export class PackedItems {
  readonly #cuts: string[];
  readonly #runs: string;

  constructor(packed: string) {
    const [cuts = '', runs = ''] = packed.split('\n');
    this.#cuts = cuts.split(' ');
    this.#runs = runs;
  }

  get(id: number): string | undefined {
    const run = this.#lastUpTo(id);
    const place = id - this.#firstId(run);
    if (run < 0 || place >= this.#field(run, COUNT)) return undefined;
    const cut = this.#cuts[this.#field(run, CUT)] ?? '';
    const key = Number.parseInt(this.#runs.slice(run + KEY, run + RUN), BASE) + place;
    const head = `${this.#field(run, CATEGORY)},${this.#field(run, FLAGS)}`;
    return `${head},${cut.slice(0, KEY_START)}${keyEnd(key)}${cut.slice(KEY_START)}`;
  }

  /** The ids of all items in order, each with its category. */
  *categories(): Generator<[id: number, category: number]> {
    for (let run = 0; run < this.#runs.length; run += RUN) {
      const first = this.#firstId(run);
      for (let place = 0; place < this.#field(run, COUNT); place++) yield [first + place, this.#field(run, CATEGORY)];
    }
  }

  /** Position of the last run that does not begin behind an id, or less than 0. */
  #lastUpTo(id: number): number {
    let [low, high] = [0, this.#runs.length / RUN];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.#firstId(middle * RUN) > id) high = middle;
      else low = middle + 1;
    }
    return (low - 1) * RUN;
  }

  #firstId(run: number): number {
    return this.#field(run, FIRST_ID) * FIELD + this.#field(run, FIRST_ID + 2);
  }

  #field(run: number, field: number): number {
    return DataUtil.readInt12U(this.#runs, run + field);
  }
}
