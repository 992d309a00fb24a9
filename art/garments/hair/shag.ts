/*
 * Combines a ragged back shape and a front lock with a zigzag fringe, both in the main colour.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

const BEHIND =
  'M-108 -96C-122 -190 -60 -222 6 -222C86 -222 130 -176 118 -92L126 -40L108 -46L112 10L88 -8L74 30L50 6L20 32L-10 8L-44 32L-66 4L-96 22L-96 -14L-124 -14Z';
/**
 * Straight lines make the choppy tips: the fringe jumps between about y -140 and -115.
 */
const FRONT =
  'M-88 -4L-104 -20L-112 8C-126 -30 -126 -70 -117 -100C-118 -184 -60 -222 6 -222C86 -222 128 -176 119 -80L122 -30L106 -50L102 -16C96 -50 100 -84 93 -130L78 -119L66 -139L46 -121L28 -142L4 -121L-14 -140L-42 -118L-54 -134L-82 -112C-92 -76 -86 -40 -88 -4Z';
/**
 * The first four strands start two units above the fringe's notches, as (66, -141) does over (66,
 * -139), so they move with the fringe.
 */
const STRANDS =
  'M66 -141C66 -160 44 -190 10 -206M28 -144C30 -160 16 -186 0 -204M-14 -142C-12 -156 -20 -180 -30 -196M-54 -136C-56 -150 -58 -164 -66 -178M-106 -90C-104 -64 -104 -44 -100 -26';

/** Choppy layers, longer at the nape. */
export const shag: Design = (_cut, { main }) => [back(BEHIND, main), sprite(100, locks(FRONT, main, STRANDS))];
