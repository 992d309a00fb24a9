/** What the two directions of a list call their sizes. */
export interface Axis {
  /**
   * Also read as a computed style property: 'height' makes the measuring code add top and bottom
   * margins, anything else left and right.
   */
  size: 'height' | 'width';
  scrollPosition: 'scrollTop' | 'scrollLeft';
  scrollSize: 'scrollHeight' | 'scrollWidth';
  clientSize: 'clientHeight' | 'clientWidth';
  offset: 'offsetTop' | 'offsetLeft';
  /**
   * Belongs to mouse events, not elements, and counts from the viewport's edge, so scrolling
   * doesn't shift it.
   */
  pointer: 'clientY' | 'clientX';
  start: 'top' | 'left';
}

export const VERTICAL: Axis = {
  size: 'height',
  scrollPosition: 'scrollTop',
  scrollSize: 'scrollHeight',
  clientSize: 'clientHeight',
  offset: 'offsetTop',
  pointer: 'clientY',
  start: 'top',
};

export const HORIZONTAL: Axis = {
  size: 'width',
  scrollPosition: 'scrollLeft',
  scrollSize: 'scrollWidth',
  clientSize: 'clientWidth',
  offset: 'offsetLeft',
  pointer: 'clientX',
  start: 'left',
};
