/*
 * Builds a banner as a button whose background is the picture, with a disclaimer on it, and hands
 * a press to `LinkButtonUtil` together with the banner's id. The caller puts the returned element
 * into the page.
 */
import type { Special } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { getFullsizeUrl } from '../../../players/image/imageUrls.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';

type Banner = Extract<Special, { t: 'banner' }>;

/** An ad between two posts, with its mark. */
export function showBanner({ id, url, evt, keyw320, keyw768 }: Banner): ElementSet {
  // Chosen once, while the banner is built: a later change of layout keeps this picture.
  const picture = getFullsizeUrl(LayoutTarget.w320.isActive() ? keyw320 : keyw768);
  const $banner = $new('button', 'bannercontainer').css('background-image', cssAddress(picture));
  $banner.append($new('span', 'banner-disclaimer smallText boldText', Lumt.get(1517)));
  // The picture at this address only counts who has seen the banner.
  if (evt) $banner.append($new('i', 'banner-evt').css('background-image', cssAddress(evt)));
  return $banner.on('click', () => LinkButtonUtil.click(url, 'BANNER_CLICKED', id));
}
