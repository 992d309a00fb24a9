/*
 * Declares a feature that has no entries.
 */
import type { Feature } from '../framework/start/Feature.ts';

export const pilus: Feature = {};
