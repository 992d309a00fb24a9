/*
 * Lists ConsentGate under beforeLogin, where the start of the client finds it.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { ConsentGate } from './ConsentGate.ts';

export const consent: Feature = { beforeLogin: { ConsentGate } };
