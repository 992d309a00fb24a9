import { WallPostType } from '../../../contract/codes/walls.ts';
import type { UserVideo } from '../../../contract/media.ts';
import type { MediaFlow } from '../creationflows/MediaFlow.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { ChatMsg } from './ChatMsg.ts';
import type { ChatScreen } from './ChatScreen.ts';
import { OneToOneMediaFlowController } from './OneToOneMediaFlowController.ts';
import { OneToOnePokeFlowController } from './OneToOnePokeFlowController.ts';

/** Where pictures, films and creatures are chosen: a panel beside the chat, or a screen above it. */
export interface ContentPlace {
  /** A picture or film was sent: the place closes. */
  flowFinished(): void;
  /** Something is chosen and can be sent. */
  showSendBtn(isShown: boolean): void;
}

const MESSAGES: Partial<Record<WallPostType, (to: number, flow: MediaFlow) => ChatMsg>> = {
  [WallPostType.IMAGE](to, flow) {
    const message = ChatMsg.createFromImageId(to, flow.getContent() as number);
    message.setRoomId(flow.getRoomId());
    return message;
  },
  [WallPostType.VIDEO]: (to, flow) => ChatMsg.createFromVideo(to, flow.getContent() as UserVideo),
  [WallPostType.LOOK]: (to, flow) => ChatMsg.createFromAvatarString(to, flow.getContent() as string),
};

/** Turns what the player chooses into messages. The choices are built when they are first wanted. */
export class ContentInputController {
  readonly #screen: ChatScreen;
  readonly #place: ContentPlace;
  #media: OneToOneMediaFlowController | undefined;
  #pilus: OneToOnePokeFlowController | undefined;

  constructor(screen: ChatScreen, place: ContentPlace) {
    this.#screen = screen;
    this.#place = place;
  }

  getMediaFlow$(): ElementSet {
    this.#media ??= new OneToOneMediaFlowController(this.#screen.isGroupChat(), this.#screen.getRecepientId(), {
      contentSelected: (isReady) => this.#place.showSendBtn(isReady),
      send: () => this.sendMedia(),
    });
    return this.#media.getHtml$();
  }

  getPokeFlow$(): ElementSet {
    this.#pilus ??= new OneToOnePokeFlowController((tile, price, onSuccess) => {
      const message = ChatMsg.createFromPiluItemData(this.#screen.getRecepientId(), tile, price);
      this.#screen.sendChatMsg(message, onSuccess);
    });
    return this.#pilus.getHtml$();
  }

  sendMedia(): void {
    const flow = this.#media?.getFlow();
    const makeMessage = flow && MESSAGES[flow.getContentType()];
    if (flow && makeMessage) this.#screen.sendChatMsg(makeMessage(this.#screen.getRecepientId(), flow));
    this.#place.flowFinished();
  }

  /** The place is empty again; what was begun there is given up. */
  removeCurrentFlow(): void {
    this.#place.showSendBtn(false);
    this.#media?.reset();
  }

  destroy(): void {
    this.#media?.destroy();
    this.#pilus?.destroy();
  }

  // Friendship

  sendFriendRequest(): void {
    this.#screen.sendChatMsg(ChatMsg.createFromFriendRequest(this.#screen.getRecepientId()));
  }

  breakFriendship(): void {
    const accountId = this.#screen.getRecepientId();
    pavrin.getGlobalPage().pipeRequest(
      'friendship.relation.break',
      { accountId },
      () => this.#screen.setFriendBtn(),
      (_handle, error) => tellRefusal(error),
    );
  }
}
