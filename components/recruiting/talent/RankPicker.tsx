/*
 * Lists the ranks by group as chips in a sheet and reports the one pressed. It holds no state: the
 * caller passes the current rank and must close the sheet after a choice, since a press calls
 * onChoose and nothing else.
 */
import { Chip } from '@/components/ui/Chip';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { rankDisplayName } from '@/utils/ranks/rankDisplayName';
import { RANK_GROUPS } from '@/utils/ranks/rankGroups';

/**
 * The value is compared with the untranslated rank, not with its display name. Null selects no
 * chip.
 */
type RankPickerProps = OverlayProps & { value: string | null; onChoose: (rank: string) => void };

/** All ranks at once, in groups. */
export const RankPicker = ({ value, onChoose, ...overlay }: RankPickerProps) => (
  <Sheet {...overlay} width={760} title={tx('Pozisyon seçin')}>
    <div className="gap-x-8 md:columns-2">
      {RANK_GROUPS.map(({ title, ranks }) => (
        <section key={title} className="mb-5 break-inside-avoid">
          <h3 className="mb-2 text-ink-sub text-section">{tx(title)}</h3>
          <div className="flex flex-wrap gap-1.5">
            {ranks.map((rank) => (
              <Chip
                key={rank}
                size="sm"
                tone="accent"
                selected={rank === value}
                onClick={() => onChoose(rank)}
              >
                {rankDisplayName(rank)}
              </Chip>
            ))}
          </div>
        </section>
      ))}
    </div>
  </Sheet>
);
