/*
 * Compares how long a note takes to be answered over a bare WebSocket, over socket.io and over the
 * client's own pipe. Each opener sets up its connection and returns a function that sends the note
 * and calls back on the answer, so the timing code treats all three alike. The function put on
 * window opens them all, times single questions and then bursts, and returns the medians under
 * each line's name.
 */
import { io } from 'socket.io-client';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { installPavrin, pavrin } from '../../client/framework/pavrin.ts';
import { installConsoleSwitch } from '../../client/framework/start/consoleSwitch.ts';
import { runState } from '../../client/framework/start/runState.ts';
import { median } from '../median.ts';

/** What is sent each time; the answer is empty. */
const note = { source: 'bench', referenceId: 1, msg: 'x'.repeat(1000) };

type Ask = (onAnswer: () => void) => void;

async function openPipe(): Promise<Ask> {
  const session = await fetch('/session', { method: 'POST', body: '{}' });
  runState.J_ID = ((await session.json()) as { sid: string }).sid;
  installPavrin(new Pavrin());
  await new Promise<void>((resolve) => pavrin.pipeConnect('', resolve));
  const page = pavrin.getPage();
  // The same callback is given twice, so that the question ends whichever of the two is called and
  // a round does not hang.
  return (onAnswer) => page.pipeRequest('log.debug', note, onAnswer, onAnswer);
}

async function openSocket(port: number): Promise<Ask> {
  const socket = new WebSocket(`ws://127.0.0.1:${port}`);
  // The answers are matched by order alone: the first answer goes to the question that has waited
  // longest. This holds as long as the server answers in the order of asking.
  const waiting: (() => void)[] = [];
  socket.onmessage = ({ data }: MessageEvent<string>) => {
    // The result is dropped, but the parsing counts towards the time.
    JSON.parse(data);
    waiting.shift()?.();
  };
  // Sending on a socket that is still connecting throws, so the function is handed out only after
  // it has opened.
  await new Promise((resolve) => {
    socket.onopen = resolve;
  });
  return (onAnswer) => {
    waiting.push(onAnswer);
    socket.send(JSON.stringify(note));
  };
}

async function openSocketIo(port: number): Promise<Ask> {
  // Leaves out the HTTP polling with which socket.io would otherwise begin.
  const socket = io(`http://127.0.0.1:${port}`, { transports: ['websocket'] });
  await new Promise<void>((resolve) => socket.on('connect', resolve));
  // A function as the last argument asks socket.io for an acknowledgement, and is called when that
  // arrives.
  return (onAnswer) => socket.emit('note', note, onAnswer);
}

/**
 * The names serve twice: to look up the port in what measure is given, and as keys of its result.
 */
const OPEN: Record<string, (port: number) => Promise<Ask>> = {
  'a bare WebSocket': openSocket,
  'socket.io': openSocketIo,
  'our pipe': openPipe,
};

const SINGLES = 1000;
const BURST = 500;
const ROUNDS = 41;

/** Times each line, in ms: one question after the other, and many at once. They take turns, so none has the quieter machine. */
async function measure(ports: Record<string, number>): Promise<Record<string, { single: number; burst: number }>> {
  window._browser_client = true;
  installConsoleSwitch(); // players of the web site have no packets printed
  const lines = await Promise.all(
    Object.entries(OPEN).map(async ([name, open]) => {
      const ask = await open(ports[name] ?? 0);
      const asked = () => new Promise<void>((resolve) => ask(resolve));
      return { name, asked, singles: [] as number[], bursts: [] as number[] };
    }),
  );
  // All single questions come first: what a burst leaves behind would slow down whoever has the next turn.
  for (let round = 0; round < ROUNDS; round++) {
    for (const { asked, singles } of lines) {
      const began = performance.now();
      for (let i = 0; i < SINGLES; i++) await asked();
      // The mean for one question: 1000 of them in 80 ms give 0.08.
      singles.push((performance.now() - began) / SINGLES);
    }
  }
  for (let round = 0; round < ROUNDS; round++) {
    for (const { asked, bursts } of lines) {
      const began = performance.now();
      // All 500 questions are sent before the first answer can be handled; the time is for the
      // whole burst and is not divided.
      await Promise.all(Array.from({ length: BURST }, asked));
      bursts.push(performance.now() - began);
    }
  }
  return Object.fromEntries(
    lines.map(({ name, singles, bursts }) => [name, { single: median(singles), burst: median(bursts) }]),
  );
}

Object.assign(window, { measure });
