import { LayoutTarget } from '../environment/LayoutTarget.ts';

/** Name of the page file with the bars around every page. On phones friends have a screen of their own. */
export const framePage = (): string => (LayoutTarget.w320.isActive() ? 'frame' : 'framewithfriendbar');
