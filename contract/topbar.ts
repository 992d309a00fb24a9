import type { TopbarType } from './codes/chat.ts';
import type { Ignored, Nothing } from './message.ts';

export interface TopbarMessages {
  'topbar.unseen.get': {
    request: Nothing;
    answer: {
      unseenData: {
        notifications: number;
        /** Unix seconds. */
        lastSeenNotificationTimestamp: number;
      };
    };
  };
  'topbar.unseen.setLastSeen': {
    request: {
      type: typeof TopbarType.NOTIFICATION | typeof TopbarType.FRIEND_WALL;
      /** Unix seconds, with a fraction perhaps. */
      timestamp: number;
    };
    answer: Ignored;
  };
  /** All points that the player has. */
  'account.points.check': { request: Nothing; answer: { points: number } };
}
