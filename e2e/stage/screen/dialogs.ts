/*
 * Collects dialogs of two kinds, the spoken ones of SpecialCharOverlay and the plain ones of
 * SimpleTextOverlay, and hands them to openInTurn. They differ in speaker, in length of text and
 * in having no, one or two buttons. Each is wrapped in a function, so nothing opens while the list
 * is being built. The account.get answer has to be in place before that, as the spoken dialogs are
 * given only an account id.
 */
import { SimpleTextOverlay } from '../../../client/framework/dialogs/SimpleTextOverlay.ts';
import { SpecialCharOverlay } from '../../../client/players/guides/SpecialCharOverlay.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import { AccountType } from '../../../contract/codes/accounts.ts';
import { GUIDES } from '../../../realm/accounts/guides.ts';
import { openInTurn } from './openInTurn.ts';
import { outfits, setStage } from './standIns.ts';

const SHOP = 60;
const HELLO = `<b>Hi, I'm Marel!</b><br>This is your own wall. Write something, show a picture, and your friends can see it here.`;
const RULES = `Tesku is a friendly place. These few rules keep it that way:<br><b>Be kind.</b> Write to others as you want them
  to write to you.<br><b>Keep secrets.</b> Your password, address and school are yours alone.<br><b>Tell us.</b> If
  something feels wrong, press the flag. We look at it the same day.<br><br>Every picture is looked at before others see it.<br>`;

await setStage({
  'account.get': ({ accountIds }: { accountIds: number[] }) => {
    // The three accounts known here. The answer keeps only those asked for, so a request for SHOP
    // and an unknown id returns one record and no error.
    const accounts = [
      accountRecord(GUIDES.marel, { avatar: outfits.marel, type: AccountType.FRIEND_MAREL_CHARACTER }),
      accountRecord(GUIDES.toben, { avatar: outfits.toben, type: AccountType.FRIEND_TOBEN_CHARACTER, gender: 2 }),
      accountRecord(SHOP, { avatar: outfits.girls[3] ?? '', type: AccountType.COMMERCIAL }),
    ];
    return { accounts: accounts.filter(({ accountId }) => accountIds.includes(accountId)) };
  },
});

/**
 * A press does nothing of its own here, so whatever is seen after one is the doing of the dialog.
 */
const button = (label: string) => ({ label, onClick: () => undefined });
const showMe = button('Show me');
const notNow = button('Not now');
const keep = button('I will keep them');

const dialogs: Record<string, () => void> = {
  girl: () => SpecialCharOverlay.openOverlay(GUIDES.marel, HELLO, { right: showMe, left: notNow }),
  boy: () => SpecialCharOverlay.openOverlay(GUIDES.toben, 'Look, a kite!', { right: showMe }),
  // The buttons are left out altogether, which shows the dialog as it looks without an answer to
  // give.
  commercial: () => SpecialCharOverlay.openOverlay(SHOP, 'The new hats are here.<br>Come and try one on!'),
  // The rules twice over make a long speech, which shows how the dialog copes with much text above
  // two buttons.
  talkative: () => SpecialCharOverlay.openOverlay(GUIDES.marel, RULES.repeat(2), { right: keep, left: notNow }),
  // The same words and buttons as girl but account id 0, so the two can be compared to see what
  // the speaker adds.
  nobody: () => SpecialCharOverlay.openOverlay(0, HELLO, { right: showMe, left: notNow }),
  rules: () =>
    SimpleTextOverlay.openOverlay({ header: 'The rules of Tesku', body: RULES.repeat(3), right: keep, left: notNow }),
  saved: () =>
    SimpleTextOverlay.openOverlay({
      header: 'Picture saved',
      body: 'Your picture is in your album. It will show on your wall when we have looked at it.<br><br>That takes about ten minutes.',
      right: button('OK'),
    }),
  // The only dialog here that passes disableNormalClose, and it offers both a yes and a no as the
  // ways out.
  question: () =>
    SimpleTextOverlay.openOverlay({
      header: 'Sure?',
      body: 'Really?',
      right: button('Yes'),
      left: button('No'),
      disableNormalClose: true,
    }),
  // Only the body is given: neither header nor button, the smallest set of options in this list.
  wordless: () => SimpleTextOverlay.openOverlay({ body: 'Only this' }),
};

openInTurn(dialogs);
