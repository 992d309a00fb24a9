import type { UploadQuiz } from './image.ts';
import type { Ignored, Nothing } from './message.ts';

/** A film that a player has uploaded. */
export interface UserVideo {
  id: number;
  /** Names its file and its pictures; never a number. */
  key: string;
  /** The picture that stands for it. */
  thumb: number;
  /** Account id of whoever has uploaded it. */
  a: number;
  /** Likes and views. */
  l: number;
  v: number;
  /** 0 to 2 and 10: waits for the check; 3 and 4: refused; 5 to 9: accepted. */
  st: number;
  /** Who may see it. 1: the player alone, 2: friends, 3: everyone. */
  pr: number;
  tags: string[];
  /** Number of its pictures. */
  d: number;
}

/** Several films beside each other. */
export interface VideoRow {
  /** Unique in its list. */
  id: number;
  v1?: UserVideo;
  v2?: UserVideo;
  v3?: UserVideo;
}

interface RowsAsked {
  /** Films in a row: 2 or 3. */
  rowSize: number;
  /** Rows that are there already, and rows that are wanted. */
  index: number;
  amount: number;
}

/** Fewer rows than were asked for are the last. */
interface Rows {
  videos: VideoRow[];
}

export interface MediaMessages {
  'media.video.view': { request: { id: number }; answer: { c: number } };
  'media.video.like': { request: { id: number; like: boolean }; answer: Ignored };
  'media.browse.videos': {
    request: RowsAsked & {
      search?: string;
      /** What is searched: tags, or the names of players. */
      stype?: 'tag' | 'tags' | 'user';
      friends?: true;
      onlyshort?: true;
      /** Else the popular ones come first. */
      newest?: true;
    };
    answer: Rows;
  };
  /** Newest first; with those that wait for the check, or were refused. */
  'media.get.own.videos': { request: RowsAsked & { pending?: boolean; blocked?: boolean }; answer: Rows };
  /** Asked before a film is sent: it may go, or a quiz comes first, or the words say why not. */
  'media.before.upload': { request: Nothing; answer: { ok?: true; overlay?: UploadQuiz; msg?: string } };
  'media.video.settings.update': {
    request: { videoid: number; tags: string[]; thumb: number; priv: number };
    answer: Ignored;
  };
  'media.delete.video': { request: { videoid: number }; answer: Ignored };
  /** Moderators let a film be checked again, or hide it. */
  'video.moderate.review': { request: { id: number }; answer: Ignored };
  'video.moderate.quarantine': { request: { id: number }; answer: Ignored };
}
