/*
 * Hands ProfileServices to the framework as a feature, under afterLogin.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { ProfileServices } from './ProfileServices.ts';

export const profile: Feature = { afterLogin: { ProfileServices } };
