/*
 * Sets up the meadow, its two visitors and the museum's photo. The films borrow the sky colours,
 * the meadow and the visitors from here, so a change to those shows in both. Scenery is laid from
 * back to front, and the visitors are added after the meadow, which puts them before its nearer
 * hill.
 */
import { BLUE, type Colour, GOLD, INK, LEAF, POPPY, TEAL } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import { figure, type Look, wear } from '../figure/figure.ts';
import { hair } from '../garments/hair/index.ts';
import { jackets } from '../garments/jackets/index.ts';
import { pants } from '../garments/pants/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { skirts } from '../garments/skirts/index.ts';
import { tops } from '../garments/tops/index.ts';
import { hill } from '../scenes/hill.ts';
import { moon } from '../scenes/props/moon.ts';
import { tree } from '../scenes/props/tree.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky, type SkyColours } from '../scenes/sky.ts';
import { drifting } from '../scenes/wool.ts';
import { museumHouse } from './museumHouse.ts';

export const MORNING: SkyColours = ['#8FD0CB', '#D3E6D6', '#FDE9C6'];
const MEADOW: Colour[] = ['#8DB56E', '#A3C27A', '#7AA66A', '#C9C97A'];
const GREEN: Colour[] = ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'];
const CREAM = '#FFF3DC';

/**
 * `satisfies` checks the looks but keeps the two names, so `visitor` accepts just 'girl' or 'boy'.
 */
const VISITORS = {
  girl: {
    gender: 'girl',
    skin: '#FBDCC4',
    eyes: '#3E7A5A',
    pose: 3,
    mouth: 'open',
    worn: [
      wear(shoes, 'maryJanes', { main: POPPY, second: CREAM, thread: CREAM }),
      wear(tops, 'puffBlouse', { main: '#E4573D', second: CREAM, thread: CREAM }),
      wear(skirts, 'buttonDenim', { main: BLUE, second: CREAM, thread: GOLD }),
      wear(hair, 'pixie', { main: '#D9763A', second: GOLD, thread: TEAL }),
    ],
  },
  boy: {
    gender: 'boy',
    skin: '#6E4028',
    eyes: '#5B3A29',
    pose: 4,
    mouth: 'grin',
    worn: [
      wear(shoes, 'trainers', { main: GOLD, second: CREAM, thread: CREAM }),
      wear(pants, 'cargo', { main: LEAF, second: CREAM, thread: CREAM }),
      wear(tops, 'tee', { main: GOLD, second: CREAM, thread: CREAM }),
      wear(jackets, 'badgeDenim', { main: BLUE, second: CREAM, thread: GOLD }),
      wear(hair, 'twists', { main: '#2B2130', second: GOLD, thread: TEAL }),
    ],
  },
} satisfies Record<string, Look>;

/**
 * The shadow lies in the same group as the figure: it scales with it, and leaves the ground with
 * it when a film lets somebody hop.
 */
export const visitor = (who: keyof typeof VISITORS, x: number, y: number, size = 0.52): Svg =>
  at(x, y, size, `<ellipse cx="4" cy="-2" rx="86" ry="13" fill="${INK}" opacity=".16"/>${figure(VISITORS[who])}`);

/**
 * `upon` goes between the two hills: before the trees, but with its foot hidden by the nearer
 * ridge. Both hills run from -20 to 820, a little past a picture 800 wide.
 */
export const meadow = (upon: Svg): Svg =>
  hill(ridge([-20, 300], [220, 276], [540, 306], [820, 282]), MEADOW, {
    left: -20,
    right: 820,
    bottom: 470,
    seed: 5,
    patch: [120, 78],
  }) +
  at(40, 312, 1.1, tree(LEAF)) +
  at(770, 306, 1.2, tree('#3F8478')) +
  upon +
  hill(ridge([-20, 366], [260, 346], [540, 372], [820, 352]), GREEN, {
    left: -20,
    right: 820,
    bottom: 470,
    seed: 8,
    patch: [130, 84],
  });

/**
 * The meadow is laid out for a height of 450, so the photo moves it down by 140. Its hills then
 * end at 470 + 140 = 610, just past the lower edge.
 */
const PHOTO = { width: 800, height: 600 };

/** The museum with its visitors, and the button that is missing: `near` has them all in the middle. */
export const museumPhoto = (near: boolean): Svg =>
  sky(PHOTO.width, PHOTO.height, MORNING) +
  at(60, 40, 1.1, drifting()) +
  at(560, 90, 1, drifting()) +
  at(
    0,
    140,
    1,
    meadow(at(near ? 400 : 210, 326, near ? 0.62 : 0.54, museumHouse(false))) +
      visitor('boy', near ? 240 : 440, 436, 0.56) +
      visitor('girl', near ? 556 : 550, 440, 0.56) +
      at(near ? 400 : 690, 384, near ? 0.9 : 1.1, moon(GOLD), 16),
  );
