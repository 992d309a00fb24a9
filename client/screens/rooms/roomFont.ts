const FAMILY = "'Baloo 2', Jua, sans-serif";

/** What is written in rooms: names below the feet, levels on their stars, and what players say. */
export const RoomFont = {
  NAME: `700 24px ${FAMILY}`,
  LEVEL: `800 20px ${FAMILY}`,
  SPEECH: `600 24px ${FAMILY}`,
} as const;

let settled: boolean | undefined;

/** A canvas doesn't wait for its fonts as a page does. True once they are there, or can't be had. */
export function areFontsSettled(): boolean {
  if (settled === undefined) {
    settled = false;
    const settle = () => {
      settled = true;
    };
    Promise.all(Object.values(RoomFont).map((font) => document.fonts.load(font))).then(settle, settle);
  }
  return settled;
}
