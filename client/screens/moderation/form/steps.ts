import { STEPS } from '../../../../contract/moderation.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';

export interface Step {
  type: (typeof STEPS)[number]['type'];
  timeoutLength: number;
  title: TextId;
  /** Begins and ends the letter to the player. */
  header: TextId;
  footer: TextId;
}

const [warning, oneDay, threeDays] = STEPS;

/** What moderators can do, in the order in which they choose it. */
export const steps: readonly Step[] = [
  { ...warning, title: 1370, header: 1220, footer: 1244 },
  { ...oneDay, title: 1368, header: 1221, footer: 1321 },
  { ...threeDays, title: 1369, header: 1221, footer: 1321 },
];
