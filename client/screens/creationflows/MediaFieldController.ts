import { type ContentCreateContext, WallPostType } from '../../../contract/codes/walls.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { captionButtons } from './captions.ts';
import type { ComposerHost } from './ComposerHost.ts';
import { ImageFlowController } from './ImageFlowController.ts';
import { LookFlowController } from './LookFlowController.ts';
import type { MediaContent, MediaFlow, MediaFlowHost, SavedMedia } from './MediaFlow.ts';
import { partHeader } from './partHeader.ts';
import type { RoomPicture } from './roomPictures.ts';
import { VideoFlowController } from './VideoFlowController.ts';

export interface Medium {
  media: MediaContent;
  contentType: WallPostType;
  roomId: number;
}

type Shown = 'choice' | 'loading' | 'medium' | 'error';

/** The part of a composer that adds a picture, a film or a look. */
export class MediaFieldController implements MediaFlowHost {
  readonly #host: ComposerHost;
  readonly #image: ImageFlowController;
  readonly #look: LookFlowController;
  readonly #video: VideoFlowController;
  readonly #$choices = $new('div', 'create-part-choices');
  readonly #$stage = $new('div', 'create-part-stage');
  readonly #$element: ElementSet;
  #shown: Shown = 'choice';
  #flow: MediaFlow | undefined;

  /** `onHide` runs when the part is closed with nothing in it. With a picture that is there already nothing is chosen. */
  constructor(host: ComposerHost, onHide: () => void, painted?: RoomPicture) {
    this.#host = host;
    this.#image = new ImageFlowController(this, { contextClass: 'postCreate', useThumbnail: true, painted });
    this.#look = new LookFlowController(this);
    this.#video = new VideoFlowController(this);
    this.#$choices.append(this.#image.getHtml$());
    if (!painted) this.#$choices.append(this.#look.getHtml$()).append(this.#video.getHtml$());
    captionButtons(this.#$choices);
    const header = partHeader(3298, () => {
      if (this.#shown === 'choice') onHide();
      else this.handleBack();
    });
    this.#$element = $new('div', 'create-part').append(header).append(this.#$choices).append(this.#$stage);
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** Nothing while a picture is still on its way. */
  getMedium(): Medium | undefined {
    const flow = this.#flow;
    if (!flow?.getContent()) return undefined;
    return { media: flow.getContent(), contentType: flow.getContentType(), roomId: flow.getRoomId() };
  }

  /** Something is on its way, and the post waits for it. A look that is still being painted is there already. */
  isBusy(): boolean {
    return this.#shown === 'loading' && !this.#flow?.getContent();
  }

  /** Says in a dialog why no picture came, for who can't see it here. */
  tellError(): void {
    if (this.#shown === 'error') showAlertUsingSimpleTextOverlay(this.#$stage.text());
  }

  /** Sends the picture that was given at the beginning. */
  uploadRoomImage(): void {
    this.#image.uploadRoomImage();
  }

  autoLoad(saved: SavedMedia & { contentType: WallPostType }): void {
    const flows: Partial<Record<WallPostType, MediaFlow>> = {
      [WallPostType.IMAGE]: this.#image,
      [WallPostType.VIDEO]: this.#video,
      [WallPostType.LOOK]: this.#look,
    };
    const flow = flows[saved.contentType];
    if (!flow || !saved.media) return;
    this.#flow = flow;
    flow.autoLoad(saved);
    this.#show('medium', flow.getMediaElement$());
  }

  /** Takes away what was chosen, and shows the choices again. */
  handleBack(): void {
    this.clear();
    this.#host.dataChanged();
  }

  /** The same without telling. */
  clear(): void {
    this.#flow?.reset();
    this.#flow = undefined;
    this.#show('choice');
  }

  getCreateContext(): ContentCreateContext {
    return this.#host.getCreateContext();
  }

  destroy(): void {
    for (const flow of [this.#image, this.#look, this.#video]) flow.destroy();
    this.#$element.remove();
  }

  // What the flows tell

  selectFlow(): void {
    // The choices stay: a picker may be closed without one.
  }

  cancelled(): void {
    if (this.isBusy()) this.handleBack();
  }

  contentSelected(flow: MediaFlow): void {
    this.#flow = flow;
    this.#show('loading', flow.getLoadingElement$());
    this.#host.dataChanged();
  }

  contentReady(flow: MediaFlow): void {
    this.#flow = flow;
    this.#show('medium', flow.getMediaElement$());
    this.#host.dataChanged();
  }

  /** The choices stay beneath, so that another one can be chosen at once. */
  errorOccurred(flow: MediaFlow): void {
    this.#flow = undefined;
    this.#show('error', flow.getErrorElement$());
    this.#host.dataChanged();
  }

  #show(shown: Shown, $content?: ElementSet): void {
    this.#shown = shown;
    this.#$stage.empty();
    if ($content) this.#$stage.append($content);
    this.#$choices.toggleClass('hidden', shown === 'loading' || shown === 'medium');
  }
}
