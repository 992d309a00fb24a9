/** Stands in for the browser's HTTP requests: the test answers them, in whatever order it likes. */
export class FakeRequests {
  static readonly open: FakeRequests[] = [];

  /** The newest open request to a path. */
  static to(path: string): FakeRequests {
    const request = FakeRequests.open.findLast(({ address }) => address.includes(path));
    if (!request) throw new Error(`The client asks nothing of '${path}'`);
    return request;
  }

  address = '';
  body = '';
  /** What was sent, where it is no text. */
  form: FormData | undefined;
  readonly upload: { onprogress?: (progress: object) => void } = {};
  status = 0;
  statusText = '';
  responseText = '';
  responseURL = '';
  onload: (() => void) | undefined;
  onerror: (() => void) | undefined;
  ontimeout: (() => void) | undefined;

  open(_method: string, address: string): void {
    this.address = address;
  }

  setRequestHeader(): void {
    // The tests look at addresses and bodies only.
  }

  /** The only header that pages look for. */
  title: string | null = null;

  getResponseHeader(): string | null {
    return this.title;
  }

  send(body: string | FormData | null): void {
    if (body instanceof FormData) this.form = body;
    else this.body = body ?? '';
    FakeRequests.open.push(this);
  }

  abort(): void {
    this.#end();
  }

  answer(answer: unknown, status = 200): void {
    this.#end();
    this.status = status;
    this.responseText = typeof answer === 'string' ? answer : JSON.stringify(answer);
    this.onload?.();
  }

  fail(how: 'onerror' | 'ontimeout' = 'onerror'): void {
    this.#end();
    this[how]?.();
  }

  #end(): void {
    FakeRequests.open.splice(FakeRequests.open.indexOf(this), 1);
  }
}
