/** In the phone app files lie beside the page, so that addresses from the root lose their beginning. */
export function parseRelativeUrl(url: string): string {
  return window.isDeviceApp ? url.replace(/^\/?\??\/?/, '') : url;
}

/** As `parseRelativeUrl`, for the addresses inside a style sheet. */
export function parseCss(cssText: string): string {
  return window.isDeviceApp ? cssText.replace(/\b(url\(["']?)\//gi, '$1') : cssText;
}

const PAGE_FILE = /^[^?#]+\.fjor(?:[?#]|$)/;

/**
 * Whether an address names a page file of our own. What stands in the browser's address bar is not ours:
 * a link that somebody sends must never bring foreign script into a logged-in session.
 */
export function isOwnPageFile(path: string): boolean {
  return PAGE_FILE.test(path) && isOwnOrigin(parseRelativeUrl(path));
}

export function isOwnOrigin(address: string): boolean {
  const page = new URL(document.baseURI);
  const file = new URL(address, page);
  return file.protocol === page.protocol && file.host === page.host;
}
