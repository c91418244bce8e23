import { type Plugin, runnerImport } from 'vite';
import { idOf } from './screens.ts';

const COLUMNS = ['tr', 'en', 'ka'];
const NAME = /^virtual:dictionary\/(\w+)$/;

/** The tables hold the languages side by side; a page loads the texts of its own alone. */
export const dictionaries: Plugin = {
  name: 'keldo-dictionaries',
  resolveId: (id) => (NAME.test(id) ? `\0${id}` : null),
  async load(id) {
    const language = NAME.exec(id.slice(1))?.[1];
    if (!language) return null;
    const tables = idOf('i18n/sozluk.ts');
    const { module, dependencies } = await runnerImport<typeof import('../i18n/sozluk')>(tables, {
      resolve: { alias: { '@': idOf('') } },
    });
    for (const file of [tables, ...dependencies]) this.addWatchFile(file);
    const rows = [...module.SOZLUK, ...module.FURTHER_TEXTS].map((row) => [
      row[0],
      row[COLUMNS.indexOf(language)],
    ]);
    // Browsers read this form several times faster than the same data as code.
    return `export default JSON.parse(${JSON.stringify(JSON.stringify(rows))})`;
  },
};
