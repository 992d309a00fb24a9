/** `target` is the element that listens, or with a selector the one that matched. */
export type Handler = (event: Event, target: HTMLElement) => void;

interface Listening {
  event: string;
  nameSpace: string | undefined;
  handler: Handler;
  /**
   * What the browser was given; removeEventListener needs this very function, while callers know
   * only their handler.
   */
  listener: (event: Event) => void;
}

/**
 * Weak keys, so that this list does not keep discarded elements alive.
 */
const listening = new WeakMap<Element, Listening[]>();

export function listen(element: HTMLElement, events: string[], selector: string | undefined, handler: Handler): void {
  const all = listening.get(element) ?? [];
  listening.set(element, all);
  for (const name of events) {
    const [event = '', nameSpace] = name.split('.');
    // A new function for each name, so a handler added twice also runs twice.
    const listener = (happened: Event) => {
      if (selector === undefined) {
        handler(happened, element);
        return;
      }
      const match = happened.target instanceof Element ? happened.target.closest<HTMLElement>(selector) : null;
      // closest() climbs past the listening element, so a match on it or above it has to be ruled
      // out.
      if (match && match !== element && element.contains(match)) handler(happened, match);
    };
    element.addEventListener(event, listener);
    all.push({ event, nameSpace, handler, listener });
  }
}

/** Ends listening for "click", "click.menu", ".menu", or with "" for everything. */
export function unlisten(element: HTMLElement, name: string, handler?: Handler): void {
  const [event, nameSpace] = name.split('.');
  // An empty part matches everything: ".menu" gives an empty event and "menu", "" leaves both
  // parts open.
  const ends = (one: Listening) =>
    (!event || one.event === event) &&
    (!nameSpace || one.nameSpace === nameSpace) &&
    (!handler || one.handler === handler);
  const all = listening.get(element) ?? [];
  for (const one of all.filter(ends)) element.removeEventListener(one.event, one.listener);
  listening.set(
    element,
    all.filter((one) => !ends(one)),
  );
}
