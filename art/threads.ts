import { availableParallelism } from 'node:os';

/** For a process that draws: each drawing takes a thread, and Node has four of them unless it is told before it starts. */
export const forDrawing: NodeJS.ProcessEnv = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
