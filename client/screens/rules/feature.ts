/*
 * Registers the rules controller among the features that exist before login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { RulesOverlayController } from './RulesOverlayController.ts';

export const rules: Feature = { beforeLogin: { RulesOverlayController } };
