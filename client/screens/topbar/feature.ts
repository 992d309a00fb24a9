/*
 * Registers `TopbarController` as a feature under the key `atLast`.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { TopbarController } from './TopbarController.ts';

export const topbar: Feature = { atLast: { TopbarController } };
