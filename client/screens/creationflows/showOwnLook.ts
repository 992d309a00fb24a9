import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { lookBook } from '../lookbook/slot.ts';

/** Fills an element with a look of the player's own. */
export function showOwnLook($place: ElementSet, look: string, onPainted?: () => void): void {
  const isTeskuLite = ClientContext.get().getAccount().isTeskuLite();
  lookBook.current?.get().getLookContent($place, look, null, onPainted, isTeskuLite);
}
