import type texts from '../../../texts/en.json';

type NumberOf<Text> = Text extends `${infer Id extends number}` ? Id : never;

/** The number of a text that exists. A number that the table of texts lacks fails the type check. */
export type TextId = NumberOf<keyof typeof texts>;

/** Ids that come from a server are known only when they arrive; one that stands in the code must exist. */
export type AnyTextId<Id extends number | string> = Id &
  (Id extends string ? unknown : number extends Id ? unknown : TextId);
