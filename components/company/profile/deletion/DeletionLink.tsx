/*
 * Shows a quiet link and holds whether the deletion dialog is open. A click deletes nothing yet,
 * since the dialog still asks for the password.
 */
import { Trash2 } from 'lucide-react';
import { useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

/**
 * Loaded through `import()`, so the dialog's code stays out of the profile page's own bundle.
 */
const CompanyDeletion = onDemand<OverlayProps>(() => import('./CompanyDeletion'));

/** For the company itself: staff cannot delete it. */
export function DeletionLink() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable
        onClick={() => setOpen(true)}
        className="touch mx-auto mt-8 flex items-center gap-1.5 font-medium text-ink-sub text-section underline-offset-4 hover:text-danger hover:underline"
      >
        <Trash2 aria-hidden className="size-3.5" />
        {tx('Hesabı Sil')}
      </Pressable>
      <CompanyDeletion open={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}
