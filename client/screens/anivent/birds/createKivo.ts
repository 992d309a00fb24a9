import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';

/** Kivo, with a banner behind him. What somebody pays for says so. */
function createKivo$(kind: 'ad' | 'gift', isAd: boolean, words: string, iconNames: string[]): ElementSet {
  const icons = iconNames.flatMap((name) => [...$new('i', `icon icon-${name}`)]);
  const $banner = $new('span', 'kivo-banner').append([...$new('span', '', words), ...icons]);
  if (isAd) $banner.append($new('b', 'kivo-sign', Lumt.get(1517)));
  return $new('button', `anivent kivo kivo-${kind}`).append(
    $new('span', 'anivent_inner').append([...$banner, ...$new('i', 'anivent_bird kivo-bird')]),
  );
}

/** He offers a film. */
export const createAdBird$ = (canEarnSapphires: boolean): ElementSet =>
  createKivo$('ad', true, Lumt.get(2119).replace('$DIAMONDS$', '').trim(), [
    'diamond',
    ...(canEarnSapphires ? ['sapphire'] : []),
  ]);

/** He brings a present. */
export const createGiftBird$ = (isAd: boolean): ElementSet => createKivo$('gift', isAd, Lumt.get(3370), ['gift']);
