import type { AvatarGender } from '../../contract/codes/items.ts';
import type { Pushes } from '../../contract/messages.ts';
import type { HostElement } from '../../contract/realm.ts';
import type { OverlayNeighbours } from './overlays/neighbours.ts';
import type { Account } from './accounts/Account.ts';
import type { Elements } from './dom/ElementSet.ts';
import type { Level } from './levels/Level.ts';

/**
 * What the framework needs of features. `client/main.ts`, the only file that knows every feature,
 * fills these in before the start; what is marked optional belongs to features that may not be there.
 */
export interface Ports {
  landingPage: LandingPage;
  /** Long-lived services, made anew for each call: those started once the pipe is up, and those after login. */
  preLoginSystems(): BootSystem[];
  postLoginSystems(): BootSystem[];
  /** What the scripts of page files start, by the name they call. */
  pages: Record<string, PageStart>;
  /** The bar above every page, started after the systems. */
  topbar?: Topbar;
  mainMenu?: { isInitialised(): boolean; fadeIn(force: boolean): void; resetOtherMyWall(): void };
  overlays?: { closeAll(): void };
  /** Helps somebody who has forgotten their password. */
  passwordRecovery?: { openOverlay(onOpen: () => void, defaultName: string): void };
  showConfirm?(
    text: string,
    title: string,
    confirm: string,
    cancel: string,
    onConfirm: () => void,
    onCancel?: () => void,
  ): void;
  /** Where buttons of the server lead, besides pages. */
  linkTargets: LinkTargets;
  /** The bars and layers that overlays must get on with. */
  overlayNeighbours: OverlayNeighbours;
  /** Figures: what they wear, and their painter. Without them a portrait shows its background and frame. */
  avatars?: Avatars;
  friends?: { isFriend(accountId: number): boolean };
  chats?: Chats;
  pets?: {
    /** A pet has begun to follow somebody, or has stopped: whoever shows it is told. */
    followingChanged(petId: number): void;
  };
  /** Takes in what a level brings. */
  rewards?: {
    addPilu(piluTypeId: number): void;
    addLookBookPages(amount: number): void;
    unlockBadges(unlocked: Pushes['badges.unlocked']): void;
  };
  friendFinder?: {
    /** With `forceNoReminder` it does not ask for a reminder in its turn. */
    open(options?: { forceNoReminder?: boolean }): void;
  };
  /** Asks a player in the restricted state for consent; `lumtId` says why. */
  openConsent?(lumtId: number): void;
  ads?: { onConsentChange(): void };
  /** Shows a film in an element, as large as that is. */
  showClip?(clip: ClipRequest): void;
  /** Address of a picture that the realm's staff has uploaded. */
  getAdminAssetUrl?(assetId: number): string;
  /** Makes the hashtags in texts clickable, once for the whole document. */
  hashtagify?(body: HTMLElement): void;
}

type Initialise = (onSuccess: () => void, onError: (text?: string) => void) => void;

export interface Initialised {
  /** Builds the class's single instance and answers exactly once. */
  init: Initialise;
}

/** A class to start, and its name for messages. */
export type BootSystem = [system: Initialised, name: string];

export interface PageStart {
  /** Background class of the content root; `$GENDER$` in it becomes GIRL or BOY. */
  background?: string;
  start(): void;
}

export interface LinkTargets {
  /** The chat with one player: a screen on phones, an overlay elsewhere. */
  openOneToOne?(account: Account): void;
  openWallPost?(postId: number | string): void;
  /** The store, at a section, and with `openInfo` with that section's information. */
  openStore?(section: number | undefined, openInfo: boolean): void;
  showLevelReward?(levelRewardId: number): void;
  openNameChange?(): void;
}

/** The counters of points, diamonds and sapphires. They start with the totals of the session record. */
export interface Topbar extends Initialised {
  isInitialised(): boolean;
  get(): {
    // Phones: the row of counters that rolls down
    setKeepFloatingTopBarOpen(keep: boolean): void;
    floatingTopbarIsOpen(): boolean;
    /**
     * Calls back once the row is down, but not when it was down before. Diamonds wait for this call: it must come even
     * if the row is rolled up again meanwhile, or if the end of its transition is never reported.
     */
    openFloatingTopbar(onOpen?: () => void): unknown;

    // Gains fly from a point of the content area, where one is given, for `duration` seconds
    clientDataAddPoints(points: number, x?: number, y?: number, duration?: number): void;
    clientDataAddDiamonds(diamonds: number, x?: number, y?: number, duration?: number): void;
    clientDataAddSapphires(sapphires: number, x?: number, y?: number, duration?: number): void;
    clientDataAddAniventSeparatedCurrency(
      diamonds: number,
      x: number,
      y: number,
      batches: number,
      duration?: number,
    ): void;
    /**
     * The counter blinks, then `onDone` follows. Of an amount larger than what the counter shows nothing is seen,
     * and `onDone` does not follow; the counter still ends at the session record's total.
     */
    clientDataSubtractDiamonds(diamonds: number, error: boolean, onDone?: () => void): void;
    clientDataSubtractSapphires(sapphires: number, error: boolean, onDone?: () => void): void;

    // Points and levels
    /** Tells the counter the total before a gain. */
    sanityCheckTargetPoints(totalPoints: number): void;
    adjustPoints(pointsIntoLevel: number): void;
    /** Runs the callback when no points fly or count any more. */
    _addOnEndPointsUpdatingCallback(callback: () => void): void;
    onLevelUp(level: Level): void;

    // Layers
    hideUnderDim(): void;
    showUnderDim(): void;
    showOverDim(): void;
    /** The element with both currencies, which a celebration may borrow. */
    getCurrencyElement(): Elements;
    setCurrencyElement(): void;
  };
}

export interface Chats {
  /** Hears who has written, in chats of two and in groups, from when chats are there. */
  addMessageListener(listener: (senderAccountId: number) => void): void;
  isChatOverlayOpen(): boolean;
  /** Account or group of the open chat. */
  getCurrentRecepientId(): number | null;
  closeCurrentChatOverlay(): void;
}

/** What a figure is: it never changes, a new look is a new one. */
export interface Avatar {
  getPoseId(): number;
  getItemIds(): readonly number[];
  getAvatarPet(): AvatarPet | null;
  /** Some accounts show a picture in place of a figure. */
  getAvatarCustom(): { isSquareMugshot(): boolean; getMugshotAsset(): string | null } | null;
  getAvatarJson(): string;
  equals(other: Avatar): boolean;
}

/** The pet that walks beside a figure. */
export interface AvatarPet {
  getPetId(): number | null;
  /** Nothing for a kind that this client does not know. */
  getPetType(): { getPetCategory(): number } | null;
}

/** Size and crop of a painted figure. */
export interface AvatarPaintTarget {
  /** Where a pet walks along, a tap on it opens that pet. */
  insertOptionalPetClickBox(account: Account, element: Elements): void;
}

/** How a figure is painted: its face, its pose, and more. */
export type PaintParams = Record<string, unknown>;

export interface Avatars {
  parseJson(text: string, suppressErrorAlert: boolean): Avatar;
  createAvatar(gender: AvatarGender, poseId: number, itemIds: readonly number[], pet: AvatarPet | null): Avatar;
  createPet(petTypeId: number, petPoints: number, petId: number): AvatarPet;
  targets: Record<
    | 'ACCOUNT_THUMBNAIL'
    | 'IMG672x784'
    | 'IMG456x532'
    | 'IMG800x932'
    | 'DRESSUP_ITEM_LEVEL_REWARD'
    | 'DRESSUP_ITEM_LEVEL_REWARD_W320',
    AvatarPaintTarget
  >;
  /** Answers with the picture's address, later. */
  paintAvatar(
    target: AvatarPaintTarget,
    avatar: Avatar,
    onSuccess: (address: string) => void,
    params?: PaintParams,
  ): void;
  /** One piece of clothing, worn by somebody of the player's own gender. */
  paintItem(target: AvatarPaintTarget, itemId: number, onSuccess: (address: string) => void): void;
  createCanvas(target: AvatarPaintTarget, canvas: Elements): AvatarCanvas;
  /** Makes a face live: calls back whenever it is to be painted anew. */
  createFaceAnimator(avatar: Avatar, onChange: (face: PaintParams) => void): { start(): void; stop(): void };
}

/** Paints one figure into one canvas, as often as needed. */
export interface AvatarCanvas {
  setAvatar(avatar: Avatar): void;
  paint(params?: PaintParams): void;
}

export interface ClipRequest {
  youtubeId: string;
  element: Elements;
  width: number;
  height: number;
  /** Without a tap: the player comes, and the film starts in it. */
  loadsAtOnce: boolean;
  playsAtOnce: boolean;
}

/** The first screen, which also shows how start-up and login go on. */
export interface LandingPage {
  initLandingPage(onLoaded: () => void, onError: () => void): void;
  get(): {
    showHostSelectPage(
      onSelected: (host: HostElement) => void,
      onNetworkError: (reason: number) => void,
      hostList?: HostElement[],
    ): void;
    showPage(): void;
    hidePage(): void;
    showLoadingBar(): void;
    initLoadingBarText(): void;
    resetLoadingScreenBar(): void;
    reverseLoadingScreenBar(): void;
    updateLoadingScreen(percent: number): void;
    updateLoadingScreenError(message: string, title: string, button: string, buttonAction?: string): void;
    showGocode(gocode: string): void;
    initSignupButtons(allowSignup: boolean, allowSignupErrorText?: string, host?: HostElement): void;
    showSignupAndLoginField(): void;
    showSleepingPage(message?: string): void;
  };
}

export const ports = {
  pages: {},
  linkTargets: {},
  overlayNeighbours: {},
  preLoginSystems: () => [],
  postLoginSystems: () => [],
} as unknown as Ports;
