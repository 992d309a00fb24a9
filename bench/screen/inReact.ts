import { createElement, type ReactNode } from 'react';

/** Finished elements as React is told of them; what it costs to decide what they show is not held against React. */
export type Description = string | { tag: string; props: Record<string, unknown>; children: Description[] };

const PROPERTIES: Record<string, string> = { class: 'className', tabindex: 'tabIndex' };
const inCamels = (name: string) => name.replace(/(?!^)-(.)/g, (_all, letter: string) => letter.toUpperCase());

/** Whatever matches `pressable` hears of clicks. */
export function describe(node: Node, pressable: string): Description {
  if (!(node instanceof Element)) return node.textContent ?? '';
  const props: Record<string, unknown> = {};
  for (const { name, value } of node.attributes) {
    if (name === 'style') {
      const { style } = node as HTMLElement;
      const styles = [...style].map((one) => [one.startsWith('--') ? one : inCamels(one), style.getPropertyValue(one)]);
      props['style'] = Object.fromEntries(styles);
    } else if (/^(aria|data)-/.test(name)) props[name] = value;
    else props[PROPERTIES[name] ?? inCamels(name)] = name === 'hidden' || value;
  }
  if (node.matches(pressable)) props['onClick'] = () => undefined;
  return { tag: node.localName, props, children: [...node.childNodes].map((child) => describe(child, pressable)) };
}

export const draw = (one: Description): ReactNode =>
  typeof one === 'string' ? one : createElement(one.tag, one.props, ...one.children.map(draw));
