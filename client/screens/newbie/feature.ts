/*
 * Offers `NewbieFlowController` to the start-up under `afterLogin`, keyed by its own name.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { NewbieFlowController } from './NewbieFlowController.ts';

export const newbie: Feature = { afterLogin: { NewbieFlowController } };
