/** Paints pictures in the background, and stands still while a list is being moved. */
export interface PausablePainting {
  addPause(pauseId: string): void;
  removePause(pauseId: string): void;
}

let painting: PausablePainting | undefined;

/** Whoever paints registers here; lists then pause it while a finger is on them. */
export function registerPainting(painter: PausablePainting): void {
  painting = painter;
}

export function pausePainting(pauseId: string): void {
  painting?.addPause(pauseId);
}

export function resumePainting(pauseId: string): void {
  painting?.removePause(pauseId);
}
