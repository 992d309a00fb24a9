/*
 * Composes scenes as SVG strings, where whatever is joined on later covers what came before.
 * Outdoor scenes mostly go through outside, which puts a hill between the things in the air and
 * those that stand, and indoor ones through table. Entries are functions, so a scene is put
 * together when it is called. ALL_PHOTOS merges the scenes with signatures, museum pictures and
 * adverts under one set of names, and photoSize tells from the group of a name how large its
 * picture is.
 */
import { ADVERTS } from '../adverts/adverts.ts';
import { PAINTING } from '../adverts/painting.ts';
import { signature, SIGNATURE } from '../anivent/signature.ts';
import { museumPhoto } from '../ads/museumScene.ts';
import { BLUE, type Colour, DAWN, GOLD, LEAF, LINEN, OAT, PLUM, POPPY, SKY, TEAL } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at, fill, type Svg } from '../base/svg.ts';
import { CREATURES, type CreatureName } from '../creatures/creatures.ts';
import { CAST } from '../figure/cast.ts';
import { figure } from '../figure/figure.ts';
import * as things from '../icons/objects.ts';
import { tabby } from '../pets/cats/tabby.ts';
import { beagle } from '../pets/dogs/beagle.ts';
import { bear } from '../pets/forest/bear.ts';
import { fox } from '../pets/forest/fox.ts';
import type { Kind } from '../pets/kind.ts';
import { rabbit } from '../pets/pets/rabbit.ts';
import { standing } from '../pets/standing.ts';
import { hill } from '../scenes/hill.ts';
import { LAMPLIGHT, THREAD, WOOD } from '../scenes/materials.ts';
import { NIGHT_SKY, stars } from '../scenes/night.ts';
import { bunting } from '../scenes/props/bunting.ts';
import { kite } from '../scenes/props/kite.ts';
import { knittedTree } from '../scenes/props/knitted-tree.ts';
import { moon } from '../scenes/props/moon.ts';
import { pumpkin } from '../scenes/props/pumpkin.ts';
import { sleepingFox } from '../scenes/props/sleeping-fox.ts';
import { spoolHouse } from '../scenes/props/spool-house.ts';
import { sun } from '../scenes/props/sun.ts';
import { tree } from '../scenes/props/tree.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky, type SkyColours } from '../scenes/sky.ts';

/** All pictures that the realm's own players show have this size. */
export const PHOTO = { width: 800, height: 600 };

export const MORNING: SkyColours = ['#8FD0CB', '#CFE8DC', '#FDE9C6'];
export const EVENING: SkyColours = ['#7B4FA0', '#C87FA0', '#F3A77C'];
export const GOLDEN: SkyColours = ['#F2B138', '#F7CF7C', '#FBE3B8'];
const MEADOW: Colour[] = ['#6FA05A', '#5B8C4A', '#7DB35A', TEAL];
export const SNOW: Colour[] = ['#FFFDF6', '#EEF1F2', '#DDE9EE'];

/**
 * The skyline that outside and night share. It runs from -10 to 810, a little past both edges of
 * the picture, and the left and right given to hill repeat these ends, so change them together.
 */
const ground = ridge([-10, 430], [180, 392], [430, 452], [620, 410], [810, 446]);

/** Something on a patchwork hill; what stands on it comes last. */
export const outside = (colours: SkyColours, above: Svg, standing: Svg, fields = MEADOW): Svg =>
  sky(PHOTO.width, PHOTO.height, colours) +
  above +
  hill(ground, fields, { left: -10, right: 810, bottom: 610, seed: 7, patch: [150, 92] }) +
  standing;

/** Things on a table, on cloth of this colour. */
export const table = (wall: Colour, cloth: Colour, ...arts: [art: Svg, x: number, size: number][]): Svg =>
  fill('M0 0H800V600H0Z', wall) +
  stitch('M0 90H800M0 190H800M0 290H800', THREAD, 3, '10 16') +
  fill('M0 400H800V600H0Z', WOOD) +
  fill('M60 400H740L790 600H10Z', cloth) +
  stitch('M86 418H714L756 590M86 418L44 590', THREAD, 3.4, '10 9') +
  arts.map(([art, x, size]) => at(x - size / 2, 500 - size, size / 64, art)).join('');

/**
 * The feet are at y 560 and the pet grows upwards from there: at size 1 an adult 400 high reaches
 * up to 160, at 0.88 it is 352 high and reaches up to 208.
 */
export const animal = (kind: Kind, x = 400, size = 1) => at(x, 560, size, standing(kind));
export const child = (who: keyof typeof CAST, x: number) => at(x, 580, 0.78, figure(CAST[who]));
export const creature = (name: CreatureName, x: number, y: number, size = 3) => at(x, y, size, CREATURES[name]);

/**
 * Centres a line of words on x 536. They go into the markup as they are, so they must already be
 * valid XML text. The raster loads Baloo 2 from files and leaves system fonts off, and weight 800
 * is one of the three it has.
 */
const sign = (words: string, y: number, size: number): Svg =>
  `<text x="536" y="${y}" text-anchor="middle" font-family="Baloo 2" font-weight="800" font-size="${size}" fill="${OAT}">${words}</text>`;

/** What the realm's own players have taken pictures of. */
export const PHOTOS = {
  kites: () =>
    outside(EVENING, at(300, 150, 1.5, kite(GOLD, POPPY), -14) + at(590, 120, 1.1, kite(SKY, '#FFFDF6'), 12), ''),
  fox: () => outside(GOLDEN, at(650, 120, 1.2, sun('#FFF3DC')), animal(fox)),
  hare: () => outside(MORNING, at(120, 120, 1, sun('#FFE2A0')), animal(rabbit)),
  // The table comes first, so the pet sits in front of it. On a grid of 64, size 190 scales the
  // hats by about 2.97; centred on 560, they span 465 to 655 and rest on y 500.
  cat: () => table(DAWN, PLUM, [things.hats, 560, 190]) + animal(tabby, 260, 0.88),
  // The tree is joined on after the bear and so covers it where they meet, although its foot is
  // higher up at 520.
  bear: () => outside(EVENING, '', animal(bear) + at(690, 520, 1.4, tree(LEAF))),
  dogInHat: () => table(SKY, POPPY, [things.scarves, 600, 170]) + animal(beagle, 300, 0.91),
  friends: () =>
    outside(
      MORNING,
      bunting([-10, 60, 810, 40]),
      child('marel', 180) + child('boyInCap', 400) + child('girlInDots', 620),
    ),
  // Sizes and places leave gaps between the three: they span 100 to 300, 345 to 495 and 505 to
  // 735.
  hats: () => table('#D8C3E6', TEAL, [things.hats, 200, 200], [things.hats, 420, 150], [things.hats, 620, 230]),
  baskets: () => table('#BFD7A6', GOLD, [things.bags, 240, 230], [things.gift, 560, 200]),
  shoes: () => table('#F3C0A8', BLUE, [things.shoes, 260, 240], [things.shoes, 560, 190]),
  // Repeats the layers of outside by hand, because that one has seed 7 built in and this hill
  // takes 9.
  night: () =>
    sky(PHOTO.width, PHOTO.height, NIGHT_SKY) +
    stars(PHOTO.width, 380, 26) +
    at(620, 130, 1.2, moon(LAMPLIGHT)) +
    hill(ground, ['#3E4A78', '#34406B', '#4C5A8C'], { left: -10, right: 810, bottom: 610, seed: 9, patch: [150, 92] }) +
    at(300, 520, 1.7, sleepingFox),
  // The fourth argument replaces the green fields that outside uses by default.
  snow: () =>
    outside(
      ['#A9C9DD', '#D3E4EC', '#FFF7E8'],
      '',
      at(250, 540, 1.8, knittedTree(LEAF)) + at(560, 520, 1.3, knittedTree(TEAL)),
      SNOW,
    ),
  pumpkins: () => outside(GOLDEN, '', at(240, 540, 2.2, pumpkin('#E4773A')) + at(540, 550, 1.6, pumpkin(GOLD))),
  house: () => outside(MORNING, '', at(400, 560, 2.4, spoolHouse(POPPY)) + at(650, 540, 1.7, tree(LEAF))),
  pilus: () =>
    fill('M0 0H800V600H0Z', LINEN) +
    creature('bobble', 160, 310) +
    creature('sock', 400, 310) +
    creature('mitt', 640, 310),
  /** The sign of the Button Museum. Banners show a strip from the middle of it. */
  buttons: () =>
    fill('M0 0H800V600H0Z', TEAL) +
    stitch('M0 214H800M0 386H800', THREAD, 3, '14 10') +
    at(84, 316, 0.86, moon(SKY), -20) +
    at(236, 322, 0.78, moon(POPPY), 12) +
    at(160, 288, 1.02, moon(GOLD)) +
    sign('Button Museum', 300, 66) +
    sign('Four holes are only the beginning', 350, 28),
} satisfies Record<string, () => Svg>;

/** Under the presents that Kivo brings. */
const SIGNATURES = {
  // Kept in a group of their own because photoSize recognises a signature by its key being here.
  signedMarel: () => signature('Marel'),
  signedToben: () => signature('Toben'),
  signedMuseum: () => signature('Button Museum'),
};

/** Those of players, signatures, what the museum shows on wide and on narrow pages, and what collections greet with. */
export const ALL_PHOTOS = {
  ...PHOTOS,
  ...SIGNATURES,
  // Neither museum picture is in ADVERTS or SIGNATURES, so photoSize gives both the 800 x 600 of
  // PHOTO.
  museumDay: () => museumPhoto(false),
  museumDoor: () => museumPhoto(true),
  ...ADVERTS,
};

export type PhotoName = keyof typeof ALL_PHOTOS;

export function photoSize(name: PhotoName): typeof PHOTO {
  // Adverts are asked first, which fits their being spread last above: on an equal name the advert
  // would win in both places. The shared size object itself is returned, so callers must not
  // change it.
  if (name in ADVERTS) return PAINTING;
  return name in SIGNATURES ? SIGNATURE : PHOTO;
}
