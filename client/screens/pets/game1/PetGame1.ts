/*
 * Runs one memory game in an overlay. A steady interval repaints the score board and moves the
 * game from phase to phase, while presses on doors are judged as picks in between. Each round is
 * dealt, revealed and matched; a cleared board leads through an intermission to the next deal, and
 * a clock at 0 during the match ends the game. The clock stands while pictures load, doors are
 * shown and the player rests, so none of this costs time.
 */
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { PetGame } from '../../../../contract/pets.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { TimerGroup } from '../../../framework/pages/TimerGroup.ts';
import { startInterval, startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { clockText } from '../../games/clockText.ts';
import { openGame } from '../../games/openGame.ts';
import { ScoreBoard } from '../../games/ScoreBoard.ts';
import type { PetItemData } from '../PetItemData.ts';
import { PetGameIntermissionController } from '../petgames/PetGameIntermissionController.ts';
import type { PetGamePlay } from '../petgames/playPetGame.ts';
import { sendScore } from '../petgames/sendScore.ts';
import { dealBoard } from './dealBoard.ts';
import { GameClock } from './GameClock.ts';
import { Mechanic } from './mechanics.ts';
import { PetGame1Sprite, TYPE_BOMB } from './PetGame1Sprite.ts';

const getOverlayTemplate$ = template('.game1-overlay');

/** Where the doors are in the house, as `art/pets/games/spoolHouse.ts` has drawn their frames. */
const PHONE = { x: [59, 133, 207], y: [101, 185, 268] };
const LARGE = { x: [135, 282, 430], y: [202, 370, 538] };

const PAIRS = 4;
/** All in ms. */
const TICK = 250;
/**
 * Pictures that are still missing after this time are given up, so one that never comes can't hold
 * up the round.
 */
const LONGEST_DEAL = 10_000;
const BONUS_AFTER = 2000;
const DOORS_CLOSE_AFTER = 1000;
const NEXT_PICK_AFTER = 400;
const SEND_AFTER = 1000;

/** Pictures on their way; doors open; the player picks; the board is cleared; the time is up. */
type Phase = 'preload' | 'reveal' | 'match' | 'intermission' | 'over';

/** Look behind nine doors, remember, and find four pairs. Behind the ninth is a bomb. */
export class PetGame1 {
  /**
   * Set by `open` and cleared when the overlay closes; in between, a further `open` makes no
   * second game.
   */
  static #instance: PetGame1 | undefined;

  readonly #play: PetGamePlay;
  readonly #$overlay = getOverlayTemplate$();
  readonly #board = new ScoreBoard();
  readonly #panel: PetGameIntermissionController;
  readonly #doors: PetGame1Sprite[];
  readonly #overlay: CenteredOverlay;
  readonly #clock: GameClock;
  #phase: Phase = 'preload';
  #score = 0;
  #round = 0;
  #pairsFound = 0;
  #dealtAt = 0;
  #revealEnd = 0;
  /**
   * Doors opened in the current pick, two at most. A pair empties it at once, a lost pick only
   * after its doors have closed.
   */
  #picks: PetGame1Sprite[] = [];
  /** Two doors are open, or the bomb: both have to close before the next pick. */
  #isPickOver = false;
  #nextSound = 0;
  /** They end with the game, whatever becomes of the page below. */
  readonly #timers = new TimerGroup();

  static open(pet: PetItemData, highScore = 0, onClose?: () => void, isPowerPlay = false): void {
    if (PetGame1.#instance) console.log('A game1 is already instantiated');
    else PetGame1.#instance = new PetGame1({ pet, highScore, isPowerPlay }, onClose);
  }

  private constructor(play: PetGamePlay, onClose?: () => void) {
    this.#play = play;
    // Asked for while the round is still 0. The clock shows this whole time until it is started.
    this.#clock = new GameClock(this.#mechanic(Mechanic.GAME_TIME));
    this.#panel = new PetGameIntermissionController(play.pet.getPetVisual());
    part(this.#$overlay, '.game1-container').append(this.#board.$element);
    this.#$overlay.append(this.#panel.getContainer$());
    const { x, y } = LayoutTarget.w320.isActive() ? PHONE : LARGE;
    // Goes down one column before the next: index 0 is top left, 1 is the door below it, 3 is the
    // top of the middle column.
    const places = x.flatMap((left) => y.map((top) => [left, top] as const));
    this.#doors = places.map((place, i) => new PetGame1Sprite(i, place, (door) => this.spriteClicked(door)));
    const $house = part(this.#$overlay, '.game1-house');
    for (const door of this.#doors) $house.append(door.getContainer$());
    this.#show();

    AudioClip.AUDIOCLIP_GAME_BOMB.load();
    this.#overlay = openGame(this.#$overlay, {
      onOpened: () => this.#panel.showGameIntro(Lumt.get(1915), Lumt.get(1916), () => this.#start()),
      onClose: () => {
        // Without this the interval and the waiting door timers would go on working for a closed
        // game.
        this.#timers.endTimers();
        PetGame1.#instance = undefined;
        onClose?.();
      },
    });
  }

  /** Of this round; the last one known counts for all that follow. */
  #mechanic(name: Mechanic): number {
    return RealmUtil.get().getGame1Mechanics(name, this.#round);
  }

  #start(): void {
    FeatureUsageTracker.get().startTracking(TrackableFeature.PET_GAME_1);
    this.#play.pet.playGame(this.#play.isPowerPlay);
    // Has to come before the deal, which stops the clock again: only a started clock has an end
    // that can be moved on by the time it stood.
    this.#clock.start();
    this.#deal();
    startInterval(
      () => {
        this.#show();
        this.#goOn();
      },
      TICK,
      this.#timers,
    );
  }

  #show(): void {
    this.#board.show(this.#score, this.#clock.getTimeLeft());
  }

  // From phase to phase

  #goOn(): void {
    if (this.#phase === 'preload') {
      const isLate = performance.now() - this.#dealtAt > LONGEST_DEAL;
      // Doors whose picture has come keep it. The others show the number of their pair, so pairs
      // can still be told.
      if (isLate) for (const door of this.#doors) door.replaceImageWithBackupIfMissing();
      if (isLate || this.#doors.every((door) => door.isTypeImageLoaded())) this.#reveal();
    } else if (this.#phase === 'reveal') {
      // Whole seconds, rounded down, and the first 0 begins the match. With 4000 ms the first tick
      // finds about 3750 left and shows 3; at about 750 left the match begins.
      const seconds = Math.floor(Math.max(0, this.#revealEnd - performance.now()) / 1000);
      if (seconds > 0) this.#count(seconds);
      else this.#match();
    } else if (this.#phase === 'match' && this.#clock.getTimeLeft() === 0) {
      // The time is checked only here, once a tick, so a pick made just before that check still
      // counts.
      this.#end();
    }
  }

  #deal(): void {
    this.#phase = 'preload';
    // After an intermission the clock stands already. It then keeps the earlier moment, so `goOn`
    // gives back the whole rest and not just the loading.
    this.#clock.stop();
    dealBoard(this.#doors);
    this.#dealtAt = performance.now();
  }

  #reveal(): void {
    this.#phase = 'reveal';
    this.#openDoors(true);
    this.#setHeader(Lumt.get(1908));
    // Raised before the reveal time is asked for: the first board uses the values of round 1, and
    // only the game time those of round 0.
    this.#round += 1;
    this.#revealEnd = performance.now() + this.#mechanic(Mechanic.REVEAL_TIME);
  }

  #match(): void {
    this.#phase = 'match';
    this.#clock.goOn();
    this.#count(0);
    this.#openDoors(false);
    this.#setHeader(Lumt.get(1909));
    this.#pairsFound = 0;
  }

  /** The board is cleared: more time, and the next round when the player likes. */
  #rest(): void {
    this.#phase = 'intermission';
    const bonus = this.#mechanic(Mechanic.TIME_BONUS);
    this.#clock.add(bonus);
    this.#clock.stop();
    this.#setHeader();
    const offer = () => {
      this.#openDoors(false);
      // The round is raised only at the next reveal, hence the 1: after round 1 the text names 2.
      const inWords = (text: string) => text.replace('$NEXTROUND$', String(this.#round + 1));
      const [words, button] = [inWords(Lumt.get(1913)), inWords(Lumt.get(1914))];
      this.#panel.showGivenMoreTime(words, clockText(bonus, true), button, () => this.#deal());
    };
    startTimeout(offer, BONUS_AFTER, this.#timers);
  }

  #end(): void {
    this.#phase = 'over';
    AudioClip.AUDIOCLIP_DAILY_GIFT_GOLDEN_EGG.play();
    const send = () => sendScore(PetGame.MEMORY_DOORS, this.#score, this.#play, this.#overlay);
    // Runs on the global page and not in the game's own timers, so closing the overlay within this
    // second doesn't lose the score.
    startTimeout(send, SEND_AFTER, pavrin.getGlobalPage());
  }

  #openDoors(open: boolean): void {
    for (const door of this.#doors) door.setDoorOpen(open);
  }

  #count(seconds: number): void {
    const $counter = part(this.#$overlay, '.game1-counter');
    $counter.text(seconds || '').toggleClass('notDisplayed', seconds === 0);
  }

  #setHeader(text?: string): void {
    const $container: ElementSet = part(this.#$overlay, '.game1-container');
    $container.find('.game1-header').remove();
    if (text) $new('p', 'game1-header patch pop', text).appendTo($container);
  }

  // Picking

  spriteClicked(door: PetGame1Sprite): void {
    // A door that is open can't be picked, so the first door never makes a pair with itself and
    // found pairs aren't counted twice.
    if (this.#phase !== 'match' || this.#isPickOver || door.isDoorOpen()) return;
    // Read before the push, so it is the door of the earlier press, or undefined if this press is
    // the first.
    const [first] = this.#picks;
    this.#picks.push(door);
    door.setDoorOpen(true);
    // Tested before the pair, so a bomb as the second pick costs time for itself alone. A first
    // door without a bomb meets none of the three cases and simply stays open.
    if (door.getType() === TYPE_BOMB) this.#lose([door], Mechanic.TIME_PER_BOMB, AudioClip.AUDIOCLIP_GAME_BOMB);
    else if (first?.getType() === door.getType()) this.#win(this.#picks);
    else if (first) this.#lose(this.#picks, Mechanic.TIME_PER_WRONG, AudioClip.AUDIOCLIP_PET_GAME_FAIL);
  }

  /** The doors of a pair stay open. */
  #win(pair: readonly PetGame1Sprite[]): void {
    const points = this.#mechanic(Mechanic.POINTS_PER_CORRECT);
    const sounds = AudioClip.AUDIOCLIP_GAME_DIAMONDS;
    // The counter runs on through all rounds, and the remainder starts the list again after its
    // last sound.
    const sound = sounds[this.#nextSound++ % sounds.length];
    pair.forEach((door, i) => door.showEffect('points', `+${points}`, i === 0 ? sound : undefined));
    // Points are given per door: at 5 points both doors show +5 and the score grows by 10.
    this.#score += 2 * points;
    this.#picks = [];
    this.#pairsFound += 1;
    if (this.#pairsFound === PAIRS) this.#rest();
  }

  #lose(doors: readonly PetGame1Sprite[], reason: Mechanic, sound: AudioClip): void {
    const seconds = this.#mechanic(reason);
    doors.forEach((door, i) => door.showEffect('loosetime', seconds, i === 0 ? sound : undefined));
    // The seconds are below 0, so adding them shortens the time: two wrong doors at -1 take 2000
    // ms, one bomb at -5 takes 5000.
    this.#clock.add(doors.length * seconds * 1000);
    // Blocks all picks until the doors have been told to close and NEXT_PICK_AFTER has passed,
    // 1400 ms in all.
    this.#isPickOver = true;
    // Can hold more than `doors`: a door opened before the bomb costs nothing, but has to close
    // with it.
    const picked = this.#picks;
    const goOn = () => {
      this.#picks = [];
      this.#isPickOver = false;
    };
    const closeDoors = () => {
      for (const door of picked) door.setDoorOpen(false);
      startTimeout(goOn, NEXT_PICK_AFTER, this.#timers);
    };
    startTimeout(closeDoors, DOORS_CLOSE_AFTER, this.#timers);
  }
}
