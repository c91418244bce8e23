/*
 * Lists the notifications about profile views in a dialog, each with its day and text, and lets
 * them be deleted singly or all at once. HomeNotices picks out the views and passes them with the
 * loading state of the whole notification list, so LoadState and the count follow that one load.
 * Deleting goes back through onRemove; the dialog keeps no copy of its own.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Briefcase, Eye, Trash2, UserRound } from 'lucide-react';
import { CloseButton } from '@/components/ui/CloseButton';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconButton } from '@/components/ui/IconButton';
import { IconTile } from '@/components/ui/IconTile';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { formatDay } from '@/utils/dates/crewDates';
import { readTime } from '@/utils/dates/readTime';
import { isKnown, type LoadedList } from '@/utils/loading';

/**
 * OverlayProps adds what opens and closes the dialog; those props are only handed on to
 * DialogFrame.
 */
export type ProfileViewsDialogProps = OverlayProps & {
  list: LoadedList<NotificationDocument>;
  /**
   * Takes a list for both uses: the bin in the header passes all views, a single row passes an
   * array of one.
   */
  onRemove: (views: readonly NotificationDocument[]) => void;
};

/** Which companies have looked at the seafarer's profile. */
export default function ProfileViewsDialog({ list, onRemove, ...overlay }: ProfileViewsDialogProps) {
  // The items are expected to be profile views already; nothing is filtered here.
  const { items: views } = list;
  // The count is written only once the list is known, so that a list still loading does not claim
  // 0 views. The bin asks for at least one view instead, as there would be nothing to remove.
  // Header and content are separate parts of a column: the header keeps its height, and the
  // content alone scrolls when the views outgrow 85vh.
  return (
    <DialogFrame
      {...overlay}
      className="flex max-h-[85vh] max-w-[512px] flex-col overflow-hidden rounded-3xl [--ground:var(--card)]"
    >
      <header lang="tr" className="flex shrink-0 items-center gap-3 border-line border-b p-5">
        <IconTile icon={Eye} tone="violet" round className="cramped:hidden" />
        <div className="min-w-0 flex-1">
          <Dialog.Title className="text-h4">Profil Etkileşimleri</Dialog.Title>
          <Dialog.Description className="text-ink-sub text-sm">
            {isKnown(list) && `${views.length} görüntülenme`}
          </Dialog.Description>
        </div>
        {views.length > 0 && (
          <IconButton
            icon={Trash2}
            label="Tüm görüntülenmeleri sil"
            tone="danger"
            round
            onClick={() => onRemove(views)}
          />
        )}
        <Dialog.Close render={<CloseButton />} />
      </header>
      <div lang="tr" className="min-h-0 flex-1 overflow-y-auto overscroll-contain p-5">
        <LoadState
          list={list}
          skeleton={<ListSkeleton />}
          empty={
            <EmptyState
              drawing={<IconTile icon={UserRound} size="lg" round />}
              title="Henüz Görüntülenme Yok"
              description="İş başvurularınızı takip edin. Şirketler profilinizi ve belgelerinizi incelediğinde burada görünecektir."
            />
          }
        >
          <ul className="space-y-3">
            {views.map((view) => (
              <ProfileView key={view.id} view={view} onRemove={() => onRemove([view])} />
            ))}
          </ul>
        </LoadState>
      </div>
    </DialogFrame>
  );
}

/**
 * Unlike a row of the notification panel, an entry cannot be pressed; deleting is its only action.
 * A title or body that is missing or empty is replaced by a general sentence, so the card never
 * stands without text.
 */
function ProfileView({ view, onRemove }: { view: NotificationDocument; onRemove: () => void }) {
  // Null when no time can be read, and then the entry says 'Bugün' in place of a date.
  const time = readTime(view.createdAt);
  return (
    <li className="rounded-card border border-line p-4">
      <div className="flex items-center gap-3">
        <IconTile icon={Briefcase} size="sm" />
        <div className="min-w-0 flex-1">
          <h3 className="truncate font-semibold text-sm">{view.title || 'Profiliniz İncelendi'}</h3>
          <p className="font-normal text-caption text-ink-sub">
            {time === null ? 'Bugün' : formatDay(new Date(time))}
          </p>
        </div>
        <IconButton icon={Trash2} label="Görüntülenmeyi sil" size="sm" round onClick={onRemove} />
      </div>
      <p className="wrap-break-word mt-3 rounded-xl bg-surface-hover p-3 text-ink-sub text-sm">
        {view.body || 'Başvurunuzdaki profiliniz görüntülendi.'}
      </p>
    </li>
  );
}
