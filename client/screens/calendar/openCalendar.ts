import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import type { Page } from '../../framework/pages/Page.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { CalendarOverlay } from './CalendarOverlay.ts';

/** Where the answer is awaited: further presses would open further calendars. */
let asking: Page | undefined;

/** Shows the calendar of these days, with what was opened already. */
export function openCalendar(onNone: () => void): void {
  const page = pavrin.getPage();
  if (asking === page) return;
  asking = page;
  page.pipeRequest(
    'calendar.getActiveCalendar',
    {},
    (_handle, { c: calendar, ccp: claimed }) => {
      asking = undefined;
      if (calendar && claimed) new CalendarOverlay(calendar, claimed, { dimmerClickDisabled: true }).open();
      else onNone();
    },
    (_handle, error) => {
      asking = undefined;
      tellRefusal(error);
    },
  );
}
