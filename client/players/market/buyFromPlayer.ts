import type { MessageName, Refusal } from '../../../contract/messages.ts';
import type { TradeRefusal } from '../../../contract/market.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { filterHTML } from '../../framework/dom/safeText.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { type Purchase, purchase } from '../accounts/purchase.ts';

export interface Sum {
  diamonds: number;
  sapphires: number;
}

/** What differs between things. */
export interface PlayersOffer<Name extends MessageName> extends Pick<
  Purchase<Name>,
  'name' | 'question' | 'onDone' | 'isPaidAtOnce'
> {
  price: Sum;
  /** So many of the diamonds are paid with vouchers for clothes, unless a fee is added. */
  shopVouchers?: number;
  /** Asked again where a fee is added. */
  request(price: Sum, paysFee: boolean): Purchase<Name>['fields'];
  /** The money is back, and nothing was bought. A fee may still be offered. */
  onRefused?: (refusal: TradeRefusal) => void;
  /** However it ends, also when the player has said no. */
  onEnd: () => void;
}

/** Buys something that another player sells. Whoever has bought a lot lately is asked whether they pay more, or wait. */
export function buyFromPlayer<Name extends MessageName>(offer: PlayersOffer<Name>): void {
  const { name, question, price, shopVouchers = 0, isPaidAtOnce = false, onDone, onEnd } = offer;
  const send = (sum: Sum, vouchers: number, paysFee: boolean) =>
    purchase<Name>({
      price: { ...sum, diamonds: sum.diamonds - vouchers, shopVouchers: vouchers },
      name,
      fields: offer.request(sum, paysFee),
      isPaidAtOnce,
      ...(question && !paysFee && { question }),
      onDone(answer) {
        onEnd();
        onDone?.(answer);
      },
      onRefused(refusal: Refusal<Name> & TradeRefusal) {
        offer.onRefused?.(refusal);
        const { feeDiamonds = 0, feeSapphires = 0, timeleft, uiid, msg } = refusal;
        if (!paysFee && feeDiamonds + feeSapphires > 0 && timeleft) {
          const withFee = { diamonds: feeDiamonds, sapphires: feeSapphires };
          askForFee(sum, withFee, timeleft, () => send(withFee, 0, true), onEnd);
          return;
        }
        onEnd();
        if (uiid !== undefined && msg !== undefined) handleError(Lumt.get(msg as TextId));
        else tellRefusal(refusal);
      },
      onCancel: onEnd,
    });
  send(price, shopVouchers, false);
}

function askForFee(price: Sum, withFee: Sum, wait: string, onYes: () => void, onNo: () => void): void {
  const values: Record<string, string | number> = {
    $TIME$: filterHTML(wait),
    $DIAMONDS$: withFee.diamonds,
    $SAPPHIRES$: withFee.sapphires,
    $ORIGDIAMONDS$: price.diamonds,
    $ORIGSAPPHIRES$: price.sapphires,
  };
  const words = Lumt.get(3425).replaceAll(/\$[A-Z]+\$/g, (mark) => (mark in values ? `<b>${values[mark]}</b>` : mark));
  showConfirm(words, Lumt.get(1523), Lumt.get(2327), Lumt.get(1035), onYes, onNo);
}
