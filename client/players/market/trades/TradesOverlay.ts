/*
 * Opens a dialog with a tab for each traded kind and asks the server for what one account sells of
 * the kind shown. The answer becomes rows, kept by the number of their thing, so that a pushed
 * message can remove a row when its thing is sold or taken back. Other players' rows get a button
 * to buy, the player's own one to take back. `#shown` links it all: answers and messages count
 * only for the tab it names, and closing the dialog empties it.
 */
import { type KnownType, type Offered, ThingType, type Trades } from '../../../../contract/market.ts';
import type { Pushes } from '../../../../contract/messages.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { formatTimeUntil } from '../../../framework/util/timeTexts.ts';
import { ClientContext } from '../../accounts/ClientContext.ts';
import { LevelRewardController } from '../../levels/LevelRewardController.ts';
import { tradedKinds } from '../kinds.ts';

const getTradesTemplate$ = template('.trades-overlay');
const getOfferTemplate$ = template('.trades-offer');

type Traded = ReturnType<typeof tradedKinds>[number];
type MarketNews = Pushes['shop.push.item'];

/** The thing that was sold or taken back, if it is one of this kind. */
function whatIsGone(news: MarketNews, type: KnownType): number | undefined {
  // Each kind has its own action and its own field for the number. The kind is checked too, since
  // a fenby 3 and clothes 3 are different things.
  const { CLOTHES, FURNITURE, FENBY } = ThingType;
  if (type === CLOTHES && news.action === 'secondhand.remove') return news.uiid;
  if (type === FURNITURE && news.action === 'secondhand.roomitem.remove') return news.uriid;
  if (type === FENBY && news.action === 'secondhand.fenby.remove') return news.petid;
  return undefined;
}

/** What one player sells, with a tab for each kind of thing. */
export class TradesOverlay {
  readonly #accountId: number;
  readonly #$content = $new('div');
  readonly #tabs: { kind: Traded; $button: ElementSet }[];
  /** By the thing. */
  readonly #rows = new Map<number, ElementSet>();
  /**
   * Undefined until a tab is chosen, and again after closing.
   */
  #shown: Traded | undefined;

  constructor(accountId: number, type: KnownType) {
    this.#accountId = accountId;
    this.#tabs = tradedKinds().map((kind) => ({ kind, $button: this.#makeTab(kind) }));
    const page = pavrin.getGlobalPage();
    const hear = (_handle: string, news: MarketNews) => {
      const thing = this.#shown && whatIsGone(news, this.#shown.type);
      if (thing !== undefined) this.#rows.get(thing)?.remove();
    };
    // The very same function has to be handed to `removePipeListener`, hence the constant `hear`.
    page.addPipeListener('shop.push.item', hear);
    const onClose = () => {
      // An answer that arrives after closing then no longer matches its kind and is dropped.
      this.#shown = undefined;
      page.removePipeListener('shop.push.item', hear);
    };
    new FixedSizeOverlay(this.#$content, { closesOnBack: true, onClose })
      .open()
      .setButtons(...this.#tabs.map(({ $button }) => $button));
    // A kind that is not registered or not traded gives way to the first tab. Without any tab the
    // dialog stays empty.
    const first = this.#tabs.find(({ kind }) => kind.type === type) ?? this.#tabs[0];
    if (first) this.#show(first.kind);
  }

  get #isOwn(): boolean {
    return ClientContext.get().isOwnAccount(this.#accountId);
  }

  #makeTab(kind: Traded): ElementSet {
    const { icon, name } = kind.trades;
    return $new('button', 'tradeOverviewButtons button button-icon button-quiet')
      .attr('aria-label', Lumt.get(name))
      .append($new('i', `icon icon-${icon}`))
      .on('click', () => {
        // The tab that is already shown doesn't ask the server again.
        if (this.#shown !== kind && !EventUtil.clickSpam()) this.#show(kind);
      });
  }

  /** An answer that comes after another tab was chosen is of no use. */
  #show(kind: Traded): void {
    this.#shown = kind;
    for (const { kind: other, $button } of this.#tabs) {
      $button.toggleClass('active button-reward', other === kind).toggleClass('button-quiet', other !== kind);
      $button.attr('aria-pressed', String(other === kind));
    }
    const $wait = $new('span', 'spinner loading').attr('role', 'img').attr('aria-label', Lumt.get(6109));
    // The spinner takes the place of the old list at once, so that rows of another kind can't be
    // pressed under the new tab.
    this.#fill(getTradesTemplate$().append($wait));
    pavrin.getGlobalPage().pipeRequest(
      kind.trades.list,
      { aid: this.#accountId },
      (_handle, trades) => {
        if (this.#shown === kind) this.#fill(this.#makeList(kind, trades));
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  }

  #fill($list: ElementSet): void {
    this.#$content.empty().append($list);
  }

  #makeList(kind: Traded, { n: name, t: offers }: Trades<Offered>): ElementSet {
    const $list = getTradesTemplate$();
    // The name comes from a function because `replace` gives signs such as `$&` a meaning in a
    // plain string; this way they stay as they are.
    part($list, '.title').text(this.#isOwn ? Lumt.get(3471) : Lumt.get(3472).replace('$NAME$', () => name));
    $list.append($new('p', 'trades-empty', Lumt.get(this.#isOwn ? 3474 : 3473))); // seen while no row is below it
    const now = RealmUtil.get().getServerTimeSecs();
    // Both times are in seconds. An offer that ends exactly now is already over, so `secondsLeft`
    // is at least above 0.
    const current = offers.filter(({ toTs }) => toTs > now);
    // Numbers are told apart within one kind only, so rows of the tab before must not stay in the
    // map.
    this.#rows.clear();
    return $list.append(current.flatMap((offer) => [...this.#makeRow(kind, offer, offer.toTs - now)]));
  }

  #makeRow(kind: Traded, offer: Offered, secondsLeft: number): ElementSet {
    const $row = getOfferTemplate$();
    this.#rows.set(offer.uiid, $row);
    part($row, '.trades-picture').append(kind.trades.paintOffer(offer));
    part($row, '.icon').addClass(offer.sapphires ? 'icon-sapphire' : 'icon-diamond');
    // With 0 sapphires and 40 diamonds this shows 40, and the line above gives it the diamond
    // icon.
    part($row, '.number').text(offer.sapphires || offer.diamonds);
    part($row, '.trades-left').text(Lumt.get(2059).replace('$TIMELEFT$', formatTimeUntil(secondsLeft)));
    const $button = part($row, '.button').text(Lumt.get(this.#isOwn ? 1035 : 1054));
    if (this.#isOwn) $button.addClass('button-quiet').on('click', () => askToTakeBack(kind, offer, $row));
    else bindBuyButton($button, kind, offer, $row);
    return $row;
  }
}

function bindBuyButton($button: ElementSet, kind: Traded, offer: Offered, $row: ElementSet): void {
  const { reward } = kind.trades;
  const rewards = LevelRewardController.get();
  // Only marks the button. Whether the reward is still missing is asked again at each click, as it
  // may be won while the dialog is open.
  if (reward && !rewards.hasLevelReward(reward)) rewards.decorateElement($button, reward);
  $button.on('click', () => {
    if ($button.attr('aria-busy') || EventUtil.clickSpam() || (reward && rewards.eatsClick($button, reward))) return;
    // Set before buying starts and taken away in `onEnd`, so a second press can't buy the same
    // thing while the first is under way.
    $button.attr('aria-busy', 'true');
    kind.trades.buy(offer, {
      onBought() {
        // Must come before the row is removed, as a picture that is no longer in the page has no
        // place to fly from.
        kind.fly(part($row, '.trades-picture'));
        AudioClip.AUDIOCLIP_DIAMONDS_SPEND.play();
        $row.remove();
      },
      // Frees the button of a row that is still there, for instance when a fee was declined.
      onEnd: () => $button.attr('aria-busy', null),
    });
  });
}

function askToTakeBack({ trades }: Traded, { uiid }: Offered, $row: ElementSet): void {
  // Runs when the owner has said yes. Row and mark change only once the server agrees; after a
  // refusal the thing stays on offer.
  const stop = () =>
    pavrin.getGlobalPage().pipeRequest(
      trades.takeBack,
      { uiid },
      () => {
        $row.remove();
        trades.setNotForSale(uiid);
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  showConfirm(Lumt.get(3375), Lumt.get(2883), Lumt.get(1073), Lumt.get(1074), stop);
}
