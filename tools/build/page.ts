import { readFileSync } from 'node:fs';
import { too_old } from 'languages/added.json';
import { build, type Plugin, type Rolldown } from 'vite';

/** The finished page needs nothing from beside it for what comes first: its picture, and a script that brings the game. */
export const ownScript = (): Plugin => ({
  name: 'own-script',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    async handler(page) {
      const files: string[] = [];
      const rest = page.replaceAll(
        /\s*<(?:script type="module"|link rel="modulepreload")[^>]* (?:src|href)="([^"]+)">(?:<\/script>)?/g,
        (_tag, file) => {
          files.push(file);
          return '';
        },
      );
      const scripts = `  <script data-files="${files.join(' ')}">${await compiled()}</script>\n    <script>${lastWord}</script>\n  </body>`;
      return rest.replace(/<img [^>]*>/, () => readFileSync('icon.svg', 'utf8').trim()).replace('</body>', () => scripts);
    },
  },
});

/** For browsers that can't even read the script before it. */
const lastWord = `if (!window.tellTooOld) {
  var words = ${JSON.stringify({ ...too_old, zh: too_old.zh_cn })};
  document.querySelector('#coming p').textContent = words[(navigator.language || '').slice(0, 2)] || words.en;
  var call = document.getElementById('coming').getAttribute('data-uncover');
  if (call && window.TheatreHost) TheatreHost.call.apply(TheatreHost, JSON.parse(call));
}`;

/** For browsers that can't read the game itself, too, so that it can say so. */
async function compiled(): Promise<string> {
  const [{ output }] = (await build({
    configFile: false,
    logLevel: 'error',
    resolve: { tsconfigPaths: true },
    build: { write: false, target: 'es2015', lib: { entry: 'Script/page.ts', formats: ['iife'], name: 'page' } },
  })) as Rolldown.RolldownOutput[];
  return output[0].code.trim();
}
