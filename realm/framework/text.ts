import texts from '../../texts/en.json' with { type: 'json' };

type NumberOf<Key> = Key extends `${infer Id extends number}` ? Id : never;

/** Ids of the texts; one that the table lacks fails the build. */
export type TextId = NumberOf<keyof typeof texts>;

const table: Record<number, string> = texts;

/** A text in the realm's own language. */
export function text(id: TextId): string {
  return table[id] ?? '';
}
