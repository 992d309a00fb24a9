/*
 * Registers the media page, whose code is imported only when `load` is called.
 */
import type { Feature } from '../../framework/start/Feature.ts';

export const media: Feature = {
  pages: { media: { load: () => import('./page/MediaPageController.ts') } },
};
