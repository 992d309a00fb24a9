/**
 * Twenty thousand item records in the size of one picture. Neighbouring ids are one garment in several colours: their
 * records differ in the last six characters of the image key alone, which count up from one to the next.
 *
 * The first line holds what follows from the cut: start of the image key, sprites and sheet size. Each further line is
 * a run: its first id (empty where it follows on the run before), category, flags, number of the cut, end of the first
 * image key, and how many items there are.
 */
const KEY_START = 8;
const KEY_END = 6;
const BASE = 36;

interface Run {
  first: number;
  count: number;
  /** Category and flags. */
  head: string;
  cut: number;
  key: number;
}

const keyEnd = (value: number): string => value.toString(BASE).padStart(KEY_END, '0');

/** Packs records, given with their ids in rising order. */
export function packItems(records: Iterable<readonly [id: number, record: string]>): string {
  const cuts = new Map<string, number>();
  const runs: Run[] = [];
  for (const [id, record] of records) {
    const [category, flags, imageKey = '', ...rest] = record.split(',');
    const cut = [imageKey.slice(0, KEY_START), ...rest].join(',');
    const number = cuts.get(cut) ?? cuts.size;
    cuts.set(cut, number);
    const run = { first: id, count: 1, head: `${category},${flags}`, cut: number, key: 0 };
    run.key = Number.parseInt(imageKey.slice(KEY_START), BASE);
    const last = runs.at(-1);
    const goesOn =
      last?.head === run.head &&
      last.cut === run.cut &&
      last.first + last.count === id &&
      last.key + last.count === run.key;
    if (goesOn) last.count++;
    else runs.push(run);
  }
  const lines = runs.map(({ first, count, head, cut, key }, i) => {
    const before = runs[i - 1];
    const start = before && before.first + before.count === first ? '' : first;
    return [start, head, cut, keyEnd(key), count].join(',');
  });
  return [[...cuts.keys()].join(' '), ...lines].join('\n');
}

/** Packed records. One is written out when it is asked for, which is faster than to hold them all. */
export class PackedItems {
  readonly #cuts: string[] = [];
  readonly #runs: Run[] = [];

  /** Takes the parts of a catalogue, whose ids rise from one to the next. */
  constructor(...parts: string[]) {
    for (const part of parts) this.#add(part);
  }

  get(id: number): string | undefined {
    const run = this.#runs[this.#firstAfter(id) - 1];
    if (!run || id >= run.first + run.count) return undefined;
    const cut = this.#cuts[run.cut] ?? '';
    const key = cut.slice(0, KEY_START) + keyEnd(run.key + id - run.first);
    return `${run.head},${key}${cut.slice(KEY_START)}`;
  }

  /** The ids of all items in order, each with its category. */
  *categories(): Generator<[id: number, category: number]> {
    for (const { first, count, head } of this.#runs) {
      const category = Number.parseInt(head, 10);
      for (let id = first; id < first + count; id++) yield [id, category];
    }
  }

  #add(packed: string): void {
    const [cuts = '', ...lines] = packed.split('\n');
    const firstCut = this.#cuts.length;
    this.#cuts.push(...cuts.split(' '));
    let next = 0;
    for (const line of lines) {
      const [start, category, flags, cut, key = '', items] = line.split(',');
      const [first, count] = [Number(start) || next, Number(items)];
      const head = `${category},${flags}`;
      this.#runs.push({ first, count, head, cut: firstCut + Number(cut), key: Number.parseInt(key, BASE) });
      next = first + count;
    }
  }

  /** Place of the first run that begins after an id. */
  #firstAfter(id: number): number {
    let [low, high] = [0, this.#runs.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((this.#runs[middle]?.first ?? 0) > id) high = middle;
      else low = middle + 1;
    }
    return low;
  }
}
