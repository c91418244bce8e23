export const BACKEND_PORT = Number(process.env.KELDO_BACKEND_PORT ?? 9199);
const BUCKET = 'demo-keldo.appspot.com';

/** Whoever knows it may look at a file: demo pictures are for everybody. */
export const DOWNLOAD_TOKEN = 'demo';

export const fileOf = (picture: string) => `demo/${picture}.svg`;

export const pictureAddress = (picture: string) =>
  `http://127.0.0.1:${BACKEND_PORT}/v0/b/${BUCKET}/o/${encodeURIComponent(fileOf(picture))}?alt=media&token=${DOWNLOAD_TOKEN}`;
