/*
 * Turns passwords into scrypt hashes of the form `salt:key` and checks a password against one.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const KEY_LENGTH = 32;

const derive = promisify<string, string, number, Buffer>(scrypt);

export async function hashPassword(password: string): Promise<string> {
  // The salt goes into scrypt as this text, not as the 16 bytes behind it, so `isPassword` must
  // not decode it.
  const salt = randomBytes(16).toString('base64url');
  return `${salt}:${(await derive(password, salt, KEY_LENGTH)).toString('base64url')}`;
}

export async function isPassword(password: string, hashed: string): Promise<boolean> {
  const [salt = '', key = ''] = hashed.split(':');
  // `timingSafeEqual` throws if the lengths differ, so a hash without a 32-byte key rejects
  // instead of giving false.
  return timingSafeEqual(await derive(password, salt, KEY_LENGTH), Buffer.from(key, 'base64url'));
}
