import { ChatMessageType } from '../../contract/codes/chat.ts';
import { NEWBIE_PET } from '../../contract/pets.ts';
import { GUIDES } from '../accounts/guides.ts';
import { tellAll } from '../framework/tellAll.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import { findPet, petRecord, takeIn } from './pets.ts';

const FIRST_NAME = 5647;

/** Pets are open to this player from now on: the first one moves in by itself, and the guide says so. */
export function sendCrumb(turn: Turn, player: number): void {
  const { store } = turn;
  if (store.row('select 1 from pets where owner = ? and kind = ?', player, NEWBIE_PET)) return;
  const pet = findPet(store, takeIn(turn, player, NEWBIE_PET));
  if (pet) tellAll(turn, player, 'pet.received', { pet: petRecord(store, pet) });
  sendMessage(turn, {
    from: GUIDES.marel,
    to: player,
    type: ChatMessageType.PET_CHAT_MESSAGE,
    text: text(5762).replace('$NAME$', text(FIRST_NAME)),
    contentId: NEWBIE_PET,
  });
}
