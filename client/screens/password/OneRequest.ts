import type { Answer, MessageName, Refusal, Request } from '../../../contract/messages.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';

/** Asks the server, and nothing more until it has answered: a second press is ignored. */
export class OneRequest {
  readonly #button: () => ElementSet;
  #underWay: object | undefined;

  /** The button shows that somebody is waiting. */
  constructor(button: () => ElementSet) {
    this.#button = button;
  }

  ask<Name extends MessageName>(
    name: Name,
    fields: Request<Name>,
    onAnswer: (answer: Answer<Name>) => void,
    onRefusal: (refusal: Refusal<Name>) => void = () => undefined,
  ): void {
    if (this.#underWay) return;
    const request = {};
    this.#underWay = request;
    this.#button().attr('aria-busy', 'true');
    const end = () => {
      const isWanted = this.#underWay === request;
      if (isWanted) this.giveUp();
      return isWanted;
    };
    pavrin.getGlobalPage().pipeRequest(
      name,
      fields,
      (_handle, answer) => {
        if (end()) onAnswer(answer as Answer<Name>);
      },
      (_handle, refusal) => {
        if (end()) onRefusal(refusal);
      },
    );
  }

  /** Somebody has gone on without waiting: the answer changes nothing any more. */
  giveUp(): void {
    this.#button().attr('aria-busy', null);
    this.#underWay = undefined;
  }
}
