import type { Account } from '../../players/accounts/Account.ts';
import { AccountAvatarView } from '../../players/accounts/AccountAvatarView.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';

export const getWelcomeOverlayTemplate$ = template('.welcome');

/** More letters than this need a smaller script. */
const LONG = 100;

/** In which size the guide is painted, here and where they say hello for the first time. */
export const guideTarget = (): AvatarPaintTarget =>
  AvatarPaintTarget[LayoutTarget.w320.isActive() ? 'IMG456x532' : 'IMG672x784'];

/** A wide cloth on which a guide stands and says something. */
export class WelcomeCloth {
  readonly $element = getWelcomeOverlayTemplate$();
  #figure: AccountAvatarView | undefined;

  constructor(guide: Account | undefined, isForBoys: boolean) {
    this.$element.toggleClass('boy', isForBoys);
    if (guide)
      this.#figure = new AccountAvatarView(guide, guideTarget(), part(this.$element, '.welcome-guide'), true, {
        important: true,
      });
  }

  say(lumt: number): void {
    const words = Lumt.get(lumt);
    const $words = part(this.$element, '.welcome-words').toggleClass('isLong', words.length > LONG);
    // Browsers balance the lines of one sentence, not those of several in one element.
    const sentences = words.split(/<br ?\/?>/).map((sentence) => `<span>${sentence}</span>`);
    insertInertMarkup($words, sentences.join(' '));
  }

  close(): void {
    this.#figure?.closeView();
  }
}
