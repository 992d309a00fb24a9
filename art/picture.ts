import type { Svg } from './base/svg.ts';

/** One picture that the client asks for. */
export interface Picture {
  /** Size in CSS pixels, and the part of the drawing that is shown, from 0, 0. An SVG file of 0 x 0 fills its box. */
  width: number;
  height: number;
  /** File pixels for each CSS pixel; 2 where absent, for sharp screens. */
  density?: number;
  draw: () => Svg;
}

/** Pictures by their address below the client's root, such as "img/flags/dk.png". The ending chooses the format. */
export type Pictures = Record<string, Picture>;
