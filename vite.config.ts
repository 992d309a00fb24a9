import { execFile, execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { readdir, readFile } from 'node:fs/promises';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzipSync } from 'node:zlib';
import { defineConfig, type Plugin } from 'vite';
import { loadItems } from './art/catalogue/items.ts';
import { keptFile } from './art/kept.ts';
import { forDrawing } from './art/threads.ts';
import { bundle as bundleAlone } from './scripts/bundle.ts';
import { earlyComers, findLateFolders, lateFolders, layoutOf, listClient } from './scripts/lateFolders.ts';

const source = path.resolve('client');
const layouts = ['w320', 'w768', 'browser'];
const copied = /^(?!.*\.(?:overlayT|t)emplate\.fjor$).*\.(fjor|html|png|jpg|gif|svg|mp3)$|^css\/.+\.css$/; // css/ holds the platform sheets

/** The floors below client/ are no part of an address: "screens/walls/wallg.fjor" is asked for as "/walls/wallg.fjor". */
const addressOf = (file: string) => file.replace(/^(players|screens)\//, '');

/**
 * One style sheet per layout: every X.css first, then every X_<layout>.css, each in order of its path. The interface kit
 * lies in a layer below all others, so that a screen's own rule always wins. What lies beside late scripts comes with them.
 */
function layoutSheets(): Plugin {
  const prefix = 'layout:';
  return {
    name: 'layout-sheets',
    resolveId: (id) => (id.startsWith(prefix) ? path.join(source, `main_${id.slice(prefix.length)}.css`) : undefined),
    async load(id) {
      const wanted = layouts.find((layout) => id === path.join(source, `main_${layout}.css`));
      if (!wanted) return undefined;
      const late = await findLateFolders();
      const files = (await listClient()).filter(
        (file) => file.endsWith('.css') && !file.startsWith('css/') && !late.has(path.posix.dirname(file)),
      );
      return [...files.filter((file) => !layoutOf(file)), ...files.filter((file) => layoutOf(file) === wanted)]
        .map((file) => `@import "./${file}"${file.startsWith('framework/kit/') ? ' layer(kit)' : ''};`)
        .concat(`:root { --layout: ${wanted}; }`) // identical sheets would be merged into one
        .join('\n');
    },
  };
}

/** The way in stays short however many features come: what leads past the log-in is imported when it is needed. */
const LARGEST_START = 100 * 1024;

/**
 * Scripts that share no file with the client: the early one, which is written into the page itself, and the stand-ins for
 * what the phone app brings under the same name, and for the player of embedded clips.
 */
function scriptsOfTheirOwn(stamps: Record<string, string>): Plugin {
  const early = path.join(source, 'early.ts');
  const standIns = ['device/deviceBridge.ts', 'realm/videoplayer/screen/clipPlayer.ts'].map((file) =>
    path.resolve(file),
  );
  return {
    name: 'scripts-of-their-own',
    async buildStart() {
      this.addWatchFile(early);
      for (const folder of standIns.map((file) => path.dirname(file)))
        for (const file of await readdir(folder)) this.addWatchFile(path.join(folder, file));
    },
    generateBundle: {
      order: 'post',
      async handler(options, bundle) {
        for (const file of standIns) {
          const source = await bundleAlone(file, true, stamps);
          this.emitFile({ type: 'asset', fileName: `${path.parse(file).name}.js`, source });
        }
        const page = bundle['index.html'];
        if (page?.type !== 'asset') return;
        const code = (await bundleAlone(early, true, stamps)).trim().replaceAll('</', '<\\/');
        const script = `<script>(() => {${code}})();</script>`;
        page.source = String(page.source).replace('<script src="early.js"></script>', () => script);
      },
    },
  };
}

/** Names what the first script can't start without in the page, so that it comes beside that script, not after it. */
function preloads(isDebug: boolean): Plugin {
  return {
    name: 'preloads',
    generateBundle: {
      order: 'post',
      handler(options, bundle) {
        const needed = new Set(['main.js']);
        let size = 0;
        for (const name of needed) {
          const script = bundle[name];
          if (script?.type !== 'chunk') continue;
          size += gzipSync(script.code).length;
          for (const file of script.imports) needed.add(file);
        }
        if (size > LARGEST_START && !isDebug) {
          const grown = `The first script has grown to ${Math.round(size / 1024)} KiB`;
          this.warn(`${grown}: see which import of main.ts leads past the log-in, and make it an import() there`);
        }
        // main.js itself does nothing but start one of the others: that much fits into the browser's page.
        const entry = bundle['main.js'];
        const starter = entry?.type === 'chunk' && entry.code.length < 500 ? entry.code : '';
        for (const name of ['index.html', 'app.html']) {
          const page = bundle[name];
          if (page?.type !== 'asset') continue;
          const isShort = starter !== '' && name === 'index.html';
          const links = [...needed]
            .filter((file) => !isShort || file !== 'main.js')
            .map((file) => `<link rel="modulepreload" href="${file}" />\n    `);
          const text = String(page.source).replace(/(?=<script type="module")/, links.join(''));
          page.source = isShort ? text.replace(/ src="main.js"(.*?)(?=<\/script>)/, `$1${starter}`) : text;
        }
      },
    },
  };
}

const INCLUDE = /<fjor:include url="\/([^"]+)" \/>/g;

/** A page file with those that it includes: the client would ask for them one after the other. */
async function wholePageFile(file: string, files: string[]): Promise<string> {
  let page = await readFile(path.join(source, file), 'utf8');
  for (const [tag, address] of page.matchAll(INCLUDE)) {
    const included = files.find((other) => addressOf(other) === address);
    if (!included) throw new Error(`${file} includes ${address}, which is not there`);
    const [, body = ''] = /<body>([^]*)<\/body>/.exec(await wholePageFile(included, files)) ?? [];
    page = page.replace(tag, () => body);
  }
  return page;
}

/** Copies the page shell, fragments, pictures and sounds to the same path below the output. */
function featureFiles(): Plugin {
  return {
    name: 'feature-files',
    async buildStart() {
      // Folders are watched too, so that a new file is noticed.
      for (const file of ['', ...(await listClient())]) {
        if (!/\.(ts|css)$/.test(file)) this.addWatchFile(path.join(source, file));
      }
    },
    async generateBundle(options, bundle) {
      const files = (await listClient()).filter((name) => copied.test(name));
      for (const file of files) {
        const fileName = addressOf(file);
        if (fileName in bundle) continue; // a style sheet has brought it along
        const isPage = file.endsWith('.fjor');
        const content = isPage ? await wholePageFile(file, files) : await readFile(path.join(source, file));
        this.emitFile({ type: 'asset', fileName, source: content });
      }
    },
  };
}

/** The licences of the fonts ship beside them. Those of scripts are Vite's to collect: see "license" below. */
function fontLicences(): Plugin {
  return {
    name: 'font-licences',
    async generateBundle() {
      for (const font of ['baloo-2', 'jua']) {
        const source = await readFile(path.resolve(`node_modules/@fontsource/${font}/LICENSE`), 'utf8');
        this.emitFile({ type: 'asset', fileName: `fonts/${font}-licence.txt`, source });
      }
    },
  };
}

/** Every feature keeps its own templates; the client loads them as two files, but for those that come with late scripts. */
function templates(): Plugin {
  const joined = {
    'templates/templates.fjor': '.template.fjor',
    'templates/overlayTemplates.fjor': '.overlayTemplate.fjor',
  };
  return {
    name: 'templates',
    async generateBundle() {
      const late = await findLateFolders();
      const files = (await listClient()).filter((file) => !late.has(path.posix.dirname(file)));
      for (const [fileName, ending] of Object.entries(joined)) {
        const parts = files
          .filter((file) => file.endsWith(ending))
          .map((file) => readFile(path.join(source, file), 'utf8'));
        this.emitFile({ type: 'asset', fileName, source: (await Promise.all(parts)).join('\n') });
      }
    },
  };
}

/**
 * Draws the pictures beside the finished client; a picture that has not changed is taken from the last time. A style
 * sheet that shows a picture which nobody draws fails the build.
 */
function pictures(): Plugin {
  const drawings = path.resolve('art');
  return {
    name: 'pictures',
    async buildStart() {
      if (!existsSync(keptFile('pictures')))
        console.log('All pictures are drawn now, which takes half a minute. Next time only changed ones are.');
      for (const file of ['', ...(await readdir(drawings, { recursive: true }))])
        this.addWatchFile(path.join(drawings, file));
    },
    async writeBundle({ dir = '' }, bundle) {
      await promisify(execFile)(process.execPath, ['--import', 'tsx', path.join(drawings, 'draw.ts'), dir], {
        env: forDrawing,
      });
      const sheets = Object.entries(bundle).flatMap(([name, file]): [name: string, styles: string][] => {
        if (file.type === 'asset') return name.endsWith('.css') ? [[name, String(file.source)]] : [];
        const late = Object.entries(file.modules).filter(([id]) => id.endsWith('.css?inline'));
        return late.map(([id, { code }]) => [path.relative(source, id), code ?? '']);
      });
      for (const [sheet, styles] of sheets) {
        for (const [, address = ''] of styles.matchAll(/url\("?((?:(?:\w+\/)*img|assets)\/[^")]+)/g))
          if (!existsSync(path.join(dir, address)))
            this.error(`${sheet} shows "${address}", which art/addresses.ts does not have`);
      }
    },
  };
}

/** What the catalogue script ships with: the records of everything that there is to wear. */
function shippedItems(): Plugin {
  const name = 'shipped-items';
  return {
    name,
    resolveId: (id) => (id === name ? `\0${name}` : undefined),
    async load(id) {
      return id === `\0${name}` ? `export default ${JSON.stringify((await loadItems()).shipped)}` : undefined;
    },
  };
}

/** While watching, tells open pages to load again after each build. */
function reloading(): Plugin {
  const pages = new Set<ServerResponse>();
  let port = 0;
  return {
    name: 'reloading',
    async configResolved({ build }) {
      if (build.watch === null) return;
      const server = createServer((request, response) => {
        response.writeHead(200, { 'content-type': 'text/event-stream', 'access-control-allow-origin': '*' });
        response.flushHeaders();
        pages.add(response.on('close', () => pages.delete(response)));
      });
      await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
      port = (server.address() as AddressInfo).port;
    },
    banner: ({ name }) =>
      port && name === 'main' ? `new EventSource('http://127.0.0.1:${port}').onmessage = () => location.reload();` : '',
    closeBundle() {
      for (const page of pages) page.write('data: built\n\n');
    },
  };
}

const stamp = (command: string) => {
  try {
    return execSync(command, { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim();
  } catch {
    return ''; // built from an archive, without its history
  }
};

const stampsOf = (mode: string) => ({
  __BUILD__: JSON.stringify({
    debug: mode === 'debug',
    version: '71.2',
    number: process.env['BUILD_NUMBER'] ?? stamp('git rev-list --count HEAD'),
    id: new Date().toISOString().slice(0, 19).replace('T', '_').replaceAll(':', '-'),
    revision: stamp('git rev-parse --short HEAD'),
  }),
});

export default defineConfig(({ mode }) => ({
  root: source,
  define: stampsOf(mode),
  base: './',
  publicDir: false,
  plugins: [
    layoutSheets(),
    featureFiles(),
    templates(),
    fontLicences(),
    lateFolders(),
    earlyComers(),
    shippedItems(),
    preloads(mode === 'debug'),
    scriptsOfTheirOwn(stampsOf(mode)),
    pictures(),
    reloading(),
  ],
  build: {
    outDir: path.resolve('dist/client'),
    emptyOutDir: true,
    target: 'es2023',
    sourcemap: true,
    license: { fileName: 'licences.md' },
    assetsInlineLimit: 0,
    // What a late script needs comes beside it, not after it. For the page itself see "preloads" above.
    modulePreload: {
      polyfill: false,
      resolveDependencies: (_file, needed, { hostType }) => (hostType === 'js' ? needed : []),
    },
    reportCompressedSize: false,
    rolldownOptions: {
      checks: { pluginTimings: false }, // drawing the pictures takes its time
      external: /^((\w+\/)*img|assets)\//, // the pictures that are drawn after the build; see "pictures" above
      input: {
        main: path.join(source, 'main.ts'),
        catalogue: path.join(source, 'catalogue.ts'),
        ...Object.fromEntries(layouts.map((layout) => [`main_${layout}`, `layout:${layout}`])),
      },
      output: {
        strictExecutionOrder: true, // else modules that both scripts use run before those imported above them
        entryFileNames: '[name].js',
        chunkFileNames: 'shared/[name]-[hash].js',
        assetFileNames: ({ originalFileNames: [original] }) =>
          original && copied.test(original)
            ? addressOf(original)
            : original?.endsWith('.woff2')
              ? 'fonts/[name][extname]'
              : '[name][extname]',
      },
    },
  },
}));
