import type { Svg } from '../base/svg.ts';

/** A picture on which many drawings of a kind stand side by side. */
export interface ContactSheet {
  name: string;
  width: number;
  height: number;
  art: Svg;
}

/** One kind of drawings. */
export interface ContactSheets {
  /** Categories and designs that can be asked for. */
  names: string[];
  /** Categories small, single designs large; without a name all categories. */
  draw(asked: readonly string[]): Iterable<ContactSheet>;
}

export const label = (x: number, y: number, words: string, colour: string): Svg =>
  `<text x="${x}" y="${y}" font-family="Baloo 2" font-weight="700" font-size="14" fill="${colour}">${words}</text>`;
