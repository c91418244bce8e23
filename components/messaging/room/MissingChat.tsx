import { ChevronLeft } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { ChatDrawing } from '@/components/ui/drawings/ChatDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';

type MissingChatProps = {
  /** Where the screen before can be gone back to. */
  onBack?: () => void;
  /** To the inbox. */
  onGone: () => void;
};

/** In a room's place when its address leads to no chat of the reader. */
export const MissingChat = ({ onBack, onGone }: MissingChatProps) => (
  <div className="flex h-full flex-col bg-canvas">
    {onBack && (
      <header className="flex h-15 shrink-0 items-center pl-1">
        <IconButton icon={ChevronLeft} label={tx('Geri')} round onClick={onBack} />
      </header>
    )}
    <EmptyState
      isPage={onBack !== undefined}
      drawing={<ChatDrawing />}
      title={tx('Sohbet bulunamadı')}
      description={tx('Silinmiş olabilir veya size açık değildir.')}
      action={<Button onClick={onGone}>{tx('Mesajlara dön')}</Button>}
    />
  </div>
);
