import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { CalendarOverlay } from './CalendarOverlay.ts';

/** Shows the calendar of these days, with what was opened already. */
export function openCalendar(onNone: () => void): void {
  pavrin.getPage().pipeRequest(
    'calendar.getActiveCalendar',
    {},
    (_handle, { c: calendar, ccp: claimed }) => {
      if (calendar && claimed) new CalendarOverlay(calendar, claimed, { dimmerClickDisabled: true }).open();
      else onNone();
    },
    (_handle, error) => tellRefusal(error),
  );
}
