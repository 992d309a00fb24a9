import { $, type Elements } from './ElementSet.ts';

/** Makes a button of an element that is none: by tap, by key, and with a name for those who hear the page. */
export function pressable(element: Elements, name: string, onPress: (event: Event) => void): void {
  $(element)
    .attr('role', 'button')
    .attr('tabindex', 0)
    .attr('aria-label', name)
    .on('click', onPress)
    .on('keydown', (event, target) => {
      const { key } = event as KeyboardEvent;
      if (event.target !== target || (key !== 'Enter' && key !== ' ')) return;
      event.preventDefault(); // the space bar would scroll
      target.click();
    });
}
