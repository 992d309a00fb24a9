/**
 * Replaces the content of an element by markup of ours, and runs its scripts as it goes in.
 * Browsers never run scripts that come through innerHTML, so each is put in a second time.
 */
export function insertMarkup(element: Element, markup: string): void {
  element.innerHTML = markup;
  for (const still of element.querySelectorAll('script')) {
    const running = document.createElement('script');
    for (const { name, value } of still.attributes) running.setAttribute(name, value);
    running.textContent = still.textContent;
    still.replaceWith(running);
  }
}
