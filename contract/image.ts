import type { Nothing } from './message.ts';

/** What comes before an upload. */
export const UploadQuiz = {
  NONE: 0,
  ONE_BY_ONE: 1,
  ALL_AT_ONCE: 2,
} as const;
export type UploadQuiz = (typeof UploadQuiz)[keyof typeof UploadQuiz];

export interface ImageMessages {
  /** Asked before a picture goes up. */
  'image.get.overlay': { request: Nothing; answer: { overlay: UploadQuiz } };
}

export interface ImagePushes {
  /** The film that somebody has sent is ready, or has turned out to be none. */
  'video.processing.complete': { error?: string };
}
