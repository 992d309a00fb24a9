import type { Account } from '../../players/accounts/Account.ts';
import type { Elements, ElementSet } from '../../framework/dom/ElementSet.ts';
import type { Profile } from './Profile.ts';
import type {
  BubblePlace,
  SpeechbubbleOverlayController,
} from '../../framework/overlays/SpeechbubbleOverlayController.ts';

/** A profile as it stands on the page, for its parts: what they show, and whom they tell. */
export interface ProfileView {
  readonly $header: ElementSet;
  /** What the whole wall stands on. */
  readonly $cloth: ElementSet;
  readonly account: Account;
  readonly profile: Profile;
  readonly isOwn: boolean;
  /** Somebody else's profile, which the player may tidy up. */
  readonly isModerated: boolean;
  /** Sends what has changed. */
  save(): void;
  /** Loads everything anew. */
  refresh(): void;
  /** One bubble at a time: nothing happens while another one is open. */
  openBubble($anchor: ElementSet, place: BubblePlace, fill: (bubble: SpeechbubbleOverlayController) => Elements): void;
  closeBubble(): void;
  /** Runs when the profile is loaded anew, and when the page is left. */
  onClose(action: () => void): void;
}
