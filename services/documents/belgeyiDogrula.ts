export type FileKind = 'pdf' | 'jpeg' | 'png' | 'webp' | 'heic' | 'docx' | 'html' | 'bilinmiyor';

export type FileCheckResult = { gecerli: true; tur: FileKind } | { gecerli: false; mesaj: string };

/** Pictures and PDF: what a certificate comes as. */
export const BELGE_TURLERI: readonly FileKind[] = ['pdf', 'jpeg', 'png', 'webp', 'heic'];

/** Under which a stored document opens again. */
export const MEDIA_TYPES: { [kind in FileKind]?: string } = {
  pdf: 'application/pdf',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  heic: 'image/heic',
};
/** The storage rules take no larger document. */
export const LARGEST_MB = 50;

/** The file's first bytes. Fails when it can't be read. */
export async function ilkBaytlar(file: Blob, count = 32): Promise<Uint8Array> {
  try {
    return new Uint8Array(await file.slice(0, count).arrayBuffer());
  } catch {
    throw new Error('Dosya okunamadı.');
  }
}

/** One character per byte. The first row that fits decides. */
const SIGNATURES: readonly (readonly [FileKind, RegExp])[] = [
  ['pdf', /^%PDF/],
  ['jpeg', /^\xff\xd8\xff/],
  ['png', /^\x89PNG/],
  ['docx', /^PK\cC\cD/], // any zip container
  ['webp', /^RIFF.{4}WEBP/s],
  ['heic', /^.{4}ftyp(heic|mif)/s],
  ['html', /^\s*<(!doctype|html|\?xml)/i],
];

/** What a file really is, whatever its name says. */
export function turuBul(bytes: Uint8Array): FileKind {
  if (bytes.length < 4) return 'bilinmiyor';
  const start = String.fromCharCode(...bytes.subarray(0, 64));
  return SIGNATURES.find(([, signature]) => signature.test(start))?.[0] ?? 'bilinmiyor';
}

const WORD = 'Word belgesi yerine PDF ya da fotoğraf yükleyin.';
const UNKNOWN = [
  'Dosya türü tanınamadı; geçerli bir PDF ya da fotoğraf değil.',
  'Dosyanın bozuk olmadığından emin olun, gerekirse belgeyi yeniden indirip tekrar deneyin.',
].join('\n\n');
const WEB_PAGE = [
  'Seçtiğiniz dosya bir belge değil, bir web sayfası.',
  'Bu genelde e-Devlet\'ten belge indirirken oturumun düşmesiyle olur: belge yerine giriş sayfası iner ve adı ".pdf" olarak kaydedilir.',
  "e-Devlet'e tekrar girip belgeyi yeniden indirin, sonra buradan yükleyin.",
].join('\n\n');

/** Whether a file may be uploaded. One that can't be read is let through: the upload will tell. */
export async function belgeyiDogrula(file: Blob, allowed = BELGE_TURLERI): Promise<FileCheckResult> {
  const tur = await ilkBaytlar(file).then(turuBul, () => undefined);
  if (tur === undefined) return { gecerli: true, tur: 'bilinmiyor' };
  if (allowed.includes(tur)) return { gecerli: true, tur };
  return { gecerli: false, mesaj: tur === 'html' ? WEB_PAGE : tur === 'docx' ? WORD : UNKNOWN };
}
