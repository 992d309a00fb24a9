/*
 * Hands the daily gift's controller to the start-up, under `afterLogin`.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { DailyGiftController } from './DailyGiftController.ts';

export const dailygift: Feature = { afterLogin: { DailyGiftController } };
