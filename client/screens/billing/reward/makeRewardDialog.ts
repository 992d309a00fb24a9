import { DimmingMode } from '../../../../contract/codes/interface.ts';
import type { Elements } from '../../../framework/dom/ElementSet.ts';
import { CenteredOverlay, type CenteredParameters } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { dressUpPage } from '../../shop/slot.ts';

const getRewardTemplate$ = template('.reward-dialog');

/**
 * The dialog that shows what somebody has got: a title, what it is, and a button to say thank you. After it an open
 * wardrobe unpacks what there is to wear.
 */
export function makeRewardDialog(contents: Elements, parameters?: CenteredParameters): CenteredOverlay {
  const $dialog = getRewardTemplate$();
  part($dialog, '.reward-contents').append(contents);
  const overlay = new CenteredOverlay($dialog, DimmingMode.ALL, {
    ...parameters,
    onClose: () => dressUpPage.current?.showNewItems(),
  });
  for (const name of ['.reward-close', '.reward-thanks']) {
    part($dialog, name).on('click', () => overlay.closeAllAboveIncludingThis());
  }
  return overlay;
}
