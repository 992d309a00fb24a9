/** A request without fields. */
export type Nothing = Record<string, never>;

/** An answer that nobody reads. */
export type Ignored = object;

/** One line of the table of messages: what is sent, what comes back, and what a refusal carries besides its text. */
export interface Message {
  request: object;
  answer: object;
  refusal?: object;
}
