import { ProfileMediaFlowPlacement } from '../../../contract/codes/walls.ts';
import type { ProfileRecord } from '../../../contract/profile.ts';

const { IMAGE_0, IMAGE_3, VIDEO } = ProfileMediaFlowPlacement;

/** Place 0 is the large picture, 1 to 3 are the small ones. */
export type PicturePlace = 0 | 1 | 2 | 3;

export interface ProfileVideo {
  id: number | null | undefined;
  key: string;
  thumb: number | null | undefined;
}

/** In the order in which they are sent. */
const FIELDS = [
  'rid0',
  'rid1',
  'rid2',
  'rid3',
  'content0',
  'content1',
  'content2',
  'content3',
  'text',
  'videoKey',
  'videoId',
  'videoThumb',
] as const;

export function pictureAt(placement: ProfileMediaFlowPlacement): PicturePlace | undefined {
  return placement >= IMAGE_0 && placement <= IMAGE_3 ? ((placement - IMAGE_0) as PicturePlace) : undefined;
}

/** What somebody shows on their profile. It is sent as a whole, once something has changed. */
export class Profile {
  readonly #record: ProfileRecord;
  #isDirty = false;

  static createFromJso({ youtubeId, ...record }: ProfileRecord): Profile {
    const videoKey = record.videoKey || youtubeId;
    return new Profile(videoKey ? { ...record, videoKey } : record);
  }

  private constructor(record: ProfileRecord) {
    this.#record = record;
  }

  /** `roomId` is the room that the picture shows. 0 as the picture empties the place. */
  setImage(place: PicturePlace, imageId: number, roomId?: number): void {
    this.#set({ [`img${place}`]: imageId, [`rid${place}`]: roomId, [`content${place}`]: undefined });
  }

  /** `backgroundId` is an uploaded picture behind the look. */
  setLook(place: PicturePlace, look: string, backgroundId = 0): void {
    this.#set({ [`img${place}`]: backgroundId, [`rid${place}`]: 0, [`content${place}`]: look });
  }

  setVideo(video?: ProfileVideo): void {
    this.#set({ videoId: video?.id, videoKey: video?.key, videoThumb: video?.thumb });
  }

  setText(text: string): void {
    this.#set({ text });
  }

  getText(): string {
    return this.#record.text ?? '';
  }

  /** A look as JSON text, the id of a picture, or 0. */
  getPicture(place: PicturePlace): string | number {
    return this.#record[`content${place}`] || Number(this.#record[`img${place}`] ?? 0);
  }

  getRoomId(place: PicturePlace): number {
    return this.#record[`rid${place}`] ?? 0;
  }

  getVideo(): ProfileVideo | null {
    const { videoId: id, videoKey: key, videoThumb: thumb } = this.#record;
    return key ? { id, key, thumb } : null;
  }

  isEmptyAt(placement: ProfileMediaFlowPlacement): boolean {
    const place = pictureAt(placement);
    if (place !== undefined) return !this.getPicture(place);
    return placement === VIDEO && !this.getVideo();
  }

  /** What the server keeps. A look or a film that is missing here is gone there. */
  getJso(): ProfileRecord {
    const { accountId, img0, img1, img2, img3 } = this.#record;
    const rest = FIELDS.filter((field) => this.#record[field] !== undefined);
    return {
      accountId,
      img0: img0 ?? 0,
      img1: img1 ?? 0,
      img2: img2 ?? 0,
      img3: img3 ?? 0,
      ...Object.fromEntries(rest.map((field) => [field, this.#record[field]])),
    };
  }

  isDirty(): boolean {
    return this.#isDirty;
  }

  setClean(): void {
    this.#isDirty = false;
  }

  #set(fields: Record<string, unknown>): void {
    Object.assign(this.#record, fields);
    this.#isDirty = true;
  }
}
