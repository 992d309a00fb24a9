/*
 * Gives one account two presents, one opened long ago and one still wrapped, and a few words of
 * thanks for the first. Each piece of clothing is kept before its message, as the message carries
 * the uiid by which unwrap finds the piece later.
 */
import { ChatMessageState, ChatMessageType } from '../../contract/codes/chat.ts';
import { designs, fits } from '../items/catalogue.ts';
import { keepClothing } from '../items/clothes.ts';
import { keepMessage } from '../one2one/messages.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import type { Store } from '../store.ts';

const { TEXT, GIFT } = ChatMessageType;
const { UNSEEN, READ } = ChatMessageState;
const DAY = 86_400;

/** Visitors play Teal Fox first: she has got a hat, which she has worn since, and today a parcel that nobody has opened. */
export function writeFirstGifts(store: Store, now: number): void {
  const find = (name: string) => store.row<AccountRow>('select * from accounts where name = ?', name);
  const [fox, hat, fish] = ['Teal Fox', 'Sunday Hat', 'Paper Fish'].map(find);
  if (!fox || !hat || !fish) return; // a world with other people in it
  const give = (from: AccountRow, design: string, daysAgo: number, isUsed: boolean) => {
    // The first colour that fits; an unknown design, or one without a fitting colour, gives 0.
    const aiid = designs[design]?.find((one) => fits(one, fox.gender)) ?? 0;
    // In seconds: 0.16 days are 13824, less than the half day for which bringsGift holds back,
    // while 8.5 days lie outside the week that it counts.
    const sent = now - Math.round(daysAgo * DAY);
    const uiid = keepClothing(store, fox.id, aiid, sent, isUsed ? sent : 0, true);
    const message = { from: from.id, to: fox.id, type: GIFT, contentId: aiid, contentId2: uiid, isUsed };
    keepMessage(store, sent, message, isUsed ? READ : UNSEEN);
  };
  const say = (from: AccountRow, to: AccountRow, text: string, daysAgo: number) =>
    keepMessage(store, now - Math.round(daysAgo * DAY), { from: from.id, to: to.id, type: TEXT, text }, READ);

  give(hat, 'sunHat', 8.5, true);
  say(fox, hat, 'Thank you! Now it is Sunday on my head, too 🎩', 8.4);
  say(hat, fox, 'Every day!', 8.38);
  give(fish, 'foxJumper', 0.16, false);
}
