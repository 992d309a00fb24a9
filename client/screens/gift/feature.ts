/*
 * Offers the gift controller to the start-up that precedes login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { GiftController } from './GiftController.ts';

export const gift: Feature = { beforeLogin: { GiftController } };
