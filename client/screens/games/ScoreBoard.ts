import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import { clockText } from './clockText.ts';

const getScoreContainerTemplate$ = template('.pet-game-scorecontainer');

/** From here on the clock is red. */
const LAST_MOMENTS = 10_000;

/** Score and clock of a game. */
export class ScoreBoard {
  readonly $element = getScoreContainerTemplate$();

  /** What is counted, by the name of its icon: a star for points. */
  constructor(counted = 'star') {
    part(this.$element, '.pet-game-score .icon').removeClass('icon-star').addClass(`icon-${counted}`);
  }

  show(score: number, timeLeft: number): void {
    this.#write('score', String(score));
    this.#write('clock', clockText(timeLeft));
    part(this.$element, '.pet-game-clock').toggleClass('red', timeLeft <= LAST_MOMENTS);
  }

  /** Where points begin to fly. */
  getScore$(): ElementSet {
    return part(this.$element, '.pet-game-score');
  }

  #write(name: string, words: string): void {
    const $words = part(this.$element, `.pet-game-${name}-text`);
    if ($words.text() !== words) $words.text(words);
  }
}
