import { text } from '../framework/text.ts';
import type { Exchange } from '../framework/web/Exchange.ts';
import { sendWebPage } from '../framework/web/sendWebPage.ts';

/** Where "Open fan shop" leads, as long as a realm has none. */
export const sendFanShop = (exchange: Exchange): Promise<void> =>
  sendWebPage(exchange, {
    title: text(6710),
    content: `<p>${text(6711)}</p><img src="/billing/img/fan_shop.png" alt="" class="wide" />`,
  });
