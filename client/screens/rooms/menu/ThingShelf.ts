/*
 * Shows things side by side in a list that asks for its cells bit by bit. show() sets up a new
 * list around a given load function; the list then calls produce for each portion and decorate$
 * for each cell. Everything is loaded with the first portion and kept, and later portions are cut
 * from it. Changes to single things go to the list by their id, or to the views collected while
 * decorating.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { SimpleListItem } from '../../../framework/lists/SimpleListItem.ts';
import { SimpleStreamingList } from '../../../framework/lists/SimpleStreamingList.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { ShopRoomItemData } from '../../../players/items/ShopRoomItemData.ts';
import type { OwnedRoomItemData } from '../OwnedRoomItemData.ts';
import { RoomItemView } from './RoomItemView.ts';
import type { RoomMenuController } from './RoomMenuController.ts';

export type Thing = OwnedRoomItemData | ShopRoomItemData;

const AT_ONCE = 10;

/** How far it is from one cell to the next. */
const cellWidth = (): number => (LayoutTarget.w320.isActive() ? 97 : 171);

/** Things side by side, as many as there are. */
export class ThingShelf {
  readonly #menu: RoomMenuController;
  readonly #$shelf = $new('div', 'room-things');
  readonly #$empty = $new('p', 'room-menu-empty', Lumt.get(6556));
  #views: RoomItemView[] = [];
  #list: SimpleStreamingList<Thing> | undefined;

  constructor($place: ElementSet, menu: RoomMenuController) {
    this.#menu = menu;
    this.#$shelf.appendTo($place);
  }

  /** Shows all that `load` hands over, now or later, in place of what is there. */
  show(load: (onLoaded: (things: readonly Thing[]) => void) => void): void {
    // Clears away the former list, text and views; the shelf element itself stays and is used
    // again.
    this.destroy();
    let all: readonly Thing[] = [];
    this.#list = new SimpleStreamingList<Thing>(this.#$shelf, {
      itemSize: cellWidth(),
      loadCount: AT_ONCE,
      produce: (index, count, onSuccess) => {
        const answer = () => {
          const things = all.slice(index, index + count).map((thing) => new SimpleListItem(thing.getSlistId(), thing));
          // The second value says whether this was the last portion. Of 23 things taken by ten,
          // the portion at 10 isn't, as 20 is less than 23; the one at 20 brings three and is, as
          // 30 is enough. Exactly 20 things end with the second portion.
          onSuccess(things, index + count >= all.length);
        };
        // Past the first portion everything is in `all` already, so load is not called again.
        if (index > 0) {
          answer();
          return;
        }
        load((things) => {
          all = things;
          // The text stands beside the shelf, not in it, and is therefore removed separately. The
          // empty answer still goes to the list, which learns that nothing follows.
          if (all.length === 0) this.#$shelf.after(this.#$empty);
          answer();
        });
      },
      decorate$: (item) => {
        const view = new RoomItemView(item.getItemData(), this.#menu);
        // Kept for showPlace(), which has to find the cell of a thing again.
        this.#views.push(view);
        return $new('div').append(view.getHtml$());
      },
    });
    this.#list.enableItemLoading();
  }

  addFirst(thing: Thing): void {
    // The shelf may have been empty until now, and the text would no longer be true.
    this.#$empty.remove();
    this.#list?.addItemHead(new SimpleListItem(thing.getSlistId(), thing));
  }

  remove(id: Sid): void {
    this.#list?.removeItem(id);
  }

  /** Marks it while it stands in a room. */
  showPlace(thing: Thing): void {
    // Finds cells already decorated. One that is built later reads the room of its thing by
    // itself.
    for (const view of this.#views) if (view.item === thing) view.showInUse();
  }

  destroy(): void {
    this.#list?.destroy();
    this.#$empty.remove();
    this.#views = [];
  }
}
