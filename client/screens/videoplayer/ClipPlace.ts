import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import {
  getYoutubeImageUrl_120x90,
  getYoutubeImageUrl_320x180,
  getYoutubeImageUrl_480x360,
} from '../../players/image/imageUrls.ts';

/** The same clip may be in the document twice, and each needs an id of its own. */
let made = 0;

/** A still that is wide enough for the place. */
function stillOf(youtubeId: string, width: number): string {
  if (width <= 120) return getYoutubeImageUrl_120x90(youtubeId);
  return width <= 320 ? getYoutubeImageUrl_320x180(youtubeId) : getYoutubeImageUrl_480x360(youtubeId);
}

/** Where a clip is shown: its still with a play button, until a player takes the place of both. */
export class ClipPlace {
  readonly id: string;
  readonly width: number;
  readonly height: number;
  /** What the player replaces. */
  readonly $box: ElementSet;
  readonly $element: ElementSet;

  constructor(youtubeId: string, width: number, height: number, onPress: () => void) {
    this.id = `youTubePlayer${youtubeId}${++made}`;
    this.width = width;
    this.height = height;
    const $still = $new('img').attr('alt', '').attr('loading', 'lazy').attr('src', stillOf(youtubeId, width));
    this.$box = $new('div', 'clip-box').attr('id', this.id);
    this.$box.append([...$still, ...$new('span', 'play-disc')]);
    pressable(this.$box, Lumt.get(1650), onPress);
    this.$element = $new('div', 'clip')
      .css({ '--width': `${width}px`, 'aspect-ratio': `${width} / ${height}` })
      .append(this.$box);
  }

  /** A player is on its way. */
  showWaiting(isWaiting: boolean): void {
    this.$element.toggleClass('clip-waits', isWaiting);
    this.$element.children('.loading').remove();
    if (isWaiting) this.$element.append($new('span', 'loading loading-gold'));
  }
}
