import type { Exchange } from '../framework/web/Exchange.ts';
import { text } from '../framework/text.ts';

const font = '/fonts/baloo-2-latin-800-normal.woff2';

const page = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${text(6710)}</title>
    <style>
      @font-face { font-family: 'Baloo 2'; src: url('${font}') }
      html { height: 100%; background: url('/img/w768/login_bg.jpg') bottom / cover }
      body { display: flex; flex-direction: column; align-items: center; justify-content: space-between; height: 100%; margin: 0;
        background: url('/billing/img/fan_shop.png') bottom 4vh center / min(92vw, 520px) no-repeat; color: #2b2440; font-family: 'Baloo 2', sans-serif }
      main { box-sizing: border-box; width: min(90vw, 440px); margin-top: 24px; padding: 20px 24px 16px;
        border: 2px solid #927679; border-radius: 18px 14px 19px 15px; background: #fff7e8; text-align: center }
      h1 { margin: 0 0 6px; font-size: 24px; line-height: 1.25 }
      p { margin: 0; font-size: 17px; line-height: 1.3; font-weight: 500 }
    </style>
  </head>
  <body><main><h1>${text(6710)}</h1><p>${text(6711)}</p></main></body>
</html>`;

/** Where "Open fan shop" leads, as long as a realm has none. */
export const sendFanShop = (exchange: Exchange): Promise<void> => exchange.sendText(page, 'text/html; charset=utf-8');
