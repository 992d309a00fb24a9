const isHighSurrogate = (unit: number): boolean => unit >= 0xd800 && unit <= 0xdbff;
const isLowSurrogate = (unit: number): boolean => unit >= 0xdc00 && unit <= 0xdfff;

/** Replaces every `from` by `to`; neither is ever read as a pattern, so `to` may hold what a player typed. */
function replaceAll(text: string, from: string, to: string, caseInsensitive = false): string {
  if (!caseInsensitive) return text.replaceAll(from, () => to);
  return text.replace(new RegExp(from.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&'), 'gi'), () => to);
}

/** Joins surrogate pairs; one half without the other stands for itself. */
function toCodepointArray(text: string): number[] {
  return Array.from(text, (character) => character.codePointAt(0) ?? 0);
}

function fromCodepoint(codepoint: number): string {
  return String.fromCodePoint(codepoint);
}

/** At most `maxLength` units, without half an emoji at the end. */
function cutStringCodepointAware(text: string, maxLength: number): string {
  if (text.length <= maxLength) return text;
  return text.slice(0, isHighSurrogate(text.charCodeAt(maxLength - 1)) ? maxLength - 1 : maxLength);
}

/** For error texts that are being built: shortens a text, and leaves everything else as it is. */
function tolerantSubString<Value>(value: Value, maxLength: number): Value | string {
  return typeof value === 'string' ? value.slice(0, maxLength) : value;
}

/** Texts as sequences of UTF-16 units, in which an emoji mostly takes two. */
export const StringUtil = {
  replaceAll,
  isHighSurrogate,
  isLowSurrogate,
  toCodepointArray,
  fromCodepoint,
  cutStringCodepointAware,
  tolerantSubString,
};
