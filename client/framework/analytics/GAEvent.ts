/** A step that features mark: of a new player's way into the game, or of the friend finder. */
export class GAEvent {
  readonly #name: string;
  readonly #onceOnly: boolean;
  readonly #withAccount: boolean;
  readonly #category: string;
  #tracked = false;

  constructor(name: string, onceOnly: boolean, withAccount: boolean, category: string) {
    this.#name = name;
    this.#onceOnly = onceOnly;
    this.#withAccount = withAccount;
    this.#category = category;
  }

  /** Some steps count only the first time in a run. */
  canTrack(): boolean {
    return !(this.#onceOnly && this.#tracked);
  }

  track(): void {
    if (this.#onceOnly) this.#tracked = true;
  }

  getName(): string {
    return this.#name;
  }

  /** Whether the step belongs to the account, and not to somebody who may not have one yet. */
  forceUseAccountId(): boolean {
    return this.#withAccount;
  }

  getCategory(): string {
    return this.#category;
  }

  static #newPlayer(step: string): GAEvent {
    return new GAEvent(`NewUser:${step}`, true, false, 'design');
  }

  static #friendFinder(step: string): GAEvent {
    return new GAEvent(`FriendFinder:${step}`, true, true, 'design');
  }

  static readonly NU_APP_STARTED = GAEvent.#newPlayer('AppStarted');
  static readonly NU_AVATAR_CREATION_NEXT_CLICKED = GAEvent.#newPlayer('AvatarCreationNextClicked');
  static readonly NU_MAIN_MENU_CLICKED = GAEvent.#newPlayer('MainMenuClicked');

  static readonly FF_FRIEND_FINDER_DISPLAYED = GAEvent.#friendFinder('FriendFinderShown:ExistingUser');
  static readonly FF_NU_FRIEND_FINDER_DISPLAYED = GAEvent.#friendFinder('FriendFinderShown:NewUser');
  static readonly FF_SCHOOL_NAME_ENTERED = GAEvent.#friendFinder('ShoolNameEntered');
  static readonly FF_GRADE_SELECTED = GAEvent.#friendFinder('GradeSelected');
  static readonly FF_CLASS_SELECTED = GAEvent.#friendFinder('ClassSelected');
  static readonly FF_NAME_ENTERED = GAEvent.#friendFinder('NameEntered');
  static readonly FF_VALID_INFO_ENTERED = GAEvent.#friendFinder('ValidInfoEntered');
  static readonly FF_SEARCH_CLICKED = GAEvent.#friendFinder('SearchClicked');
  static readonly FF_ADD_FRIENDS_CLICKED = GAEvent.#friendFinder('AddFriendsClicked');
  static readonly FF_NO_RESULTS_FOUND = GAEvent.#friendFinder('SearchReturnedZeroResults');
}
