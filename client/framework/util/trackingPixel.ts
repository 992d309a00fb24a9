import { build } from '../start/build.ts';

const STAMP = /\[(?:timestamp|cachebuster)\]/gi;

/** Foreign addresses ask for the time where it keeps them from being answered out of a cache. */
export function stampAddresses(text: string, time: number): string {
  return text.replace(STAMP, String(time));
}

function trackingAddress(address: string): string {
  const secure = (address.includes('//') || address.startsWith('/') ? address : `https://${address}`).replace(
    /^http:\/\//i,
    'https://',
  );
  const now = Date.now();
  const stamped = stampAddresses(secure, now);
  return stamped === secure ? `${secure}${secure.includes('?') ? '&' : '?'}_c_=${now}` : stamped;
}

/** Asks for pictures, one address a line, which tell others that something was seen. Nobody waits for them. */
export function triggerExternalTrackingImgUrl(addresses: string): void {
  for (const line of addresses.split(/[\r\n]+/)) {
    if (!line.trim()) continue;
    const address = trackingAddress(line.trim());
    const picture = new Image();
    if (build.isDebugTarget) {
      picture.onerror = () => console.log(`Unable to load external tracking url: ${address}`);
    }
    picture.src = address;
  }
}
