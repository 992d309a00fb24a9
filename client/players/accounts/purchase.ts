import type { Answer, MessageName, Refusal, Request } from '../../../contract/messages.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { ClientContext } from './ClientContext.ts';

/** What is paid. Vouchers pay what new things cost in diamonds, so they are no part of the diamonds here. */
export interface Price {
  diamonds?: number;
  sapphires?: number;
  shopVouchers?: number;
  roomVouchers?: number;
}

export interface Question {
  /** Markup: words of players go in through `filterHTML`. */
  text: string;
  title: TextId;
  yes: TextId;
  no: TextId;
}

/** Something that costs money, from the press to the answer. */
export interface Purchase<Name extends MessageName> {
  price: Price;
  name: Name;
  fields: Request<Name>;
  question?: Question;
  /** The price goes off before the answer, and comes back after a refusal. Otherwise it goes off when all is done. */
  isPaidAtOnce?: boolean;
  /** Said to whoever has too few diamonds, where it isn't the usual. */
  tooFewDiamonds?: TextId;
  /** Where an answer can say no, too. */
  isDone?(answer: Answer<Name>): boolean;
  onSent?(): void;
  onDone?(answer: Answer<Name>): void;
  /** The money is back. True where the refusal has been told. */
  onRefused?(refusal: Refusal<Name>): boolean | void;
  /** The player has said no, or has too little. */
  onCancel?(): void;
}

/** Whether the player has as much; whoever hasn't reads so. */
export function affords({ diamonds = 0, sapphires = 0 }: Price, tooFewDiamonds: TextId = 1113): boolean {
  const clientData = ClientContext.get().getClientData();
  if (diamonds > (clientData?.getCurrency() ?? 0)) showAlert(Lumt.get(tooFewDiamonds));
  else if (sapphires > (clientData?.getSapphires() ?? 0)) showAlert(Lumt.get(2386));
  else return true;
  return false;
}

export function spend({ diamonds, sapphires, shopVouchers, roomVouchers }: Price): void {
  const clientData = ClientContext.get().getClientData();
  if (diamonds) clientData?.subtractDiamonds(diamonds);
  if (sapphires) clientData?.subtractSapphires(sapphires);
  if (shopVouchers) clientData?.subtractShopVoucherCurrency(shopVouchers);
  if (roomVouchers) clientData?.subtractRoomVouchers(roomVouchers);
}

export function giveBack({ diamonds, sapphires, shopVouchers, roomVouchers }: Price): void {
  const clientData = ClientContext.get().getClientData();
  if (diamonds) clientData?.addDiamonds(diamonds);
  if (sapphires) clientData?.addSapphires(sapphires);
  if (shopVouchers) clientData?.addShopVoucherCurrency(shopVouchers);
  if (roomVouchers) clientData?.addRoomItemVoucherCurrency(roomVouchers);
}

/**
 * Buys something: asks where there is a question, takes the price off and sends the request on the global page, as what
 * is paid counts wherever the player goes meanwhile. Whoever calls this sees to it that two presses buy once.
 */
export function purchase<Name extends MessageName>(bought: Purchase<Name>): void {
  const { price, question, tooFewDiamonds } = bought;
  if (!affords(price, tooFewDiamonds)) {
    bought.onCancel?.();
    return;
  }
  const go = () => send(bought);
  if (!question) go();
  else {
    const { text, title, yes, no } = question;
    showConfirm(text, Lumt.get(title), Lumt.get(yes), Lumt.get(no), go, () => bought.onCancel?.());
  }
}

function send<Name extends MessageName>(bought: Purchase<Name>): void {
  const { price, name, fields, isPaidAtOnce = false } = bought;
  if (isPaidAtOnce) spend(price);
  const refuse = (refusal: Refusal<Name>) => {
    if (isPaidAtOnce) giveBack(price);
    return bought.onRefused?.(refusal) ?? false;
  };
  bought.onSent?.();
  pavrin.getGlobalPage().pipeRequest(
    name,
    fields,
    (_handle, answer) => {
      if (bought.isDone?.(answer) === false) {
        refuse(answer as unknown as Refusal<Name>);
        return;
      }
      if (!isPaidAtOnce) spend(price);
      bought.onDone?.(answer);
    },
    (_handle, refusal) => refuse(refusal),
  );
}
