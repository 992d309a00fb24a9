import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import type { AccountListView } from './AccountListView.ts';

/** How the rows of an account list look and what a tap on them does. Make one, change what differs, use it for all rows. */
export class AccountListViewConfig {
  /** Mark the owner of a group. */
  showGroupOwnerTags = false;
  nameViewShowOnlineStatus = true;
  nameViewMaxNameWidth = LayoutTarget.w320.isActive() ? 125 : 180;
  nameViewDisableOnClick = false;
  itemOnClick: ((row: AccountListView) => void) | undefined;
  /** A tap on the portrait does not count as one on the row. */
  thumbnailViewStopPropagation = false;
  thumbnailViewDisallowClick = false;
}
