/*
 * Works out the calendar of a month from the time alone, and opens its doors. openDoor checks a
 * click against calendarAt, notes the door, and then gives either a thing to keep or a smaller
 * prize. Only opened doors are stored, so a new month needs no preparation. Days begin at midnight
 * UTC.
 */
import type { Calendar } from '../../contract/calendar.ts';
import { calendarPageDays, calendarPageKey } from '../../contract/calendarPages.ts';
import { type KnownType, ThingType } from '../../contract/market.ts';
import type { Answer } from '../../contract/messages.ts';
import { give } from '../accounts/purse.ts';
import { giveThings } from '../billing/giveThings.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';

/**
 * The primary key is what keeps a door from opening twice.
 */
export const calendarTable = `
  create table opened_doors (
    player integer not null references accounts on delete cascade,
    calendar integer not null,
    day integer not null,
    primary key (player, calendar, day)
  ) strict, without rowid`;

const DAY = 86_400;

/** There is one calendar a month. Its id is the year and the month, as in 202703. */
export function calendarAt(now: number): Calendar {
  const date = new Date(now * 1000);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
  const start = Date.UTC(year, month) / 1000;
  // In December month + 1 is 12, which Date.UTC carries over into January.
  const days = Math.round((Date.UTC(year, month + 1) / 1000 - start) / DAY);
  const pages = calendarPageDays(days);
  const calendarPages = pages.map(([first, last], place) => ({
    pageId: place + 1,
    daysPerPage: last - first + 1,
    assetKeySmall: calendarPageKey(first, last, 'small'),
    assetKeyBig: calendarPageKey(first, last, 'big'),
  }));
  // place counts from 0 and last from 1, so place < last means that the day is on that page or an
  // earlier one; findIndex takes the first. If a page ended with day 7, day 7 (place 6) would be
  // on it and day 8 (place 7) on the next.
  const dayToPageMap = Object.fromEntries(
    Array.from({ length: days }, (_day, place) => [place + 1, pages.findIndex(([, last]) => place < last) + 1]),
  );
  return { calendarId: year * 100 + month + 1, calendarStartTs: start, calendarPages, dayToPageMap };
}

export function openedDoors(store: Store, player: number, calendar: number): number[] {
  return store.numbers('select day from opened_doors where player = ? and calendar = ? order by day', player, calendar);
}

type Prize = Answer<'calendar.claimPrizes'>;

const { CLOTHES, FURNITURE, FENBY } = ThingType;
/** Behind these doors lies something to keep. */
const THINGS: Partial<Record<number, KnownType>> = { 4: CLOTHES, 10: FURNITURE, 18: CLOTHES, 23: FENBY, 27: FURNITURE };

/** Behind every seventh door lie sapphires, and between them a small round of other things. */
function prizeOf(day: number): Prize {
  // Days 7, 14 and 21 bring one sapphire, day 28 three.
  if (day % 7 === 0) return { sapphiresAmount: day === 28 ? 3 : 1 };
  // Day 9 leaves 2, the second entry: two treats. Day 15 leaves 1, the first: 50 + 75 = 125
  // diamonds.
  const round: Prize[] = [
    { diamondsAmount: 50 + 5 * day },
    { treatsAmount: 2 },
    { diamondsAmount: 100 },
    { shopVoucherAmount: 50 },
    { diamondsAmount: 75 },
    { roomItemVoucherAmount: 50 },
  ];
  return round[(day % 7) - 1] ?? {};
}

/** Opens a door of today or earlier, once; whoever comes again or too early finds nothing. */
export function openDoor(turn: Turn, player: number, calendarId: number, day: number): Prize {
  const { store, now } = turn;
  const { calendarId: current, calendarStartTs, dayToPageMap } = calendarAt(now);
  // At noon on the 14th, 13.5 days have passed, which rounds up to 14.
  const today = Math.ceil((now - calendarStartTs) / DAY);
  if (calendarId < current) throw refusal({ errorText: text(6263) }); // a month has ended while somebody looked
  // The keys are the whole days of the month, so 0, 7.5 and NaN are no doors.
  if (calendarId !== current || !(day in dayToPageMap) || day > today) return {};
  // Noted before anything is given; a door that was open already changes no row.
  const { changes } = store.run('insert or ignore into opened_doors values (?, ?, ?)', player, calendarId, day);
  if (changes === 0) return {};
  const thing = THINGS[day];
  // A thing replaces the prize of the round: day 4 brings clothing and no voucher.
  if (thing) return giveThings(turn, player, [thing]);
  const prize = prizeOf(day);
  give(store, player, {
    diamonds: prize.diamondsAmount ?? 0,
    sapphires: prize.sapphiresAmount ?? 0,
    shopVouchers: prize.shopVoucherAmount ?? 0,
    roomVouchers: prize.roomItemVoucherAmount ?? 0,
    treats: prize.treatsAmount ?? 0,
  });
  return prize;
}
