import { DataUtil } from '../contract/DataUtil.ts';

/**
 * The shared codecs beside decoders written out by hand for the one record they read, as somebody would who
 * thinks the shared ones too slow. Both read the same texts and have to come to the same sum.
 */
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=';
const DIGITS = new Uint8Array(128);
for (let value = 0; value < 65; value++) DIGITS[ALPHABET.charCodeAt(value)] = value;
const digit = (text: string, at: number): number => DIGITS[text.charCodeAt(at)]!;

let seed = 1;
const random = (below: number): number => {
  seed = (seed * 48271) % 2147483647;
  return seed % below;
};
const digits = (count: number): string => Array.from({ length: count }, () => ALPHABET[random(64)]).join('');

const sprites = Array.from({ length: 4000 }, () => digits(14 * 12));
const avatars = Array.from({ length: 4000 }, () =>
  Array.from({ length: 20 }, () => DataUtil.writeIntSVW(random(2 ** (random(31) + 1)) - 1000)).join(''),
);
const bones = Array.from({ length: 4000 }, () => atob(digits(24 * 16)));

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
            const signed = field === 0 || field > 8;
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
      let sum = 0;
      for (const text of avatars) {
        for (let at = 0; at < text.length;) {
          const [value, count] = DataUtil.readIntSVW(text, at);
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
          const head = digit(text, at++);
          let value = ((head & 7) << 6) | digit(text, at++);
          let shift = 9;
          for (let more = head & 32; more; shift += 5) {
            const next = digit(text, at++);
            value |= (next & 31) << shift;
            more = shift < 29 ? next & 32 : 0;
          }
          sum += head & 16 ? -value : value;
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
          const value = mantissa || exponent ? (1 + mantissa / 65536) * 2 ** (exponent - 63) : 0;
          sum += Math.sign(head & 128 ? -value : value);
        }
      }
      return sum;
    },
  },
];

const ROUNDS = 60;

/** The median of many rounds, in ms; the two take turns, so that neither has the quieter machine. */
function measure({ name, ours, byHand }: Contest): { name: string; ours: number; byHand: number } {
  const times: [ours: number[], byHand: number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    const sums = [ours, byHand].map((decode, which) => {
      const began = performance.now();
      const sum = decode();
      times[which]?.push(performance.now() - began);
      return sum;
    });
    if (sums[0] !== sums[1]) throw new Error(`${name}: the decoders disagree`);
  }
  const [mine, other] = times.map((list) => list.toSorted((a, b) => a - b)[ROUNDS / 2] ?? 0);
  return { name, ours: mine ?? 0, byHand: other ?? 0 };
}

for (const contest of contests) {
  const { name, ours, byHand } = measure(contest);
  console.log(`${name.padEnd(16)} ours ${ours.toFixed(2)} ms, by hand ${byHand.toFixed(2)} ms`);
}
