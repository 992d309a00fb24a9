/*
 * Turns a moment between 0 and 1 into a picture, for films that run in a loop. Each scene maker
 * takes its cast and colours once and returns a function of time, which draws the whole scene anew
 * and keeps nothing between two calls, so moments can be drawn in any order. Movement comes from
 * sine waves, whole turns and remainders, chosen so that time 1 gives the same picture as time 0.
 * The finished films are gathered by name together with the museum's, and the same names lead to
 * the size and length of a round.
 */
import { MUSEUM_FILMS, WIDE } from '../ads/museumFilms.ts';
import { DAWN, GOLD, LEAF, PLUM, POPPY, SKY, TEAL } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at, ellipse, fill, type Svg } from '../base/svg.ts';
import type { CreatureName } from '../creatures/creatures.ts';
import type { CAST } from '../figure/cast.ts';
import * as things from '../icons/objects.ts';
import { tabby } from '../pets/cats/tabby.ts';
import { beagle } from '../pets/dogs/beagle.ts';
import { bear } from '../pets/forest/bear.ts';
import { fox } from '../pets/forest/fox.ts';
import type { Kind } from '../pets/kind.ts';
import { rabbit } from '../pets/pets/rabbit.ts';
import { animal, child, creature, EVENING, GOLDEN, MORNING, outside, PHOTO, SNOW, table } from '../photos/photos.ts';
import { bunting } from '../scenes/props/bunting.ts';
import { kite } from '../scenes/props/kite.ts';
import { knittedTree } from '../scenes/props/knitted-tree.ts';
import { pumpkin } from '../scenes/props/pumpkin.ts';
import { spoolHouse } from '../scenes/props/spool-house.ts';
import { sun } from '../scenes/props/sun.ts';
import type { SkyColours } from '../scenes/sky.ts';

/** One round of a film: `time` goes from 0 to 1, and the end is the beginning again. */
export type Film = (time: number) => Svg;

/** All films that the realm's own players have made have this size. */
const FILM = PHOTO;

/**
 * One full swing between -1 and 1 per round; `offset` starts it later in the swing, so 0.25 begins
 * at the peak. Multiply `time` by whole numbers only, or the last picture won't run on into the
 * first.
 */
const wave = (time: number, offset = 0) => Math.sin((time + offset) * 2 * Math.PI);
/**
 * The absolute value folds the lower half of the swing upwards, so one round holds two hops, and
 * hop(2 * time) holds four.
 */
const hop = (time: number, offset = 0) => Math.abs(wave(time, offset));
const moved = (x: number, y: number, art: Svg, turn = 0) => at(x, y, 1, art, turn);

/**
 * Height runs a quarter round ahead of the sideways swing, which carries the first kite round an
 * oval instead of along a line. The second has its own offsets, so the two never look tied
 * together.
 */
const kites =
  (above: SkyColours, one: string, other: string): Film =>
  (time) =>
    outside(
      above,
      at(300 + 40 * wave(time), 170 + 26 * wave(time, 0.25), 1.5, kite(one, other), -14 + 9 * wave(time, 0.1)) +
        at(590 + 24 * wave(time, 0.4), 130 + 34 * wave(time, 0.6), 1.1, kite(other, one), 12 + 10 * wave(time, 0.5)),
      '',
    );

/**
 * Four hops fall on one swing to both sides: the animal lands at times 0, 0.25, 0.5 and 0.75, when
 * it is 0, 60, 0 and -60 from its place. The sun makes exactly one turn, so that 360 degrees meets
 * 0.
 */
const hopping =
  (kind: Kind, above: SkyColours): Film =>
  (time) =>
    outside(
      above,
      at(640, 120, 1.1, sun('#FFE2A0'), 360 * time),
      moved(60 * wave(time), -70 * hop(2 * time), animal(kind)),
    );

/**
 * The children sway in mirror image. A quarter offset in the hop puts one at the top of a jump
 * just when the other touches the ground.
 */
const dance =
  (left: keyof typeof CAST, right: keyof typeof CAST, above: SkyColours): Film =>
  (time) =>
    outside(
      above,
      bunting([-10, 60, 810, 40]),
      moved(20 * wave(time), -36 * hop(2 * time), child(left, 240)) +
        moved(-20 * wave(time), -36 * hop(2 * time, 0.25), child(right, 560)),
    );

/**
 * Actors stand 230 apart from x 170, so three of them fill the stage at 170, 400 and 630. The
 * curtains are painted last to hang in front, and the right one mirrors the left about x 400,
 * hence the opposite sign of its wave.
 */
const theatre =
  (wall: string, ...actors: CreatureName[]): Film =>
  (time) =>
    fill('M0 0H800V600H0Z', wall) +
    fill('M0 470H800V600H0Z', PLUM) +
    stitch('M0 492H800', '#fff7dd', 3.4, '12 10') +
    actors.map((name, i) => creature(name, 170 + i * 230, 300 - 46 * hop(time, i / 3))).join('') +
    fill(`M0 0H120Q${100 + 12 * wave(time)} 300 70 600H0Z`, POPPY) +
    fill(`M800 0H680Q${700 - 12 * wave(time)} 300 730 600H800Z`, POPPY);

const snowfall =
  (one: string, other: string, kind: Kind): Film =>
  (time) => {
    // The multiples of 137 and 211 scatter the flakes without chance: a random number would throw
    // them elsewhere in every picture.
    const flakes = Array.from({ length: 26 }, (_flake, i) => {
      // A flake falls exactly 600 in a round, the same number as the remainder, and so ends where
      // it began. Flake 5 starts at 685 % 600 = 85 and is at 385 halfway through.
      const y = (i * 137 + time * 600) % 600;
      return ellipse((i * 211 + 18 * wave(time, i / 7)) % 800, y, 5 + (i % 3) * 2);
    });
    const trees = at(150, 540, 1.6, knittedTree(one)) + at(670, 520, 1.3, knittedTree(other));
    return (
      outside(['#A9C9DD', '#D3E4EC', '#FFF7E8'], '', trees + moved(0, -40 * hop(time), animal(kind)), SNOW) +
      fill(flakes.join(''), '#FFFDF6')
    );
  };

/**
 * The pumpkins swell and shrink twice a round, by 0.08 of scale either way; the half offset lets
 * one grow while the other shrinks.
 */
const lanterns =
  (one: string, other: string): Film =>
  (time) =>
    outside(
      ['#43306E', '#8A5A8E', '#F2A066'],
      '',
      at(240, 540, 2.2 + 0.08 * wave(2 * time), pumpkin(one)) +
        at(540, 550, 1.6 + 0.08 * wave(2 * time, 0.5), pumpkin(other)),
      ['#4A3A70', '#56407C', '#3D3466'],
    );

/**
 * The tilt is a quarter round ahead of the height: the hat leans furthest, 8 degrees, as it passes
 * the middle of its path, and is level where it turns back.
 */
const flyingHat =
  (kind: Kind, wall: string, cloth: string): Film =>
  (time) =>
    table(wall, cloth) +
    animal(kind, 400, 0.94) +
    at(310, 60 + 70 * wave(time), 2.8, things.hats, 8 * wave(time, 0.25));

const smoke =
  (roof: string, above: SkyColours): Film =>
  (time) => {
    // Four puffs share one path, a quarter of it apart. At time 0.5 puff 1 has `way` 0.75: it is
    // at (520, 67.5) with radius 41.5 and opacity 0.25. A puff has faded to nothing by the end of
    // its way, which hides its jump back to the start.
    const puffs = [0, 1, 2, 3].map((i) => {
      const way = (time + i / 4) % 1;
      const puff = fill(ellipse(430 + 120 * way, 210 - 190 * way, 16 + 34 * way), '#FFF7E8');
      return `<g opacity="${(1 - way).toFixed(2)}">${puff}</g>`;
    });
    return outside(above, puffs.join(''), at(400, 560, 2.4, spoolHouse(roof)));
  };

/** What the realm's own players have filmed. */
const PLAYERS_FILMS = {
  kites: kites(EVENING, GOLD, POPPY),
  greenKites: kites(MORNING, LEAF, '#FFFDF6'),
  goldKites: kites(GOLDEN, PLUM, SKY),
  fox: hopping(fox, GOLDEN),
  hare: hopping(rabbit, MORNING),
  dog: hopping(beagle, EVENING),
  bear: hopping(bear, MORNING),
  dance: dance('marel', 'boyInCap', GOLDEN),
  party: dance('girlInDots', 'toben', MORNING),
  eveningDance: dance('boyInCap', 'girlInDots', EVENING),
  theatre: theatre('#D8C3E6', 'bobble', 'sock', 'mitt'),
  puppets: theatre(DAWN, 'mitt', 'bobble', 'sock'),
  rehearsal: theatre('#BFD7A6', 'sock', 'mitt', 'bobble'),
  snow: snowfall(LEAF, TEAL, rabbit),
  firstSnow: snowfall(TEAL, PLUM, fox),
  snowyCat: snowfall(POPPY, LEAF, tabby),
  lanterns: lanterns('#E4773A', GOLD),
  pumpkins: lanterns(GOLD, '#E4773A'),
  magicHat: flyingHat(tabby, DAWN, PLUM),
  hatTrick: flyingHat(beagle, SKY, POPPY),
  hareInHat: flyingHat(rabbit, '#D8C3E6', TEAL),
  house: smoke(POPPY, MORNING),
  tealHouse: smoke(TEAL, GOLDEN),
  eveningHouse: smoke(PLUM, EVENING),
  catOnHill: hopping(tabby, GOLDEN),
} satisfies Record<string, Film>;

/** Everything that the realm can show, by name. */
export const FILMS = { ...PLAYERS_FILMS, ...MUSEUM_FILMS };
/**
 * In the merged record a museum film would replace a player's film of the same name. reelOf asks
 * the museum's record first as well, so picture and size stay in step.
 */
export type FilmName = keyof typeof FILMS;

/** How large a film is, and how many seconds one round of it takes; a film shows it again and again. */
export const reelOf = (name: FilmName): { width: number; height: number; round: number } =>
  name in MUSEUM_FILMS ? { ...WIDE, round: 6 } : { ...FILM, round: 2 };
