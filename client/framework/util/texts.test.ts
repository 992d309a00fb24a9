/*
 * Checks how texts come out before people see them, in two groups. The first sends hostile or
 * awkward words through the escaping, replacing and cutting helpers and looks at what the document
 * or the string then holds. The second sets the clock to a fixed moment and replaces the
 * translated texts by their ids, so that it tests which text is chosen and with what number, in no
 * particular language.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { $new } from '../dom/ElementSet.ts';
import { cssAddress, filterHTML, runsAsScript } from '../dom/safeText.ts';
import { Lumt } from '../texts/Lumt.ts';
import { StringUtil } from './StringUtil.ts';
import {
  formatTimeUntil,
  formatUnixtimestampDateTime,
  formatUnixTimestampForOnlineStatus,
  formatUnixTimestampSinceMoreThanAMinute,
} from './timeTexts.ts';

describe('words of players', () => {
  // Holds what could end a text early in markup or in a style address: a tag, both quotes, a
  // backslash, a closing bracket and a semicolon.
  const words = `<img src=x onerror="alert(1)"> & "'\\) red;`;

  it('show in markup as they were typed', () => {
    // Had any part been read as a tag, it would be missing from the text.
    expect($new('div').html(filterHTML(words)).text()).toBe(words);
  });

  it('stay inside a style address', () => {
    const { style } =
      $new('div')
        .css('background-image', cssAddress(`/m/${words}`))
        .get() ?? {};
    expect(style?.backgroundImage).toMatch(/^url\("\/m\//);
    // Counts declarations: words that broke out of the address could add another, and a value
    // refused by the browser would leave none.
    expect(style?.length).toBe(1);
  });

  // Browsers drop leading blanks and line breaks inside a scheme, so the second row still is a
  // script. In the last row the word stands in the path, where it has no effect.
  it.each([
    ['javascript://%0aalert(1)', true],
    [' java\nscript:alert(1)//', true],
    ['data:text/html,//<script>', true],
    ['market://details?id=1', false],
    ['https://example.org/javascript:', false],
  ])('are opened as an address only where that is safe: %j', (address, script) => {
    expect(runsAsScript(address)).toBe(script);
  });

  it('are inserted as they are', () => {
    // In a replacement string "$&" would stand for the match; here it must arrive literally.
    expect(StringUtil.replaceAll('Write to $AVATAR$!', '$AVATAR$', '$&$1')).toBe('Write to $&$1!');
    expect(StringUtil.replaceAll('a<BR>b<br>', '<br>', '.', true)).toBe('a.b.');
  });

  it('are never cut through an emoji', () => {
    const cut = (text: string) => StringUtil.cutStringCodepointAware(text, 3);
    // An emoji takes two units. In 'ab😀' the limit of 3 falls between them, so only 2 units stay;
    // in 'a😀b' it falls just behind the pair.
    expect(['ab😀', 'a😀b', 'abcd', 'abc'].map(cut)).toEqual(['ab', 'a😀', 'abc', 'abc']);
  });
});

describe('times', () => {
  // Months count from 0, so this is 3 April, 14:00 local time.
  const now = new Date(2021, 3, 3, 14, 0, 0);
  const ago = (seconds: number) => now.getTime() / 1000 - seconds;

  beforeEach(() => {
    vi.useFakeTimers({ now });
    // A placeholder still present in a result shows that no number was put in.
    vi.spyOn(Lumt, 'get').mockImplementation((id) => `[${id} $TIMESTAMP$]`);
  });

  // Values are rounded: 3570 s are 59.5 minutes and give 60, and 5400 s are 1.5 hours and give 2,
  // one second after the text without a number. 15 hours back is 23:00 the day before; 40 hours
  // back is 1 April and gets a date.
  it.each([
    [30, '[1133 $TIMESTAMP$]', ''],
    [90, '[1133 $TIMESTAMP$]', '[1134 $TIMESTAMP$]'],
    [3570, '[1131 60]', '[1132 60]'],
    [5399, '[1129 $TIMESTAMP$]', '[1130 $TIMESTAMP$]'],
    [5400, '[1127 2]', '[1128 2]'],
    [15 * 3600, '[1066 $TIMESTAMP$]', '[1066 $TIMESTAMP$]'],
    [40 * 3600, '1/4/2021', '1/4/2021'],
  ])('a post of %i s ago', (age, long, short) => {
    expect(formatUnixTimestampSinceMoreThanAMinute(ago(age))).toBe(long);
    expect(formatUnixTimestampSinceMoreThanAMinute(ago(age), true)).toBe(short);
  });

  it('calls ten to midnight yesterday soon after it', () => {
    // Only 40 seconds lie between the two moments, but midnight does too: the calendar day
    // decides.
    vi.setSystemTime(new Date(2021, 3, 3, 0, 0, 30));
    expect(formatUnixTimestampForOnlineStatus(new Date(2021, 3, 2, 23, 59, 50).getTime() / 1000)).toContain('1427');
  });

  it('knows nobody who will have been online', () => {
    // Ten seconds in the future, as when two clocks disagree: the number is held at 1.
    expect(formatUnixTimestampForOnlineStatus(ago(-10))).toBe('[1428 1]');
  });

  it('writes dates with the day first', () => {
    const time = new Date(2021, 3, 3, 9, 5).getTime() / 1000;
    expect(formatUnixtimestampDateTime(time)).toBe('3/4/2021 - 9:05');
    expect(formatUnixtimestampDateTime(time, '.')).toBe('3.4.2021 - 9:05');
  });

  // At most two units are shown and the rest is cut off, not rounded: 7199 s give 1 hour 59
  // minutes. A second unit of zero is left out and no smaller one takes its place, so a day and
  // 3599 s give just the day. Negative times count as 0.
  it.each([
    [90_061, '1 [1061] 1 [1063]'],
    [86_400 + 3599, '1 [1061]'],
    [7199, '1 [1063] 59 [1062]'],
    [3659, '1 [1063]'],
    [125, '2 [1062] 5 [1064]'],
    [120, '2 [1062]'],
    [-30, '0 [1064]'],
  ])('%i s are left', (seconds, text) => {
    expect(formatTimeUntil(seconds).replaceAll(' $TIMESTAMP$', '')).toBe(text);
  });

  it('leaves hours out where days are enough', () => {
    expect(formatTimeUntil(172_800 + 7200, true)).toMatch(/^2 \[1060/);
  });
});
