import { $, type ElementSet, type Elements } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { mainMenu } from '../mainmenu/slot.ts';
import { hashtagPage } from './hashtagPage.ts';

/** Every element of the class "hashtag", wherever it appears, searches for its words when it is pressed. */
export class Hashtags {
  static init(onSuccess: () => void): void {
    hashtagify(document.body);
    onSuccess();
  }
}

export function hashtagify(element: Elements): ElementSet {
  return $(element).on('click.hashtag', '.hashtag', (click, hashtag) => {
    click.preventDefault();
    click.stopPropagation();
    const words = hashtag.textContent;
    if (!words.startsWith('#')) return;
    mainMenu.current?.resetOtherMyWall();
    pavrin.navigateTo(hashtagPage(words.slice(1)));
  });
}

export function dehashtagify(element: Elements): void {
  $(element).off('.hashtag');
}
