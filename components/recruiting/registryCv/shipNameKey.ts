const PREFIX = /^\s*(?:m\/?[vts]|s\/?s)(?![\p{L}\d])[\s.]*/iu;

/** The same for "M/V Deniz Yıldızı" and "deniz yildizi". */
export const shipNameKey = (name: unknown) =>
  String(name ?? '')
    .replace(PREFIX, '')
    .replace(/[İIı]/g, 'i')
    .toLowerCase()
    .replace(/[^a-zçğöşü\d]/g, '');
