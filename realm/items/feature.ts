import type { ItemMessages } from '../../contract/items.ts';
import { fields, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { addKind } from '../market/kinds.ts';
import { chunk } from './catalogue.ts';
import { clothesKind, clothesTables } from './clothes.ts';
import { sendSheet } from './sendSheet.ts';

const handlers: Handlers<ItemMessages> = {
  'avataritems.get': {
    takes: { ceparams: fields({ id: whole }) },
    withoutLogin: true,
    isKept: true,
    answer: ({ ceparams: { id } }) => chunk(id),
  },
};

/** Everything that there is to wear, and its pictures. */
export const items = {
  name: 'items',
  steps: [(store) => store.exec(clothesTables)],
  handlers,
  addresses: { '/ai/': { get: sendSheet } },
} satisfies Feature;

addKind(clothesKind);
