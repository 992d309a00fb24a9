/*
 * Gathers the media designs into one category object, keyed by their exported names.
 */
import type { Category } from '../category.ts';
import { television } from './television.ts';
import { puppetTheatre } from './puppetTheatre.ts';
import { gramophone } from './gramophone.ts';
import { jukebox } from './jukebox.ts';
import { arcade } from './arcade.ts';
import { piano } from './piano.ts';
import { drums } from './drums.ts';
import { guitar } from './guitar.ts';

/**
 * A design must be both imported and listed in designs to belong to the category.
 */
export const media = {
  name: 'MEDIA',
  flags: 0,
  designs: { television, puppetTheatre, gramophone, jukebox, arcade, piano, drums, guitar },
} satisfies Category;
