type OnProduced = (dataUrl: string | false, checkW?: number, checkH?: number) => void;

/** Makes pictures from other pictures, such as grey copies: "!gray?url=/a/b.png" asks the one of that name. */
export interface ImageProducer {
  /** Letters, digits and underscores. */
  name: string;
  /** Answers once, with a PNG as data address and the size that it must have, or with false. */
  produce(relativeUrl: string, onProduced: OnProduced, checkW?: number, checkH?: number): void;
}

export const imageProducers = new Map<string, ImageProducer>();

/** The producer's name in the address of a produced picture; undefined for other pictures. */
export const producerName = (relativeUrl: string): string | undefined => /^!(\w+)/.exec(relativeUrl)?.[1];

const FILE_CHARACTERS: Record<string, string> = { '/': '*', '?': '(', '&': ')', '=': '~' };

/** Where a produced picture is kept on the device. */
export const producedPath = (name: string, relativeUrl: string): string =>
  `/!${name}/${relativeUrl.replaceAll(/[/?&=]/g, (character) => FILE_CHARACTERS[character] ?? '')}`;
