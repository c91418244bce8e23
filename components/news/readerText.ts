/** Sizes of an article's texts; `--reader-scale` stands for the size that its reader has chosen. */
export const READER_TEXT = {
  title: 'text-[calc(26px*var(--reader-scale))]/[1.3]',
  summary: 'text-[calc(16px*var(--reader-scale))]/[1.5]',
  detail: 'text-[calc(14px*var(--reader-scale))]/[1.57]',
  comment: 'text-[calc(13px*var(--reader-scale))]/[1.385]',
  reply: 'text-[calc(12.5px*var(--reader-scale))]/[1.36]',
};
export const BODY_SIZE = 17;
