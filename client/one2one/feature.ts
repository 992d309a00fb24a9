import type { Feature } from '../framework/start/Feature.ts';

export const one2one: Feature = {};
