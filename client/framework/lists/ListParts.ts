import { $new, type ElementSet } from '../dom/ElementSet.ts';
import { lessMotion } from '../environment/lessMotion.ts';
import { VERTICAL } from './axis.ts';
import { outerSize } from './measure.ts';

const GLIDE_TIME = 600;

/** The elements that a `StreamingList` puts into its list element, around the rows. */
export class ListParts {
  readonly $list: ElementSet;
  /** Stands above the rows: what the feature has marked with the class "static". */
  readonly $header: ElementSet;
  readonly $content = $new('div', 'slist-content');
  readonly $tail = $new('div', 'slist-tail slist-loading').append($new('div', 'loading'));
  readonly #$cover = $new('div', 'slist-bigLoading').append($new('div', 'loading loading-large'));

  constructor($list: ElementSet, reversed: boolean) {
    if (!$list.hasClass('slist')) throw new Error('The streaming list target must have class=slist');
    this.$list = $list;
    this.$header = $list.find('.static').eq(0);
    if (reversed) $list.prepend([...this.$tail, ...this.$content]).addClass('slist-reversed');
    else $list.append([...this.$content, ...this.$tail]);
    $list.prepend(this.#$cover);
  }

  /** How high everything is together, whatever the view has left over. */
  heightWith(rows: number): number {
    const around = [...this.$header, ...this.$tail].map((element) => outerSize(element, VERTICAL));
    return around.reduce((total, height) => total + height, rows);
  }

  /** Rows that had room above them have moved up to make room below: lets them arrive there calmly. */
  glideUp(distance: number): void {
    if (distance <= 0 || lessMotion.matches) return;
    const from = { transform: `translateY(${distance}px)` };
    this.$content.get()?.animate([from, { transform: 'none' }], { duration: GLIDE_TIME, easing: 'ease-in-out' });
  }

  /** A page is on its way. */
  showAsking(isAsking: boolean): void {
    this.$tail.toggleClass('showAnimation', isAsking);
  }

  /** There is nothing more to come. */
  showComplete(isComplete: boolean): void {
    this.$tail.toggleClass('complete', isComplete);
  }

  /** Covers the list, which can't be scrolled then, while it looks for something far away. */
  cover(isCovered: boolean): void {
    const height = this.$list.get()?.clientHeight ?? 0;
    this.#$cover.css('--view-height', `${height}px`);
    this.$list.toggleClass('slist-covered', isCovered);
  }

  destroy(): void {
    this.$list.empty().removeClass('slist-reversed slist-covered');
  }
}
