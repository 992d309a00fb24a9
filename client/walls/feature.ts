/*
 * Hands `Hashtags` to the framework under `beforeLogin`, and nothing else.
 */
import type { Feature } from '../framework/start/Feature.ts';
import { Hashtags } from '../hashtags/Hashtags.ts';

export const walls: Feature = { beforeLogin: { Hashtags } };
