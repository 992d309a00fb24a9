import { $, type Elements } from '../../framework/dom/ElementSet.ts';

/**
 * Runs `action` the moment that a finger, a mouse or a key goes down: in a game a click comes too late. Each press counts
 * once, whatever the device has.
 */
export function onPress(element: Elements, action: () => void): void {
  $(element)
    .on('pointerdown', () => action())
    .on('click', (event) => {
      if ((event as MouseEvent).detail === 0) action(); // by a key; fingers and mice were heard before
    });
}
