import type { ContentCreateContext } from '../../../contract/codes/walls.ts';

/** What the fields of a composer tell it. */
export interface ComposerHost {
  /** Words, tags, medium or poll are others now, or something is on its way. */
  dataChanged(): void;
  getCreateContext(): ContentCreateContext;
}
