import type { AvatarMessages } from '../../contract/avatars.ts';
import { fields, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { chunk } from './catalogue.ts';
import { sendSheet } from './sendSheet.ts';

const handlers: Handlers<AvatarMessages> = {
  'avataritems.get': {
    takes: { ceparams: fields({ id: whole }) },
    withoutLogin: true,
    isKept: true,
    answer: ({ ceparams: { id } }) => chunk(id),
  },
};

/** Everything that there is to wear, and its pictures. */
export const items = { name: 'items', handlers, addresses: { '/ai/': { get: sendSheet } } } satisfies Feature;
