/*
 * Puts an ad button into the given place and keeps it in step with the ads. The constructor draws
 * the present state and then registers the button as a listener, so later changes arrive through
 * the same method.
 */
import { AdAvailability } from '../../../contract/codes/ads.ts';
import type { AdListener, Ads } from '../ads/slot.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';

export const getAdkivoVideoOnDemandTemplate$ = template('.adKivo-videoOnDemandBtn-innerWrapper');

/** Phones: the bird in the bar has a film to offer, and shows what it pays. */
export class VideoOnDemandButton implements AdListener {
  readonly #ads: Ads;
  readonly #$button = getAdkivoVideoOnDemandTemplate$();

  constructor(ads: Ads, $place: ElementSet) {
    this.#ads = ads;
    $place.append(this.#$button.on('click', () => ads.playVideoOnDemand()));
    this.onAdKivoVideoAvailabilityChange(ads.canPlayVideoOnDemand());
    ads.addOnVideoAvailabilityChangeListener(this);
  }

  onAdKivoVideoAvailabilityChange(availability: AdAvailability): void {
    // A film that is ready is not enough: while an ad is active the button stays closed.
    const isOpen = availability === AdAvailability.READY && !this.#ads.isAdKivoActive();
    this.#$button.toggleClass('open', isOpen);
    // The sapphire is set on opening; a closed button keeps its old state until it opens again.
    if (isOpen) part(this.#$button, '.icon-sapphire').toggleClass('hidden', !this.#ads.getCanEarnSapphires());
  }
}
