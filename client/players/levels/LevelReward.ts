import { type LevelRewardRecord, LevelRewardType } from '../../../contract/accounts.ts';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';

/** What a level brings besides diamonds: a feature, a creature, something to wear, sapphires. */
export class LevelReward {
  readonly #record: LevelRewardRecord;

  constructor(record: LevelRewardRecord) {
    this.#record = record;
  }

  getId(): number {
    return this.#record.id;
  }

  getType(): LevelRewardType {
    return this.#record.type;
  }

  /** Whether everybody has it, whatever their level. */
  isForEverybody(): boolean {
    return this.#record.type === LevelRewardType.FEATURE && !this.#record.isEarned;
  }

  /** Its first line is the reward's name. */
  getDescriptionLumt(): number {
    return this.#record.descriptionLumt;
  }

  /** The guide who presents the reward, and what they say. */
  getLevelUpAccountId(): number {
    return this.#record.levelUpAcc;
  }

  getLevelUpLumt(): number {
    return this.#record.levelUpLumt;
  }

  getChatMsgLumt(): number {
    return this.#record.chatMsgLumt;
  }

  getGivenAtLevel(): number {
    return this.#record.givenAtLevel;
  }

  /** What it means depends on the type: a creature, a number of sapphires, a percentage, or clothes for girls. */
  getContentId1(): number | undefined {
    return this.#record.contentId1;
  }

  getPiluId(): number | undefined {
    return this.#record.contentId1;
  }

  getAvatarItemIdForGender(gender: AvatarGender | undefined): number | undefined {
    return gender === AvatarGender.GIRL ? this.#record.contentId1 : this.#record.contentId2;
  }

  /** What a padlock shows: the level that opens it, and a paragraph sign where only consent does. */
  getPadlockText(): string {
    return this.#record.type === LevelRewardType.TESKU_LITE ? '§' : String(this.#record.givenAtLevel);
  }

  getYoutubeId(): string | undefined {
    return LayoutTarget.w320.isActive() ? this.#record.youtubeIdMobile : this.#record.youtubeId;
  }
}
