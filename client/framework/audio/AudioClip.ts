import { DeviceBoot } from '../device/DeviceBoot.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { keep } from '../util/keep.ts';
import { startTimeout, stopTimer } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { cdnWrapUrl } from '../start/cdnWrapUrl.ts';
import { createPlayer, type Player } from './players.ts';

type Callback = () => void;
type State = 'unloaded' | 'loading' | 'loaded' | 'unplayable';

/** After this long a sound is given up, and what waits for it goes on. */
const PATIENCE = 3000;
const MUTE_KEY = 'mute_audio';

/** Timers of sounds outlive the page that they were started on. */
const inTime = (action: Callback, delay: number) => startTimeout(action, delay, pavrin.getGlobalPage());

/**
 * A short sound, fetched when it is first needed. Others wait for its beginning and end, with a flying star or a
 * creature's points: both are always reported, whatever the device does, and at once where nothing can be heard.
 */
export class AudioClip {
  static #muted: boolean | undefined;

  readonly source: string;
  /** An extra that slow devices leave out. */
  readonly #extended: boolean;
  #state: State = 'unloaded';
  #player: Player | undefined;
  /** Marks the newest attempt to load; what earlier ones still report is ignored. */
  #attempt = 0;
  /** How often it was stopped: what was to be played before stays silent, even if it is only there now. */
  #stops = 0;
  readonly #loadWaiters: ((loaded: boolean) => void)[] = [];
  readonly #startWaiters: Callback[] = [];
  readonly #finishWaiters: Callback[] = [];

  constructor(source: string, extended = false) {
    this.source = cdnWrapUrl(source);
    this.#extended = extended;
  }

  static setMuteStatus(isMuted: boolean): void {
    AudioClip.#muted = isMuted;
    if (BrowserSupport.get().supportsLocalStorage()) keep(localStorage, MUTE_KEY, String(isMuted));
  }

  static getMuteStatus(): boolean {
    AudioClip.#muted ??= BrowserSupport.get().supportsLocalStorage() && localStorage.getItem(MUTE_KEY) === 'true';
    return AudioClip.#muted;
  }

  /** Loads several side by side; true when all are there. */
  static loadAll(clips: readonly AudioClip[], onComplete?: (allLoaded: boolean) => void): void {
    let waiting = clips.length;
    let allLoaded = true;
    const answer = (loaded: boolean) => {
      allLoaded &&= loaded;
      if (--waiting === 0) onComplete?.(allLoaded);
    };
    for (const clip of clips) clip.load(answer);
    if (clips.length === 0) onComplete?.(true);
  }

  load(onComplete: (loaded: boolean) => void = () => undefined): void {
    if (this.#isLeftOut() || this.#state === 'unplayable') {
      onComplete(false);
      return;
    }
    this.#loadWaiters.push(onComplete);
    if (this.#state === 'loaded') this.#answerLoads(true);
    else if (this.#state === 'unloaded') this.#startLoading();
  }

  /** From the beginning, also when it is playing already. While the app is paused nothing happens at all. */
  play(onStart: Callback = () => undefined, onFinished: Callback = () => undefined): void {
    if (DeviceBoot.isPaused()) return;
    const stops = this.#stops;
    this.load((loaded) => {
      const player = this.#player;
      const isWanted = stops === this.#stops && !AudioClip.getMuteStatus() && !DeviceBoot.isPaused();
      if (!loaded || !player || !isWanted) {
        onStart();
        onFinished();
        return;
      }
      this.#start(
        player,
        () => onStart(), // own functions for each play, so that two plays with the same callbacks stay apart
        () => onFinished(),
      );
    });
  }

  stop(): void {
    this.#stops++;
    this.#player?.stop();
  }

  #isLeftOut(): boolean {
    return AudioClip.getMuteStatus() || (this.#extended && BrowserSupport.get().shouldDeviceIgnoreExtendedSounds());
  }

  #start(player: Player, onStart: Callback, onFinished: Callback): void {
    this.#startWaiters.push(onStart);
    player.rewind();
    this.#callFinishWaiters();
    this.#finishWaiters.push(onFinished);
    inTime(() => this.#callLate(this.#startWaiters, onStart, 'play'), PATIENCE);
    player.play();
    const duration = player.getDuration();
    if (!(duration >= 0 && Number.isFinite(duration))) {
      this.#log(`unable to start 'end' timer due to duration=${duration}`);
      return;
    }
    inTime(() => this.#callLate(this.#finishWaiters, onFinished, 'end'), duration * 1000 + PATIENCE);
  }

  #startLoading(): void {
    const attempt = ++this.#attempt;
    const onlyNow =
      <Given extends unknown[]>(action: (...given: Given) => void) =>
      (...given: Given) => {
        if (this.#attempt === attempt) action(...given);
      };
    this.#state = 'loading';
    const giveUp = inTime(
      onlyNow(() => {
        this.#log('timeout loading');
        this.#reset();
      }),
      PATIENCE,
    );
    const player = createPlayer(this.source, {
      onLoaded: onlyNow(() => {
        stopTimer(giveUp);
        this.#state = 'loaded';
        this.#answerLoads(true);
      }),
      onStart: onlyNow(() => this.#callStartWaiters()),
      onEnd: onlyNow(() => this.#callFinishWaiters()),
      onError: onlyNow((reason: unknown) => {
        stopTimer(giveUp);
        console.log(`AudioClip('${this.source}') failed`, reason);
        this.#reset();
      }),
    });
    if (this.#attempt !== attempt) return; // it has failed at once
    this.#player = player;
    if (player) return;
    this.#state = 'unplayable'; // until the time is up, so that many plays don't try it as often
    this.#answerLoads(false);
  }

  /** The next load starts anew. Whoever still waits for this one goes on. */
  #reset(): void {
    this.#attempt++;
    this.#player = undefined;
    this.#state = 'unloaded';
    this.#answerLoads(false);
    this.#callStartWaiters();
    this.#callFinishWaiters();
  }

  // A waiter may add new ones: each list is emptied before it is called.

  #answerLoads(loaded: boolean): void {
    for (const waiter of this.#loadWaiters.splice(0)) waiter(loaded);
  }

  #callStartWaiters(): void {
    for (const waiter of this.#startWaiters.splice(0)) waiter();
  }

  #callFinishWaiters(): void {
    for (const waiter of this.#finishWaiters.splice(0)) waiter();
  }

  /** Calls a waiter whose time is up, unless it has been called. */
  #callLate(waiters: Callback[], waiter: Callback, awaited: string): void {
    const at = waiters.indexOf(waiter);
    if (at < 0) return;
    this.#log(`'${awaited}' timeout`);
    waiters.splice(at, 1);
    waiter();
  }

  #log(text: string): void {
    console.log(`AudioClip('${this.source}') ${text}`);
  }

  // The clips

  static readonly AUDIOCLIP_JINGLE = new AudioClip('audio/jingle.mp3');
  static readonly AUDIOCLIP_NEW_MESSAGE = new AudioClip('audio/Message_Mono.mp3');
  static readonly AUDIOCLIP_NOTIFICATION = new AudioClip('audio/Notification_Mono.mp3');

  static readonly AUDIOCLIP_LEVEL_UP = new AudioClip('audio/Level_Up_Jingle_Mono.mp3');
  static readonly AUDIOCLIP_BUBBLE_IN = new AudioClip('audio/level_up_bubble_in.mp3', true);
  static readonly AUDIOCLIP_STAR_CLICK = new AudioClip('audio/level_up_star_click.mp3', true);
  static readonly AUDIOCLIP_REWARD_CLICK = new AudioClip('audio/level_up_reward_click.mp3');

  static readonly AUDIOCLIP_POINTS_GET = new AudioClip('audio/Point_Counter_Mono.mp3');
  static readonly AUDIOCLIP_POINTS_APPEAR = new AudioClip('audio/Point_Star_Mono.mp3');
  /** Diamonds and sapphires alike. */
  static readonly AUDIOCLIP_DIAMONDS_GET = new AudioClip('audio/Diamond_Counter_Mono.mp3');
  static readonly AUDIOCLIP_DIAMONDS_APPEAR = new AudioClip('audio/Getting_Diamonds_Mono.mp3');
  static readonly AUDIOCLIP_DIAMONDS_SPEND = new AudioClip('audio/Using_Diamonds_Mono.mp3');

  static readonly AUDIOCLIP_KIVO_FLYING = new AudioClip('audio/kivo/Flapping_Mono.mp3');
  /** The same again, so that two birds can flap at once. */
  static readonly AUDIOCLIP_KIVO_FLYING2 = new AudioClip('audio/kivo/Flapping_Mono.mp3');
  static readonly #PARROT = new AudioClip('audio/kivo/Parrot_Mono.mp3');
  /** By the bird's id. */
  static readonly AUDIOCLIP_KIVO_SQUAWK: Readonly<Record<number, AudioClip>> = {
    1: AudioClip.#PARROT,
    2: new AudioClip('audio/kivo/Owl_Mono.mp3'),
    3: new AudioClip('audio/kivo/Tucan_Mono.mp3'),
    4: new AudioClip('audio/kivo/Flamingo_Mono.mp3'),
    5: new AudioClip('audio/kivo/Atl_Puffin_Mono.mp3'),
    6: new AudioClip('audio/kivo/Blue_footed_Booby_Mono.mp3'),
    7: new AudioClip('audio/kivo/Pelican_Mono.mp3'),
    8: new AudioClip('audio/kivo/Cockatoo_Mono.mp3'),
    9: new AudioClip('audio/kivo/Eagle_Mono.mp3'),
    10: new AudioClip('audio/kivo/Phoenix_Mono.mp3'),
    100: AudioClip.#PARROT, // brings ads
    101: AudioClip.#PARROT, // brings gifts
  };

  static readonly AUDIOCLIP_PILU_COMMON = new AudioClip('audio/pilu/Pilu_Voice_Mono.mp3');
  static readonly AUDIOCLIP_PILU: Readonly<Record<number, AudioClip>> = {
    1: new AudioClip('audio/pilu/pilu_level1.mp3'),
  };

  /** Four players of one sound, to be taken in turn: so many hits can sound at once. */
  static readonly AUDIOCLIP_GAME_DIAMONDS: readonly AudioClip[] = Array.from(
    { length: 4 },
    () => new AudioClip('audio/dailygift/short_diamonds_mono.mp3'),
  );
  static readonly AUDIOCLIP_GAME_CLOCK = new AudioClip('audio/dailygift/clock_mono.mp3');
  static readonly AUDIOCLIP_GAME_BOMB = new AudioClip('audio/dailygift/bomb_mono.mp3');
  static readonly AUDIOCLIP_DAILY_GIFT_EGG_CRACK = new AudioClip('audio/dailygift/egg_crack_mono.mp3');
  static readonly AUDIOCLIP_DAILY_GIFT_GOLDEN_EGG = new AudioClip('audio/dailygift/golden_egg_mono.mp3');
  static readonly AUDIOCLIP_DAILY_GIFT_EGG_TICK = new AudioClip('audio/dailygift/egg_tick_mono.mp3');
  static readonly AUDIOCLIP_LOOKBOOK_CAMERA_CLICK = new AudioClip('audio/camera-shutter-click.mp3');

  static readonly AUDIOCLIP_PET_GAME_FAIL = new AudioClip('audio/pets/Game_Fail.mp3');
  static readonly AUDIOCLIP_PET_GAME_HI_SCORE = new AudioClip('audio/pets/Game_High_Score.mp3');
  static readonly AUDIOCLIP_PET_GROW = new AudioClip('audio/pets/Pet_Growth.mp3');
  static readonly AUDIOCLIP_PET_LEVEL_UP = new AudioClip('audio/pets/Pet_Level_up.mp3');
  static readonly AUDIOCLIP_PET_DOG = new AudioClip('audio/pets/Pet_Dog.mp3');
  static readonly AUDIOCLIP_PET_CAT = new AudioClip('audio/pets/Pet_Cat.mp3');
  static readonly AUDIOCLIP_PET_RODENT = new AudioClip('audio/pets/pet_rodent.mp3');
  static readonly AUDIOCLIP_PET_CHICKEN = new AudioClip('audio/pets/pet_chicken.mp3');
  /** By the treat sound of the pet's kind. */
  static readonly AUDIOCLIP_PET_TREATS: Readonly<Record<number, AudioClip>> = {
    1: AudioClip.AUDIOCLIP_PET_DOG,
    2: AudioClip.AUDIOCLIP_PET_CAT,
    3: AudioClip.AUDIOCLIP_PET_RODENT,
    4: AudioClip.AUDIOCLIP_PET_CHICKEN,
  };
}
