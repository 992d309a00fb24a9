/*
 * Turns a moment of a film into one whole picture, with the time given as a share of the film from
 * 0 to 1. Nothing is remembered between two pictures: places, sizes and turns are worked out anew
 * from the time. Repeating motions use whole multiples of it, so the picture at 1 matches the one
 * at 0 and a film can run in a loop. Layers are joined as strings, and what comes later covers
 * what came before.
 */
import { BLUE, GOLD, LEAF, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at, fill, rule, type Svg } from '../base/svg.ts';
import { CREATURES, type CreatureName } from '../creatures/creatures.ts';
import { hill } from '../scenes/hill.ts';
import { LAMPLIGHT, METAL, THREAD, WOOD } from '../scenes/materials.ts';
import { NIGHT_SKY, stars } from '../scenes/night.ts';
import { moon } from '../scenes/props/moon.ts';
import { sleepingFox } from '../scenes/props/sleeping-fox.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky, type SkyColours } from '../scenes/sky.ts';
import { drifting } from '../scenes/wool.ts';
import { museumHouse, WINDOW } from './museumHouse.ts';
import { meadow, MORNING, visitor } from './museumScene.ts';

/** Wide, as films for a whole screen are. */
export const WIDE = { width: 800, height: 450 };

/**
 * The films pick from these by index modulo the length, so a colour can be added or removed
 * without touching them.
 */
const BUTTONS = [GOLD, POPPY, TEAL, PLUM, BLUE, LEAF, '#E98A5B'];

/**
 * Swings between -1 and 1, once per unit of time; the offset shifts the start, so that several
 * things don't move in step.
 */
const wave = (time: number, offset = 0) => Math.sin((time + offset) * 2 * Math.PI);
/**
 * Stays between 0 and 1 and touches the ground twice per unit of time: 0 at 0, 1 at 0.25, 0 again
 * at 0.5.
 */
const hop = (time: number, offset = 0) => Math.abs(wave(time, offset));
/** How much of a part of the film has passed, from 0 to 1. */
const part = (time: number, from: number, to: number) => Math.min(1, Math.max(0, (time - from) / (to - from)));
/**
 * A share outside 0 to 1 would overshoot both ends, so callers pass one that is already held
 * within them.
 */
const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** The button of the museum's window falls out, rolls away, and comes flying back. */
function missingButton(time: number): Svg {
  // The button needs the house's place and scale too, to leave from and return to exactly where
  // the window is drawn.
  const [houseX, houseY, houseSize] = [196, 326, 0.5];
  // 326 - 424 * 0.5 = 114 in the picture.
  const windowY = houseY + WINDOW.y * houseSize;
  const fall = part(time, 0.15, 0.3);
  const roll = part(time, 0.3, 0.62);
  const back = part(time, 0.72, 0.92);
  // The house draws the button itself while this holds, and the flying one is left out, so there
  // are never two. From 0.92 on, `back` is held at exactly 1, which makes the strict comparison
  // reliable.
  const isHome = time < 0.15 || back === 1;
  const button = (x: number, y: number, size: number, turn: number) => at(x, y, size, moon(GOLD), turn);
  const size = between(WINDOW.size * houseSize, 1.15, fall);
  // Squaring the fall makes it speed up like a real one. Rolling takes x from 330 to 950, past the
  // right edge at 800, with four bounces of 26. It waits out there until 0.72, then comes in from
  // the left at -90, so the jump between the two branches is not seen.
  const place: [number, number] =
    back > 0
      ? [between(-90, houseX, back), between(60, windowY, back) - 90 * Math.sin(back * Math.PI)]
      : [between(houseX, 330, fall) + 620 * roll, between(windowY, 352, fall * fall) - 26 * hop(2 * roll)];
  const flying = button(
    ...place,
    back > 0 ? between(0.9, WINDOW.size * houseSize, back) : size,
    720 * roll + 540 * back,
  );
  // Grows from 0 to 1 between 0.2 and 0.3, holds, and is gone by 0.7: the visitors only hop while
  // the button is away.
  const surprise = part(time, 0.2, 0.3) - part(time, 0.6, 0.7);
  return (
    sky(WIDE.width, WIDE.height, MORNING) +
    at(20 + 16 * wave(time), -10, 1, drifting()) +
    at(570 - 16 * wave(time), 40, 1.1, drifting()) +
    meadow(at(houseX, houseY, houseSize, museumHouse(isHome))) +
    visitor('boy', 500, 430 - 26 * surprise * hop(4 * time)) +
    visitor('girl', 610, 434 - 26 * surprise * hop(4 * time, 0.2)) +
    (isHome ? '' : flying)
  );
}

const HALL_WALL = '#D8C3E6';

/** Small creatures carry buttons through the hall, past all the others that hang there. */
function parade(time: number): Svg {
  const bearers: CreatureName[] = ['toggle', 'spool', 'bobble', 'sock', 'mitt'];
  const hung = Array.from({ length: 18 }, (_, i) => {
    // Two rows of nine: the tenth, i = 9, starts the second row at 56, 118.
    const [x, y] = [56 + (i % 9) * 86, 46 + Math.floor(i / 9) * 72];
    return at(x, y, 0.4 + 0.03 * hop(time, i / 18), moon(BUTTONS[i % BUTTONS.length] ?? GOLD), 8 * wave(time, i / 9));
  });
  const walking = bearers.map((name, i) => {
    // Five bearers share a track of 1100, 220 apart, from -150 to 950, so they turn back to the
    // start out of sight. With i = 2 at 0.7 the share is 1.1 % 1 = 0.1, which puts x at -40.
    const x = ((i / bearers.length + time) % 1) * 1100 - 150;
    const step = hop(6 * time, i / 5);
    const button = moon(BUTTONS[(i + 2) % BUTTONS.length] ?? GOLD);
    return (
      at(x, 336 - 14 * step, 1.4, CREATURES[name]) + at(x, 240 - 20 * step, 0.66, button, 10 * wave(3 * time, i / 5))
    );
  });
  return (
    fill('M0 0H800V450H0Z', HALL_WALL) +
    stitch('M0 10H800M0 82H800M0 154H800', THREAD, 3, '10 14') +
    hung.join('') +
    fill('M0 372H800V450H0Z', WOOD) +
    stitch('M0 392H800M0 424H800', THREAD, 3, '14 10') +
    walking.join('')
  );
}

/** It rains buttons, and everybody is happy about it. */
const buttonRain =
  (above: SkyColours): ((time: number) => Svg) =>
  (time) => {
    const drops = Array.from({ length: 22 }, (_, i) => {
      // Odd buttons fall twice per film and even ones once; a fraction here would make the loop
      // jump. For i = 3 at 0.5 it is 2.11 % 1 = 0.11, so y is about 2.
      const fallen = (i * 0.37 + time * (1 + (i % 2))) % 1;
      const [x, size] = [(i * 173) % 800, 0.22 + (i % 4) * 0.06];
      return at(x, fallen * 560 - 60, size, moon(BUTTONS[i % BUTTONS.length] ?? GOLD), 360 * time * (i % 2 ? 1 : -1));
    });
    return (
      sky(WIDE.width, WIDE.height, above) +
      at(-20, -30, 1.9, drifting()) +
      at(260, -50, 2.2, drifting()) +
      at(560, -26, 1.9, drifting()) +
      meadow(at(620, 326, 0.42, museumHouse())) +
      visitor('girl', 230, 436 - 40 * hop(3 * time)) +
      visitor('boy', 380, 440 - 40 * hop(3 * time, 0.25)) +
      drops.join('')
    );
  };

/** At night the button climbs out of its window and is the moon. */
function nightShift(time: number): Svg {
  const [houseX, houseY, houseSize] = [400, 350, 0.56];
  // Squared, the sine leaves and reaches 0 gently: the button is highest at 0.5 and back in its
  // window at 1.
  const risen = Math.sin(time * Math.PI) ** 2;
  const windowY = houseY + WINDOW.y * houseSize;
  return (
    sky(WIDE.width, WIDE.height, NIGHT_SKY) +
    stars(WIDE.width, 260, 30) +
    hill(ridge([-20, 336], [260, 312], [540, 340], [820, 318]), ['#3E4A78', '#34406B', '#4C5A8C'], {
      left: -20,
      right: 820,
      bottom: 470,
      seed: 9,
      patch: [130, 84],
    }) +
    at(houseX, houseY, houseSize, museumHouse(risen < 0.01)) +
    at(
      houseX + 210 * risen,
      between(windowY, 70, risen),
      between(WINDOW.size * houseSize, 0.9, risen),
      moon(LAMPLIGHT),
    ) +
    at(150, 430, 1.3 + 0.02 * wave(2 * time), sleepingFox)
  );
}

/** A needle as long as an arm, and the thread behind it. Its point is 0, 0. */
const needle: Svg =
  `<path d="M-9 -150C-9 -166 9 -166 9 -150L5 -20L0 0L-5 -20Z" fill="${METAL}" stroke="#7C829B" stroke-width="4" stroke-linejoin="round"/>` +
  rule('M0 -144C60 -190 130 -60 210 -120C280 -170 340 -90 460 -130', POPPY, 7);

/** The needle sews a button on, stitch by stitch. */
function sewing(time: number): Svg {
  const stitches = 4;
  const down = hop((time * stitches) / 2);
  // The side changes at each quarter of the film, just when `down` is 0 and the needle is 90 above
  // the cloth, so its leap sideways happens in the air. An even number of stitches brings it back
  // to the first side at the end.
  const [x, y] = Math.floor(time * stitches) % 2 ? [26, 26] : [-26, -26];
  return (
    fill('M0 0H800V450H0Z', TEAL) +
    stitch('M0 60H800M0 150H800M0 240H800M0 330H800M0 420H800', THREAD, 3, '14 12') +
    at(400, 262, 2 - 0.05 * down, moon(GOLD)) +
    at(400 + x, 262 + y - 90 * (1 - down), 1, needle)
  );
}

/** What the Button Museum shows of itself. */
export const MUSEUM_FILMS = {
  missingButton,
  parade,
  buttonRain: buttonRain(MORNING),
  eveningRain: buttonRain(['#7B4FA0', '#C87FA0', '#F3A77C']),
  nightShift,
  sewing,
};
