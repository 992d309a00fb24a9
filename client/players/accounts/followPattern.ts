import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import type { Account } from './Account.ts';

/** Gives elements the cloth of a player, and each newly chosen one, until the function that it returns is called. */
export function followPattern($elements: ElementSet, account: Account): () => void {
  let cloth = '';
  const updateView = () => {
    if (cloth === account.getPatternClass()) return;
    if (cloth) $elements.removeClass(cloth);
    cloth = account.getPatternClass();
    $elements.addClass(cloth).css('background-image', cssAddress(account.getPatternUrl()));
  };
  updateView();
  const view = { updateView, $getInactiveView: () => ($elements.isInDom() ? null : $elements) };
  account.addView(view);
  return () => account.removeView(view);
}
