import { cloud, type Tuft } from '../base/cloud.ts';
import { at, type Svg } from '../base/svg.ts';

/** The open menu leaves the screen on the right and below. */
export const WOOL_MENU = { width: 680, height: 150 };
export const WOOL_MENU_PHONE = { width: 336, height: 92 };
/** The closed menu is the end of the cloud, with or without room for what waits beside the icon. */
export const WOOL_END = { width: 200, height: 130 };

const row = (from: number, step: number, top: number, radius: number, grow: number): Tuft[] =>
  Array.from({ length: 9 }, (_, i) => [
    from + i * step,
    top + (i % 2) * (grow + 1) + Math.abs(i - 4) * grow * 0.6,
    radius + (i % 3) * grow,
  ]);

// The second row keeps the seams of the first from meeting above the lower edge.
export const woolMenu: Svg = cloud([...row(70, 84, 110, 62, 6), ...row(112, 84, 170, 62, 0)]);
export const woolMenuPhone: Svg = cloud([...row(0, 46, 66, 34, 3), ...row(23, 46, 104, 36, 0)]);

const end: Tuft[] = [
  [156, 96, 58],
  [214, 80, 60],
  [116, 122, 34],
  [190, 150, 60],
];
export const woolEnd: Svg = cloud(end);
export const woolEndWide: Svg = cloud([...end, [72, 116, 42], [32, 128, 22]]);
export const smaller = (art: Svg): Svg => at(0, 0, 0.66, art);
