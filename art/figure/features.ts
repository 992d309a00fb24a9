import { brightness, type Colour, dark, line, mix } from '../base/colours.ts';

/** On dark skin, lines in its own dark version would hardly be seen. */
const isDark = (skin: Colour): boolean => brightness(skin) < 0.4;

/** Nose and closed lids. */
export const featureOf = (skin: Colour): Colour => (isDark(skin) ? '#24151B' : line(skin));

export const lipsOf = (skin: Colour): Colour =>
  isDark(skin) ? mix(skin, '#F08A8A', 0.5) : mix(line(skin), '#A82038', 0.2);

export const browsOf = (skin: Colour): Colour =>
  isDark(skin) ? featureOf(skin) : dark(mix(skin, '#3A2420', 0.75), 0.25);
