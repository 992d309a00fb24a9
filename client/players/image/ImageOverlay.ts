import { DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import type { Account } from '../accounts/Account.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';

export const getImageOverlayTemplate$ = template('.imageOverlay');

/** First the picture alone; then, after so many ms, the button that closes it. */
const CLOSE_BUTTON_COMES = 1000;
/** Height of the line that tells whose picture it is, and of the frame with its close button, in px. */
const OWNER_LINE = 60;
const FRAME = 48;

/** One large picture over the dimmed page. A tap anywhere but on its owner's line closes it. */
export class ImageOverlay {
  readonly #$content = getImageOverlayTemplate$();
  readonly #$frame = part(this.#$content, '.imageOverlay-frame');
  readonly #$picture: ElementSet;
  readonly #overlay: CenteredOverlay;
  readonly #accountId: number | undefined;

  /** `$picture` goes into the frame; with an account the way to its wall stands below. */
  constructor($picture: ElementSet, accountId?: number) {
    this.#$picture = $picture.addClass('imageOverlay-picture').appendTo(this.#$frame);
    this.#accountId = accountId;
    this.#overlay = new CenteredOverlay(this.#$content, DimmingMode.ALL, {
      openMode: OpenMode.NONE,
      $reactiveContainer: [...this.#$frame, ...this.#addOwner()],
      shouldCenterBelowTopBar: true,
      closesOnBack: true,
    });
  }

  /** The room for the picture; phones have no limit, as what is too high is scrolled. */
  getMaxHeight(): number | undefined {
    const room = this.#overlay.getMaxHeight();
    return room === undefined ? undefined : room - FRAME - (this.#accountId ? OWNER_LINE : 0);
  }

  /** Opens; `$loading` is the element that reports when the picture is there. */
  open($loading: ElementSet): void {
    EventUtil.oneThis($loading, 'load', () => this.#show());
    this.#$frame.on('click', () => this.#overlay.closeOnlyThis());
    this.#overlay.open();
  }

  #show(): void {
    startTimeout(() => {
      this.#$picture.addClass('isShown');
      this.#$frame.find('.loading').remove();
    }, 0);
    startTimeout(() => {
      this.#$frame.append($new('button', 'close').attr('aria-label', Lumt.get(2315)));
    }, CLOSE_BUTTON_COMES);
  }

  #addOwner(): ElementSet {
    const $owner = part(this.#$content, '.imageOverlay-owner');
    const accountId = this.#accountId;
    if (!accountId) return $owner.remove();
    part($owner, '.imageOverlay-profile').on('click', () => {
      pavrin.navigateTo(`/walls/wallm.fjor&accountId=${accountId}`);
    });
    AccountDataStore.get().getAccount(accountId, (account) => account && this.#name($owner, account));
    return $owner;
  }

  #name($owner: ElementSet, account: Account): void {
    part($owner, '.accountName').text(account.getName());
    account.setLevelStarClassAndContent(part($owner, '.levelIcon'));
    $owner.addClass('hasAccount');
  }
}
