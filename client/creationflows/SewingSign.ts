import { $new } from '../framework/dom/ElementSet.ts';

/** Shows how far a picture is on its way. */
export class SewingSign {
  readonly #$share = $new('b', 'loading-share');
  readonly $element = $new('div', 'imageFlow-mediaLoading').append(
    $new('span', 'loading loading-large').append(this.#$share),
  );

  show(percent: number): void {
    this.#$share.text(`${percent} %`);
  }
}
