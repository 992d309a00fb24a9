import type { Elements } from '../dom/ElementSet.ts';
import { FramedOverlay } from './FramedOverlay.ts';
import type { OverlayParameters } from './OverlayController.ts';

/** The standard dialog: a frame of 320 x 568 px, which fills the whole screen of a phone. */
export class FixedSizeOverlay extends FramedOverlay {
  constructor(content: Elements, params: OverlayParameters = {}) {
    super(content, params, {
      container: 'vFixedSizeOverlay',
      frame: 'hFixedSizeOverlay',
      upperBand: 'top-green-stripes',
      lowerBand: 'bottom-green-stripes',
      closeButton: 'fixedSizeOverlayCloseBtn',
    });
  }
}
