import type { RoomChatGuest } from '../../../../contract/roomChat.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { PaintBounds } from '../RoomChat.ts';
import { RoomChatBubble } from '../RoomChatBubble.ts';
import type { RoomEditor } from '../RoomEditor.ts';
import { RoomFont } from '../roomFont.ts';
import { RoomPlacedAvatar } from '../RoomPlacedAvatar.ts';

const LINE_HEIGHT = 24;

/** Everybody who stands in the room because they take part in its chat, in the order in which they came. */
export class ChatGuests {
  readonly #editor: RoomEditor;
  #avatars = new Map<number, RoomPlacedAvatar>();
  /** Steps of the player that the realm has not answered yet: what it tells of them meanwhile is old. */
  #steps = 0;

  constructor(editor: RoomEditor) {
    this.#editor = editor;
  }

  get all(): readonly RoomPlacedAvatar[] {
    return [...this.#avatars.values()];
  }

  get ids(): number[] {
    return [...this.#avatars.keys()];
  }

  has(accountId: number): boolean {
    return this.#avatars.has(accountId);
  }

  /** Whoever came last to a cell. */
  findAt(x: number, y: number): RoomPlacedAvatar | undefined {
    return this.all.findLast((avatar) => avatar.x === x && avatar.y === y);
  }

  /** Those who are no longer in the list have left. */
  update(guests: readonly RoomChatGuest[]): void {
    const before = this.#avatars;
    this.#avatars = new Map(guests.map((guest) => [guest.a, this.#place(guest)]));
    for (const [id, gone] of before) if (!this.#avatars.has(id)) this.#editor.removeFromActionIndicators(gone);
  }

  #place({ a: id, xya: [x, y, angle] }: RoomChatGuest): RoomPlacedAvatar {
    const known = this.#avatars.get(id);
    if (ClientContext.get().isOwnAccount(id)) {
      if (known && this.#steps > 0) return known;
      this.#editor.standAt(x, y, angle);
    }
    if (!known) return new RoomPlacedAvatar(id, x, y, angle, () => this.#editor.paint());
    known.update(x, y, angle);
    return known;
  }

  /** The player walks there at once. Returns what to call when the realm has heard of it. */
  step(x: number, y: number, angle: number): () => void {
    this.#avatars.get(ClientContext.get().getAccountId())?.update(x, y, angle);
    this.#steps++;
    return () => this.#steps--;
  }

  dress(account: Account): void {
    this.#avatars.get(account.getAccountId())?.updateAvatar(account.getAvatar(), () => this.#editor.paint());
  }

  // What they say

  say(accountId: number, words: string): void {
    this.#avatars.get(accountId)?.addChatBubble(new RoomChatBubble(words));
    this.#editor.paint();
  }

  /** Words don't stand over a head for ever. */
  dropOldWords(): void {
    const changed = this.all.filter((avatar) => avatar.updateChatBubbles());
    if (changed.length > 0) this.#editor.paint();
  }

  /** Newer ones cover older ones. */
  paintSpeechBubbles(context: CanvasRenderingContext2D, bounds: PaintBounds): void {
    const bubbles = this.all.flatMap((avatar) => avatar.getChatBubbles());
    context.font = RoomFont.SPEECH;
    for (const bubble of bubbles.toSorted((one, other) => one.getCreationTs() - other.getCreationTs())) {
      bubble.paint(context, LINE_HEIGHT, bounds);
    }
  }
}
