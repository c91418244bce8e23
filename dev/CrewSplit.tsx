/*
 * Keeps a search text and an open id as its only state and derives the rest on render: the
 * filtered list, the open person and the index of that person's row. Pressing a Row stores its id,
 * which gives SplitView both an open id and a Detail to show; going back clears the id, and with
 * it the detail.
 */
import { MousePointerClick } from 'lucide-react';
import { type ReactNode, useMemo, useState } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { EmptyState } from '@/components/ui/EmptyState';
import { SearchField } from '@/components/ui/fields/SearchField';
import { FactTile } from '@/components/ui/figures/FactTile';
import { ListRow } from '@/components/ui/ListRow';
import { LongList } from '@/components/ui/lists/LongList';
import { SplitBack, SplitView } from '@/components/ui/lists/SplitView';
import { crewOf, type Sailor, stateOf } from './crewSample';

const CREW = crewOf(300);

/** Three hundred people beside the one that is open. */
export function CrewSplit({ head }: { head?: ReactNode }) {
  const [text, setText] = useState('');
  const [openId, setOpen] = useState<string>();
  const found = useMemo(
    () => CREW.filter(({ name }) => name.toLocaleLowerCase('tr').includes(text.toLocaleLowerCase('tr'))),
    [text],
  );
  // Looked up in CREW and not in found, so the details stay when the search hides their row; the
  // index passed as kept is then -1.
  const open = CREW.find(({ id }) => id === openId);
  return (
    <SplitView
      label="Başvuranlar"
      head={
        <div className="space-y-3 p-4 pb-2">
          {head}
          <SearchField size="sm" value={text} onChange={setText} placeholder="İsim soyisim ara..." />
        </div>
      }
      list={
        <div className="px-2 pb-4">
          <LongList items={found} height={92} kept={found.findIndex(({ id }) => id === openId)} follow>
            {(one) => (
              <div key={one.id} className="pb-1">
                <Row person={one} selected={one.id === openId} onClick={() => setOpen(one.id)} />
              </div>
            )}
          </LongList>
        </div>
      }
      open={openId}
      detailLabel={open?.name}
      detail={open && <Detail person={open} />}
      onBack={() => setOpen(undefined)}
      placeholder={
        <EmptyState
          icon={MousePointerClick}
          title="Bir aday seçin"
          description="Soldaki listeden aday seçtiğinizde belgeleri, sertifikaları ve süreç geçmişi bu alanda açılır."
        />
      }
    />
  );
}

type RowProps = { person: Sailor; selected: boolean; onClick: () => void };

/**
 * Takes person out and passes selected and onClick on to ListRow as they are. The figure at the
 * end is 140 less the id, so id 3 shows 137; this needs ids that read as numbers.
 */
const Row = ({ person, ...row }: RowProps) => {
  const { text, tone } = stateOf(person);
  return (
    <ListRow
      picture={<Avatar name={person.name} photoURL={person.photo} size="row" quiet />}
      title={person.name}
      subtitle={person.rank}
      end={<b className="text-body text-ok">{140 - Number(person.id)}</b>}
      {...row}
    >
      <Badge tone={tone} tag>
        {text}
      </Badge>
    </ListRow>
  );
};

/**
 * The ship uses || and not ??, so a blank name also gives way to 'Atanmamış'.
 */
const Detail = ({ person }: { person: Sailor }) => (
  <>
    <header className="flex items-center gap-3 p-4 lg:p-6 lg:pb-2">
      <SplitBack />
      <Avatar name={person.name} photoURL={person.photo} size={64} quiet />
      <div className="min-w-0">
        <h3 className="text-h3">{person.name}</h3>
        <p className="text-ink-sub text-sm">{person.rank}</p>
      </div>
    </header>
    <div className="p-4 lg:px-6">
      <Card size="sm">
        <div className="grid grid-cols-2 gap-2.5">
          <FactTile label="Gemi">{person.ship || 'Atanmamış'}</FactTile>
          <FactTile label="Kontrat">{person.days} gün</FactTile>
        </div>
      </Card>
    </div>
  </>
);
