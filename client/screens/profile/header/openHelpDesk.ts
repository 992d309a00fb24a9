import { type HelpDesk, helpDesk } from '../../../framework/bars.ts';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { startInterval, stopTimer } from '../../../framework/pages/timers.ts';
import { settings } from '../../../framework/start/settings.ts';
import { rules } from '../../rules/slot.ts';

/** The window builds its parts whenever it likes, so they are looked for again and again, every so many ms. */
const MENDING_PERIOD = 500;
/** Keeps the last lines above the soft keyboard, in px. */
const ROOM_BELOW = 180;
const MENDED = 'mended';

/** Opens the window in which players write to the help desk, or where there is none the support text. */
export function openHelpDesk(): void {
  const desk = helpDesk.current;
  if (!desk) {
    rules.current?.openSupport();
    return;
  }
  const mending = startInterval(() => mendForPhones(desk), MENDING_PERIOD);
  desk.reset();
  desk.setLocale('en');
  desk.show();
  desk.open();
  desk.setSuggestions('Report');
  const [title = '', address = ''] = settings.helpDeskPage;
  desk.setPage(title, address);
  desk.onClose(() => {
    desk.hide();
    stopTimer(mending);
  });
  OverlayController.get().closeTop(); // the menu that has led here would lie beneath
}

/** The window was made for desks: on phones and tablets the soft keyboard would cover what one writes. */
function mendForPhones(desk: HelpDesk): void {
  const shown = desk.getDocument();
  if (!shown || LayoutTarget.browser.isActive()) return;
  $(shown.querySelector('[data-part="attachments"]')).css('margin-bottom', ROOM_BELOW);
  $(shown.querySelector('[name="email"]')).attr('type', 'email');
  const $field = $(shown.querySelector('textarea'));
  if ($field.data(MENDED)) return;
  $field.data(MENDED, true);
  $field.on('focus', (_event, field) => field.scrollIntoView(true));
  $field.on('blur', () => window.deviceBridge?.keyboard?.hide?.());
}
