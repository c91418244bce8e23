import { CircleAlert, CircleCheck, Clock, FileText, Image, Trash2, Upload } from 'lucide-react';
import { IconButton } from '@/components/ui/IconButton';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { Spinner } from '@/components/ui/Spinner';
import { tx, txk } from '@/i18n/tx';
import type { ParticularsFile } from './particularsFile';

const STATES = {
  success: { word: txk('Hazır'), colour: 'text-ok', Mark: CircleCheck },
  analyzing: { word: txk('Analiz...'), colour: 'text-violet-700 dark:text-violet-300', Mark: Spinner },
  error: { word: txk('Hata'), colour: 'text-danger', Mark: CircleAlert },
  pending: { word: txk('Bekliyor'), colour: 'text-ink-sub', Mark: Clock },
};

type FileListProps = {
  files: readonly ParticularsFile[];
  chosenId?: string;
  onChoose: (id: string) => void;
  onRemove: (id: string) => void;
  onAdd: () => void;
  adding: boolean;
};

export const FileList = ({ files, chosenId, onChoose, onRemove, onAdd, adding }: FileListProps) => (
  <>
    <header className="mb-2 flex items-center justify-between gap-3">
      <h3 className="font-bold text-[15px]/5">
        {tx('Dosyalar ({filesSayisi})', { filesSayisi: files.length })}
      </h3>
      <IconButton icon={Upload} label={tx('Dosya seç')} tone="soft" busy={adding} onClick={onAdd} />
    </header>
    <ul className="-mx-2 space-y-1">
      {files.map(({ id, name, mimeType, status }) => {
        const { word, colour, Mark } = STATES[status];
        return (
          <li key={id}>
            <ListRow
              selected={id === chosenId}
              onClick={() => onChoose(id)}
              picture={
                <IconTile icon={mimeType.includes('image') ? Image : FileText} tone="neutral" size="sm" />
              }
              title={<span className="line-clamp-1 break-all">{name}</span>}
              subtitle={
                <span className={`flex items-center gap-1.5 font-medium ${colour}`}>
                  <Mark aria-hidden className="size-3.5" />
                  {tx(word)}
                </span>
              }
              end={
                <IconButton
                  icon={Trash2}
                  size="sm"
                  label={`${tx('Kaldır')}: ${name}`}
                  className="hover:text-danger"
                  onClick={() => onRemove(id)}
                />
              }
            />
          </li>
        );
      })}
    </ul>
  </>
);
