/*
 * Hands `LookBookController` to the start sequence, for before login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { LookBookController } from './LookBookController.ts';

export const lookbook: Feature = { beforeLogin: { LookBookController } };
