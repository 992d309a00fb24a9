import { type Handler, listen, unlisten } from './listeners.ts';
import { insertMarkup } from './markup.ts';

/** What a set can be made of: a selector, an element, or another set. */
export type Elements = string | Element | Document | Iterable<Element> | null | undefined;

const kept = new WeakMap<Element, Map<string, unknown>>();

/**
 * A set of elements on which every operation works at once; on an empty set nothing happens.
 * Text and markup never mix: `text` takes words, whoever wrote them, `html` takes our own markup,
 * and `append` takes elements only.
 */
export class ElementSet implements Iterable<HTMLElement> {
  readonly elements: readonly HTMLElement[];

  constructor(elements: Iterable<Element>) {
    this.elements = [...new Set(elements)] as HTMLElement[];
  }

  get length(): number {
    return this.elements.length;
  }

  [Symbol.iterator](): Iterator<HTMLElement> {
    return this.elements[Symbol.iterator]();
  }

  get(index = 0): HTMLElement | undefined {
    return this.elements[index];
  }

  eq(index: number): ElementSet {
    return new ElementSet(this.elements.slice(index, index + 1));
  }

  each(action: (element: HTMLElement, index: number) => void): this {
    this.elements.forEach(action);
    return this;
  }

  // Looking around

  find(selector: string): ElementSet {
    return new ElementSet(this.elements.flatMap((element) => [...element.querySelectorAll(selector)]));
  }

  closest(selector: string): ElementSet {
    return new ElementSet(this.elements.flatMap((element) => element.closest(selector) ?? []));
  }

  parent(): ElementSet {
    return new ElementSet(this.elements.flatMap((element) => element.parentElement ?? []));
  }

  children(selector = '*'): ElementSet {
    return new ElementSet(this.elements.flatMap((element) => [...element.children])).filter(selector);
  }

  filter(selector: string): ElementSet {
    return new ElementSet(this.elements.filter((element) => element.matches(selector)));
  }

  is(selector: string): boolean {
    return this.elements.some((element) => element.matches(selector));
  }

  /** Whether the first element is part of the document. */
  isInDom(): boolean {
    return this.elements[0]?.isConnected ?? false;
  }

  // Moving

  append(content: Elements): this {
    this.elements[0]?.append(...$(content));
    return this;
  }

  prepend(content: Elements): this {
    this.elements[0]?.prepend(...$(content));
    return this;
  }

  appendTo(target: Elements): this {
    $(target).append(this);
    return this;
  }

  before(content: Elements): this {
    this.elements[0]?.before(...$(content));
    return this;
  }

  after(content: Elements): this {
    this.elements[0]?.after(...$(content));
    return this;
  }

  /** Takes the elements out of the document; they keep their handlers and data. */
  remove(): this {
    return this.each((element) => {
      element.remove();
    });
  }

  empty(): this {
    return this.each((element) => {
      element.replaceChildren();
    });
  }

  /** Deep copies, without handlers and data. */
  clone(): ElementSet {
    return new ElementSet(this.elements.map((element) => element.cloneNode(true) as Element));
  }

  // Content

  /** Our own markup; its scripts run. */
  html(): string;
  html(markup: string): this;
  html(markup?: string): string | this {
    if (markup === undefined) return this.elements[0]?.innerHTML ?? '';
    return this.each((element) => {
      insertMarkup(element, markup);
    });
  }

  text(): string;
  text(words: string | number): this;
  text(words?: string | number): string | this {
    if (words === undefined) return this.elements.map((element) => element.textContent).join('');
    return this.each((element) => {
      element.textContent = String(words);
    });
  }

  val(): string;
  val(value: string | number): this;
  val(value?: string | number): string | this {
    const fields = this.elements as readonly HTMLInputElement[];
    if (value === undefined) return fields[0]?.value ?? '';
    for (const field of fields) field.value = String(value);
    return this;
  }

  /** Puts the caret of the first text field before the character at `position`. */
  setCursorPosition(position: number): this {
    (this.elements as readonly HTMLInputElement[])[0]?.setSelectionRange(position, position);
    return this;
  }

  attr(name: string): string | undefined;
  attr(name: string, value: string | number | null): this;
  attr(name: string, value?: string | number | null): string | undefined | this {
    if (value === undefined) return this.elements[0]?.getAttribute(name) ?? undefined;
    return this.each((element) => {
      if (value === null) element.removeAttribute(name);
      else element.setAttribute(name, String(value));
    });
  }

  /** A value kept with the element; nothing of it stands in the document. */
  data(name: string): unknown;
  data(name: string, value: unknown): this;
  data(name: string, ...value: [unknown?]): unknown {
    if (value.length === 0) return this.elements[0] && kept.get(this.elements[0])?.get(name);
    return this.each((element) => {
      const values = kept.get(element) ?? new Map<string, unknown>();
      kept.set(element, values.set(name, value[0]));
    });
  }

  // Looks

  addClass(names: string): this {
    return this.each((element) => {
      element.classList.add(...words(names));
    });
  }

  removeClass(names: string): this {
    return this.each((element) => {
      element.classList.remove(...words(names));
    });
  }

  toggleClass(names: string, on?: boolean): this {
    return this.each((element) => {
      for (const name of words(names)) element.classList.toggle(name, on);
    });
  }

  hasClass(name: string): boolean {
    return this.elements.some((element) => element.classList.contains(name));
  }

  /** Reads a computed style, or sets styles; numbers are pixels, an empty text takes a style back. */
  css(name: string): string;
  css(name: string, value: string | number): this;
  css(styles: Record<string, string | number>): this;
  css(name: string | Record<string, string | number>, value?: string | number): string | this {
    if (typeof name === 'string' && value === undefined) {
      const first = this.elements[0];
      return first ? getComputedStyle(first).getPropertyValue(name) : '';
    }
    const styles = typeof name === 'string' ? { [name]: value ?? '' } : name;
    return this.each((element) => {
      for (const [style, wanted] of Object.entries(styles)) {
        const plain = typeof wanted === 'string' || /^(opacity|z-index|order|flex-grow|line-height)$/.test(style);
        element.style.setProperty(style, plain ? String(wanted) : `${wanted}px`);
      }
    });
  }

  show(): this {
    return this.each((element) => {
      element.style.display = '';
      if (getComputedStyle(element).display === 'none') element.style.display = 'block';
    });
  }

  hide(): this {
    return this.css('display', 'none');
  }

  // Events

  /** Listens for events, "click" or "click.menu keyup.menu"; with a selector only where they come from a match below. */
  on(events: string, handler: Handler): this;
  on(events: string, selector: string, handler: Handler): this;
  on(events: string, ...rest: [Handler] | [string, Handler]): this {
    const [selector, handler] = rest.length === 2 ? rest : [undefined, rest[0]];
    return this.each((element) => {
      listen(element, words(events), selector, handler);
    });
  }

  /** Ends listening: by event, by event and name space, or with ".menu" for a whole name space. */
  off(events = '', handler?: Handler): this {
    return this.each((element) => {
      for (const event of events ? words(events) : ['']) unlisten(element, event, handler);
    });
  }

  trigger(event: string, detail?: unknown): this {
    return this.each((element) => {
      if (event === 'click') element.click();
      else element.dispatchEvent(new CustomEvent(event, { bubbles: true, cancelable: true, detail }));
    });
  }
}

const words = (text: string): string[] => text.split(/\s+/).filter(Boolean);

/** The elements that a selector finds in the document, or a set of the given ones. */
export function $(elements: Elements): ElementSet {
  if (elements instanceof ElementSet) return elements;
  if (typeof elements === 'string') return new ElementSet(document.querySelectorAll(elements));
  if (elements instanceof Document) return new ElementSet([elements.documentElement]);
  if (elements instanceof Element) return new ElementSet([elements]);
  return new ElementSet(elements ?? []);
}

/** A new element, with classes and words where given. */
export function $new(tag: keyof HTMLElementTagNameMap, classes = '', text?: string): ElementSet {
  const element = document.createElement(tag);
  if (classes) element.className = classes;
  if (text !== undefined) element.textContent = text;
  if (element instanceof HTMLButtonElement) element.type = 'button'; // the default would submit a form
  return new ElementSet([element]);
}
