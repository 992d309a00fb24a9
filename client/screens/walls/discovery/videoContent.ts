/** What the content of a tile tells of a film. */
export interface VideoContent {
  /** Of a player's film, or of a clip from outside; none where it can't be played. */
  id?: string;
  isClip: boolean;
  /** Which picture of the film stands for it; 0: none was chosen. */
  thumbnail: number;
  title: string;
}

/** Keys of players' films are longer than the ids of clips. */
const KEY_LENGTH = 13;

/** Reads "key;thumbnail;title" of a film, "id;title" of a clip, or ";;title" of what can't be played. */
export function videoContent(content: string): VideoContent {
  if (content.startsWith(';;')) return { isClip: false, thumbnail: 0, title: content.slice(2) };
  const end = content.indexOf(';');
  if (end < 1) return { id: content, isClip: true, thumbnail: 0, title: '' };
  const [id, rest] = [content.slice(0, end), content.slice(end + 1)];
  if (end < KEY_LENGTH) return { id, isClip: true, thumbnail: 0, title: rest };
  const [thumbnail = '', ...title] = rest.split(';');
  return { id, isClip: false, thumbnail: Number.parseInt(thumbnail, 10) || 0, title: title.join(';') };
}
