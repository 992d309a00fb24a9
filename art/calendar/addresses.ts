/*
 * Lists the calendar pictures: the opened door, and the pages for months of 28 to 31 days in both
 * sizes. The days come from the contract and the measures from GRIDS; `calendarPage` does the
 * drawing when asked.
 */
import { calendarPageDays, calendarPageKey, type PageSize } from '../../contract/calendarPages.ts';
import { at } from '../base/svg.ts';
import type { Pictures } from '../picture.ts';
import { openDoor } from './door.ts';
import { calendarPage, type Grid } from './page.ts';

/**
 * Two columns of `cell + 2 * across` must fit the width: 2 * 127 = 254 of 320, and 2 * 300 = 600
 * of 768.
 */
const GRIDS: Record<PageSize, Grid> = {
  small: { width: 320, height: 420, top: 40, cell: 65, across: 31, down: 16 },
  big: { width: 768, height: 774, top: 125, cell: 120, across: 90, down: 32 },
};
const SIZES = ['small', 'big'] as const;

/** The last page differs from month to month. */
const months = [28, 29, 30, 31].flatMap(calendarPageDays);

export const calendarPictures: Pictures = {
  'calendar/img/calendar-icon-gift-claimed-web.png': { width: 120, height: 120, draw: () => at(0, 0, 1, openDoor) },
  ...Object.fromEntries(
    months.flatMap(([first, last]) =>
      SIZES.map((size) => {
        // A page that several month lengths share comes up repeatedly; the entries are equal and
        // `Object.fromEntries` keeps one.
        const { width, height } = GRIDS[size];
        const draw = () => calendarPage(GRIDS[size], first, last);
        return [`ga/${calendarPageKey(first, last, size)}`, { width, height, draw }];
      }),
    ),
  ),
};
