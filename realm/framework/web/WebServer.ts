import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Realm } from '../Realm.ts';
import { clientOf } from './clientOf.ts';
import { Exchange, HttpError } from './Exchange.ts';
import { isOfThisMachine } from './origins.ts';
import type { StaticFiles } from './StaticFiles.ts';

type Answerer = (exchange: Exchange, realm: Realm) => void | Promise<void>;

/** What the realm answers itself, by path; one that ends in "/" stands for everything below it. */
export type Addresses = Record<string, { get?: Answerer; post?: Answerer }>;

const HIGHEST_PORT = 65_535;

/** Answers over HTTP: the addresses of the features, and else the files of the client. */
export class WebServer {
  readonly http: Server;
  readonly #realm: Realm;
  readonly #addresses: Addresses;
  readonly #files: StaticFiles;

  constructor(realm: Realm, addresses: Addresses, files: StaticFiles) {
    this.#realm = realm;
    this.#addresses = addresses;
    this.#files = files;
    this.http = createServer((request, response) => void this.#serve(request, response));
  }

  /** Listens on this machine only, on the next free port where this one is taken. */
  async listen(port: number): Promise<number> {
    for (let next = port; ; next++) {
      try {
        return await this.#listenOn(next);
      } catch (error) {
        if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE' || next >= HIGHEST_PORT) throw error;
      }
    }
  }

  #listenOn(port: number): Promise<number> {
    return new Promise((resolve, reject) => {
      this.http.once('error', reject);
      this.http.listen(port, '127.0.0.1', () => {
        this.http.off('error', reject);
        resolve((this.http.address() as AddressInfo).port);
      });
    });
  }

  async #serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    try {
      response.setHeader('x-content-type-options', 'nosniff');
      allowNeighbours(request, response);
      await this.#answer(new Exchange(request, response));
    } catch (error) {
      const known = error instanceof HttpError;
      const hasHungUp = error === request.errored;
      if (!known && !hasHungUp) this.#realm.journal.fault(`${request.method} ${withoutSession(request.url)}`, error);
      if (response.headersSent) response.destroy();
      else response.writeHead(known ? error.status : 500).end(known ? error.message : 'This did not work');
    }
  }

  async #answer(exchange: Exchange): Promise<void> {
    const { method, path, request, response } = exchange;
    if (this.#realm.meddler?.shuts(clientOf(this.#realm, request), path))
      throw new HttpError(503, 'Shut by the control door');
    if (method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    const below = Object.keys(this.#addresses).find((address) => address.endsWith('/') && path.startsWith(address));
    const address = Object.hasOwn(this.#addresses, path) ? this.#addresses[path] : this.#addresses[below ?? ''];
    const answerer = method === 'POST' ? address?.post : address?.get;
    if (answerer) {
      await answerer(exchange, this.#realm);
      return;
    }
    if (address || !['GET', 'HEAD'].includes(method)) throw new HttpError(405, `Not by ${method}`);
    if (!(await this.#files.serve(exchange))) throw new HttpError(404, 'There is nothing here');
  }
}

/** Pages of this machine may be served from another port or name and still play here. */
function allowNeighbours({ headers: { origin } }: IncomingMessage, response: ServerResponse): void {
  if (origin === undefined || !isOfThisMachine(origin)) return;
  response.setHeader('access-control-allow-origin', origin);
  response.setHeader('access-control-allow-credentials', 'true');
  response.setHeader('access-control-allow-headers', 'x-pavrin, content-type');
  response.setHeader('access-control-expose-headers', 'x-title, w, h');
}

/** Whoever reads the journal must not be able to play as somebody else. */
const withoutSession = (address = ''): string => address.replace(/(?<=JSESSIONID=)[^&]*/, '…');
