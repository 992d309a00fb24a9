/*
 * Puts one look on a page of a book. The constructor starts the painting and adds an empty row for
 * buttons; the book then calls the offer method that fits the player, which fills the row. Wearing
 * and deleting go to the server with the id of the look, whereas painting, posting and downloading
 * work from its JSON text. Closing or reopening the book is left to the callbacks that the book
 * passes in. destroy() belongs at the end, as it closes the view of the level lock.
 */
import { UserReportContentType } from '../../../../contract/codes/accounts.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { attempt } from '../../../framework/util/attempt.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { Avatar } from '../../../players/avatars/Avatar.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import { downloadChoice } from '../../../players/avatars/downloadChoice.ts';
import type { LevelRewardDecorateView } from '../../../players/levels/LevelRewardDecorateView.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { PicturePost } from '../../composer/picture/PicturePost.ts';
import { SpeechbubbleOverlayController } from '../../../framework/overlays/SpeechbubbleOverlayController.ts';
import { checkAllowReport } from '../../reports/checkAllowReport.ts';
import { dressUpPage } from '../../shop/slot.ts';
import { LookBookController } from '../LookBookController.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';

interface ShownLook {
  lookId: number;
  /** JSON text. */
  look: string;
  owner: Account;
}

const { REWARD_LOOKBOOK_QUICK_DRESSUP } = LevelRewardId;

/** A look on its page, with what can be done with it. */
export class LookView {
  readonly #shown: ShownLook;
  readonly #$picture = $new('div', 'lookbook-picture lookbook-avatar');
  readonly #$buttons = $new('div', 'lookbook-button-area');
  #lock: LevelRewardDecorateView | undefined;
  #isWaiting = false;

  constructor($page: ElementSet, shown: ShownLook) {
    this.#shown = shown;
    // Both go right behind the placeholder, so the picture, put in second, ends up before the
    // buttons.
    part($page, '.look-nolook').after(this.#$buttons).after(this.#$picture);
    // By its name the larger target has four times the pixels, 1,680,000 against 420,000, so the
    // small layout on a device with slow graphics takes the smaller one.
    const isSlow = LayoutTarget.w320.isActive() && BrowserSupport.get().isDeviceEstimatedAsGfxSlow();
    const target = AvatarPaintTarget[isSlow ? 'IMG600x700' : 'IMG1200x1400'];
    LookBookController.get().getLookContent(this.#$picture, shown.look, target, null, shown.owner.isTeskuLite());
  }

  destroy(): void {
    this.#lock?.closeView();
  }

  /**
   * The label goes into aria-label only. Visible text and the level lock are added by the caller,
   * to the button that is returned.
   */
  #offer(name: string, icon: string, label: TextId, onPress: ($button: ElementSet) => void): ElementSet {
    const $button = $new('button', `${name} button`).attr('type', 'button').append($new('i', icon));
    $button.on('click', () => onPress($button)).appendTo(this.#$buttons);
    return $button.attr('aria-label', Lumt.get(label));
  }

  offerChoice(onChosen: () => void): void {
    const $button = $new('button', 'lookbook-selectbtn button button-main', Lumt.get(1096)).attr('type', 'button');
    $button.appendTo(this.#$buttons).on('click', (press) => {
      press.stopPropagation();
      // Hiding the buttons at the first press keeps a second one from choosing again while the
      // book closes.
      this.#$buttons.addClass('hidden');
      onChosen();
    });
  }

  // One's own

  offerOwn(closeBook: () => void): void {
    const rewards = LevelRewardController.get();
    const $wear = this.#offer('look-wear-btn button-main', 'icon icon-wardrobe', 1742, () => {
      // $wear is read at a press, when it has long been assigned. A press that the level lock
      // takes for itself doesn't get as far as #wear.
      if (!rewards.eatsClick($wear, REWARD_LOOKBOOK_QUICK_DRESSUP)) this.#wear(closeBook);
    });
    $wear.append($new('span', '', Lumt.get(1742)));
    this.#lock = rewards.decorateElementView($wear, REWARD_LOOKBOOK_QUICK_DRESSUP);
    const $send = this.#offer('look-send-btn', 'icon icon-share', 1048, () => this.#post());
    $send.append($new('span', '', Lumt.get(1048)));
    this.#offer('look-download-btn button-quiet', 'icon icon-download', 2503, ($button) => this.#download($button));
    this.#offer('lookbook-deletebtn button-quiet', 'glyph glyph-trash', 1015, () =>
      this.#delete(() => dressUpPage.current?.incrementAvailableLookSlots()),
    );
  }

  /**
   * The flag keeps a second press from sending another request. Success leaves it set, as onWorn
   * closes the book; only a refusal allows another try.
   */
  #wear(onWorn: () => void): void {
    if (this.#isWaiting) return;
    this.#isWaiting = true;
    pavrin.getGlobalPage().pipeRequest(
      'lookbook.wear.look',
      { lookId: this.#shown.lookId },
      (_handle, { uiids, avatar: text }) => {
        // What is put on comes from the answer, not from the text on the page. The account gets it
        // first, then the wardrobe if that is open.
        const avatar = Avatar.parseJson(text);
        ClientContext.get().getAccount().updateAvatar(avatar);
        dressUpPage.current?.updateAvatar(avatar.getPoseId(), uiids);
        onWorn();
      },
      (_handle, refusal) => {
        this.#isWaiting = false;
        tellRefusal(refusal);
      },
    );
  }

  #post(): void {
    const { look, owner } = this.#shown;
    PicturePost.open({
      content: look,
      paint: ($place) => LookBookController.get().getLookContent($place, look, null, null, owner.isTeskuLite()),
      posted: { title: 1758, everyone: 1757, friends: 1756 },
    });
  }

  #download($button: ElementSet): void {
    // The bubble is made before its content, because downloadChoice takes it as an argument.
    const bubble = new SpeechbubbleOverlayController();
    const place = { x: -60, y: 34, tapX: 20, expandsUp: true, extraClass: 'w230' };
    bubble.open($button, () => undefined, downloadChoice(bubble, this.#shown.look), place);
  }

  /** The look goes at once, and is back where the server keeps it. One that isn't there any more needs no words. */
  #delete(onDeleted: () => void): void {
    const show = (isShown: boolean) => {
      for (const $part of [this.#$picture, this.#$buttons]) $part.toggleClass('hidden', !isShown);
    };
    show(false);
    pavrin
      .getGlobalPage()
      .pipeRequest('lookbook.delete.look', { lookId: this.#shown.lookId }, onDeleted, (_handle, refusal) => {
        show(true);
        if (!refusal.look_not_found) tellRefusal(refusal);
      });
  }

  // Somebody else's

  /** Backgrounds of our own need no report. `onDeleted`: a moderator has taken the look out. */
  offerReport(onDeleted: () => void): void {
    const { lookId, look, owner } = this.#shown;
    // Text that cannot be read and a look without a background number both count as 0. So 0 and -3
    // end here, for moderators too, while an uploaded picture such as 12 goes on.
    const background = attempt(() => Avatar.parseJson(look, true).getBgId()) ?? 0;
    if (background <= 0) return;
    // These owners get no report button, but the moderator's button below is decided independently
    // of that.
    if (!owner.isNonInteractable() && !owner.isCommercialCharacter()) {
      this.#offer('lookbook-report-btn button-quiet', 'glyph glyph-flag', 1023, () =>
        checkAllowReport(lookId, UserReportContentType.LOOK),
      );
    }
    if (!ClientContext.get().getAccount().hasModeratorPermissions()) return;
    const $delete = $new('button', 'lookbook-mod-delete-btn button button-main', Lumt.get(1022)).attr('type', 'button');
    $delete.appendTo(this.#$buttons).on('click', () => {
      const [title, yes, no] = [Lumt.get(1022), Lumt.get(1015), Lumt.get(1035)];
      // onDeleted runs once the server has agreed; the book uses it to close and open again.
      showConfirm(Lumt.get(2569), title, yes, no, () => this.#delete(onDeleted));
    });
  }
}
