/*
 * An empty feature: it hands the framework nothing to run.
 */
import type { Feature } from '../framework/start/Feature.ts';

export const topbar: Feature = {};
