/*
 * Judges whether words form an e-mail address, ignoring spaces around them.
 */
import { EMAIL_REGEXP } from '../../contract/emailPattern.ts';

export const LONGEST_ADDRESS = 254;

export const isAddress = (words: string): boolean => EMAIL_REGEXP.test(words.trim());
