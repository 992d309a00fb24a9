/*
 * Gives the client's tests a real socket to talk to: an echo server on a free local port, whose
 * address they get and which the returned function shuts down.
 */
import type { AddressInfo } from 'node:net';
import type { TestProject } from 'vitest/node';
import { WebSocketServer } from 'ws';

declare module 'vitest' {
  interface ProvidedContext {
    socketUrl: string;
  }
}

/** Runs a socket server beside the client's tests; they ask for its address with inject('socketUrl'). */
export default async function start(project: TestProject): Promise<() => Promise<void>> {
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  await new Promise((resolve) => server.once('listening', resolve));
  server.on('connection', (socket) =>
    socket.on('message', (data) => {
      // Messages arrive as buffers; without this flag they would go back as binary frames, not
      // text.
      socket.send(data, { binary: false });
    }),
  );
  project.provide('socketUrl', `ws://127.0.0.1:${(server.address() as AddressInfo).port}`);
  return () =>
    new Promise((resolve) => {
      // The callback of close waits until all clients are gone, so they are cut off first.
      for (const client of server.clients) client.terminate();
      server.close(() => {
        resolve();
      });
    });
}
