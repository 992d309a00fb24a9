/** What somebody means who presses a picture or a word in it. */
const CONTROL = 'button, a, label, input, textarea, select, [role="button"]';

/** What the first press of the present series was for. */
let first: Element | null = null;

function controlOf({ target }: Event): Element | null {
  if (!(target instanceof Element)) return null;
  const control = target.closest(CONTROL) ?? target;
  return (control instanceof HTMLLabelElement && control.control) || control;
}

function guard(event: MouseEvent): void {
  const control = controlOf(event);
  if (event.detail <= 1) {
    if (event.type === 'click') first = control;
  } else if (control !== first) {
    event.stopImmediatePropagation();
    event.preventDefault();
  }
}

/**
 * All presses of a double click are for what the first of them has hit. Where that has gone, the next would hit what has
 * come in its place, such as "Yes" in another question: nobody hears of those.
 */
export const DoublePress = {
  init(onSuccess: () => void): void {
    for (const type of ['mousedown', 'click'] as const) window.addEventListener(type, guard, { capture: true });
    onSuccess();
  },
};

/** The second press of a double click, which must not take back what the first has done. */
export const isRepeated = (event: Event): boolean => event instanceof MouseEvent && event.detail > 1;
