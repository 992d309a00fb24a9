import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';

/** Blue, green, orange and yellow: the plain grounds on which things are shown; the id of a thing chooses its own. */
const COLOURS = ['#99DEE3', '#A7C539', '#EEA320', '#FFD766'] as const;

const placeOf = (itemId: number): number => Math.abs(itemId) % COLOURS.length;

export const getAvatarItemSolidBgUrl = (itemId: number): string => cdnWrapUrl(`shop/img/bg${placeOf(itemId) + 1}.png`);

export function applyBGColor(element: Elements, itemId: number): void {
  $(element).css('background-color', COLOURS[placeOf(itemId)] ?? '');
}
