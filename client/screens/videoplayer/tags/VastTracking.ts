import { triggerExternalTrackingImgUrl } from '../../../framework/util/trackingPixel.ts';

/** What happens to a film, as far as ad servers want to hear of it. */
export const VAST_EVENTS = [
  'start',
  'firstQuartile',
  'midpoint',
  'thirdQuartile',
  'complete',
  'close',
  'skip',
  'creativeView',
] as const;
export type VastEvent = (typeof VAST_EVENTS)[number] | 'Impression' | 'Error' | 'ClickTracking';

/** The addresses that an ad server wants called. Each is called once, and then forgotten. */
export class VastTracking {
  readonly #addresses = new Map<VastEvent, string[]>();

  keep(event: VastEvent, addresses: string[]): void {
    this.#addresses.set(event, [...(this.#addresses.get(event) ?? []), ...addresses]);
  }

  trackAndClear(event: VastEvent, errorCode = 0): void {
    const addresses = this.#addresses.get(event) ?? [];
    this.#addresses.delete(event);
    for (const address of addresses)
      triggerExternalTrackingImgUrl(errorCode ? address.replace('[ERRORCODE]', String(errorCode)) : address);
  }
}
