import { PiluUpdateType } from '../../../contract/codes/pets.ts';
import { $, type Elements, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import type { PiluDataView, PiluItemData } from './PiluItemData.ts';
import type { PiluTile } from './PiluTile.ts';
import type { PiluType } from './PiluType.ts';

export const getPiluViewTemplate$ = template('.piluViewWrapper');

export type OnTile = (tile: PiluView) => void;

/**
 * A creature that can be sent. While it rests, a badge tells what it costs to wake it: the price and its colour sink as
 * one looks.
 */
export class PiluView implements PiluDataView, PiluTile {
  readonly #pilu: PiluItemData;
  readonly #$element = getPiluViewTemplate$();
  /** Of the creature, as the reward that brought it is called. */
  readonly #name: string;
  /** What is drawn now. It is asked for every second, and seldom changes. */
  #drawn = '';

  /** Puts the picture of a kind on any element. */
  static setBackground(element: Elements, type: PiluType): void {
    $(element).addClass(`pilu pilutype${type.getTypeId()}`);
  }

  constructor(pilu: PiluItemData, onSendClick: OnTile, onBuyoutClick: OnTile) {
    this.#pilu = pilu;
    const reward = LevelRewardController.get().getLevelReward(pilu.getPiluType().getLevelRewardId());
    this.#name = reward ? (Lumt.get(reward.getDescriptionLumt()).split('\n')[0] ?? '').trim() : '';
    pilu.addView(this);
    PiluView.setBackground(part(this.#$element, '.pilu'), pilu.getPiluType());
    part(this.#$element, '.piluView-buttonArea-text').text(Lumt.get(1067));
    this.#$element.on('click', () => (pilu.isReady() ? onSendClick(this) : onBuyoutClick(this)));
    this.#draw();
  }

  getPiluItemData(): PiluItemData {
    return this.#pilu;
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  updateView(kind: PiluUpdateType): void {
    if (kind === PiluUpdateType.TIMEBAR_UPDATE) this.#draw();
  }

  closeView(): void {
    this.#pilu.removeView(this);
  }

  #draw(): void {
    const price = this.#pilu.getCurrentCooldownPrice();
    const timeLeft = this.#pilu.getPercentageOfTimeLeft();
    const isWaiting = this.#pilu.isAwaitingServerResponse();
    const drawn = [price, timeLeft, isWaiting].join();
    if (drawn === this.#drawn) return;
    this.#drawn = drawn;
    const isResting = !isWaiting && price > 0;
    const $button = part(this.#$element, '.piluView-buttonArea-button');
    const name = `${Lumt.get(1067)} ${this.#name}`.trim();
    const cost = Lumt.get(1911).replace('$DIAMONDS$', String(price));
    $button.attr('aria-label', isWaiting ? null : isResting ? `${name}. ${cost}` : name);
    $button.toggleClass('button-creature', !isResting).toggleClass('button-quiet', isResting);
    part($button, '.pilu-loading').toggleClass('notDisplayed', !isWaiting);
    part($button, '.piluView-buttonArea-text')
      .toggleClass('notDisplayed', isWaiting)
      .toggleClass('piluBuyOut', isResting);
    part($button, '.piluView-buttonArea-timebar')
      .toggleClass('notDisplayed', !isResting)
      .text(price)
      .css('--left', `${timeLeft}%`);
  }
}
