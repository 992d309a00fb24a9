/*
 * Shows a text about the kinds of account in an overlay and draws the matching star into its
 * cells. The stars are generated once, when the module loads, and used again at each opening.
 * Their keys must be the class names that the text gives its cells.
 */
import { generateLevelStarSvg, generateTeskuLiteSvg, STAR_COLOURS } from '../../players/accounts/levelStar.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';

/** The cells of the text that wait for the star of a kind of account. */
const STARS: Record<string, string> = {
  type_lite: generateTeskuLiteSvg(STAR_COLOURS.lite[0]),
  type1: generateLevelStarSvg(...STAR_COLOURS.player),
  type4: generateLevelStarSvg(...STAR_COLOURS.guide),
  type3: generateLevelStarSvg(...STAR_COLOURS.moderator),
  type7: generateLevelStarSvg(...STAR_COLOURS.commercial),
  typesma: generateLevelStarSvg(...STAR_COLOURS.sma),
  typedes: generateLevelStarSvg(...STAR_COLOURS.designer),
  typefg: generateLevelStarSvg(...STAR_COLOURS.focusGroup),
};

/** Tells what the colours of the level stars mean. */
export function openAccountTypes(): void {
  const $types = $new('div', 'consent-content account-types');
  insertInertMarkup($types, Lumt.get(2913));
  // The text has to be in place before this, since the cells come with it. An image from the style
  // sheet would otherwise show behind the star.
  for (const [name, star] of Object.entries(STARS)) $types.find(`.${name}`).css('background-image', 'none').html(star);
  new FixedSizeOverlay($types, { closesOnBack: true }).open();
}
