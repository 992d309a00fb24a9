/*
 * Hands `ChatMessageDataStore` to the framework under `afterLogin`.
 */
import type { Feature } from '../framework/start/Feature.ts';
import { ChatMessageDataStore } from './ChatMessageDataStore.ts';

export const friendbar: Feature = { afterLogin: { ChatMessageDataStore } };
