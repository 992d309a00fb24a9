/*
 * Offers the ways to choose media for a chat and shows what comes of the chosen one. The flows
 * report back through the host methods: selectFlow makes one current, and content or errors from
 * another are ignored. Whatever is loading, ready or failed takes the place of the choices, and
 * the listener hears whether something can be sent. reset brings the choices back.
 */
import { ContentAreaViewType, ContentCreateContext } from '../../../contract/codes/walls.ts';
import { captionButtons } from '../creationflows/captions.ts';
import { ImageFlowController } from '../creationflows/ImageFlowController.ts';
import { LookFlowController } from '../creationflows/LookFlowController.ts';
import type { MediaFlow, MediaFlowHost } from '../creationflows/MediaFlow.ts';
import { VideoFlowController } from '../creationflows/VideoFlowController.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';

interface Listener {
  /** With a picture or look that can be sent, or without. */
  contentSelected(isReady: boolean): void;
  /** A film goes at once. */
  send(): void;
}

/** Lets the player choose a picture, a look or a film for a chat. */
export class OneToOneMediaFlowController implements MediaFlowHost {
  readonly #isGroup: boolean;
  readonly #recepientId: number;
  readonly #listener: Listener;
  readonly #flows: MediaFlow[];
  readonly #$choices = $new('div', 'chat-media-choices');
  readonly #$stage = $new('div', 'chat-media-stage');
  readonly #$element = $new('div', 'mediaContainer').append(this.#$choices).append(this.#$stage);
  #flow: MediaFlow | undefined;

  constructor(isGroup: boolean, recepientId: number, listener: Listener) {
    this.#isGroup = isGroup;
    this.#recepientId = recepientId;
    this.#listener = listener;
    const image = new ImageFlowController(this, { contextClass: 'one2oneContext' });
    this.#flows = [image, new LookFlowController(this), new VideoFlowController(this)];
    for (const flow of this.#flows) this.#$choices.append(flow.getHtml$());
    captionButtons(this.#$choices);
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** What was chosen last. */
  getFlow(): MediaFlow | undefined {
    return this.#flow;
  }

  /** Shows the choices again. */
  reset(): void {
    const flow = this.#flow;
    // Forgotten before its own reset: a flow that answers with cancelled() then comes back here
    // with nothing left to reset, and the two don't call each other in circles.
    this.#flow = undefined;
    flow?.reset();
    this.#$stage.empty();
    this.#$choices.removeClass('hidden');
    this.#listener.contentSelected(false);
  }

  destroy(): void {
    // Each flow is destroyed, not just the chosen one, since the constructor built them all.
    for (const flow of this.#flows) flow.destroy();
  }

  // What the flows ask and tell

  getCreateContext(): ContentCreateContext {
    return this.#isGroup ? ContentCreateContext.GROUPCHATMESSAGE : ContentCreateContext.CHATMESSAGE;
  }

  getToAccount(): number {
    return this.#recepientId;
  }

  selectFlow(flow: MediaFlow): void {
    this.#flow = flow;
  }

  cancelled(): void {
    this.reset();
  }

  contentSelected(flow: MediaFlow): void {
    if (this.#flow === flow) this.#show(flow.getLoadingElement$());
  }

  contentReady(flow: MediaFlow): void {
    if (this.#flow !== flow) return;
    // A film is sent without a preview: the stage stays as it is, and the listener gets send()
    // instead of contentSelected(true). #flow stays set, so getFlow still returns the film's flow
    // during the call.
    if (flow.kind === ContentAreaViewType.VIDEO_FLOW) {
      this.#listener.send();
      return;
    }
    this.#show(flow.getMediaElement$());
    this.#listener.contentSelected(true);
  }

  errorOccurred(flow: MediaFlow): void {
    if (this.#flow !== flow) return;
    this.#show(flow.getErrorElement$());
    this.#listener.contentSelected(false);
  }

  #show($content: ElementSet): void {
    // The stage holds one thing at a time, and the choices stay hidden until reset.
    this.#$choices.addClass('hidden');
    this.#$stage.empty().append($content);
  }
}
