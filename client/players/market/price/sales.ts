import type { MessageName } from '../../../../contract/messages.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { Sum } from '../buyFromPlayer.ts';
import { PriceDialog, type Sale } from './PriceDialog.ts';

type Sells = Extract<MessageName, `${string}item.sell`>;
type TakesBack = Extract<MessageName, `${string}item.cancelsale`>;

/** What the server has not answered yet. Whoever has closed the dialog meanwhile can't offer it a second time. */
const underWay = new Set<string>();

/** Asks an owner for which price others can have something. `onSold` follows when the server has agreed. */
export function offerToPlayers(
  name: Sells,
  uiid: number,
  look: Omit<Sale, 'sell'>,
  onSold: (price: Sum) => void,
): void {
  const offer = `${name} ${uiid}`;
  if (underWay.has(offer)) return;
  const sell: Sale['sell'] = (price, onAnswer) => {
    underWay.add(offer);
    const end = (isSold: boolean) => {
      underWay.delete(offer);
      onAnswer(isSold);
    };
    pavrin.getGlobalPage().pipeRequest(
      name,
      { uiid, d: price.diamonds, s: price.sapphires },
      () => {
        end(true);
        onSold(price);
      },
      (_handle, refusal) => {
        end(false);
        tellRefusal(refusal);
      },
    );
  };
  new PriceDialog({ ...look, sell });
}

/** Takes something off the market, if its owner says yes. */
export function askToStopSelling(name: TakesBack, uiid: number, onStopped: () => void): void {
  const stop = () => {
    if (EventUtil.clickSpam()) return;
    pavrin.getGlobalPage().pipeRequest(
      name,
      { uiid },
      () => onStopped(),
      (_handle, refusal) => tellRefusal(refusal),
    );
  };
  showConfirm(Lumt.get(3375), Lumt.get(2883), Lumt.get(1073), Lumt.get(1074), stop);
}
