import type { GivenThings } from './market.ts';
import type { Nothing } from './message.ts';

export interface CalendarPage {
  pageId: number;
  daysPerPage: number;
  /** Keys of the page's picture, for phones and for the others. */
  assetKeySmall: string;
  assetKeyBig: string;
}

export interface Calendar {
  calendarId: number;
  /** Unix seconds. Day 1 begins here. */
  calendarStartTs: number;
  calendarPages: CalendarPage[];
  /** Page ids by day, counted from 1. */
  dayToPageMap: Record<string, number>;
}

export interface CalendarMessages {
  /** Without a calendar neither field is there. */
  'calendar.getActiveCalendar': {
    request: Nothing;
    answer: {
      c?: Calendar;
      /** Days whose prize was claimed. */
      ccp?: number[];
    };
  };
  'calendar.claimPrizes': {
    request: { dayClicked: string; calendarId: number };
    /** What lay behind the door; nothing where it had been opened already. */
    answer: GivenThings & {
      diamondsAmount?: number;
      sapphiresAmount?: number;
      shopVoucherAmount?: number;
      roomItemVoucherAmount?: number;
      treatsAmount?: number;
    };
  };
}
