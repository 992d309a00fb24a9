/*
 * Hands the controller of large pictures to the start, before login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { ImageOverlayController } from './ImageOverlayController.ts';

export const image: Feature = { beforeLogin: { ImageOverlayController } };
