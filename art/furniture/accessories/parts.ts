/*
 * Sets art on a round shadow at the centre of a cell, and builds a ball from an ellipse and three
 * curved strands.
 */
import { type Colour, light } from '../../base/colours.ts';
import { ellipse, type Svg } from '../../base/svg.ts';
import { piece, stroke } from '../joinery/felt.ts';
import { stand } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';

export const middle = (art: Svg) => roundShadow(0.5, 0.5, 0.46) + stand(0.5, 0.5, 0, art);

/**
 * Strand points are multiples of the radius, so the winding scales with the ball while its 1.5
 * width stays fixed.
 */
export const woolBall = (x: number, y: number, radius: number, colour: Colour) =>
  piece(ellipse(x, y, radius), colour) +
  stroke(
    `M${x - radius * 0.7} ${y - radius * 0.4}Q${x} ${y - radius} ${x + radius * 0.7} ${y - radius * 0.3}M${x - radius * 0.9} ${y}Q${x} ${y - radius * 0.6} ${x + radius * 0.8} ${y + radius * 0.2}M${x - radius * 0.5} ${y + radius * 0.6}Q${x - radius * 0.2} ${y - radius * 0.2} ${x + radius * 0.5} ${y - radius * 0.6}`,
    light(colour, 0.45),
    1.5,
  );
