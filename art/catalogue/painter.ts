// Draws sheets for the realm, in a process of its own: a drawing can take a whole process down.
import { drawSheet } from './drawSheet.ts';

/** What the realm sends, and gets back once the sheet is there or could not be drawn. */
export interface SheetOrder {
  id: number;
  record: string;
}
export interface SheetDone {
  id: number;
  error?: string;
}

const REST_AFTER = 60_000;

const rest = setTimeout(() => process.exit(), REST_AFTER);
process.on('disconnect', () => process.exit());
const report = (done: SheetDone): void => void process.send?.(done);

process.on('message', ({ id, record }: SheetOrder) => {
  rest.refresh();
  drawSheet(id, record).then(
    () => report({ id }),
    (error: unknown) => report({ id, error: String(error) }),
  );
});
