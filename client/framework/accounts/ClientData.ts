import type { AccountRecord, ClientDataRecord } from '../../../contract/accounts.ts';
import type { AvatarGender } from '../../../contract/codes/items.ts';
import type { SystemMessage } from '../../../contract/entry.ts';

/** What the server has told about the player who has logged in. */
export class ClientData {
  readonly #record: ClientDataRecord;

  constructor(record: ClientDataRecord) {
    this.#record = record;
  }

  getAccount(): AccountRecord {
    return this.#record.account;
  }

  getAccountId(): number {
    return this.#record.account.accountId;
  }

  getGender(): AvatarGender {
    return this.#record.gender;
  }

  hasDeviceShownAPNConfirm(): boolean {
    return this.#record.hasShownAPNConfirm;
  }

  setHasDeviceShownAPNConfirm(shown: boolean): void {
    this.#record.hasShownAPNConfirm = shown;
  }

  /** Ids of the players' videos that this player likes; whoever changes a like changes this list. */
  getVideoLikes(): number[] {
    return this.#record.vlikes;
  }

  hasSystemMessage(): boolean {
    return this.#record.systemMessage !== undefined;
  }

  getSystemMessage(): SystemMessage | undefined {
    return this.#record.systemMessage;
  }
}
