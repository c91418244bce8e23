/*
 * Puts the title field and the button for a generated text in one place. Typing goes through
 * field, which brings the form's error with it, while useWrittenPost gets the post and onChange
 * directly and so can change more than the title. Both lead to the same draft in PostEditor.
 */
import { Sparkles } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { TextField, type TextFieldProps } from '@/components/ui/fields/TextField';
import { tx } from '@/i18n/tx';
import type { JobForm } from './jobForm';
import { useWrittenPost } from './useWrittenPost';

type PostTitleProps = {
  post: JobForm;
  onChange: (part: Partial<JobForm>) => void;
  field: Pick<TextFieldProps, 'value' | 'onChange' | 'error'>;
  isOpen: boolean;
};

/** The title, and the button that has the whole text written. */
export function PostTitle({ post, onChange, field, isOpen }: PostTitleProps) {
  // isOpen tells the hook whether the editor is still open, and isWriting drives both the busy
  // state and the label of the button.
  const { writePost, isWriting } = useWrittenPost({ post, onChange, isOpen });
  return (
    <div className="relative">
      <TextField
        label={<Caption>{tx('İlan Başlığı *')}</Caption>}
        placeholder={tx('2. Kaptan Aranıyor')}
        {...field}
      />
      <Button
        size="sm"
        tone="quiet"
        icon={Sparkles}
        busy={isWriting}
        className="absolute! -top-2.5 -right-2 cramped:relative! cramped:inset-0 cramped:mt-2 text-violet-700! hover:bg-violet-50! dark:text-violet-300! dark:hover:bg-violet-500/15!"
        onClick={writePost}
      >
        {isWriting ? tx('Üretiliyor...') : tx('Akıllı İlan Metni Üret')}
      </Button>
    </div>
  );
}
