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

/** What differs between things; `request` is asked again where a fee is added. */
export interface PlayersOffer<Name extends MessageName> extends Pick<Purchase<Name>, 'name' | 'question' | 'onDone'> {
  price: Sum;
  request(price: Sum, paysFee: boolean): Purchase<Name>['fields'];
  /** However it ends, also when the player has said no. */
  onEnd: () => void;
}

/** Buys something that another player sells. Whoever has bought a lot lately is asked whether they pay more, or wait. */
export function buyFromPlayer<Name extends MessageName>(offer: PlayersOffer<Name>): void {
  const { name, question, price, onDone, onEnd } = offer;
  const send = (sum: Sum, paysFee: boolean, asked?: Purchase<Name>['question']) =>
    purchase<Name>({
      price: sum,
      name,
      fields: offer.request(sum, paysFee),
      ...(asked && { question: asked }),
      onDone(answer) {
        onEnd();
        onDone?.(answer);
      },
      onRefused(refusal: Refusal<Name> & TradeRefusal) {
        const { feeDiamonds, feeSapphires, uiid, msg } = refusal;
        if (!paysFee && (feeDiamonds !== undefined || feeSapphires !== undefined)) {
          const withFee = { diamonds: feeDiamonds ?? 0, sapphires: feeSapphires ?? 0 };
          askForFee(sum, withFee, refusal.timeleft ?? '', () => send(withFee, true), onEnd);
          return;
        }
        onEnd();
        if (uiid !== undefined && msg !== undefined) handleError(Lumt.get(msg as TextId));
        else tellRefusal(refusal);
      },
      onCancel: onEnd,
    });
  send(price, false, question);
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
