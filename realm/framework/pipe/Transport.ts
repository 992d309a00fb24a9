/** A way to a client. The pipe does not know which one is in use. */
export interface Transport {
  /** Whether what is sent arrives in that order, or not at all. */
  readonly inOrder: boolean;
  /** Sends packets, each as JSON text. */
  send(packets: string[]): void;
  /** How long the client has not been heard of, in ms. */
  silence(): number;
  /** Breaks off without a word. */
  cut(): void;
  close(code?: number, reason?: string): void;
}
