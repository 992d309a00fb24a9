/**
 * The short texts in which small numbers travel: avatar strings, item records, sprite lists and bone matrices.
 * They are read in bulk while catalogues load and avatars are painted, so each digit is one look into a table.
 * Readers never fail; a digit that is missing or no digit at all counts as 0.
 */
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=';

const VALUES = new Uint8Array(128);
for (let value = 0; value < ALPHABET.length; value++) VALUES[ALPHABET.charCodeAt(value)] = value;

/** What the first byte of a Float24 says, sign and exponent, as one factor. */
const SCALES = Float64Array.from({ length: 256 }, (_, byte) => (byte & 0x80 ? -1 : 1) * 2 ** ((byte & 0x7f) - 63));

// A variable-width integer
const MORE = 32;
const NEGATIVE = 16;
/** The seventh digit, which is always the last, goes this far up. */
const LAST_SHIFT = 29;
const LARGEST = 0x7fffffff;

// The mask keeps every code within the table; beyond the end of the text the code is NaN, and 0 with the mask.
const digitAt = (text: string, position: number): number => VALUES[text.charCodeAt(position) & 127]!;

/** Unsigned, two digits: 0 to 4095. */
function readInt12U(text: string, position = 0): number {
  return digitAt(text, position) * 64 + digitAt(text, position + 1);
}

/** Signed, two digits: -2048 to 2047. */
function readInt12S(text: string, position = 0): number {
  const value = readInt12U(text, position);
  return value < 2048 ? value : value - 4096;
}

function writeInt12U(value: number): string {
  if (!(value >= 0 && value < 4096)) throw new Error(`writeInt12U overflow: ${value}`);
  return ALPHABET.charAt(value >> 6) + ALPHABET.charAt(value & 63);
}

function writeInt12S(value: number): string {
  if (!(value >= -2048 && value < 2048)) throw new Error(`writeInt12S overflow: ${value}`);
  return writeInt12U(value & 4095);
}

/** One digit: 0 to 64. */
function readIntTiny(text: string, position = 0): number {
  return digitAt(text, position);
}

function writeIntTiny(value: number): string {
  if (!(value >= 0 && value < ALPHABET.length)) throw new Error(`writeIntTiny overflow: ${value}`);
  return ALPHABET.charAt(value);
}

/** Signed, 2 to 7 digits: the value, and how many digits it took. */
function readIntSVW(text: string, position = 0): [value: number, digits: number] {
  const first = digitAt(text, position);
  let magnitude = ((first & 7) << 6) | digitAt(text, position + 1);
  let next = position + 2;
  if (first & MORE) {
    let shift = 9;
    let digit = digitAt(text, next++);
    magnitude |= (digit & 31) << shift;
    while (digit & MORE && shift < LAST_SHIFT) {
      digit = digitAt(text, next++);
      shift += 5;
      magnitude |= (digit & 31) << shift;
    }
  }
  return [first & NEGATIVE ? 0 - magnitude : magnitude, next - position]; // so that there is no negative zero
}

function writeIntSVW(value: number): string {
  let rest = Math.abs(value);
  if (rest > LARGEST) throw new Error(`writeIntSVW overflow: ${value}`);
  const digits = [(value < 0 ? NEGATIVE : 0) | ((rest >> 6) & 7), rest & 63];
  for (rest >>= 9; rest > 0; rest >>= 5) {
    const before = digits.length === 2 ? 0 : digits.length - 1; // the second digit has no room for the mark
    digits[before] = (digits[before] ?? 0) | MORE;
    digits.push(rest & 31);
  }
  return digits.map((digit) => ALPHABET.charAt(digit)).join('');
}

/** Three bytes, given as characters of codes 0 to 255: sign, seven bits of exponent, sixteen of fraction. */
function readFloat24(bytes: string, position = 0): number {
  const head = bytes.charCodeAt(position) & 255;
  const fraction = (bytes.charCodeAt(position + 1) & 255) * 256 + (bytes.charCodeAt(position + 2) & 255);
  if (fraction === 0 && (head & 127) === 0) return 0;
  return (1 + fraction / 65536) * (SCALES[head] ?? 0);
}

function writeFloat24(value: number): string {
  if (value === 0) return '\0\0\0';
  const magnitude = Math.abs(value);
  let exponent = Math.floor(Math.log2(magnitude));
  if (magnitude < 2 ** exponent) exponent--; // the logarithm of a number just below a power of two is rounded up
  if (!(exponent >= -62 && exponent <= 63)) throw new Error(`Overflow: ${value}  ${exponent}`);
  const fraction = Math.floor((magnitude / 2 ** exponent) * 65536) - 65536;
  return String.fromCharCode((value < 0 ? 128 : 0) + exponent + 63, fraction >> 8, fraction & 255);
}

export const DataUtil = {
  readInt12U,
  readInt12S,
  readIntTiny,
  readIntSVW,
  readFloat24,
  writeInt12U,
  writeInt12S,
  writeIntTiny,
  writeIntSVW,
  writeFloat24,
};
