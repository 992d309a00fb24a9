import { RoomItemInteractionType } from '../../../contract/codes/items.ts';
import { PetAge } from '../../../contract/codes/pets.ts';
import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AvatarPet } from '../../players/avatars/AvatarPet.ts';
import { applyCovering, type ChooseWall } from './applyCovering.ts';
import { floorCellAt, type Point } from './grid.ts';
import type { Placed } from './Placed.ts';
import { placesInSight } from './placesInSight.ts';
import { Room } from './Room.ts';
import type { RoomChat } from './RoomChat.ts';
import { DisplayGroup } from './RoomItem.ts';
import { RoomItemFactory } from './RoomItemFactory.ts';
import { RoomItemGrabber } from './RoomItemGrabber.ts';
import { RoomPaintCanvas } from './RoomPaintCanvas.ts';
import type { RoomPaintParams } from './RoomPaintParams.ts';
import { RoomPlacedAvatar } from './RoomPlacedAvatar.ts';
import { HeldButton, RoomPlacedItem } from './RoomPlacedItem.ts';
import { watchGone } from './watchGone.ts';

/** Where new things begin when nobody says where. */
const FIRST_CELL: Point = [2, 2];

/** Whether the player sees a pixel of the canvas. */
export type IsSeen = (canvasX: number, canvasY: number) => boolean;

/** How far from the middle of a sign a press still counts. */
const REACH = 20;

interface Options {
  /** One that is never shown, without it. */
  canvas?: HTMLCanvasElement | undefined;
  onProgress?: ((progress: number) => void) | undefined;
  /** The player has changed something, perhaps back to what it was. */
  onRoomChanged?: (() => void) | undefined;
  /** Shows the room as a background: nobody in it, nothing on its floor but carpets. */
  isBackground?: boolean;
}

/**
 * Shows a room, lets the player walk about in it, and furnish their own. All points are pixels of the canvas. While the
 * room is furnished a copy is shown; `hasRoomChanged` tells whether it differs from what the realm has.
 */
export class RoomEditor {
  readonly #painter: RoomPaintCanvas;
  readonly #onRoomChanged: (() => void) | undefined;
  readonly #params: RoomPaintParams = {};
  /** Takes back what the press has done that is not over yet. */
  #undoPress: (() => void) | undefined;
  #endWatching: (() => void) | undefined;
  #room: Room;
  /** As the realm has it. */
  #savedRoom: Room;
  #lastAvatarPlace: readonly [x: number, y: number, angle: number] | undefined;

  constructor(room: Room, { canvas, onProgress, onRoomChanged, isBackground = false }: Options = {}) {
    this.#painter = new RoomPaintCanvas(canvas, onProgress);
    this.#onRoomChanged = onRoomChanged;
    this.#params.stripAndCenter = isBackground;
    this.#room = this.#savedRoom = room;
    this.#show(room);
    if (!isBackground) this.#placeOwnAvatar();
  }

  getRoom(): Room {
    return this.#room;
  }

  /** The realm has another room now. What is being furnished stays as it is shown. */
  setRoom(room: Room): void {
    this.#savedRoom = room;
    if (!this.#params.isInEditmode) this.#show(room);
  }

  #show(room: Room): void {
    this.#room = room;
    this.#painter.setRoom(room);
    this.#params.itemGrabber?.setRoom(room);
    this.#params.actionIndicatorItems = undefined;
    this.paint();
  }

  paint(): void {
    this.#painter.paint(this.#params);
  }

  /** Null when a thing in the room can't be had. */
  createRoomSnapshotCanvas(onFinished: (canvas: HTMLCanvasElement | null) => void): void {
    this.#painter.createRoomSnapshotCanvas(this.#params, onFinished);
  }

  setRoomChatSession(session: RoomChat | null): void {
    this.#params.roomChatSession = session ?? undefined;
  }

  #toRoom(canvasX: number, canvasY: number): Point {
    return [canvasX - this.#painter.getOriginX(), canvasY - this.#painter.getOriginY()];
  }

  // Furnishing

  startEditmode(): void {
    if (this.#params.isInEditmode) return;
    this.#params.isInEditmode = true;
    this.#params.localAvatar = undefined;
    this.#show(this.#room.clone());
    this.#endWatching = watchGone((id, isPet) => this.#removeGone(id, isPet));
  }

  /** Somebody has bought it, in the hand or not, saved or not. */
  #removeGone(id: number, isPet: boolean): void {
    const held = this.#params.itemGrabber?.getPlacedItem();
    if (held?.getUniqueId() === id && held.isPetItem() === isPet) {
      this.#params.itemGrabber = this.#undoPress = undefined;
    }
    this.#room.removeGone(id, isPet);
    this.paint();
  }

  /** With `accept` the room stays as it is shown, else it becomes again what the realm has. */
  stopEditmode(accept: boolean): void {
    if (!this.#params.isInEditmode) return;
    this.dropGrabberItemIntoRoom();
    this.#endWatching?.();
    this.#params.isInEditmode = false;
    if (!accept) this.#replace(this.#savedRoom);
    this.#placeOwnAvatar();
    this.paint();
  }

  hasRoomChanged(): boolean {
    this.dropGrabberItemIntoRoom();
    return this.#room.getSaveString() !== this.#savedRoom.getSaveString();
  }

  /** The realm has this room now. What is held stays in the hand, what was moved meanwhile can still be saved. */
  markRoomSaved(roomId: number, saveString: string): void {
    const isShown = this.#room === this.#savedRoom; // the player has said No to what came after it
    const isFirst = this.#room.getRoomId() !== roomId;
    this.#savedRoom = Room.fromJso({ id: roomId, d: saveString });
    if (isShown) this.#replace(this.#savedRoom);
    this.#room.setRoomId(roomId);
    if (isFirst) this.#room.setAllItemsInUse(true);
  }

  /** Goes on furnishing a room that could not be saved. */
  resume(draft: Room): void {
    this.startEditmode();
    this.#replace(draft);
  }

  #replace(room: Room): void {
    this.#room.setAllItemsInUse(false);
    room.setAllItemsInUse(true);
    this.#show(room);
  }

  dropGrabberItemIntoRoom(): void {
    const grabber = this.#params.itemGrabber;
    if (!grabber) return;
    grabber.dropItemIntoRoom();
    this.#params.itemGrabber = undefined;
    this.#painter.clearAllImagesStatus(); // the thing has never been in the room, perhaps
    this.paint();
  }

  /** Puts one of the player's things into their hand, or covers walls or floor with it. Returns the id of the room. */
  insertRoomItem(riid: number, uriid: number, chooseWall?: ChooseWall, isSeen?: IsSeen): number {
    const item = RoomItemFactory.get().getItem(riid);
    if (!item) throw new Error(`Unable to find room item with id: ${riid}`);
    if (item.hasFlag(RoomItemFlag.PATTERN)) {
      this.dropGrabberItemIntoRoom();
      const covering = new RoomPlacedItem(riid, undefined, undefined, 0, uriid);
      applyCovering(this.#room, covering, () => this.#hasChanged(), chooseWall);
    } else {
      this.#hold(new RoomPlacedItem(riid, ...FIRST_CELL, 0, uriid), isSeen);
    }
    return this.#room.getRoomId();
  }

  insertPetItem(petTypeId: number, petId: number, petPoints: number, isSeen?: IsSeen): number {
    const age = new AvatarPet(petTypeId, petPoints, petId).getPetLevel()?.getPetAge() ?? PetAge.BABY;
    this.#hold(new RoomPlacedItem([petTypeId, age], ...FIRST_CELL, 0, petId), isSeen);
    return this.#room.getRoomId();
  }

  /** New things begin where the player sees them. */
  #hold(item: RoomPlacedItem, isSeen?: IsSeen): void {
    this.dropGrabberItemIntoRoom();
    const grabber = new RoomItemGrabber(item, this.#room);
    const [left, top] = [this.#painter.getOriginX(), this.#painter.getOriginY()];
    if (isSeen) grabber.begin(placesInSight(item, this.#room, (x, y) => isSeen(x + left, y + top)));
    this.#params.itemGrabber = grabber;
    this.#hasChanged();
  }

  #hasChanged(): void {
    this.#painter.clearAllImagesStatus();
    this.#onRoomChanged?.();
    this.paint();
  }

  /** True when the press was meant for a thing, and must not move the view. `reach`: as for `mouseclick`. */
  mousedown(canvasX: number, canvasY: number, reach = 0): boolean {
    if (!this.#params.isInEditmode) return false;
    const [x, y] = this.#toRoom(canvasX, canvasY);
    const held = this.#params.itemGrabber;
    const pressed = this.#painter.getItemByCanvasXY(x, y, held);
    const isOn = (button: number) => held?.getPlacedItem().isButtonHere(button, x, y, pressed ? 0 : reach);
    if (held && isOn(HeldButton.ROTATE)) {
      this.#undoPress = this.#holdAgain(held);
      held.rotate();
    } else if (held && isOn(HeldButton.DELETE)) {
      this.#undoPress = this.#holdAgain(held);
      held.markItemNotInUse();
      this.#params.itemGrabber = undefined;
    } else {
      if (pressed !== held || !pressed) this.dropGrabberItemIntoRoom();
      if (!pressed) return false;
      const isHeld = pressed instanceof RoomItemGrabber;
      const grabber = isHeld ? pressed : this.#take(pressed);
      const holdAgain = this.#holdAgain(grabber);
      this.#undoPress = () => {
        holdAgain();
        if (!isHeld) this.dropGrabberItemIntoRoom();
      };
      grabber.setDragStart(x, y);
    }
    this.paint();
    return true;
  }

  /** Returns how the thing comes back into the hand, as it is held now. */
  #holdAgain(grabber: RoomItemGrabber): () => void {
    const place = grabber.getPlace();
    return () => {
      grabber.setDragEnd();
      grabber.moveTo(place);
      grabber.getPlacedItem().setInUse(this.#room.getRoomId());
      this.#params.itemGrabber = grabber;
    };
  }

  #take(item: RoomPlacedItem): RoomItemGrabber {
    this.#room.removeItem(item);
    this.#onRoomChanged?.();
    const grabber = new RoomItemGrabber(item, this.#room, true);
    this.#params.itemGrabber = grabber;
    return grabber;
  }

  mousemove(canvasX: number, canvasY: number): void {
    if (this.#params.itemGrabber?.dragUpdate(...this.#toRoom(canvasX, canvasY))) this.paint();
  }

  mouseup(): void {
    this.#undoPress = undefined;
    this.#params.itemGrabber?.setDragEnd();
  }

  /** The press was the beginning of something else: everything is as it was before. */
  cancelPress(): void {
    this.#undoPress?.();
    this.#undoPress = undefined;
    this.paint();
  }

  // Looking at the room

  /**
   * Presses what is there, or walks there. A long press shows all that can be pressed, wherever it was. Where the room is
   * shown small, signs are hit from further away: `reach` tells how far, in pixels of the canvas.
   */
  mouseclick(canvasX: number, canvasY: number, isLongClick = false, reach = REACH): void {
    if (this.#params.isInEditmode) return;
    const chat = this.#params.roomChatSession;
    const things = this.#room
      .getPlacedItems(chat?.getRoomPlacedAvatars() ?? [])
      .filter((placed) => !isOwnAvatar(placed));
    if (isLongClick) {
      this.#indicate(things.filter(canBePressed));
      return;
    }
    if (!Number.isFinite(canvasX)) return; // quick taps bring such clicks on some screens
    const [x, y] = this.#toRoom(canvasX, canvasY);
    const isSignHere = (placed: Placed) => {
      const [signX, signY] = placed.getBubbleOrigin();
      return (x - signX) ** 2 + (y - signY) ** 2 < reach ** 2;
    };
    const sign = this.#params.actionIndicatorItems?.findLast(isSignHere);
    if (sign) {
      sign.doAction();
      return;
    }
    const pressed = things.findLast((placed) => placed.isSpriteDrawnHere(x, y) && placed.insideItemBox(x, y));
    if (pressed && canBePressed(pressed)) this.#indicate([pressed]);
    else {
      this.#walkTo(floorCellAt(x, y));
      this.#indicate(undefined);
    }
  }

  #indicate(things: readonly Placed[] | undefined): void {
    this.#params.actionIndicatorItems = things;
    this.paint();
  }

  /** Somebody has left. */
  removeFromActionIndicators(gone: Placed): void {
    this.#params.actionIndicatorItems = this.#params.actionIndicatorItems?.filter((placed) => placed !== gone);
  }

  // The player's own figure

  #walkTo([x, y]: Point): void {
    const avatar = this.#params.localAvatar;
    const chat = this.#params.roomChatSession;
    if (!avatar || !this.#isFree(x, y) || chat?.getAvatarOnFloorGridPos(x, y)) return;
    const right = x - y - (avatar.x - avatar.y);
    const angle = right === 0 ? avatar.angle : Number(right < 0);
    this.standAt(x, y, angle);
    chat?.sendAvatarMoveTo(x, y, angle);
  }

  /** Guests of a chat stand where the realm has them. */
  standAt(x: number, y: number, angle: number): void {
    this.#params.localAvatar?.update(x, y, angle);
    this.#lastAvatarPlace = [x, y, angle];
  }

  #isFree(x: number, y: number): boolean {
    return this.#room.getItemOnFloorGridPos(x, y, DisplayGroup.FLOOR) === null;
  }

  /** Where it was, unless something stands there now. */
  #placeOwnAvatar(): void {
    const last = this.#lastAvatarPlace;
    const isStillFree = last && this.#isFree(last[0], last[1]);
    const place = isStillFree ? last : ([...this.#room.getRandomFreeAvatarSpot(), last?.[2] ?? anySide()] as const);
    if (!isStillFree) this.#params.roomChatSession?.sendAvatarMoveTo(...place);
    this.#lastAvatarPlace = place;
    this.#params.localAvatar = new RoomPlacedAvatar(ClientContext.get().getAccount(), ...place, () => this.paint());
  }

  /** Tells the realm where the player stands. */
  applyLastXYAngleToJso<Fields extends object>(fields: Fields): Fields & { x: number; y: number; angle: number } {
    const [x, y, angle] = this.#lastAvatarPlace ?? [0, 0, anySide()];
    return Object.assign(fields, { x, y, angle });
  }
}

const anySide = (): number => Math.floor(Math.random() * 2);

const canBePressed = (placed: Placed): boolean => placed.getInteractionType() !== RoomItemInteractionType.NONE;

const isOwnAvatar = (placed: Placed): boolean =>
  placed instanceof RoomPlacedAvatar && ClientContext.get().isOwnAccount(placed.getAccountId());
