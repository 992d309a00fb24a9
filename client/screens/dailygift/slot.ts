import { slot } from '../../framework/slot.ts';

/** Tells the main menu whether an egg waits: `setEggVisible`. */
export interface DailyGift {
  mainMenuEggClicked(): void;
}

export const dailyGift = slot<DailyGift>();
