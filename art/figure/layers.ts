import type { Svg } from '../base/svg.ts';
import { type Category, HEAD_OUTER, HIGH_HEELS, TORSO_INNER } from '../garments/category.ts';
import { joined, type Sprite } from '../garments/garment.ts';
import type { Gender } from './measures.ts';
import type { PoseId } from './poses.ts';
import { skeleton } from './skeleton.ts';

/** Something on a figure, already drawn: the body, its eyes, or a garment. */
export interface Layer {
  category: Category['name'] | 'BODIES';
  flags: number;
  sprites: Sprite[];
}

export interface Stance {
  gender: Gender;
  pose: PoseId;
  /** Sprite of the mouth, 102 to 108. */
  mouth: number;
}

/** The groups of sprites, each with the last of its bones. */
const GROUPS: [last: number, group: string][] = [
  [0, 'background'],
  [3, 'far arm'],
  [6, 'far leg'],
  [8, 'torso'],
  [9, 'neck'],
  [10, 'head'],
  [13, 'near leg'],
  [16, 'near arm'],
];

/** From the bottom of the picture to its top; "-" marks what lies behind the body. */
const ORDER = [
  '-background',
  '-outer head',
  '-torso',
  '-head',
  '-far arm',
  'far arm',
  '-inner torso',
  '-far leg',
  'far leg',
  '-neck',
  'neck',
  'inner torso',
  '-near leg',
  'near leg',
  'torso',
  'head',
  '-near arm',
  'near arm',
  'outer head',
  'background',
];

const EYES: Layer['category'][] = ['EYES', 'EYE_CONTACTS'];
const BLINKING: Layer['category'][] = ['BODIES', 'EYE_MAKEUP', ...EYES];

/** Paints layers in wearing order onto the skeleton, in the order in which the client paints them. */
export function paint(layers: Layer[], { gender, pose, mouth }: Stance): Svg {
  const joints = skeleton(gender, pose);
  const heels = layers.some(({ flags }) => flags & HIGH_HEELS);
  const lipstick = layers.some(({ category }) => category === 'LIPSTICK');
  const lastInner = layers.findLastIndex(({ flags }) => flags & TORSO_INNER);
  const hiddenHead = pose === 0 ? 100 : 101;

  const shown = (id: number, { category, flags }: Layer): boolean => {
    const [bone, variant] = [Math.floor(id / 10), id % 10];
    if (bone === 0) return true;
    if (bone === 4 || bone === 11) return heels === variant > 0;
    if (bone !== 10 || flags & HEAD_OUTER) return variant === 0;
    if (BLINKING.includes(category) && id === hiddenHead) return false;
    return id < 102 || (id === mouth && !(lipstick && category === 'BODIES'));
  };
  const slots = new Map<string, Svg[]>(ORDER.map((slot) => [slot, []]));
  layers.forEach((layer, position) => {
    for (const { id, art } of joined(layer.sprites)) {
      if (!shown(Math.abs(id), layer)) continue;
      const bone = Math.floor(Math.abs(id) / 10);
      let group = GROUPS.find(([last]) => bone <= last)![1];
      if (group === 'torso' && position <= lastInner) group = 'inner torso';
      if (group === 'head' && layer.flags & HEAD_OUTER) group = 'outer head';
      const { x, y, turn } = joints[bone]!;
      const placed =
        `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) ${bone ? `rotate(${turn})` : 'scale(-1 1)'}">` +
        `${EYES.includes(layer.category) ? eyeWhite(gender, art) : art}</g>`;
      // What is worn later lies further out, on both sides of the body.
      if (id < 0) slots.get(`-${group}`)!.unshift(placed);
      else slots.get(group)!.push(placed);
    }
  });
  return [...slots.values()].flat().join('');
}

function eyeWhite(gender: Gender, art: Svg): Svg {
  const white = `<rect x="-73" y="-90" ${gender === 'girl' ? 'width="172" height="49"' : 'width="168" height="45"'} fill="#FFFFFF"/>`;
  return `${white}<clipPath id="white-${gender}">${white}</clipPath><g clip-path="url(#white-${gender})">${art}</g>`;
}
