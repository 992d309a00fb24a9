// Paints pictures for the realm, in a process of its own: a drawing can take a whole process down.
import { keep } from './kept.ts';

/** Modules that paint a picture only when somebody asks for it. Each brings a function `paint`. */
const MODULES = {
  sheet: () => import('./catalogue/drawSheet.ts'),
  furniture: () => import('./furniture/catalogue/paint.ts'),
  pet: () => import('./pets/pictures.ts'),
};

type Painting = {
  [Module in keyof typeof MODULES]: {
    module: Module;
    /** What `paint` is called with. */
    subject: Parameters<Awaited<ReturnType<(typeof MODULES)[Module]>>['paint']>[0];
  };
}[keyof typeof MODULES];

/** What the realm sends. */
export type PictureOrder = Painting & {
  /** Where the picture is kept, for `keptFile`. The name tells what is on it, so it stands for the order, too. */
  file: string;
};

/** What it gets back once the picture is there or could not be painted. */
export interface PictureDone {
  file: string;
  error?: string;
}

const REST_AFTER = 60_000;

const rest = setTimeout(() => process.exit(), REST_AFTER);
process.on('disconnect', () => process.exit());
const report = (done: PictureDone): void => void process.send?.(done);

async function fill({ module, subject, file }: PictureOrder): Promise<void> {
  const { paint } = (await MODULES[module]()) as { paint: (subject: PictureOrder['subject']) => Promise<Buffer> };
  await keep(file, () => paint(subject));
}

process.on('message', (order: PictureOrder) => {
  rest.refresh();
  const { file } = order;
  fill(order).then(
    () => report({ file }),
    (error: unknown) => report({ file, error: String(error) }),
  );
});
