import { AvatarGender } from './codes/items.ts';
import { Mat3 } from './Mat3.ts';

/** Genders that figures have. */
export type Figure = typeof AvatarGender.GIRL | typeof AvatarGender.BOY;

/** Whoever is no boy has the figure of a girl. */
export const figureOf = (gender?: AvatarGender | null): Figure =>
  gender === AvatarGender.BOY ? AvatarGender.BOY : AvatarGender.GIRL;

/** Middle of a background, from the point between the feet. */
const BACKGROUND = { x: -19, y: -345 };

/** Limbs hang upside down, and the trunk, the neck and the head are mirrored sideways; feet are turned as well. */
const FEET = [4, 11];
const UPRIGHT = [7, 8, 9, 10];
const FOOT_TURN = 1.26;

/** How far pieces lie from their bone, by bone, on girls and on boys. */
const MOVES: [girlX: number, girlY: number, boyX: number, boyY: number][] = [
  [0, 0, 0, 0], // background
  [12, 66, 14, 66], // far upper arm
  [9, 60, 14, 63], // far forearm
  [10, 33, 14, 36], // far hand
  [51, 33, 35, 42], // far foot
  [22, 84, 21, 91], // far shin
  [25, 89, 21, 93], // far thigh
  [42, 84, 50, 93], // trunk
  [33, 27, 40, 36], // hip
  [8, 8, 12, 12], // neck
  [119, 205, 127, 213], // head
  [31, 34, 34, 40], // near foot
  [20, 88, 20, 95], // near shin
  [19, 89, 24, 92], // near thigh
  [12, 66, 17, 64], // near upper arm
  [9, 60, 12, 61], // near forearm
  [11, 35, 13, 37], // near hand
];

/** Characters for each bone in a pose. */
const BONE_LENGTH = 24;

/** Poses that have been read. Figures are painted over and over in the same few. */
const known = new Map<string, readonly Mat3[]>();

/**
 * Where every bone's pieces lie when a figure takes a pose: matrices by bone, from the joint that a piece hangs on to
 * the figure's own frame.
 */
export function readPose(figure: Figure, pose: string): readonly Mat3[] {
  const key = `${figure}${pose}`;
  const matrices = known.get(key) ?? placeBones(figure, pose);
  known.set(key, matrices);
  return matrices;
}

function placeBones(figure: Figure, pose: string): Mat3[] {
  return MOVES.map(([girlX, girlY, boyX, boyY], bone) => {
    if (bone === 0) return new Mat3().translate(BACKGROUND.x, BACKGROUND.y);
    const placed = Mat3.readEncoded(pose, (bone - 1) * BONE_LENGTH);
    if (figure === AvatarGender.GIRL) placed.translate(girlX, girlY);
    else placed.translate(boyX, boyY);
    if (UPRIGHT.includes(bone)) placed.scale(-1, 1);
    else placed.scale(1, -1);
    return FEET.includes(bone) ? placed.rotate(FOOT_TURN) : placed;
  });
}

/**
 * The six poses of each figure by id; the first one sleeps. A pose holds the matrices of bones 1 to 16, packed as
 * `Mat3` reads them. They place pieces for a figure that stands on (0, 0) and looks left; most pictures are mirrored.
 */
export const POSE_STRINGS: Record<Figure, readonly string[]> = {
  [AvatarGender.GIRL]: [
    'vv0xu6wmO6wmvv0xw4osxuERvv+wuh3lOh3lvv+ww9QFxnL6vwAAAAAAAAAAvwAAw8CVxj2ZvTkovud4Pud4vTkoxCEaQ4lBvv/suR3wOR3wvv/sP7c6xB18vv9Muqy8Oqy8vv9MQZOzxeb6Pv/suR3wOR3wPv/sxFutxycvPwAAAAAAAAAAPwAAxAgAxt3cPv/suR3wOR3wPv/swn+ex0W9PvmyvEBgPEBgPvmyxjFlyAHgvTkovud4Pud4vTkowQt2Qfpnvv/sOR3wuR3wvv/sRDXyw+WWvv+wOh3luh3lvv+wRCDBxeaXvv0xO6wmu6wmvv0xRGldxuYKvv+wOh3luh3lvv+wRF9BxnQwvwAAAAAAAAAAvwAARG2fxjmO',
    'vvg4vGOhPGOhvvg4w7pKxuGPvv0xu6wmO6wmvv0xxCCyxnRhvv7Aux24Ox24vv7AxCXlxj72vTkovud4Pud4vTkoxDnuQ4guvv+wuh3lOh3lvv+wv1zQxBryvv7Aux24Ox24vv7AQS7FxeVVPwAAAAAAAAAAPwAAxFAAxyfcPwAAAAAAAAAAPwAAxAgAxt24PwAAAAAAAAAAPwAAwkAAx0XcPwAAAAAAAAAAPwAAxeAAyAxuvTkovud4Pud4vTkowEmXQfpnvv/sOR3wuR3wvv/sRELIw+WWvv9MOqy8uqy8vv9MRC0Oxefovvg4PGOhvGOhvvg4RJo6xuflvv7AOx24ux24vv7ARJ9vxnUnvv7AOx24ux24vv7ARL+UxjuS',
    'vvTPvKnNPKnNvvTPw6nfxuGFvvDKvO90PO90vvDKxFpyxnWMvvsEvB0GPB0GvvsExGo3xkFnvTkovud4Pud4vTkoxG24Q4m4vv/suR3wOR3wvv/swfcfxB1AvvmyvEBgPEBgvvmywJ1/xdxRPv+wOh3luh3lPv+wxDhXxyhPPwAAAAAAAAAAPwAAxAgAxtvKPv+wOh3luh3lPv+wwYD7x0UsPv9Muqy8Oqy8Pv9MxfmCyAisvTkovud4Pud4vTkoQj0xQfpnvv7AOx24ux24vv7ARKcmw/ZmvvsEPB0GvB0GvvsERGmcxe2fvqh3Ph5Ovh5Ovqh3RTidxwDavjs3vpN2PpN2vjs3Q4OoxqLbvkkbvog2Pog2vkkbQNZixnqU',
    'vqh3vh5OPh5Ovqh3xNJVxur2Prtnvf//Pf//PrtnxZ8wxy74Ptq3vX+YPX+YPtq3xcqMx0kfvXxmvttcPttcvXxmxB6mQ3Lxvv0xO6wmu6wmvv0xwDvnxEW2vvTPvKnNPKnNvvTPwgGdxd7DPv+wuh3lOh3lPv+wxGc/xyZtPwAAAAAAAAAAPwAAxAgAxt3jPv+wuh3lOh3lPv+wwr8ex0WGPv9MOqy8uqy8Pv9MxcUuyA9kvTkovud4Pud4vTkowWuFQfpnvwAAAAAAAAAAvwAARCmvw+AAvv+wOh3luh3lvv+wRCDBxealvvDKPO90vO90vvDKRKI5xu10vv7AOx24ux24vv7ARKakxnj1vv+wOh3luh3lvv+wRL0vxj57',
    'vtq3vX+YPX+Yvtq3xEzIxuErvvg4vGOhPGOhvvg4xKY/xnhGvvsEvB0GPB0GvvsExLpXxkMUvTkovud4Pud4vTkoxM+EQ35Fvv0xu6wmO6wmvv0xw0B1xBORvvTPvKnNPKnNvvTPwgGdxdgWPwAAAAAAAAAAPwAAxFAAxyZGPwAAAAAAAAAAPwAAxAgAxtqMPwAAAAAAAAAAPwAAwkAAx0RGPv+wuh3lOh3lPv+wxfxTyAl/vTkovud4Pud4vTkoQtKRQfpnvv4NO2T9u2T9vv4NRMyNw/wCvvg4PGOhvGOhvvg4RIFUxe+0vuEfPV46vV46vuEfRO7Mxu64vvsEPB0GvB0GvvsERQnfxnmzvvsEPB0GvB0GvvsERSHwxkDS',
    'vswuvcDkPcDkvswuxJkQxuMXvgAAPrtnvrtnvgAAwNoHxshkvaB/PtO8vtO8vaB/Q00JxrY6vd2yvsTfPsTfvd2yw383Q0qbvvDKPO90vO90vvDKQCeXxHjWvuwqvRpAPRpAvuwqwtABxd0fPv9Muqy8Oqy8Pv9MxHK1xyVpPwAAAAAAAAAAPwAAxAgAxt1yPv9Muqy8Oqy8Pv9Mwv57x0ULPv7AOx24ux24Pv7Axb7ByBAnvTkovud4Pud4vTkoPg5wQfpnvv+wOh3luh3lvv+wRFvQw+svvv7AOx24ux24vv7ARDlLxekQvsQRPeC9veC9vsQRRQJHxv7VvX+Yvtq3Ptq3vX+YvE0Nxrz9vRpAvuwqPuwqvRpAw8lUxqm7',
  ],
  [AvatarGender.BOY]: [
    'vv0xu6wmO6wmvv0xw90fxwIzvv+wuh3lOh3lvv+wxAFHxoRyvwAAAAAAAAAAvwAAw/+gxkdrvTkovud4Pud4vTkoxI4yQkMRvv/suR3wOR3wvv/sPfTKxBWkvv9Muqy8Oqy8vv9MQA1PxffUPv/suR3wOR3wPv/sxJzsxzgKPwAAAAAAAAAAPwAAxEAAxv/bPv/suR3wOR3wPv/swwO1x1uqPvmyvEBgPEBgPvmyxkQNyA4zvTkovud4Pud4vTkowhq0QlNRvv/sOR3wuR3wvv/sRDd7w9WYvv+wOh3luh3lvv+wREmRxftKvv0xO6wmu6wmvv0xRMYSxwemvv+wOh3luh3lvv+wRLMixoq0vwAAAAAAAAAAvwAARLpaxkXd',
    'vvg4vGOhPGOhvvg4xAVjxwJtvv0xu6wmO6wmvv0xxDvCxoWLvv7Aux24Ox24vv7AxEtUxkijvTkovud4Pud4vTkoxKfbQkDWvv+wuh3lOh3lvv+wwF90xBNFvv7Aux24Ox24vv7APdiRxfZ5PwAAAAAAAAAAPwAAxJAAxzjbPwAAAAAAAAAAPwAAxEAAxv+3PwAAAAAAAAAAPwAAwsAAx1vbPwAAAAAAAAAAPwAAxgAAyBltvTkovud4Pud4vTkowcyDQlNRvv/sOR3wuR3wvv/sRESYw9WYvv9MOqy8uqy8vv9MRFZBxfz1vvg4PGOhvGOhvvg4RPbXxwjIvv7AOx24ux24vv7ARPhFxovAvv7AOx24ux24vv7ARQmcxkgO',
    'vvTPvKnNPKnNvvTPw/TrxwKNvvDKvO90PO90vvDKxHiYxoX8vvsEvB0GPB0GvvsExJTDxktEvTkovud4Pud4vTkoxNx6QkQtvv/suR3wOR3wvv/swil6xBVdvvmyvEBgPEBgvvmywfOlxe7nPv+wOh3luh3lPv+wxHXKxzmNPwAAAAAAAAAAPwAAxEAAxv27Pv+wOh3luh3lPv+wwjDHx1tGPv9Muqy8Oqy8Pv9MxgzfyBVxvTkovud4Pud4vTkoQWsrQlNRvv7AOx24ux24vv7ARK1Iw+aEvvsEPB0GvB0GvvsERJSQxgIzvqh3Ph5Ovh5Ovqh3RWIZxxcHvjs3vpN2PpN2vjs3RB/mxrZjvkkbvog2Pog2vkkbQl89xomD',
    'vqh3vh5OPh5Ovqh3xP/TxwYcPrtnvf//Pf//PrtnxeFPxzvXPtq3vX+YPX+YPtq3xghWx1qlvXxmvttcPttcvXxmxJEHQjNzvv0xO6wmu6wmvv0xwJLFxD2GvvTPvKnNPKnNvvTPwpluxfJvPv+wuh3lOh3lPv+wxKm4xzckPwAAAAAAAAAAPwAAxEAAxv/iPv+wuh3lOh3lPv+wwydWx1tgPv9MOqy8uqy8Pv9MxeTbyByXvTkovud4Pud4vTkowkz4QlNRvwAAAAAAAAAAvwAARCo+w9AAvv+wOh3luh3lvv+wREmRxftYvvDKPO90vO90vvDKRPpWxwwdvv7AOx24ux24vv7ARP/txpA2vv+wOh3luh3lvv+wRQhgxkt5',
    'vtq3vX+YPX+Yvtq3xHXyxwHKvvg4vGOhPGOhvvg4xM0BxolpvvsEvB0GPB0GvvsExO2HxkztvTkovud4Pud4vTkoxSDxQiyBvv0xu6wmO6wmvv0xw2K7xAyyvvTPvKnNPKnNvvTPwpluxeuVPwAAAAAAAAAAPwAAxJAAxzc6PwAAAAAAAAAAPwAAxEAAxvx1PwAAAAAAAAAAPwAAwsAAx1o6Pv+wuh3lOh3lPv+wxg62yBZVvTkovud4Pud4vTkoQk9lQlNRvv4NO2T9u2T9vv4NRNQ2w+wxvvg4PGOhvGOhvvg4RKzjxgOWvuEfPV46vV46vuEfRSN0xwznvvsEPB0GvB0GvvsERTqFxpEwvvsEPB0GvB0GvvsERVFoxk4g',
    'vswuvcDkPcDkvswuxMbKxwJIvgAAPrtnvrtnvgAAwhf6xuZ9vaB/PtO8vtO8vaB/QygKxs+Jvd2yvsTfPsTfvd2yxDesQhClvvDKPO90vO90vvDKQD2XxHEgvuwqvRpAPRpAvuwqwzcqxfIfPv9Muqy8Oqy8Pv9MxLZjxzX4PwAAAAAAAAAAPwAAxEAAxv9uPv9Muqy8Oqy8Pv9Mw0rgx1rOPv7AOx24ux24Pv7Axd6KyB1pvTkovud4Pud4vTkowP5vQlNRvv+wOh3luh3lvv+wRF7iw9s3vv7AOx24ux24vv7ARGLfxf51vsQRPeC9veC9vsQRRSoNxxXgvX+Yvtq3Ptq3vX+YQiosxtDFvRpAvuwqPuwqvRpAw4YRxrvi',
  ],
};
