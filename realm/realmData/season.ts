interface Season {
  /** Names the pictures and the style class that dress the client; empty on ordinary days. */
  theme: string;
  /** Backgrounds that looks can have only now, by number. */
  lookBackgrounds: number[];
}

const ORDINARY: Season = { theme: '', lookBackgrounds: [] };

/** First and last day, as month and day. */
const FIXED: (Season & { from: number; to: number })[] = [
  { from: 101, to: 106, theme: 'winter', lookBackgrounds: [7] },
  { from: 107, to: 228, theme: 'winter', lookBackgrounds: [] },
  { from: 621, to: 831, theme: 'summer', lookBackgrounds: [] },
  { from: 1020, to: 1101, theme: 'halloween', lookBackgrounds: [34] },
  { from: 1201, to: 1227, theme: 'xmas', lookBackgrounds: [6] },
  { from: 1228, to: 1231, theme: 'winter', lookBackgrounds: [7] },
];

const DAY = 86_400_000;

/** Easter Sunday of a year, by the rule of Gauss as Butcher wrote it down. */
function easterSunday(year: number): number {
  const a = year % 19;
  const b = Math.floor(year / 100);
  const c = year % 100;
  const d = (19 * a + b - Math.floor(b / 4) - Math.floor((b - Math.floor((b + 8) / 25) + 1) / 3) + 15) % 30;
  const e = (32 + 2 * (b % 4) + 2 * Math.floor(c / 4) - d - (c % 4)) % 7;
  const f = d + e - 7 * Math.floor((a + 11 * d + 22 * e) / 451) + 114;
  return Date.UTC(year, Math.floor(f / 31) - 1, (f % 31) + 1);
}

/** What the world wears on a day, given in Unix ms. */
export function seasonOf(time: number): Season {
  const date = new Date(time);
  const untilEaster = easterSunday(date.getUTCFullYear()) - time;
  if (untilEaster < 14 * DAY && untilEaster > -2 * DAY) return { theme: 'easter', lookBackgrounds: [] };
  const day = (date.getUTCMonth() + 1) * 100 + date.getUTCDate();
  return FIXED.find(({ from, to }) => from <= day && day <= to) ?? ORDINARY;
}
