import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { giveBack as giveBackPrice } from '../../players/accounts/purchase.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { placeInContent } from '../../framework/util/places.ts';
import { PiluController } from '../pilus/PiluController.ts';
import type { ChatMsg } from './ChatMsg.ts';
import type { ChatScreen } from './ChatScreen.ts';

/**
 * What messages bring, and what is taken for them: it goes into the session record, and flies into the top bar. Each of
 * these counts at once, so that nothing is lost when the chat closes.
 */

/** Seconds in which things fly from the chat. */
const CREATURE_CAME = 2;
const CREATURE_WENT = 1.5;
const CREATURE_WENT_UNSEEN = 5.5;
const PAYOUT = { phone: 3.5, elsewhere: 2.5 };

const CENTRE = 0.5;
const TILE_START = 0.25;

/** `share` of the element's width from its left edge, and as far from its top. */
function startAt(element: Elements, share: number): [x: number, y: number] {
  const { left, top, width, height } = placeInContent(element);
  return [left + width * share, top + Math.min(width, height) * share];
}

const purse = () => ClientContext.get().getClientData();

/** The player has got creatures: they say hello, then their points fly. */
export function takeCreaturePoints(points: number, from: Elements): void {
  if (points <= 0) return;
  const start = startAt(from, CENTRE);
  const [voice] = Object.values(AudioClip.AUDIOCLIP_PILU);
  voice?.load();
  AudioClip.AUDIOCLIP_PILU_COMMON.play(undefined, () => {
    voice?.play();
    purse()?.addPoints(points, ...start, CREATURE_CAME);
  });
}

/** Diamonds or sapphires that came with a message. */
export function takePayout(message: ChatMsg, from: Elements): void {
  const duration = LayoutTarget.w320.isActive() ? PAYOUT.phone : PAYOUT.elsewhere;
  const amount = message.getPayoutCurrency();
  const start = startAt(from, CENTRE);
  if (message.getMsgType() === ChatMessageType.PAYOUT_CURRENCY_SAPPHIRES)
    purse()?.addSapphires(amount, ...start, duration);
  else purse()?.addDiamonds(amount, ...start, duration);
}

/** A creature has arrived: its sender gets points for that, from its tile, or the button where it can't be seen. */
export function takeSendersPoints(message: ChatMsg, screen: ChatScreen | null): void {
  const tile = message.getInitiatingPiluView();
  if (!tile) return;
  const points = tile.getPiluItemData().getPoints();
  if (!screen) {
    purse()?.addPoints(points, undefined, undefined, CREATURE_WENT_UNSEEN);
    return;
  }
  const $from = screen.isPiluWindowOpen() ? tile.getHtml$() : screen.getChatMenuPiluButton$();
  purse()?.addPoints(points, ...startAt($from, TILE_START), CREATURE_WENT);
}

/** A message was refused: what was taken for it comes back, and a creature is free again. */
export function giveBack(message: ChatMsg, lastUsedTimestamp: number | undefined): void {
  const isGift = message.getMsgType() === ChatMessageType.GIFT;
  const sapphires = message.getClientSapphirePrice();
  giveBackPrice(isGift && sapphires > 0 ? { sapphires } : { diamonds: message.getClientDiamondPrice() });
  const tile = message.getInitiatingPiluView();
  if (!tile) return;
  tile.getPiluItemData().notifyOfServerResponse(lastUsedTimestamp || null);
  PiluController.get().updateTopbarWithPilusReady();
}
