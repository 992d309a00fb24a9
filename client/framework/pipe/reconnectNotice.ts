import { $ } from '../dom/ElementSet.ts';
import { startTimeout } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { Lumt } from '../texts/Lumt.ts';

/** Delay and fade of the notice together, with a little to spare. */
const HIDDEN_AFTER = 2500;

/** The shade with one line of text while the client reconnects. It fades in late, so a quick reconnect is never seen. */
export function showReconnectNotice(show: boolean): void {
  const notice = $('#pipe-status');
  if (!show) {
    notice.removeClass('show');
    startTimeout(
      () => {
        if (!notice.hasClass('show')) notice.hide();
      },
      HIDDEN_AFTER,
      pavrin.getGlobalPage(),
    );
    return;
  }
  notice.find('span').text(Lumt.get(1435));
  notice.css('display', 'block');
  notice.get()?.getBoundingClientRect(); // the fade starts from what has been laid out
  notice.addClass('show');
}
