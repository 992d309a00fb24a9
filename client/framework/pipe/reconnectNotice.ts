import { $ } from '../dom/ElementSet.ts';
import { Lumt } from '../texts/Lumt.ts';

/** The shade with a spool and one line of text while the client reconnects. It fades in late, so a quick reconnect is never seen. */
export function showReconnectNotice(show: boolean): void {
  const notice = $('#pipe-status');
  if (show) notice.find('span').text(Lumt.get(1435));
  notice.toggleClass('show', show);
}
