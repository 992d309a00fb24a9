type Initialise = (onSuccess: () => void, onError: (text?: string) => void) => void;

export interface Initialised {
  /** Builds the class's single instance and answers exactly once. */
  init: Initialise;
}

/** A class to start, and its name for messages. */
export type BootSystem = [system: Initialised, name: string];

/** What the script of a page file starts. */
export interface PageStart {
  /** Background class of the content root; `$GENDER$` in it becomes GIRL or BOY. */
  background?: string;
  start(): void;
}

/** The same for a page whose own script comes when it is first opened: `load: () => import('./page/RoomPage.ts')`. */
export interface LatePage {
  background?: string;
  load: () => Promise<{ start(): void }>;
}

/** What one feature brings to the client. All of a list start at once, so none may rely on another of the same list. */
export interface Feature {
  /** Long-lived services that are there before anybody logs in. */
  beforeLogin?: Record<string, Initialised>;
  /** Those that need a player. */
  afterLogin?: Record<string, Initialised>;
  /** Those that begin with what `afterLogin` has fetched. */
  atLast?: Record<string, Initialised>;
  /** By the name that page files call: `<script>pavrin.startPage('login')</script>`. */
  pages?: Record<string, PageStart | LatePage>;
}
