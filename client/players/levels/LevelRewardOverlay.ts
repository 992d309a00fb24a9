/*
 * Builds and opens the dialog that describes one reward. The constructor does everything in order:
 * it writes header and text, adds the picture, fits the words into their room, opens the overlay
 * and only then turns to the film. Ownership is read once at the start, so a dialog that is
 * already open does not change when its reward is unlocked. Closing it hands control to the queue
 * of celebrations.
 */
import { LevelRewardType } from '../../../contract/accounts.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { VideoViewLocation } from '../../../contract/codes/walls.ts';
import { RoomForWords } from '../../framework/dialogs/RoomForWords.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { template } from '../../framework/pages/template.ts';
import { formatHeaderText } from '../../framework/texts/headerText.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { videoPlayer } from '../../screens/videoplayer/slot.ts';
import { celebrations } from './CelebrationQueue.ts';
import type { LevelReward } from './LevelReward.ts';
import type { LevelRewardController } from './LevelRewardController.ts';

export const getLevelRewardOverlayTemplate$ = template('.levelreward-overlay-container');

const NOT_YET_LUMT = 1366;
const OWNED_LUMT = 1597;

/** Pixels that stay free around the text. */
const frameHeight = (): number => (LayoutTarget.w320.isActive() ? 115 : LayoutTarget.browser.isActive() ? 140 : 290);

/** Tells what a reward is, with its picture and, where there is one, a film. It opens at once. */
export class LevelRewardOverlay {
  readonly #reward: LevelReward;
  readonly #$dialog = getLevelRewardOverlayTemplate$();

  constructor(rewards: LevelRewardController, reward: LevelReward, onClose?: () => void) {
    this.#reward = reward;
    this.#write(rewards.hasLevelReward(reward.getId()));
    this.#$dialog
      .find('.levelreward-image-wrapper')
      .append(rewards.createLevelRewardImageElement$(reward.getId(), true));
    this.#$dialog.toggleClass('full', LayoutTarget.w320.isActive());
    const room = new RoomForWords(this.#$dialog.find('.levelreward-content-wrapper'), frameHeight());
    const overlay = new CenteredOverlay(this.#$dialog, DimmingMode.ALL_AND_TOPBAR, {
      // The caller's callback has to run before the queue is asked. When the dialog ends a
      // celebration, that callback reports the celebration as ended, and until then openNext would
      // still take it for open and the next level would not appear.
      onClose() {
        room.end();
        onClose?.();
        celebrations.openNext();
      },
    });
    this.#$dialog.find('.levelreward-overlay-closebtn').on('click', () => overlay.closeAllAboveIncludingThis());
    // Text and picture are in the dialog by now, so the words are fitted with their final content
    // before the player sees them.
    room.fit();
    overlay.open();
    this.#showClip();
  }

  /** The first line of the description is the reward's name, the rest tells more of it. */
  #write(isOwned: boolean): void {
    const description = Lumt.get(this.#reward.getDescriptionLumt());
    const lineEnd = description.indexOf('\n');
    // Without a line break, or with one at the very start, no name can be told from the rest, so
    // header and content stay as the template has them.
    if (lineEnd <= 0) return;
    // In "Hat\r\nWarm" the "\n" is at index 4, so slice(0, 3) gives "Hat".
    const name = description.slice(0, lineEnd - 1).trim(); // a line ends with "\r\n"
    // The name is passed as a function because replace gives "$" a special meaning in a
    // replacement string; a name with "$&" in it would otherwise be garbled.
    const header = Lumt.get(isOwned ? OWNED_LUMT : NOT_YET_LUMT)
      .replace('$NAME$', () => name)
      .replace('$LEVEL$', String(this.#reward.getGivenAtLevel()));
    // For sapphires only the part of the header before its first <br> is kept.
    const title = this.#reward.getType() === LevelRewardType.SAPPHIRES ? header.split('<br>')[0] : header;
    this.#$dialog.find('.levelreward-overlay-header').html(formatHeaderText(title) ?? '');
    this.#$dialog.find('.levelreward-overlay-header-container').toggleClass('twoLines', /<br/i.test(title ?? ''));
    // The slice still begins with the line break, which trim removes; the breaks further down
    // become <br>.
    const body = description.slice(lineEnd).trim().replaceAll('\n', '<br>');
    this.#$dialog.find('.levelreward-content').append($new('p').html(body));
  }

  /** Phones have small films, which begin with a tap. */
  #showClip(): void {
    const youtubeId = this.#reward.getYoutubeId();
    // The player comes from a slot that may be empty. The place for the film is shown only when
    // there is both a film and a player.
    if (!youtubeId || !videoPlayer.current) return;
    const isPhone = LayoutTarget.w320.isActive();
    const [width, height] = isPhone ? [120, 213] : [225, 300];
    const element = this.#$dialog.find('.levelreward-content-video').css('width', width).show();
    const playsAtOnce = !BrowserSupport.get().isAndroid();
    const location = VideoViewLocation.DO_NOT_TRACK;
    videoPlayer.current.showClip({ youtubeId, location, element, width, height, loadsAtOnce: !isPhone, playsAtOnce });
  }
}
