import { BrowserSupport } from '../environment/BrowserSupport.ts';

const FIELDS = 'input, textarea';
const REACHABLE = `a[href], button, ${FIELDS}, select, [tabindex]:not([tabindex="-1"])`;

const focused = (): HTMLElement | null => document.activeElement as HTMLElement | null;

/** Takes the focus from a text field, and with it the keyboard of a phone. */
export function blurFields(inside: Element = document.body): void {
  const field = focused();
  if (field?.matches(FIELDS) && inside.contains(field)) field.blur();
}

/** Brings the focus into an overlay, unless its owner has put it somewhere inside already. */
export function focusInto(overlay: HTMLElement): void {
  if (overlay.contains(focused())) return;
  overlay.tabIndex = -1;
  overlay.focus({ preventScroll: true });
}

/** Gives the focus back to where it was before an overlay opened, unless somebody has taken it elsewhere. */
export function focusBack(overlay: HTMLElement, before: Element | null, next: HTMLElement | undefined): void {
  const isOurs = overlay.contains(focused()) || focused() === document.body;
  if (!isOurs) return;
  const opensKeyboard = BrowserSupport.get().hasTouch() && before?.matches(FIELDS);
  const goal = before?.isConnected && !opensKeyboard ? (before as HTMLElement) : next;
  if (goal) goal.focus({ preventScroll: true });
  else focused()?.blur();
}

/** The tab key goes round within a dialog. */
export function keepTabInside(event: KeyboardEvent, dialog: HTMLElement): void {
  const reachable = [...dialog.querySelectorAll<HTMLElement>(REACHABLE)].filter(
    (element) => !element.matches(':disabled') && element.checkVisibility({ visibilityProperty: true }),
  );
  const [first, last] = event.shiftKey ? [reachable.at(-1), reachable[0]] : [reachable[0], reachable.at(-1)];
  const now = focused();
  if (now !== last && now !== dialog && dialog.contains(now)) return;
  if (now === dialog && !event.shiftKey) return; // the browser goes to the first by itself
  event.preventDefault();
  first?.focus();
}
