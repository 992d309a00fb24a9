/*
 * Puts PasswordServices among what a feature brings before log-in.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { PasswordServices } from './PasswordServices.ts';

export const password: Feature = { beforeLogin: { PasswordServices } };
