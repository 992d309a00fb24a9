/*
 * Fills a container with a reward: a sentence if it has one, a heading, the things, and a badge
 * for each amount. `PAYOUTS` drives the badges: its keys are the fields read from the reward.
 */
import { $, $new, type Elements } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { paintThing } from '../../../players/market/kinds.ts';
import type { RewardBundle } from '../RewardBundle.ts';

/**
 * The fields of a reward that hold an amount. The `Record` below demands an entry for each, so a
 * new one can't be forgotten there.
 */
type Amount = 'd' | 's' | 'v' | 'r' | 't';

/** The amounts in their order: their class, their icon, and what that says to whoever doesn't see it. */
const PAYOUTS: Record<Amount, [name: string, icon: string, words: TextId]> = {
  d: ['diamonds', 'diamond', 6106],
  s: ['sapphires', 'sapphire', 6107],
  v: ['vouchers', 'ticket', 6700],
  r: ['room_vouchers', 'roomticket', 6701],
  t: ['treats', 'treat', 6702],
};

/** Lists what a reward holds: pictures of the things, then the amounts. */
export function buildComboPackSpecifics(reward: RewardBundle, container: Elements): void {
  const $container = $(container);
  if (reward.ilumt) $container.append($new('p', 'reward-words', Lumt.get(reward.ilumt as TextId)));
  $container.append($new('h3', 'reward-heading', Lumt.get(2121)));
  $container.append(
    $new('div', 'reward-things').append(reward.items.flatMap((thing) => [...$(paintThing(thing, true))])),
  );
  const $currencies = $new('div', 'currencies').appendTo($container);
  // String keys such as these come in the order in which they were written, so diamonds stand
  // first and treats last.
  for (const [key, [name, icon, words]] of Object.entries(PAYOUTS)) {
    const amount = reward[key as Amount];
    // Passes over 0 as well as a missing amount: 20 in `d` and 0 in `s` give one badge, for
    // diamonds.
    if (!amount) continue;
    const $payout = $new('span', `payout ${name}`)
      .append($new('i', `icon icon-${icon}`))
      .appendTo($currencies);
    $payout.append([...$new('span', 'spoken', Lumt.get(words)), ...$new('b', 'number', String(amount))]);
  }
  // `l` only decides whether this badge is there; its value is not shown.
  if (reward.l)
    $new('span', 'payout levelup', Lumt.get(2823)).prepend($new('i', 'icon icon-star')).appendTo($currencies);
}
