import { useEffectEvent } from 'react';
import { useFocusEffect } from '@/router';
import { type DroppedFile, isDesktopShell } from '@/services/desktop/keldoDesktop';

export type DroppedFileKind = 'pdf' | 'image' | 'spreadsheet';

const KINDS: Record<DroppedFileKind, { name: RegExp; type: RegExp }> = {
  pdf: { name: /\.pdf$/, type: /^application\/pdf$/ },
  image: { name: /\.(jpg|jpeg|png|webp)$/, type: /^image\// },
  spreadsheet: {
    name: /\.xlsx?$/,
    type: /^application\/vnd\.(ms-excel|openxmlformats-officedocument\.spreadsheetml\.sheet)$/,
  },
};

const kindOf = ({ name, type }: DroppedFile) =>
  (Object.keys(KINDS) as DroppedFileKind[]).find(
    (kind) => KINDS[kind].name.test(name) || KINDS[kind].type.test(type),
  );

/** Hears of files that are dropped anywhere on the desktop window while this screen is shown, one call for each. */
export function useDroppedFile(take: (file: DroppedFile, kind: DroppedFileKind) => void) {
  const onDrop = useEffectEvent(({ detail }: CustomEvent<DroppedFile>) => {
    const kind = kindOf(detail);
    if (detail.base64 && kind) take(detail, kind);
  });
  useFocusEffect(() => {
    if (!isDesktopShell()) return;
    const hear = (event: CustomEvent<DroppedFile>) => onDrop(event);
    window.addEventListener('keldo-file-dropped', hear);
    return () => window.removeEventListener('keldo-file-dropped', hear);
  }, []);
}
