/*
 * Lets a friend of the player repaint a furnished room and show it on the wall. The deed does the
 * choosing: it gives up with false, before anything is changed, if the player is not at home or no
 * friend fits. Otherwise showNewColours works out the next colours, saves the room, adds a picture
 * of it and publishes a post that is not global and carries both picture and room.
 */
import { readRoomString } from '../../../contract/roomString.ts';
import type { Deed } from '../../framework/deeds.ts';
import type { Turn } from '../../framework/Turn.ts';
import { addPicture } from '../../image/pictures.ts';
import { isAtHome, wasPlayed } from '../../one2one/life/marel.ts';
import { anyOf } from '../../players/chance.ts';
import { friendFor } from '../../players/company.ts';
import { furnish } from '../../rooms/furnished/furnished.ts';
import { FURNISHED } from '../../rooms/furnished/index.ts';
import { photoOfHome } from '../../rooms/furnished/photoOfHome.ts';
import type { RoomName } from '../../rooms/furnished/roomPhoto.ts';
import { saveRoom, savedRoomOf } from '../../rooms/savedRooms.ts';
import { ownThings } from '../../rooms/settleIn.ts';
import { publish } from '../publish.ts';

/** What they write below the picture. */
const WORDS = [
  'New colours! I only wanted to move one lamp, and then it was evening.',
  'I have painted my room, my sleeve and a bit of the cat. The room looks best.',
  'Everything stands where it stood before, but it feels like a holiday.',
  'My old walls have said goodbye. These are the new ones. Come in and say hello.',
  'I could not decide on a colour, so I asked my socks. They were right.',
  'It took a whole Saturday and two sandwiches. What do you think?',
];

/** From the second evening on one of somebody's friends has furnished anew, and shows it. */
export const furnishesAnew: Deed = {
  after: 90,
  act(turn, person) {
    if (!isAtHome(turn, person)) return false;
    const { store } = turn;
    const friend = friendFor(turn, person, (one) => !wasPlayed(store, one) && photoOfHome(store, one) !== undefined);
    if (friend === undefined) return false;
    showNewColours(turn, friend);
    return true;
  },
};

/** The same kind of room in its next colours. */
function showNewColours(turn: Turn, owner: number): void {
  const { store, now } = turn;
  const home = photoOfHome(store, owner);
  if (!home) return;
  // The second word of the photo's name is the kind of room, as in the `room ${name} ${colours}`
  // used for the new picture below.
  const name = home.photo.split(' ')[1] as RoomName;
  const looks = FURNISHED[name].schemes.map((_scheme, colours) => furnish(FURNISHED[name], colours));
  const [paper] = readRoomString(savedRoomOf(store, owner)?.d ?? '').coverings;
  // The first covering tells which colours the room has now. With three schemes, index 2 leads to
  // (2 + 1) % 3 = 0; a covering that fits none gives -1 and so also 0.
  const colours = (looks.findIndex(({ coverings }) => coverings[0] === paper?.[0]) + 1) % looks.length;
  const look = looks[colours];
  if (!look) return;
  saveRoom(turn, owner, ownThings(store, now, owner, look));
  const picture = addPicture(store, { player: owner, made: now }, `room ${name} ${colours}`);
  const said = store
    .rows<{ text: string }>('select text from posts order by id desc limit 100')
    .map(({ text }) => text);
  // Words found among the latest hundred posts are passed over.
  const text = anyOf(WORDS.filter((words) => !said.includes(words))) ?? WORDS[0] ?? '';
  publish(turn, { owner, isGlobal: false, text, picture, room: home.roomId });
}
