import { $new } from '../../framework/dom/ElementSet.ts';

/** The place of the picture, and its seam from the upper left corner clockwise. */
const PLACE = 'M18 2H386Q402 2 402 18V282Q402 298 386 298H18Q2 298 2 282V18Q2 2 18 2Z';
const SEAM = 'M30 14H374Q390 14 390 30V270Q390 286 374 286H30Q14 286 14 270V30Q14 14 30 14Z';
const SPOOL = { x: 236, y: 176 };
const NEEDLE = 'M-8 -3Q-12 0 -8 3L32 3.5L52 0L32 -3.5Z';

const DRAWING = `<svg viewBox="0 0 404 300" aria-hidden="true">
  <path class="sewing-place" d="${PLACE}"/>
  <path class="sewing-line" d="${SEAM}" pathLength="100"/>
  <path class="sewing-stitches-edge" d="${SEAM}" pathLength="100"/>
  <path class="sewing-stitches" d="${SEAM}" pathLength="100"/>
  <path class="sewing-thread-edge"/><path class="sewing-thread"/>
  <path class="sewing-needle" d="${NEEDLE}"/>
</svg>`;

/** One stitch and the gap behind it, in percent of the seam. */
const STITCH = 1.3;
const GAP = 0.9;

/** As many stitches as the picture has come far; the rest of the seam is free. */
function stitches(percent: number): string {
  const count = Math.floor(percent / (STITCH + GAP));
  return [...Array.from({ length: count }, () => `${STITCH} ${GAP}`), '0 100'].join(' ');
}

/** Shows how far a picture is on its way: a needle sews the seam round its place. */
export class SewingSign {
  readonly #$share = $new('b', 'loading-share');
  readonly #$drawing = $new('div', 'sewing').html(DRAWING);
  readonly $element = $new('div', 'imageFlow-mediaLoading')
    .append(this.#$drawing)
    .append($new('span', 'loading loading-large').append(this.#$share));

  show(percent: number): void {
    this.#$share.text(`${percent} %`);
    const seam = this.#$drawing.find('.sewing-line').get() as unknown as SVGPathElement;
    const length = seam.getTotalLength();
    const { x, y } = seam.getPointAtLength((length * percent) / 100);
    const before = seam.getPointAtLength(Math.max(0, (length * percent) / 100 - 2));
    const turn = percent === 0 ? 0 : (Math.atan2(y - before.y, x - before.x) * 180) / Math.PI;
    this.#$drawing.find('.sewing-stitches, .sewing-stitches-edge').attr('stroke-dasharray', stitches(percent));
    this.#$drawing.find('.sewing-needle').attr('transform', `translate(${x} ${y}) rotate(${turn})`);
    const thread = `M${SPOOL.x} ${SPOOL.y}C${SPOOL.x + 56} ${SPOOL.y + 34} ${x - 50} ${y - 40} ${x} ${y}`;
    this.#$drawing.find('.sewing-thread, .sewing-thread-edge').attr('d', thread);
  }
}
