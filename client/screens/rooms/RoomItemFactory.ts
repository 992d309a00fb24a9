import type { RoomItemChunk } from '../../../contract/rooms.ts';
import { FILE_PREFIX_LENGTH } from '../../../contract/roomItemRecord.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { quietly } from '../../framework/start/quietly.ts';
import { RoomItem } from './RoomItem.ts';

/**
 * All furniture by id. It comes as short texts, each of which is read when its item is first asked for. Nobody needs them
 * to log in, so they are fetched when nothing else is on its way; whoever needs them earlier waits for `load`.
 */
export class RoomItemFactory {
  static #instance: RoomItemFactory | undefined;

  readonly #texts = new Map<number, string>();
  readonly #items: Map<number, RoomItem>;
  #loading: Promise<void> | undefined;
  #isLoaded = false;

  private constructor(items: Iterable<RoomItem> = []) {
    this.#items = new Map([...items].map((item) => [item.getId(), item]));
  }

  static init(onSuccess: () => void): void {
    const factory = new RoomItemFactory();
    RoomItemFactory.#instance = factory;
    quietly(() => factory.load());
    onSuccess();
  }

  /** For what has no server. */
  static initLocalLookup(items: Iterable<RoomItem>): void {
    const factory = new RoomItemFactory(items);
    factory.#isLoaded = true;
    factory.#loading = Promise.resolve();
    RoomItemFactory.#instance = factory;
  }

  static get(): RoomItemFactory {
    if (!RoomItemFactory.#instance) throw new Error('RoomItemFactory.get was called before .init');
    return RoomItemFactory.#instance;
  }

  /** After a failure the next who asks tries again. */
  load(): Promise<void> {
    this.#loading ??= this.#fetch().catch((error: unknown) => {
      this.#loading = undefined;
      throw error;
    });
    return this.#loading;
  }

  isLoaded(): boolean {
    return this.#isLoaded;
  }

  getItem(riid: number): RoomItem | null {
    const known = this.#items.get(riid);
    if (known) return known;
    const text = this.#texts.get(riid);
    if (!text) {
      console.log(`Unable to find riid ${riid} in roomItemData`);
      return null;
    }
    const item = RoomItem.parseData(riid, text.slice(FILE_PREFIX_LENGTH), text.slice(0, FILE_PREFIX_LENGTH));
    this.#items.set(riid, item);
    return item;
  }

  async #fetch(): Promise<void> {
    const { otherChunkIds = [] } = await this.#request(0);
    await Promise.all(otherChunkIds.map((id) => this.#request(id)));
    this.#isLoaded = true;
  }

  /** The device keeps each chunk, so the next start only asks whether it has changed. */
  #request(id: number): Promise<RoomItemChunk> {
    return new Promise((resolve, reject) => {
      pavrin.getGlobalPage().pipeRequest(
        'room.items.get',
        { ceparams: { id } },
        (_handle, chunk) => {
          for (const [riid, text] of Object.entries(chunk.roomItemData)) this.#texts.set(Number(riid), text);
          resolve(chunk);
        },
        () => {
          console.log(`Error retrieving room items from server! chunk id ${id}`);
          reject(new Error(`No chunk ${id}`));
        },
      );
    });
  }
}
