/** Holds the language choice in browsers that keep files for a site but no local storage. */
export const DOSYA_ADI = 'keldo-dil.txt';

let content: string | null = null;

/** What the last read or write left in the file. */
export const languageFileContent = () => content;

export async function readLanguageFile(): Promise<void> {
  try {
    const folder = await navigator.storage.getDirectory();
    const file = await (await folder.getFileHandle(DOSYA_ADI)).getFile();
    content = (await file.text()).trim();
  } catch {
    content = null;
  }
}

export async function writeLanguageFile(text: string): Promise<void> {
  try {
    const folder = await navigator.storage.getDirectory();
    const writer = await (await folder.getFileHandle(DOSYA_ADI, { create: true })).createWritable();
    await writer.write(text);
    await writer.close();
    content = text;
  } catch {
    // The choice then travels in the page address.
  }
}
