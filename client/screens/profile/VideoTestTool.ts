import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import type { FramedHdl } from '../../framework/overlays/FramedOverlay.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';

type Log = (line: string) => void;

/** Something that brings films with ads: a partner, a campaign, an address. */
export interface VideoSource {
  name: string;
  play(log: Log): void;
  checkStatus(log: Log): void;
}

/** For the staff: plays a film of any source that ads may come from, and tells what becomes of it. */
export class VideoTestTool {
  static #instance: VideoTestTool | undefined;

  readonly #finders: (() => VideoSource[])[] = [];
  #sources: VideoSource[] = [];
  #hdl: FramedHdl | null = null;
  #$status: ElementSet | undefined;

  static get(): VideoTestTool {
    VideoTestTool.#instance ??= new VideoTestTool();
    return VideoTestTool.#instance;
  }

  /** Each kind of source is looked for anew whenever the tool opens, and listed in the order in which they were added. */
  addSources(find: () => VideoSource[]): void {
    this.#finders.push(find);
  }

  openVideoTestTool(): void {
    this.#sources = this.#finders.flatMap((find) => find());
    const $tool = this.#build$();
    if (this.#hdl?.isOpen()) this.#hdl.setNewOverlayContent($tool);
    else this.#hdl = new FixedSizeOverlay($tool).open();
  }

  /** Adds a line, while the tool is open. */
  readonly appendStatus: Log = (line) => {
    this.#$status?.append($new('p', '', line));
  };

  #build$(): ElementSet {
    const $select = $new('select', 'field').attr('aria-label', 'select source:');
    for (const [i, { name }] of this.#sources.entries()) $select.append($new('option', '', name).attr('value', i));
    const chosen = () => this.#sources[Number($select.val() || -1)];
    $select.on('change', () => {
      this.#$status?.empty();
      this.appendStatus(`Selected video source ${chosen()?.name ?? ''}`);
    });
    const button = (label: string, firstLine: string, act: (source: VideoSource) => void) =>
      $new('button', 'button button-small', label).on('click', () => {
        if (EventUtil.clickSpam()) return;
        this.appendStatus(firstLine);
        const source = chosen();
        if (source) act(source);
      });
    this.#$status = $new('div', 'videoTest-status smallText').attr('role', 'log');
    return $new('div', 'videoTest')
      .append($new('h2', 'largeText', 'Video test tool'))
      .append($new('p', '', 'select source:'))
      .append($select)
      .append(
        $new('div', 'videoTest-buttons')
          .append(button('Play', 'Trying to play...', (source) => source.play(this.appendStatus)))
          .append(button('Check status', 'checking status...', (source) => source.checkStatus(this.appendStatus))),
      )
      .append($new('hr'))
      .append(this.#$status);
  }
}
