/** Letters from here on were added to Unicode after version 6.0. Hashtags don't hold them. */
const LATER_LETTERS =
  '\\u037F\\u0528-\\u052F\\u0560\\u0588\\u05EF\\u0860-\\u086A\\u0870-\\u0887\\u0889-\\u088F\\u08A0-\\u08C9\\u0978\\u0980' +
  '\\u09FC\\u0AF9\\u0C34\\u0C5A\\u0C5C\\u0C5D\\u0C80\\u0CDC\\u0CDD\\u0D04\\u0D54-\\u0D56\\u0D5F\\u0E86\\u0E89\\u0E8C' +
  '\\u0E8E-\\u0E93\\u0E98\\u0EA0\\u0EA8\\u0EA9\\u0EAC\\u0EDE\\u0EDF';

/** Digits, the underscore, Korean, and the letters of all alphabets up to the Tibetan one. */
const CHARACTER = `(?:[0-9_\\u3131-\\u3163\\uAC00-\\uD7A3]|(?![${LATER_LETTERS}])(?=[A-\\u0F8C])\\p{L})`;

/** What stands before a hashtag, the start or white space, and the hashtag itself. Older phones can't look behind. */
export const HASHTAG = new RegExp(`(^|\\s)(#${CHARACTER}+)`, 'gu');
