/*
 * Hands `ChatGroupDataStore` to the framework under `beforeLogin`.
 */
import type { Feature } from '../framework/start/Feature.ts';
import { ChatGroupDataStore } from './ChatGroupDataStore.ts';

export const one2one: Feature = { beforeLogin: { ChatGroupDataStore } };
