import { build } from 'vite';
import { lateFolders } from './lateFolders.ts';

/** Bundles a script that runs by itself in a browser, with what it takes from the client. */
export async function bundle(entry: string, minify = false, define: Record<string, string> = {}): Promise<string> {
  const result = await build({
    configFile: false,
    define,
    logLevel: 'error', // pictures in style sheets, which only the finished client has, would each get a warning
    plugins: [lateFolders()],
    build: {
      write: false,
      minify,
      modulePreload: false,
      rolldownOptions: { input: entry, preserveEntrySignatures: 'strict', output: { codeSplitting: false } },
    },
  });
  const [output] = [result].flat();
  if (!output || !('output' in output)) throw new Error(`Nothing was built from ${entry}`);
  return output.output[0].code;
}
