import { late } from '../../framework/start/late.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import type { ShopFilter } from '../accounts/ClientContext.ts';

/** A part of what a shop has, such as all dogs. */
export interface FilterGroup {
  value: number;
  /** Of the interface kit. */
  icon: string;
  name: TextId;
}

export interface Filters {
  /** Of `ClientContext`: they are changed in place, and last until the client starts anew. */
  wishes: ShopFilter | [...ShopFilter, group: number];
  /** One of them is always chosen. */
  groups?: FilterGroup[];
  /** The dialog has closed, and something in it was pressed. */
  onChanged: () => void;
}

/** Asks what a shop is to show of the offers of other players. */
export const openFilters = late(
  () => import('./filters/FilterOverlay.ts'),
  ({ FilterOverlay }, filters: Filters) => {
    new FilterOverlay(filters);
  },
);
