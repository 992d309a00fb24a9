/*
 * Answers two calendar messages: one reports the calendar for the present moment with the doors a
 * player has opened in it, the other opens a door.
 */
import type { CalendarMessages } from '../../contract/calendar.ts';
import { string, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { calendarAt, calendarTable, openDoor, openedDoors } from './calendar.ts';

const handlers: Handlers<CalendarMessages> = {
  'calendar.getActiveCalendar': {
    takes: {},
    answer(_request, { store, player, now }) {
      const c = calendarAt(now);
      return { c, ccp: openedDoors(store, player, c.calendarId) };
    },
  },
  'calendar.claimPrizes': {
    takes: { dayClicked: string, calendarId: whole },
    // The day comes as text, so "07" becomes 7 before openDoor sees it.
    answer: ({ dayClicked, calendarId }, call) => openDoor(call, call.player, calendarId, Number(dayClicked)),
  },
};

export const calendar = { name: 'calendar', steps: [(store) => store.exec(calendarTable)], handlers } satisfies Feature;
