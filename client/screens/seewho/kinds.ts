import { LikeContentType, SeeWhoContentType as Kind } from '../../../contract/codes/walls.ts';
import type { AccountListMessages } from '../../../contract/walls.ts';
import type { TextId } from '../../framework/texts/TextId.ts';

export interface ListKind {
  title: TextId;
  /** The line below the title. */
  header?: TextId;
  /** In place of the header: what is counted, one of it and any other number. */
  counted?: readonly [one: TextId, many: TextId];
  /** Stands behind the header. */
  icon?: string;
  /** Who fills the list; without a message the opener does. */
  message?: keyof AccountListMessages;
  contentTypeId?: LikeContentType;
  /** Rows are ticked, and a button hands over whom. */
  canChoose?: true;
}

const likes = { title: 3230, counted: [1140, 1141], icon: 'heart', message: 'likes.list.get' } as const;
const group = { title: 1536 } as const;

export const KINDS: Record<Kind, ListKind> = {
  [Kind.POST_LIKES]: { ...likes, contentTypeId: LikeContentType.POST },
  [Kind.COMMENT_LIKES]: { ...likes, contentTypeId: LikeContentType.COMMENT },
  [Kind.POST_SHARES]: { title: 3231, counted: [1142, 1143], icon: 'share', message: 'walls.sharers.get' },
  [Kind.FRIENDS]: { title: 1436, counted: [1151, 1150], icon: 'pals', message: 'friendship.list.get' },
  [Kind.WALL_TAGS]: { title: 3232, counted: [2395, 2396], icon: 'tag', message: 'walls.tagged.accounts' },
  [Kind.POLL_OPTION_VOTES]: { title: 3233, counted: [2585, 2586], icon: 'poll', message: 'voters.list.get' },
  [Kind.GROUP_CHAT_ADD]: { ...group, header: 1677, canChoose: true },
  [Kind.GROUP_CHAT_REMOVE]: { ...group, header: 1666, canChoose: true },
  [Kind.GROUP_CHAT_VIEW]: { ...group, header: 1667 },
  [Kind.TAG_ACCOUNT]: { title: 3234, header: 2410, icon: 'tag', message: 'walls.tag.accounts', canChoose: true },
  [Kind.ROOM_CHAT]: { title: 3235, icon: 'chat' },
};
