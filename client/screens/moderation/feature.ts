/*
 * Has the ModerationController started in the phase after login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { ModerationController } from './ModerationController.ts';

export const moderation: Feature = { afterLogin: { ModerationController } };
