import { late } from '../../framework/start/late.ts';

/** Opens the game with the birds, unless one is open. The server is asked whether a game is left, or with `skipCheck` not. */
export const openDailyGiftGame = late(
  () => import('./game/DailyGiftGame.ts'),
  ({ DailyGiftGame }, skipCheck?: boolean, onClose?: () => void) => DailyGiftGame.open(skipCheck, onClose),
);
