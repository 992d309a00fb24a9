import { $ } from '../../framework/dom/ElementSet.ts';
import { ClientContext } from '../accounts/ClientContext.ts';

/** Whoever gets this one shrinks before the mirror. */
export const SHRINKING_ITEM = 39_041;

export function turnMeSmall(): void {
  if (!ClientContext.get().getAccount().amITiny()) $('.dressUp-view-mainArea-avatar').addClass('smallify');
}
