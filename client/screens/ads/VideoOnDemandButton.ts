import { AdAvailability } from '../../../contract/codes/ads.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { Page } from '../../framework/pages/Page.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { type AdListener, adListeners, ads } from './slot.ts';

export const getAdkivoVideoOnDemandTemplate$ = template('.adKivo-videoOnDemandBtn-innerWrapper');

/** "Watch ad": there while somebody has a film that is rewarded. In the bar of phones it is Kivo alone, with what he pays. */
export class VideoOnDemandButton implements AdListener {
  readonly #$button = getAdkivoVideoOnDemandTemplate$();

  /** It hears of films until the page is left. */
  constructor($place: ElementSet, page: Page = pavrin.getPage()) {
    $place.append(this.#$button.on('click', () => ads.current?.playVideoOnDemand()));
    adListeners.add(this);
    page.addOnCloseFunction(() => adListeners.delete(this));
    this.onAdKivoVideoAvailabilityChange(ads.current?.canPlayVideoOnDemand() ?? AdAvailability.NOT_READY);
  }

  onAdKivoVideoAvailabilityChange(availability: AdAvailability): void {
    const isOpen = availability === AdAvailability.READY && !ads.current?.isAdKivoActive();
    this.#$button.toggleClass('open', isOpen);
    part(this.#$button, '.icon-sapphire').toggleClass('hidden', !ads.current?.getCanEarnSapphires());
  }
}
