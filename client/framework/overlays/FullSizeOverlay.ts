import type { Elements } from '../dom/ElementSet.ts';
import { FramedOverlay } from './FramedOverlay.ts';
import type { OverlayParameters } from './OverlayController.ts';

/** The wide dialog of tablets and browsers: 768 px, and as high as the screen. */
export class FullSizeOverlay extends FramedOverlay {
  constructor(content: Elements, params: OverlayParameters = {}) {
    super(content, params, {
      container: 'fullSizeOverlay framed-wide',
      upperBand: 'green-stripes',
      lowerBand: 'green-stripes bottom',
      closeButton: 'fullSizeOverlayCloseBtn',
    });
  }
}
