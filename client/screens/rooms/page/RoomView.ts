import type { Point } from '../grid.ts';

/** At the start the room is a quarter wider than the view, so that one sees it goes on. */
const FIRST_WIDTH = 1.25;
const CLOSEST = 1.5;
/** How much of the view may stay empty beside the room. */
const EMPTY = 0.2;
/** Where the player looks: in the middle, above the menu. */
const CENTRE: Point = [1 / 2, 1 / 3];
/** Nearer to an edge of the view a thing is only seen in part, or lies below a bar. */
const EDGE = 50;

/** Which part of a room is seen, and how large. Points in the view count from its upper left corner. */
export class RoomView {
  readonly #area: HTMLElement;
  readonly #canvas: HTMLCanvasElement;
  #x = 0;
  #y = 0;
  #zoom = 1;

  constructor(area: HTMLElement, canvas: HTMLCanvasElement) {
    this.#area = area;
    this.#canvas = canvas;
    canvas.style.transformOrigin = '0 0';
  }

  /**
   * Shows the room as one begins to look at it, and again whenever the view has another width. Below a phone's chat it has
   * none: then the room waits until it is seen.
   */
  fit(isOwnRoom: boolean): void {
    let fitted = 0;
    const fit = () => {
      const { clientWidth } = this.#area;
      if (clientWidth === 0 || clientWidth === fitted) return;
      fitted = clientWidth;
      this.#fit(isOwnRoom);
    };
    fit();
    new ResizeObserver(fit).observe(this.#area);
  }

  /** The whole height where the view is wide. The own room stands higher, as the menu will open below it. */
  #fit(isOwnRoom: boolean): void {
    const { clientWidth, clientHeight } = this.#area;
    const { width, height } = this.#canvas;
    this.#zoom = Math.min((clientWidth * FIRST_WIDTH) / width, Math.max(clientHeight / height, this.#smallest()));
    this.#x = (clientWidth - width * this.#zoom) / 2;
    this.#y = (clientHeight - height * this.#zoom) * (isOwnRoom ? 0.2 : 0.5);
    this.#apply();
  }

  getZoom(): number {
    return this.#zoom;
  }

  /** The pixel of the room's picture under a point of the window. */
  toCanvas(clientX: number, clientY: number): Point {
    return this.#fromView(this.#toView(clientX, clientY));
  }

  /** Where a pixel of the room's picture lies on the page, if it is in the view. */
  toPage(canvasX: number, canvasY: number): Point | undefined {
    const { clientWidth, clientHeight, offsetLeft, offsetTop } = this.#area;
    const [x, y] = [canvasX * this.#zoom + this.#x, canvasY * this.#zoom + this.#y];
    const isInView = x > EDGE && x < clientWidth - EDGE && y > EDGE && y < clientHeight - EDGE;
    return isInView ? [offsetLeft + x, offsetTop + y] : undefined;
  }

  #centre(): Point {
    return [this.#area.clientWidth * CENTRE[0], this.#area.clientHeight * CENTRE[1]];
  }

  #toView(clientX: number, clientY: number): Point {
    const { left, top } = this.#area.getBoundingClientRect();
    return [clientX - left, clientY - top];
  }

  #fromView([x, y]: Point): Point {
    return [(x - this.#x) / this.#zoom, (y - this.#y) / this.#zoom];
  }

  // Moving

  zoomAt(clientX: number, clientY: number, factor: number): void {
    this.#zoomAt(this.#toView(clientX, clientY), factor);
  }

  zoomAtCentre(factor: number): void {
    this.#zoomAt(this.#centre(), factor);
  }

  /** What lies under the point stays there. The whole room, or a close look, is where it ends. */
  #zoomAt([x, y]: Point, factor: number): void {
    const zoom = this.#zoom * factor;
    if (zoom >= CLOSEST || (factor < 1 && zoom < this.#smallest())) return;
    this.#x = x - (x - this.#x) * factor;
    this.#y = y - (y - this.#y) * factor;
    this.#zoom = zoom;
    const {
      x: [leastX, mostX],
      y: [leastY, mostY],
    } = this.#bounds();
    this.#x = Math.max(leastX, Math.min(mostX, this.#x));
    this.#y = Math.min(mostY, Math.max(leastY, this.#y));
    this.#apply();
  }

  /** A room that lies out of bounds can always come back. */
  panBy(dx: number, dy: number): void {
    const { x, y } = this.#bounds();
    const moved = (now: number, by: number, [least, most]: readonly [number, number]) => {
      const next = now + by;
      return (by < 0 || next < most) && (by > 0 || next > least) ? next : now;
    };
    this.#x = moved(this.#x, dx, x);
    this.#y = moved(this.#y, dy, y);
    this.#apply();
  }

  #smallest(): number {
    return Math.min(this.#area.clientWidth / this.#canvas.width, this.#area.clientHeight / this.#canvas.height);
  }

  #bounds() {
    const { clientWidth, clientHeight } = this.#area;
    const [width, height] = [this.#canvas.width * this.#zoom, this.#canvas.height * this.#zoom];
    return {
      x: [clientWidth * (1 - EMPTY) - width, clientWidth * EMPTY] as const,
      y: [-height / 2, Math.max(0, clientHeight - height / 2)] as const,
    };
  }

  #apply(): void {
    this.#canvas.style.transform = `translate(${this.#x}px, ${this.#y}px) scale(${this.#zoom})`;
  }
}
