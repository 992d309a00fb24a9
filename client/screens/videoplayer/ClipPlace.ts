import { YoutubeThumbnailResolution } from '../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import {
  getYoutubeImageUrl_120x90,
  getYoutubeImageUrl_320x180,
  getYoutubeImageUrl_480x360,
} from '../../players/image/imageUrls.ts';
import type { YoutubeConfig } from './YoutubeConfig.ts';

const { SIZE320x180, SIZE120x90, SIZE480x360 } = YoutubeThumbnailResolution;
const STILLS = {
  [SIZE320x180]: { ratio: 180 / 320, addressOf: getYoutubeImageUrl_320x180 },
  [SIZE120x90]: { ratio: 90 / 120, addressOf: getYoutubeImageUrl_120x90 },
  [SIZE480x360]: { ratio: 360 / 480, addressOf: getYoutubeImageUrl_480x360 },
};

/** The same clip may be in the document twice, and each needs an id of its own. */
let made = 0;

/** Where a clip is shown: its still with a play button, until a player takes the place of both. */
export class ClipPlace {
  readonly id: string;
  readonly width: number;
  readonly height: number;
  /** What the player replaces. */
  readonly $box: ElementSet;
  readonly $element: ElementSet;
  /** The player's corner leads out of the client. Nothing that is tapped there gets any further. */
  readonly #$blocker = $new('div', 'clip-blocker').on('click', (event) => event.stopPropagation());

  constructor(youtubeId: string, config: YoutubeConfig, onPress: () => void) {
    const { width, height, noStyling, noBoxShadow } = config;
    if (!width && !height) throw new Error('YoutubeController must have either width or height set');
    const { ratio, addressOf } = STILLS[config.youtubeThumbnailResolution];
    this.width = width || Math.round(height / ratio);
    this.height = height || Math.round(width * ratio);
    this.id = `youTubePlayer${youtubeId}${++made}`;
    this.$box = $new('div', 'clip-box').attr('id', this.id);
    if (config.usesMediaField) {
      const $still = $new('img').attr('alt', '').attr('loading', 'lazy').attr('src', addressOf(youtubeId));
      this.$box.append([...$still, ...$new('span', 'play-disc')]);
    }
    pressable(this.$box, Lumt.get(1650), onPress);
    this.$element = $new('div', 'clip')
      .toggleClass('noBorder', noStyling)
      .toggleClass('noBoxShadow', noBoxShadow)
      .css({ '--width': `${this.width}px`, 'aspect-ratio': `${this.width} / ${this.height}` })
      .append(this.$box);
  }

  /** A player is on its way. */
  showWaiting(isWaiting: boolean): void {
    this.$element.toggleClass('clip-waits', isWaiting);
    this.$element.children('.loading').remove();
    if (isWaiting) this.$element.append($new('span', 'loading loading-gold'));
  }

  blockCorner(isOverlay: boolean): void {
    this.$element.append(this.#$blocker.toggleClass('clip-blocker-overlay', isOverlay));
  }

  /** While it plays, the player's own bar lies at its foot. */
  clearBar(): void {
    this.#$blocker.addClass('clip-blocker-raised');
  }

  freeCorner(): void {
    this.#$blocker.remove();
  }
}
