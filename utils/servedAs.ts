/** Harmless inside of a page; opened by itself it could run a script. */
export const DRAWING = 'image/svg+xml';

/** Of what people keep and send: the endings that belong to each type, the usual one first. */
const ENDINGS: Readonly<Record<string, readonly string[]>> = {
  'application/pdf': ['pdf'],
  'application/msword': ['doc'],
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': ['docx'],
  'application/vnd.oasis.opendocument.text': ['odt'],
  'application/vnd.ms-excel': ['xls', 'csv'],
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': ['xlsx'],
  'application/vnd.ms-powerpoint': ['ppt'],
  'application/vnd.openxmlformats-officedocument.presentationml.presentation': ['pptx'],
  'application/json': ['json'],
  'text/plain': ['txt', 'csv'],
  'image/jpeg': ['jpg', 'jpeg'],
  'image/jpg': ['jpg', 'jpeg'],
  'image/png': ['png'],
  'image/webp': ['webp'],
  'image/gif': ['gif'],
  'image/avif': ['avif'],
  'image/heic': ['heic'],
  'image/heif': ['heif'],
  [DRAWING]: ['svg'],
  'audio/webm': ['webm', 'weba'],
  'audio/mp4': ['m4a', 'mp4'],
  'audio/x-m4a': ['m4a'],
  'audio/3gpp': ['3gp'],
  'audio/amr': ['amr'],
  'audio/mpeg': ['mp3'],
  'audio/ogg': ['ogg', 'oga', 'opus'],
  'audio/aac': ['aac'],
  'audio/wav': ['wav'],
};

const UNKNOWN = 'application/octet-stream';
const typeByEnding = (ending: string) =>
  Object.keys(ENDINGS).find((type) => ENDINGS[type]!.includes(ending)) ?? UNKNOWN;

/**
 * Under which name and type a file reaches its reader. Its sender wrote both, and could have a "Pasaport.pdf.exe" saved,
 * or have a text opened as a web page: the last ending always belongs to a type that no machine runs.
 */
export function servedAs(name: string, storedType = ''): { name: string; type: string } {
  const ending = /\.([^.]*)$/.exec(name)?.[1]?.toLowerCase();
  const stored = storedType.split(';')[0]!.trim().toLowerCase();
  const isKnown = Object.hasOwn(ENDINGS, stored) || /^audio\/[\w.+-]+$/.test(stored);
  const type = isKnown ? stored : typeByEnding(ending ?? '');
  const [usual, ...others] = ENDINGS[type] ?? [];
  if (ending !== undefined && [usual, ...others].includes(ending)) return { name, type };
  const last = usual ?? (ending === undefined ? undefined : 'bin');
  return { name: last ? `${name}.${last}` : name, type };
}
