import type { Feature } from '../../framework/start/Feature.ts';
import { RoomItemFactory } from './RoomItemFactory.ts';

export const rooms: Feature = {
  beforeLogin: { RoomItemFactory },
  pages: { room: { load: () => import('./page/RoomPageController.ts') } },
};
