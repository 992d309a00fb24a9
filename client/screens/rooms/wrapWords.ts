const WIDEST = 300;
/** A short word alone makes a slim bubble. */
const SLIM = 100;
const SHORT = 25;
/** Words as short as this are never cut. */
const WHOLE = 3;

type Measure = (text: string) => number;

/** Breaks what somebody says into lines; a word that is too long goes on in the next. */
export function wrapWords(text: string, measure: Measure): string[] {
  const words = text.split(' ');
  const widest = words.length === 1 && text.length < SHORT ? SLIM : WIDEST;
  const lines: string[] = [];
  let line = '';
  for (const word of words) {
    const longer = line ? `${line} ${word}` : word;
    if (measure(longer) <= widest) {
      line = longer;
      continue;
    }
    if (line) lines.push(line);
    line = word;
    while (line.length > WHOLE && measure(line) > widest) {
      const fitting = longestStart(line, widest, measure);
      lines.push(fitting);
      line = line.slice(fitting.length);
    }
  }
  if (line) lines.push(line);
  return lines;
}

/** At least one letter; no emoji is cut in two. */
function longestStart(word: string, widest: number, measure: Measure): string {
  const letters = Array.from(word);
  let [fits, tooLong] = [1, letters.length];
  while (tooLong - fits > 1) {
    const middle = (fits + tooLong) >> 1;
    if (measure(letters.slice(0, middle).join('')) <= widest) fits = middle;
    else tooLong = middle;
  }
  return letters.slice(0, fits).join('');
}
