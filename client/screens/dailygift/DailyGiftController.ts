/*
 * Brings the daily egg from log-in to its overlay. When the start page opens, a lost score is
 * claimed and then the state of the day is asked for; the answer fills #day and #gamesLeft and
 * shows the egg in the menu, or hides it. A press on the egg reads those two fields and either
 * opens the eggs or offers a game first. init has to run before get, which throws otherwise.
 */
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { SimpleTextOverlay } from '../../framework/dialogs/SimpleTextOverlay.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { Dimensions } from '../../framework/Dimensions.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { late } from '../../framework/start/late.ts';
import { addCallbackOnOpeningStartpage } from '../../framework/start/startPage.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AvatarPaintController } from '../../players/avatars/AvatarPaintController.ts';
import { mainMenu } from '../mainmenu/slot.ts';
import { EggDay, hasGoldenEgg } from './EggDay.ts';
import { getGuideId, getGuideTarget } from './guide.ts';
import { openDailyGiftGame } from './openDailyGiftGame.ts';
import { takeLostScore } from './savedScore.ts';
import { dailyGift, type DailyGift } from './slot.ts';

const FLIGHT_SECONDS = 2;

/**
 * The dynamic import keeps this module from pulling in the overlay at start.
 */
const openEggs = late(
  () => import('./eggs/DailyGiftOverlay.ts'),
  ({ DailyGiftOverlay }, day: EggDay) => DailyGiftOverlay.open(day),
);

/** An egg a day. It waits in the main menu, and knows of games with the birds that are left. */
export class DailyGiftController implements DailyGift {
  static #instance: DailyGiftController | undefined;

  #day: EggDay | undefined;
  #gamesLeft = 0;

  static init(onSuccess: () => void): void {
    // The slot and the static field share one instance. A second call would build another, whose
    // constructor adds one more callback for the start page.
    DailyGiftController.#instance = dailyGift.current = new DailyGiftController();
    onSuccess();
  }

  static get(): DailyGiftController {
    if (!DailyGiftController.#instance) throw new Error('Tried to get DailyGiftController before intializing it.');
    return DailyGiftController.#instance;
  }

  private constructor() {
    addCallbackOnOpeningStartpage(() => {
      this.#claimLostScore(); // first: the games left are counted after it
      this.#askForEgg();
    });
  }

  #askForEgg(): void {
    pavrin.getGlobalPage().pipeRequest(
      'dailygift.get.state',
      {},
      (_handle, state) => {
        if (state.no_gift) {
          mainMenu.current?.setEggVisible(false);
          return;
        }
        // An EggDay shuffles its eggs when it is made. The same object is therefore kept and
        // passed to each opening, so that closing and reopening offers no new draw.
        this.#day = new EggDay(state);
        this.#gamesLeft = state.bonus_balance;
        mainMenu.current?.setEggVisible(true);
        this.preCalcAvatar();
      },
      () => mainMenu.current?.setEggVisible(false),
    );
  }

  /** The last game was broken off: what was caught in it is paid now. */
  #claimLostScore(): void {
    // Taking the score also removes it, so it is claimed once; 0 means that nothing was left
    // behind.
    const diamonds = takeLostScore();
    if (diamonds === 0) return;
    showAlertUsingSimpleTextOverlay(Lumt.get(1641).replace('$CURRENCY$', String(diamonds)), 1640);
    const player = ClientContext.get().getClientData();
    const area = Dimensions.get();
    // The diamonds are added before the server has agreed, and start from the middle of the
    // content area. A refusal subtracts the same number: 100 and a score of 46 show 146, then 100
    // again.
    player?.addDiamonds(diamonds, area.getContentAreaWidth() / 2, area.getContentAreaHeight() / 2, FLIGHT_SECONDS);
    pavrin.getGlobalPage().pipeRequest(
      'dailygift.claim.game.prize',
      { daily_gift_game_prize: diamonds },
      () => undefined,
      (_handle, refusal) => {
        player?.subtractDiamonds(diamonds);
        tellRefusal(refusal);
      },
    );
  }

  /** The guide stands there at once when the eggs are opened. */
  preCalcAvatar(onPainted: (picture: string) => void = () => undefined): void {
    const id = getGuideId();
    // onPainted isn't called here, nor when the account isn't found, so a caller must not depend
    // on it.
    if (id <= 0) return;
    AccountDataStore.get().getAccount(id, (account) => {
      if (!account) return;
      AvatarPaintController.get().paintAvatar(getGuideTarget(), account.getAvatar(), onPainted, { important: true });
    });
  }

  mainMenuEggClicked(): void {
    const day = this.#day;
    if (!day) return;
    // Games that are left count only where there is a golden egg; elsewhere the eggs open
    // directly, whatever the balance is.
    if (this.#gamesLeft <= 0 || !hasGoldenEgg()) {
      openEggs(day);
      return;
    }
    const play = () => {
      // The server's count is read only when the start page opens, so it is lowered here. With a
      // balance of 2, the next press still offers a game and the one after it doesn't.
      this.#gamesLeft--;
      openDailyGiftGame(true, () => openEggs(day));
    };
    // Both answers lead to the eggs, the left one directly and the right one once the game calls
    // back.
    SimpleTextOverlay.openOverlay({
      header: 1648,
      body: 1649,
      right: { label: 1650, onClick: play },
      left: { label: 1651, onClick: () => openEggs(day) },
      disableNormalClose: true,
    });
  }
}
