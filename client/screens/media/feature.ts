import type { Feature } from '../../framework/start/Feature.ts';
import { MediaPageController } from './page/MediaPageController.ts';

export const media: Feature = {
  pages: { media: { start: () => new MediaPageController() } },
};
