/*
 * Declares a feature without pages, stores or other entries.
 */
import type { Feature } from '../framework/start/Feature.ts';

export const image: Feature = {};
