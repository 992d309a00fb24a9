/*
 * Registers `BillingController` among what belongs to the time after login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { BillingController } from './BillingController.ts';

export const billing: Feature = { afterLogin: { BillingController } };
