import { PackedItems } from '../../contract/packedItems.ts';

const load = {
  packed: (text: string) => new PackedItems(text),
  json: (text: string) => JSON.parse(text) as unknown,
};

/** Stays, so that its memory can be measured. */
let loaded: unknown;

/** How long the catalogue takes to load, in ms. */
function start(form: keyof typeof load, text: string): number {
  const began = performance.now();
  loaded = load[form](text);
  return performance.now() - began;
}

Object.assign(window, { measurements: { start, loaded: () => loaded } });
