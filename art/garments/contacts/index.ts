/*
 * Collects the four contact lens designs into one category; `flags` is 0, so they add nothing to
 * the layering.
 */
import type { Category } from '../category.ts';
import { catContacts } from './catContacts.ts';
import { starContacts } from './starContacts.ts';
import { buttonContacts } from './buttonContacts.ts';
import { rainbowContacts } from './rainbowContacts.ts';

export const contacts = {
  name: 'EYE_CONTACTS',
  flags: 0,
  designs: { catContacts, starContacts, buttonContacts, rainbowContacts },
} satisfies Category;
