/*
 * Times the shared `DataUtil` decoders against decoders written out by hand, on the same made-up
 * texts. The texts are built once, when the module loads, from a seeded generator. Each contest
 * offers two functions that read all of its texts and return a sum. `measure` runs them in turns,
 * throws if the sums differ, and reports the medians.
 */
import { DataUtil } from '../contract/DataUtil.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=';
/**
 * Indexed by character code, so a lookup costs one read. ASCII characters outside the alphabet
 * read as 0.
 */
const DIGITS = new Uint8Array(128);
for (let value = 0; value < 65; value++) DIGITS[ALPHABET.charCodeAt(value)] = value;
const digit = (text: string, at: number): number => DIGITS[text.charCodeAt(at)]!;

let seed = 1;
const random = (below: number): number => {
  // The product stays far below 2 ** 53, so it is exact. From 1 come 48271, then 182605794: the
  // same texts in each run, as long as the calls keep their order.
  seed = (seed * 48271) % 2147483647;
  return seed % below;
};
const digits = (count: number): string => Array.from({ length: count }, () => ALPHABET[random(64)]).join('');

/**
 * Twelve records of 14 digits to a text, each record with seven fields of two digits.
 */
const sprites = Array.from({ length: 4000 }, () => digits(14 * 12));
/**
 * The limit is drawn first, from 2 to 2 ** 31, so short and long numbers both occur. Taking 1000
 * off makes some negative: with limits up to 512, all of them.
 */
const avatars = Array.from({ length: 4000 }, () =>
  Array.from({ length: 20 }, () => DataUtil.writeIntSVW(random(2 ** (random(31) + 1)) - 1000)).join(''),
);
/**
 * 384 digits decode to 288 bytes, which are 96 numbers of three bytes.
 */
const bones = Array.from({ length: 4000 }, () => atob(digits(24 * 16)));

/**
 * The head holds a flag for more digits (32), the sign (16) and the top three of the lowest nine
 * bits; the second digit holds the other six. Further digits add five bits each, from bit 9 up.
 * "3oB" has the digits 55, 40 and 1: 7 * 64 + 40 is 488, plus 512 is 1000, and the sign makes it
 * -1000.
 */
function readNumber(text: string, from: number): { value: number; next: number } {
  let next = from;
  const head = digit(text, next++);
  let value = ((head & 7) << 6) | digit(text, next++);
  for (let more = head & 32, shift = 9; more; shift += 5) {
    const further = digit(text, next++);
    value |= (further & 31) << shift;
    // The digit at shift 29 ends the number whatever its flag says, so none is longer than seven
    // digits.
    more = shift < 29 ? further & 32 : 0;
  }
  return { value: head & 16 ? -value : value, next };
}

interface Contest {
  name: string;
  ours: () => number;
  byHand: () => number;
}

const contests: Contest[] = [
  {
    name: 'sprite lists',
    ours() {
      let sum = 0;
      for (const text of sprites) {
        for (let at = 0; at < text.length; at += 14) {
          sum += DataUtil.readInt12S(text, at);
          for (let field = 2; field < 10; field += 2) sum += DataUtil.readInt12U(text, at + field);
          sum += DataUtil.readInt12S(text, at + 10) + DataUtil.readInt12S(text, at + 12);
        }
      }
      return sum;
    },
    byHand() {
      let sum = 0;
      for (const text of sprites) {
        for (let at = 0; at < text.length; at += 14) {
          for (let field = 0; field < 14; field += 2) {
            const value = (digit(text, at + field) << 6) | digit(text, at + field + 1);
            // The first field and the last two are signed, the four between them aren't, as in
            // `ours`.
            const signed = field === 0 || field > 8;
            // Twelve bits in two's complement: "//" is 4095, which counts as -1 in a signed field.
            sum += signed && value & 2048 ? value - 4096 : value;
          }
        }
      }
      return sum;
    },
  },
  {
    name: 'avatar strings',
    ours() {
      const { readIntSVW } = DataUtil;
      let sum = 0;
      for (const text of avatars) {
        for (let at = 0; at < text.length;) {
          // The second item is the number of characters read, whereas `readNumber` returns the
          // next position.
          const [value, count] = readIntSVW(text, at);
          sum += value;
          at += count;
        }
      }
      return sum;
    },
    byHand() {
      let sum = 0;
      for (const text of avatars) {
        for (let at = 0; at < text.length;) {
          const { value, next } = readNumber(text, at);
          sum += value;
          at = next;
        }
      }
      return sum;
    },
  },
  {
    name: 'bone matrices',
    ours() {
      let sum = 0;
      for (const bytes of bones) {
        // Values reach from about 2 ** -63 to nearly 2 ** 65, where small ones would vanish in a
        // sum. Signs add up exactly.
        for (let at = 0; at < bytes.length; at += 3) sum += Math.sign(DataUtil.readFloat24(bytes, at));
      }
      return sum;
    },
    byHand() {
      let sum = 0;
      for (const bytes of bones) {
        for (let at = 0; at < bytes.length; at += 3) {
          const head = bytes.charCodeAt(at);
          const mantissa = (bytes.charCodeAt(at + 1) << 8) | bytes.charCodeAt(at + 2);
          const exponent = head & 127;
          // The bytes 63, 128 and 0 give 1.5 * 2 ** 0. Zero needs its own case, as the formula
          // would make 2 ** -63 of it.
          const value = mantissa || exponent ? (1 + mantissa / 65536) * 2 ** (exponent - 63) : 0;
          sum += Math.sign(head & 128 ? -value : value);
        }
      }
      return sum;
    },
  },
];

const ROUNDS = 60;
const ms = (times: number[]): string => `${median(times).toFixed(2)} ms`;

/** The median of many rounds. The two take turns, also in who comes first and has to fetch the texts from memory. */
function measure({ name, ours, byHand }: Contest): Record<string, string> {
  const [ourTimes, handTimes]: [number[], number[]] = [[], []];
  const time = (decode: () => number, times: number[]) => {
    const began = performance.now();
    const sum = decode();
    times.push(performance.now() - began);
    return sum;
  };
  for (let round = 0; round < ROUNDS; round++) {
    const run = [() => time(ours, ourTimes), () => time(byHand, handTimes)];
    const [one, other] = (round % 2 ? run.toReversed() : run).map((decode) => decode());
    // Sums are whole numbers below 2 ** 53, so they can be compared exactly, in either order.
    if (one !== other) throw new Error(`${name}: the decoders disagree`);
  }
  return { 'our codecs': ms(ourTimes), 'by hand': ms(handTimes) };
}

/** Records of avatars and rooms, read by the shared codecs and by decoders written for that record alone. */
export async function compare(): Promise<Comparison> {
  const results = Object.fromEntries(contests.map((contest) => [contest.name, measure(contest)]));
  return { title: 'Reading 4,000 compact records', results };
}
