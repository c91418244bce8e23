import { useState } from 'react';
import { useDroppedFile } from '@/components/core/useDroppedFile';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { pickFile } from '@/services/pickFile';
import type { CrewImportProps, ImportFile } from './CrewImport';

const CrewImport = onDemand<CrewImportProps>(() => import('./CrewImport'));

const SPREADSHEETS =
  '.xlsx,.xls,application/vnd.openxmlformats-officedocument.spreadsheetml.sheet,application/vnd.ms-excel';

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));

/**
 * Takes people from a spreadsheet into the crew register: one that the user chooses, or drops on the desktop window
 * while the screen is shown.
 */
export function useCrewImport() {
  const [file, setFile] = useState<ImportFile>();
  usePreload(CrewImport);
  useDroppedFile(({ base64 }, kind) => {
    if (kind === 'spreadsheet') setFile({ content: new Blob([bytesOf(base64)]), isDropped: true });
  });
  return {
    isOpen: file !== undefined,
    choose: async () => {
      const content = await pickFile(SPREADSHEETS);
      if (content) setFile({ content });
    },
    windows: <CrewImport open={file !== undefined} onClose={() => setFile(undefined)} file={file} />,
  };
}
