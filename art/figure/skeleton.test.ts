import { expect, test } from 'vitest';
import type { Gender } from './measures.ts';
import { POSE_STRINGS } from './pose-strings.ts';
import type { PoseId } from './poses.ts';
import { skeleton } from './skeleton.ts';

type Matrix = [a: number, b: number, c: number, d: number, x: number, y: number];

const times = ([a, b, c, d, x, y]: Matrix, [e, f, g, h, u, v]: Matrix): Matrix => [
  a * e + c * f,
  b * e + d * f,
  a * g + c * h,
  b * g + d * h,
  a * u + c * v + x,
  b * u + d * v + y,
];

const turned = (angle: number, x = 0, y = 0): Matrix => {
  const [cosine, sine] = [Math.cos(angle), Math.sin(angle)];
  return [cosine, sine, -sine, cosine, x, y];
};

/** Sixteen matrices of six numbers: a sign and an exponent in the first byte, the fraction in the other two. */
function unpack(text: string): Matrix[] {
  const bytes = Buffer.from(text, 'base64');
  const numbers = Array.from({ length: bytes.length / 3 }, (_, i) => {
    const [first, fraction] = [bytes.readUInt8(i * 3), bytes.readUInt16BE(i * 3 + 1)];
    if (!fraction && !(first & 127)) return 0;
    return (first & 128 ? -1 : 1) * (1 + fraction / 65536) * 2 ** ((first & 127) - 63);
  });
  return Array.from({ length: 16 }, (_, i) => numbers.slice(i * 6, i * 6 + 6) as Matrix);
}

/** How far the client moves a sprite from its bone's matrix: x and y of bone 1, of bone 2 and so on. */
const OFFSETS: Record<Gender, number[]> = {
  girl: [
    12, 66, 9, 60, 10, 33, 51, 33, 22, 84, 25, 89, 42, 84, 33, 27, 8, 8, 119, 205, 31, 34, 20, 88, 19, 89, 12, 66, 9,
    60, 11, 35,
  ],
  boy: [
    14, 66, 14, 63, 14, 36, 35, 42, 21, 91, 21, 93, 50, 93, 40, 36, 12, 12, 127, 213, 34, 40, 20, 95, 24, 92, 17, 64,
    12, 61, 13, 37,
  ],
};

test.each(['girl', 'boy'] as const)('the client places every piece of a %s where it is drawn here', (gender) => {
  POSE_STRINGS[gender].forEach((text, pose) => {
    const joints = skeleton(gender, pose as PoseId);
    unpack(text).forEach((matrix, i) => {
      const bone = i + 1;
      const [x, y] = OFFSETS[gender].slice(i * 2) as [number, number];
      // After the move, trunk, neck and head are mirrored sideways and limbs upside down; feet are turned as well.
      const upright = bone >= 7 && bone <= 10;
      let placed = times(matrix, upright ? [-1, 0, 0, 1, x, y] : [1, 0, 0, -1, x, y]);
      if (bone === 4 || bone === 11) placed = times(placed, turned(1.26));
      placed = times([-1, 0, 0, 1, 0, 0], placed);

      const joint = joints[bone]!;
      turned((joint.turn * Math.PI) / 180, joint.x, joint.y).forEach((value, part) => {
        expect(placed[part], `pose ${pose}, bone ${bone}`).toBeCloseTo(value, part < 4 ? 4 : 1.7);
      });
    });
  });
});
