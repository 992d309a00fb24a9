import type { RoomMessages } from '../../contract/rooms.ts';
import { fields, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { chunk } from './catalogue.ts';

const handlers: Handlers<RoomMessages> = {
  'room.items.get': {
    takes: { ceparams: fields({ id: whole }) },
    withoutLogin: true,
    isKept: true,
    answer: ({ ceparams: { id } }) => chunk(id),
  },
};

/** Everything that can stand in a room. */
export const rooms = { name: 'rooms', handlers } satisfies Feature;
