/*
 * Shows an overlay that leads to the friend finder, or opens the friend finder directly when the
 * realm has interests active. The start button opens it and closes the overlay; the optional link
 * tells the server not to remind again and closes the overlay too.
 */
import type { Flag } from '../../../contract/accounts.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { friendFinder } from '../../screens/friendfinder/slot.ts';

/**
 * Does nothing while the slot is empty.
 */
const openFriendFinder = (): void => friendFinder.current?.open({ forceNoReminder: true });

/** Reminds the player to say where they go to school, so that friends find them. With `s` they may say never again. */
export function showFriendFinderReminder({ s: mayDecline }: { s?: Flag } = {}): void {
  if (RealmUtil.get().getInterestsActive()) {
    openFriendFinder();
    return;
  }
  const start = $new('button', 'button button-main skyButton', Lumt.get(3118, 'Get started'));
  const gems = $new('div', 'friendfinder-reminder-gems')
    .append($new('i', 'adKivoOverlay-reward sapphire'))
    .append($new('i', 'adKivoOverlay-reward sapphire'));
  const content = $new('div', 'friendfinder-reminder')
    .append($new('h2', 'largeText', Lumt.get(1450)))
    .append($new('div', 'already-friends'))
    .append($new('h3', 'mediumText boldText', Lumt.get(3116, 'Make sure your friends can find you')))
    .append($new('p', 'mediumText', Lumt.get(3117)))
    .append(gems)
    .append(start);
  const overlay = new FixedSizeOverlay(content);
  start.on('click', () => {
    openFriendFinder();
    // Closes just the reminder and leaves the friend finder, opened a line before, alone.
    overlay.closeOnlyThis();
  });
  // Without `s`, the start button is the last thing in the content and no refusal is offered.
  if (mayDecline) {
    const decline = $new('button', 'disclaimer link smallText', Lumt.get(3119, "Don't show this anymore"));
    decline.on('click', () => {
      pavrin.getPage().pipeRequest('friendfinder.reminder.dontshow', {});
      overlay.closeOnlyThis();
    });
    content.append(decline);
  }
  overlay.open();
}
