import { AvatarGender } from '../../../contract/codes/items.ts';
import { POSE_IDS, readAvatarString, writeAvatarString } from '../../../contract/avatarString.ts';
import { POSE_STRINGS } from '../../../contract/skeleton.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { AvatarCustom, type CustomFields } from './AvatarCustom.ts';
import { AvatarPet } from './AvatarPet.ts';
import { itemsForCreation } from './defaultItems.ts';
import { AVATAR_BASE_X, AVATAR_BASE_Y } from './frame.ts';

/** The avatar field of server records, as JSON. */
interface AvatarFields extends CustomFields {
  avatarString?: string;
  petTypeId?: number;
  petPoints?: number;
  petId?: number;
  bgId?: number;
}

/**
 * What somebody looks like: a figure in a pose and what it wears, the pet beside it and the look's background.
 * It never changes; a new look is a new avatar. What it is written as is worked out once.
 */
export class Avatar {
  static readonly poseSleeping = 0;
  static readonly poseMinId = POSE_IDS.first;
  static readonly poseMaxId = POSE_IDS.last;
  static readonly girlDefaultPoseId = 3;
  static readonly boyDefaultPoseId = 4;
  /** By gender and pose id. */
  static readonly poseAnimationData = POSE_STRINGS;
  /** Where figures stand in their picture of 600 x 700. */
  static readonly AVATAR_BASE_X = AVATAR_BASE_X;
  static readonly AVATAR_BASE_Y = AVATAR_BASE_Y;

  readonly #gender: AvatarGender;
  readonly #poseId: number;
  readonly #itemIds: readonly number[];
  readonly #pet: AvatarPet | null;
  #bgId: number | null = null;
  #custom: AvatarCustom | null = null;
  #avatarString: string | undefined;
  #json: string | undefined;

  constructor(
    gender: AvatarGender,
    poseId: number,
    avatarItemIds: readonly number[],
    avatarPet: AvatarPet | null = null,
  ) {
    // Both come from records of the server, too.
    if (!Array.isArray(avatarItemIds)) throw new Error(`Parameter 'avatarItemIds' is ${String(avatarItemIds)}`);
    if (avatarPet && !(avatarPet instanceof AvatarPet)) {
      throw new Error(`avatarPet must be an AvatarPet: ${String(avatarPet)}`);
    }
    this.#gender = gender;
    this.#poseId = poseId;
    this.#itemIds = avatarItemIds;
    this.#pet = avatarPet;
  }

  /** One of the standing poses. */
  static getRandomPoseId(): number {
    return Avatar.poseMinId + Math.floor(Math.random() * (Avatar.poseMaxId - Avatar.poseMinId + 1));
  }

  // Reading

  /** Somebody with nothing on, for an empty text. */
  static parseString(avatarString: string, avatarPet: AvatarPet | null = null): Avatar {
    if (!avatarString) return new Avatar(AvatarGender.GIRL, Avatar.poseSleeping, []);
    if (avatarString.startsWith('{')) throw new Error('Please parse avatar as Json');
    const { gender, poseId, itemIds } = readAvatarString(avatarString);
    const avatar = new Avatar(gender, poseId, itemIds, avatarPet);
    avatar.#avatarString = avatarString;
    return avatar;
  }

  static parse(avatarOrJson: Avatar | string): Avatar {
    return avatarOrJson instanceof Avatar ? avatarOrJson : Avatar.parseJson(avatarOrJson);
  }

  /** Reads the avatar field of a server record, in its older form too. Who has none gets the figure that everybody starts with. */
  static parseJson(avatarJson: string | null | undefined, suppressErrorAlert = false): Avatar {
    if (!avatarJson) {
      if (!suppressErrorAlert) showAlert(`Error: Avatar.parseJson(${avatarJson ?? 'null'})`);
      return new Avatar(AvatarGender.GIRL, Avatar.girlDefaultPoseId, itemsForCreation(AvatarGender.GIRL));
    }
    if (typeof avatarJson !== 'string') {
      throw new TypeError(`Avatar.parseJson(${typeof avatarJson}). String expected`);
    }
    if (!avatarJson.startsWith('{')) return Avatar.parseString(avatarJson);
    const fields = readFields(avatarJson);
    const { avatarString } = fields;
    const avatar = avatarString ? Avatar.#dressed(fields, avatarString) : Avatar.#pictured(fields, avatarJson);
    avatar.#json = avatarJson;
    return avatar;
  }

  static #dressed(fields: AvatarFields, avatarString: string): Avatar {
    const avatar = Avatar.parseString(avatarString, fields.petTypeId ? AvatarPet.fromJso(fields) : null);
    avatar.#bgId = fields.bgId || null;
    return avatar;
  }

  static #pictured(fields: AvatarFields, avatarJson: string): Avatar {
    const avatar = Avatar.parseString('');
    try {
      avatar.#custom = new AvatarCustom(fields);
    } catch (error) {
      throw new Error(`Invalid avatarJson: ${JSON.stringify(avatarJson)}`, { cause: error });
    }
    return avatar;
  }

  // Looking at it

  getGender(): AvatarGender {
    return this.#gender;
  }

  isGirl(): boolean {
    return this.#gender === AvatarGender.GIRL;
  }

  isBoy(): boolean {
    return this.#gender === AvatarGender.BOY;
  }

  getPoseId(): number {
    return this.#poseId;
  }

  /** In wearing order. */
  getItemIds(): readonly number[] {
    return this.#itemIds;
  }

  getAvatarPet(): AvatarPet | null {
    return this.#pet;
  }

  getAvatarCustom(): AvatarCustom | null {
    return this.#custom;
  }

  /** Built-in backgrounds have negative ids. */
  getBgId(): number | null {
    return this.#bgId;
  }

  // Writing

  getAvatarString(): string {
    if (this.#custom) throw new Error('getAvatarString not supported for custom avatars');
    this.#avatarString ??= writeAvatarString({
      gender: this.#gender,
      poseId: this.#poseId,
      itemIds: [...this.#itemIds],
    });
    return this.#avatarString;
  }

  /** What was read is given back as it came. */
  getAvatarJson(): string {
    if (this.#json === undefined) {
      const fields: AvatarFields = { avatarString: this.getAvatarString() };
      this.#pet?.addToJso(fields);
      this.#json = JSON.stringify(fields);
    }
    return this.#json;
  }

  /** Equal for all that are painted alike; the pet counts only where it is painted. */
  hash(suppressPetPart = false): string {
    if (this.#custom) return this.#custom.hash();
    const figure = this.getAvatarString();
    return this.#pet && !suppressPetPart ? `${figure}_${this.#pet.hash() ?? ''}` : figure;
  }

  equals(other: Avatar): boolean {
    if (this === other) return true;
    if (this.#pet ? !this.#pet.equals(other.#pet) : other.#pet) return false;
    return this.#identity() === other.#identity();
  }

  clone(): Avatar {
    return new Avatar(this.#gender, this.#poseId, [...this.#itemIds], this.#pet?.clone());
  }

  #identity(): string {
    return this.#custom ? this.getAvatarJson() : this.getAvatarString();
  }
}

function readFields(json: string): AvatarFields {
  try {
    return JSON.parse(json) as AvatarFields;
  } catch (error) {
    console.log(json);
    throw error;
  }
}
