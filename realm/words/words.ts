import { text } from '../framework/text.ts';

/** What a client shows where words were stopped. */
export interface StoppedWords {
  /** The filter has stopped them, or they are no emoji and the player is in Tesku Lite. */
  by: 'filter' | 'lite';
  errorHeader: string;
  errorText: string;
}

/** Seven digits or more, also with blanks, dots, dashes or brackets between them. */
const TELEPHONE = /\p{Nd}(?:[\s().+/-]{0,3}\p{Nd}){6,}/u;
/** A date has as many digits as a short telephone number, but no more beside it. */
const DATE = /(?<!\p{Nd}\W?)(?:0?[1-9]|[12]\d|3[01])([./-])(?:0?[1-9]|1[0-2])\1(?:19|20)?\d\d(?!\W?\p{Nd})/gu;
/** Millions: no telephone number ends in so many noughts. */
const ROUND = /(?<!\p{Nd}[\s().+/-]{0,3})[1-9]\d{0,2}(?:[ .,]?000){2,}(?![\s().+/-]{0,3}\p{Nd})/gu;

/** "At" in brackets, and what stands between two of them: each is read once, or a long text would take hours. */
const AT = String.raw`(?:\(at\)|\[at\])`;
const BETWEEN = String.raw`(?:(?!${AT})[^\s@])`;
const HOST = `(?:${AT}${BETWEEN}*|${BETWEEN}+)${AT}?`;
const E_MAIL = new RegExp(String.raw`[^\s@]\s*(?:@|${AT})\s*${HOST}\s*(?:\.|\(dot\)|\[dot\])\s*[a-z]{2}`, 'i');

/** Stopped as words of their own and with an ending: "shell" and "Essex" pass. */
const STOPPED = [
  'arsehole',
  'asshole',
  'bastard',
  'bitch',
  'cunt',
  'dickhead',
  'fuck',
  'kys',
  'motherfucker',
  'porn',
  'retard',
  'shit',
  'slut',
  'wanker',
  'whore',
];
const STOPPED_WORD = new RegExp(`(?<!\\p{L})(?:${STOPPED.join('|')})(?:s|es|ed|er|ers|ing|y)?(?!\\p{L})`, 'u');

/** Digits and signs that stand in for letters. */
const DISGUISES: Record<string, string> = {
  '0': 'o',
  '1': 'i',
  '!': 'i',
  '3': 'e',
  '4': 'a',
  '@': 'a',
  $: 's',
  '5': 's',
};

const undisguised = (words: string): string =>
  words
    .toLowerCase()
    .normalize('NFKD')
    .replaceAll(/\p{M}/gu, '')
    .replaceAll(/(?<=\p{L})[01345!@$]|[01345!@$](?=\p{L})/gu, (sign) => DISGUISES[sign] ?? sign);

/** Whether words hold a telephone number, an e-mail address or something from the short list. */
export function isStopped(words: string): boolean {
  const plain = words.normalize('NFKC');
  return (
    TELEPHONE.test(plain.replaceAll(DATE, ' ').replaceAll(ROUND, ' ')) ||
    E_MAIL.test(plain) ||
    STOPPED_WORD.test(undisguised(words))
  );
}

const EMOJI =
  /^(?:[\p{Extended_Pictographic}\p{Emoji_Modifier}\p{Regional_Indicator}\s]|\u200D|\uFE0F|[0-9#*]\uFE0F?\u20E3)*$/u;

export const isOnlyEmoji = (words: string): boolean => EMOJI.test(words);

/** Judges everything that players write: what is wrong with it, or nothing. */
export function judgeWords(words: string, writer: { lite: number }): StoppedWords | undefined {
  const errorHeader = text(5930);
  if (writer.lite && !isOnlyEmoji(words)) return { by: 'lite', errorHeader, errorText: text(5934) };
  return isStopped(words) ? { by: 'filter', errorHeader, errorText: text(5931) } : undefined;
}
