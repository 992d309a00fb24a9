/*
 * Hands the account store to the start-up under `beforeLogin`.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { AccountDataStore } from './AccountDataStore.ts';

export const accounts: Feature = { beforeLogin: { AccountDataStore } };
