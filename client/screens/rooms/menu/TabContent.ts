import type { Sid } from '../../../framework/lists/RowSequence.ts';

/** What an open tab of the menu shows. */
export interface TabContent {
  /** The tab opens there again. */
  getCategory(): number;
  /** Somebody has bought it, or it is no longer for sale. */
  removeThing?(id: Sid): void;
  destroy(): void;
}
