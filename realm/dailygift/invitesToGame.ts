/*
 * Gives a player one extra bird game and has Marel write to them about it. The game is booked
 * before the message goes out, and act returns true only when both are done.
 */
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { GUIDES } from '../accounts/guides.ts';
import type { Deed } from '../framework/deeds.ts';
import { text } from '../framework/text.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { isAtHome } from '../one2one/life/marel.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import { eggsOf } from './eggs.ts';

const WEEK = 7 * 86_400;

/** From the second evening on Marel has a free game with the birds for everybody, once a week. */
export const invitesToGame: Deed = {
  after: 100,
  act(turn, person) {
    const { store, now } = turn;
    const isOnLevel = ownedRewards(store, person).includes(LevelRewardId.REWARD_DAILY_GIFT);
    // A player never invited has 0 here and passes, as does one invited exactly a week ago. eggsOf
    // also makes the row that the update below needs.
    if (!isOnLevel || !isAtHome(turn, person) || eggsOf(store, person).invited > now - WEEK) return false;
    store.run('update daily_eggs set games = games + 1, invited = ? where player = ?', now, person);
    const message = { type: ChatMessageType.DAILY_GIFT_ONE_TRY, text: text(5759) };
    sendMessage(turn, { from: GUIDES.marel, to: person, ...message });
    return true;
  },
};
