import type { Ignored } from './message.ts';

export interface MediaMessages {
  'media.video.view': { request: { id: number }; answer: { c: number } };
  'media.video.like': { request: { id: number; like: boolean }; answer: Ignored };
}
