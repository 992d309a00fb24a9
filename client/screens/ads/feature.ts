/*
 * Enters AdStart among the steps that follow the log-in.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { AdStart } from './AdStart.ts';

export const ads: Feature = { afterLogin: { AdStart } };
