import { existsSync, readFileSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import path from 'node:path';
import type { Plugin } from 'vite';

const source = path.resolve('client');
const LOOKS = /\.(css|(overlayT|t)emplate\.fjor)$/;
const SCRIPT = /(?<!\.test|\.d)\.ts$/;
const IMPORT = /^(?:import|export) (?!type )(?:[^;'"]+ from )?'(\.[^']+)'/gm;
const IMPORT_LATER = /\bimport\('(\.[^']+)'\)/g;
/** `load: () => import('./page/RoomPage.ts')`, or the same in `late(…)`. */
const LATE = /\b(?:load: |late\(\s*)\(\) => import\('(\.[^']+)'\)/g;

/** All files of the client, by their path below it. */
export const listClient = async (): Promise<string[]> =>
  (await readdir(source, { recursive: true })).map((file) => file.replaceAll('\\', '/')).sort();

/** Layout of a style sheet, such as "w320"; "" for one that counts in all of them. */
export const layoutOf = (sheet: string): string => /_(w320|w768|browser)\.css$/.exec(sheet)?.[1] ?? '';

const folderOf = (file: string): string => path.posix.dirname(file);

function importsOf(file: string, pattern: RegExp): string[] {
  const code = readFileSync(path.join(source, file), 'utf8');
  return [...code.matchAll(pattern)].map(([, address = '']) => path.posix.join(folderOf(file), address));
}

/**
 * Folders of all scripts that every player waits for: `main.ts`, and what it fetches until the first page stands. With
 * each the file that brings it.
 */
function findFirstFolders(): Map<string, string> {
  const files = new Set(['main.ts', ...importsOf('main.ts', IMPORT_LATER)]);
  const folders = new Map([...files].map((file) => [folderOf(file), 'main.ts']));
  for (const file of files) {
    for (const needed of importsOf(file, IMPORT)) {
      files.add(needed);
      if (!folders.has(folderOf(needed))) folders.set(folderOf(needed), file);
    }
  }
  return folders;
}

/** Folders that come late: none of their scripts is one of the first. With each its style sheets and templates. */
export async function findLateFolders(): Promise<Map<string, string[]>> {
  const first = findFirstFolders();
  const files = (await listClient()).filter((file) => !first.has(folderOf(file)));
  const looksOf = (folder: string) => files.filter((file) => folderOf(file) === folder && LOOKS.test(file));
  return new Map(files.filter((file) => SCRIPT.test(file)).map((file) => [folderOf(file), looksOf(folderOf(file))]));
}

/** Tells of each script that was to come late, and comes with the first ones. */
export function earlyComers(): Plugin {
  return {
    name: 'early-comers',
    async buildStart() {
      const first = findFirstFolders();
      const wanted = (await listClient()).filter((file) => SCRIPT.test(file)).flatMap((file) => importsOf(file, LATE));
      for (const file of wanted) {
        const importer = first.get(folderOf(file));
        if (importer && existsSync(path.join(source, file)))
          this.warn(`Every player waits for ${file}, since ${importer} imports from its folder`);
      }
    },
  };
}

/** Lets styles and templates of late folders come in the scripts of these folders: `addLooks` puts them into the page. */
export function lateFolders(): Plugin {
  const prefix = 'looks:';
  let late = new Map<string, string[]>();
  return {
    name: 'late-folders',
    async buildStart() {
      late = await findLateFolders();
    },
    resolveId: (id) => (id.startsWith(prefix) ? `\0${id}` : undefined),
    load(id) {
      if (!id.startsWith(`\0${prefix}`)) return undefined;
      const folder = id.slice(prefix.length + 1);
      const files = late.get(folder) ?? [];
      const sheets = files.filter((file) => file.endsWith('.css'));
      const join = (wanted: string[]) => wanted.map((file) => `look${files.indexOf(file)}`).join(' + ') || "''";
      const styles = ['', 'w320', 'w768', 'browser'].map(
        (layout) => `'${layout}': ${join(sheets.filter((sheet) => layoutOf(sheet) === layout))}`,
      );
      const templates = join(files.filter((file) => !sheets.includes(file)));
      return [
        `import { addLooks } from '${source}/framework/start/late.ts';`,
        ...files.map(
          (file, i) => `import look${i} from '${source}/${file}?${sheets.includes(file) ? 'inline' : 'raw'}';`,
        ),
        `addLooks('${folder}', { ${styles.join(', ')} }, ${templates});`,
      ].join('\n');
    },
    transform: {
      filter: { id: /\/client\/.+\.ts$/ },
      handler(code, id) {
        const folder = path.relative(source, path.dirname(id)).replaceAll('\\', '/');
        return late.get(folder)?.length ? { code: `import '${prefix}${folder}'; ${code}`, map: null } : undefined;
      },
    },
  };
}
