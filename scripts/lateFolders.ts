import { readFileSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import path from 'node:path';
import type { Plugin } from 'vite';

const source = path.resolve('client');
const LOOKS = /\.(css|(overlayT|t)emplate\.fjor)$/;
const IMPORT = /^(?:import|export) (?!type )(?:[^;'"]+ from )?'(\.[^']+)'/gm;
const IMPORT_LATER = /\bimport\('(\.[^']+)'\)/g;

/** All files of the client, by their path below it. */
export const listClient = async (): Promise<string[]> =>
  (await readdir(source, { recursive: true })).map((file) => file.replaceAll('\\', '/')).sort();

/** Layout of a style sheet, such as "w320"; "" for one that counts in all of them. */
export const layoutOf = (sheet: string): string => /_(w320|w768|browser)\.css$/.exec(sheet)?.[1] ?? '';

/** Folders of all scripts that a player waits for: `main.ts`, and what it fetches until the first page stands. */
function findFirstFolders(): Set<string> {
  const files = new Set(['main.ts']);
  for (const file of files) {
    const code = readFileSync(path.join(source, file), 'utf8');
    const imports = [...code.matchAll(IMPORT), ...(file === 'main.ts' ? code.matchAll(IMPORT_LATER) : [])];
    for (const [, address = ''] of imports) files.add(path.posix.join(path.posix.dirname(file), address));
  }
  return new Set([...files].map((file) => path.posix.dirname(file)));
}

/** Folders that come late: none of their scripts is one of the first. With each its style sheets and templates. */
export async function findLateFolders(): Promise<Map<string, string[]>> {
  const first = findFirstFolders();
  const files = (await listClient()).filter((file) => !first.has(path.posix.dirname(file)));
  const late = files.filter((file) => /(?<!\.test|\.d)\.ts$/.test(file)).map((file) => path.posix.dirname(file));
  return new Map(
    late.map((folder) => [folder, files.filter((file) => path.posix.dirname(file) === folder && LOOKS.test(file))]),
  );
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
      const take = (wanted: string[]) => wanted.map((file) => `look${files.indexOf(file)}`).join(' + ') || "''";
      const sheets = files.filter((file) => file.endsWith('.css'));
      const styles = ['', 'w320', 'w768', 'browser'].map(
        (layout) => `'${layout}': ${take(sheets.filter((sheet) => layoutOf(sheet) === layout))}`,
      );
      const templates = take(files.filter((file) => !sheets.includes(file)));
      return [
        `import { addLooks } from '${source}/framework/start/late.ts';`,
        ...files.map(
          (file, i) => `import look${i} from '${source}/${file}?${file.endsWith('.css') ? 'inline' : 'raw'}';`,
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
