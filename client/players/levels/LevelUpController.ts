import type { Answer } from '../../../contract/messages.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import type { ClientData } from '../accounts/ClientData.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Queue } from '../../framework/util/Queue.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { whenNobodyWrites } from '../../framework/util/writing.ts';
import { friendFinder } from '../../screens/friendfinder/slot.ts';
import { topbar } from '../../screens/topbar/slot.ts';
import { celebrations } from './CelebrationQueue.ts';
import type { Level } from './Level.ts';
import { LevelRewardController } from './LevelRewardController.ts';
import { LevelUpOverlay } from './LevelUpOverlay.ts';

/** What the client knew when it found out that a new level is due. */
interface LevelUpRequest {
  expectedLevel: number;
  totalPoints: number;
}

/** New players are asked for their school once they have seen a little of the world; these realms have no schools. */
const FRIEND_FINDER_AFTER = 120_000;
const WITHOUT_FRIEND_FINDER = ['en', 'kr'];

const SOUNDS = [
  AudioClip.AUDIOCLIP_LEVEL_UP,
  AudioClip.AUDIOCLIP_BUBBLE_IN,
  AudioClip.AUDIOCLIP_STAR_CLICK,
  AudioClip.AUDIOCLIP_REWARD_CLICK,
];

const currentLevel = (): number => ClientContext.get().getCurrentLevel().getLevelNumber();

/**
 * The client finds out that the player has enough points for another level, the server decides, and each level gained
 * is celebrated. Requests go out one after the other, so that each level is answered once.
 */
export class LevelUpController {
  static #instance: LevelUpController | undefined;

  readonly #requests = new Queue<LevelUpRequest>();
  #isAsking = false;

  static get(): LevelUpController {
    LevelUpController.#instance ??= new LevelUpController();
    return LevelUpController.#instance;
  }

  checkForLevelUp(totalPoints: number): void {
    const clientData = ClientContext.get().getClientData();
    const next = clientData?.getNextLevel();
    if (!clientData || !next || totalPoints < next.getRequiredPoints()) return;
    const expectedLevel = clientData.getLevelByPoints(totalPoints).getLevelNumber();
    this.#requests.enqueue({ expectedLevel, totalPoints });
    this.#ask();
  }

  /** Opens the next celebration that waits, unless one is open. */
  openOverlay(): void {
    celebrations.openNext();
  }

  #ask(): void {
    if (this.#isAsking) return;
    let request = this.#requests.dequeue();
    while (request && request.expectedLevel <= currentLevel()) request = this.#requests.dequeue();
    if (!request) return;
    const asked = request;
    for (const sound of SOUNDS) sound.load();
    this.#isAsking = true;
    pavrin.getGlobalPage().pipeRequest(
      'account.levelup.request',
      {},
      (_handle, answer) => {
        try {
          this.#take(asked, answer);
        } finally {
          this.#askNext();
        }
      },
      () => this.#askNext(),
    );
  }

  #askNext(): void {
    this.#isAsking = false;
    this.#ask();
  }

  #take({ expectedLevel, totalPoints }: LevelUpRequest, { level, points }: Answer<'account.levelup.request'>): void {
    const clientData = ClientContext.get().getClientData();
    if (!clientData) return;
    if (level !== expectedLevel) {
      // The client has counted wrong. With newer points it will ask again anyway.
      if (clientData.getPoints() !== totalPoints) return;
      clientData.adjustPointsFromServer(points, false);
    }
    if (currentLevel() < level) this.#levelUp(clientData, level);
  }

  #levelUp(clientData: ClientData, level: number): void {
    const before = currentLevel();
    clientData.setLevelFromServer(level);
    for (let gained = before + 1; gained <= level; gained++) this.#celebrate(clientData.getLevelByNumber(gained));
    celebrations.openNext();
    if (before === 1 && !WITHOUT_FRIEND_FINDER.includes(RealmUtil.get().getRealmNameLowerCase())) {
      const openFinder = () => whenNobodyWrites(() => friendFinder.current?.open());
      startTimeout(openFinder, FRIEND_FINDER_AFTER, pavrin.getGlobalPage());
    }
  }

  /** A reward that the player had before is not given again, but paid in diamonds; only now can the two be told apart. */
  #celebrate(level: Level): void {
    const rewards = LevelRewardController.get();
    const ids = level.getLevelRewardIds();
    const newIds = new Set(ids.filter((id) => !rewards.hasLevelRewardIgnoreTeskuplus(id)));
    for (const id of ids.toReversed()) rewards.unlockLevelReward(id);
    const onClose = () => {
      celebrations.ended();
      AudioClip.AUDIOCLIP_LEVEL_UP.stop();
    };
    const onOpened = () => topbar.current?.onLevelUp(level);
    celebrations.add(new LevelUpOverlay(level, newIds, onClose, onOpened));
  }
}
