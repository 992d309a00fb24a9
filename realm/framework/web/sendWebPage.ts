/*
 * Wraps a title, finished markup and an optional picture in one HTML document and sends it as the
 * answer to an exchange. The style sheet is put together once, when the module loads, and goes
 * inside each page, so that only fonts, pictures and the icon are fetched separately. The title is
 * escaped here, while the content goes in as it stands, because it is markup already.
 */
import { escapeMarkup } from '../escapeMarkup.ts';
import type { Exchange } from './Exchange.ts';

/** A page that opens outside the game, such as from a letter. */
export interface WebPage {
  title: string;
  /** Markup. Words of players come through `escapeMarkup`. */
  content: string;
  /** Stands above the title: an address of the client's. */
  picture?: string;
}

/**
 * The weight picks the file as well: 500 loads `/fonts/baloo-2-latin-500-normal.woff2`. A further
 * weight therefore needs a font file of that name.
 */
const font = (weight: number) =>
  `@font-face { font-family: 'Baloo 2'; font-weight: ${weight}; src: url('/fonts/baloo-2-latin-${weight}-normal.woff2') }`;

/**
 * Headings are bold by default, which is 700; having no such face, the browser takes the next
 * heavier one, 800. `h1 + p:last-of-type` centres a paragraph only where it follows the title and
 * no other paragraph comes after it beside it, so longer texts stay aligned to the left.
 */
const STYLES = `
  ${font(500)}
  ${font(800)}
  html { min-height: 100%; background: #dcead9 url('/img/w768/login_bg.jpg') bottom / cover fixed }
  body { box-sizing: border-box; max-width: 600px; margin: 0 auto; padding: 24px 14px; color: #2b2440;
    font: 500 17px/1.4 'Baloo 2', sans-serif }
  main { padding: 20px 24px; border: 2px solid #927679; border-radius: 18px 14px 19px 15px; background: #fff7e8 }
  h1 { margin: 0 0 8px; font-size: 26px; line-height: 1.2; text-align: center }
  h2 { margin: 18px 0 4px; font-size: 20px; line-height: 1.25 }
  p { margin: 0 }
  h1 + p:last-of-type { text-align: center }
  ul { margin: 0; padding-left: 22px }
  img { display: block; height: 140px; margin: 0 auto 8px }
  img.wide { width: 100%; height: auto; margin: 16px 0 0 }
  form { display: flex; justify-content: center; gap: 18px; margin: 4px 0 20px }
  button { min-width: 120px; min-height: 48px; border: 2px solid #24535f; border-radius: 16px 13px 17px 14px;
    background: #2f7d86; box-shadow: 0 4px #24535f; color: #fff; cursor: pointer; font: 800 19px 'Baloo 2', sans-serif }
  button:focus-visible { outline: 3px solid #2b2440; outline-offset: 4px }`;

/** Sends a page in the looks of the game, for whoever has no client open. */
export function sendWebPage(exchange: Exchange, { title, content, picture }: WebPage): Promise<void> {
  // Without an address there is no element at all, as an empty `src` would leave a gap of 140
  // pixels above the title.
  const image = picture ? `<img src="${picture}" alt="" />` : '';
  const page = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <meta name="referrer" content="no-referrer" />
    <link rel="icon" href="/img/icon.png" />
    <title>Tesku - ${escapeMarkup(title)}</title>
    <style>${STYLES}</style>
  </head>
  <body><main>${image}<h1>${escapeMarkup(title)}</h1>${content}</main></body>
</html>`;
  return exchange.sendText(page, 'text/html; charset=utf-8');
}
