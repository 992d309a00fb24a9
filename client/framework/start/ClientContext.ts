import type { ClientData } from '../accounts/ClientData.ts';

/** Who is logged in, and which game server the client talks to. */
export class ClientContext {
  static #instance: ClientContext | undefined;

  #clientData: ClientData | undefined;
  #serverHostName = window.location.host;

  static get(): ClientContext {
    ClientContext.#instance ??= new ClientContext();
    return ClientContext.#instance;
  }

  setClientData(clientData: ClientData): void {
    this.#clientData = clientData;
  }

  /** Nothing while nobody is logged in. */
  getClientData(): ClientData | undefined {
    return this.#clientData;
  }

  isLoggedIn(): boolean {
    return this.#clientData !== undefined;
  }

  getServerHostName(): string {
    return this.#serverHostName;
  }

  setServerHostName(hostName: string): void {
    this.#serverHostName = hostName;
  }
}
