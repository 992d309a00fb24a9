import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { SimpleTextOverlay } from '../../../framework/dialogs/SimpleTextOverlay.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import { part } from '../../../framework/pages/template.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import type { RoomCache } from '../RoomCache.ts';
import type { RoomEditor } from '../RoomEditor.ts';

const { ROOM_EDIT, ROOM_OWN } = TrackableFeature;

/** The player's own room on its page: the hammer, and the two answers that end furnishing. */
export class Furnishing {
  /** Shows the room now. It can be that of a later page: the question about changes outlives its own. */
  static #shown: RoomEditor | undefined;

  readonly #editor: RoomEditor;
  readonly #cache: RoomCache;
  readonly #$viewBar: ElementSet;
  readonly #$editBar: ElementSet;
  readonly #$save: ElementSet;
  #isEditing = false;
  #isPageOpen = true;
  /** The room that the realm is just saving. */
  #sent: string | undefined;

  constructor($page: ElementSet, page: Page, editor: RoomEditor, cache: RoomCache) {
    this.#editor = editor;
    this.#cache = cache;
    Furnishing.#shown = editor;
    this.#$viewBar = part($page, '.room-menu-view-mode');
    this.#$editBar = part($page, '.room-menu-edit-mode');
    this.#$save = part($page, '.room-menu-save-room').on('click', () => this.#save());
    part($page, '.room-menu-start-edit').on('click', () => this.startEdit());
    part($page, '.room-menu-stop-edit').on('click', () => this.#stop());
    page.addOnCloseFunction(() => {
      this.#isPageOpen = false;
      Furnishing.#shown = undefined;
      this.#stop();
    });
    const draft = cache.takeDraft();
    if (!draft) return;
    this.startEdit();
    editor.resume(draft);
    this.enableSaveBtn();
  }

  isInEditMode(): boolean {
    return this.#isEditing;
  }

  startEdit(): void {
    if (this.#isEditing) return;
    this.#setEditing(true);
    this.#editor.startEditmode();
    const isNew = this.#editor.getRoom().getRoomId() === 0; // it can be saved as it is
    this.#$save.toggleClass('disabled', !isNew);
  }

  /** There is something to save, perhaps. */
  enableSaveBtn(): void {
    this.#$save.removeClass('disabled');
  }

  #setEditing(isEditing: boolean): void {
    this.#isEditing = isEditing;
    this.#$viewBar.toggleClass('hidden', isEditing);
    this.#$editBar.toggleClass('hidden', !isEditing);
    if (this.#isPageOpen) FeatureUsageTracker.get().startTracking(isEditing ? ROOM_EDIT : ROOM_OWN);
  }

  #save(): void {
    this.#$save.addClass('disabled');
    const hasChanged = this.#editor.hasRoomChanged();
    const room = this.#editor.getRoom();
    if ((!hasChanged && room.getRoomId() > 0) || this.#isBeingSaved()) return;
    const sent = room.getSaveString();
    this.#sent = sent;
    const end = () => {
      if (this.#sent === sent) this.#sent = undefined;
    };
    this.#cache.save(
      room,
      (roomId, saveString) => {
        end();
        for (const editor of new Set([this.#editor, Furnishing.#shown])) editor?.markRoomSaved(roomId, saveString);
      },
      () => {
        end();
        if (!this.#isPageOpen) return; // the next visit takes up the draft
        this.#cache.takeDraft();
        this.startEdit();
        this.enableSaveBtn();
      },
    );
  }

  #isBeingSaved(): boolean {
    return this.#editor.getRoom().getSaveString() === this.#sent;
  }

  /** Asks what is to become of changes, also when the player has gone to another page. */
  #stop(): void {
    if (!this.#isEditing) return;
    this.#setEditing(false);
    if (!this.#editor.hasRoomChanged() || this.#isBeingSaved()) {
      this.#editor.stopEditmode(this.#isBeingSaved());
      return;
    }
    const keep = () => {
      this.#save();
      this.#editor.stopEditmode(true);
    };
    const undo = () => this.#editor.stopEditmode(false);
    SimpleTextOverlay.openOverlay({
      header: 2573,
      body: 2721,
      right: { label: 1073, onClick: keep },
      left: { label: 1074, onClick: undo },
      disableNormalClose: true,
    });
  }
}
