/*
 * Shows people, company logos, icon tiles, cards and list rows with sample data written straight
 * into the markup. A top strip sets pictures and fallbacks side by side, and a grid below holds a
 * job card, a list of applicants and a list of settings. The one piece of state is the name of the
 * chosen applicant: a click on an applicant row stores it, and the next render compares it to mark
 * the row. Everything else is fixed, so the order of the samples matters only for how they look.
 */
import {
  Bell,
  BookmarkPlus,
  Calendar,
  ChevronRight,
  FileCheck,
  Globe,
  MapPin,
  MessageCircle,
  Share2,
  Ship,
} from 'lucide-react';
import { useState } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Count } from '@/components/ui/Count';
import { Fact } from '@/components/ui/figures/Fact';
import { FactGrid } from '@/components/ui/figures/FactGrid';
import { IconButton } from '@/components/ui/IconButton';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { Logo } from '@/components/ui/Logo';
import { SectionHeader } from '@/components/ui/SectionHeader';
import ayse from './pictures/ayse.svg';
import kaan from './pictures/kaan.svg';
import murat from './pictures/murat.svg';
import pruva from './pictures/pruva.svg';
import selin from './pictures/selin.svg';
import { Sample } from './Sample';

/**
 * Leaving out the picture is deliberate in the strip: two Avatars get only a name and two Logos
 * get no src, which puts their fallbacks next to the filled ones. In the job card, mt-auto on the
 * button row takes up the spare height of the flex column, so the buttons stay at the bottom when
 * the grid stretches the card to its neighbours' height. min-w-0 on the text column lets it shrink
 * below the width of its content; without it, truncate could not shorten a long company name.
 */
export function KitLists() {
  // Holds the title of the row clicked last, not an id. The start value, the comparison in
  // selected and the argument of setChosen are separate literals, so renaming an applicant means
  // changing them together, or the row stops lighting up. At first the stored name equals the
  // first row's, so that row is selected; a click on the second row stores its name, the first
  // comparison turns false and the second true. Two rows with the same name would light up
  // together.
  const [chosen, setChosen] = useState('Selin Aydoğan');
  return (
    <div className="space-y-8">
      <Sample
        title="İnsanlar ve şirketler"
        note="64 · 52 · 44 · 38"
        className="flex flex-wrap items-end gap-3"
      >
        <Avatar name="Selin" photoURL={selin} size={64} />
        <Avatar name="Murat" photoURL={murat} size={52} />
        <Avatar name="Ayşe" photoURL={ayse} size={44} />
        <Avatar name="Kaan" photoURL={kaan} size={38} />
        <Avatar name="derya" size={38} quiet />
        <Avatar name="ismail" size={64} />
        <Logo src={pruva} verified />
        <Logo src={pruva} size="md" />
        <Logo />
        <Logo size="sm" />
        <IconTile icon={Bell} />
        <IconTile icon={FileCheck} tone="ok" round />
      </Sample>
      <div className="grid gap-4 lg:grid-cols-3 lg:gap-5">
        <Card as="article" label="2. Kaptan – Akdeniz Hattı" href="/kit" className="flex flex-col">
          <div className="flex gap-3.5">
            <Logo src={pruva} verified />
            <div className="min-w-0 flex-1">
              <h3 className="line-clamp-2 text-balance font-bold text-[17px]/[22px]">
                2. Kaptan – Akdeniz Hattı
              </h3>
              <p className="mt-1 truncate text-ink-sub text-sm">Pruva Denizcilik</p>
              <Badge tone="blue" tag className="mt-2">
                2. Kaptan (Chief Officer)
              </Badge>
            </div>
            <IconButton icon={BookmarkPlus} label="Favorilere ekle" round className="-mt-1.5 -mr-1.5" />
          </div>
          <div className="my-4">
            <FactGrid>
              <Fact icon={Ship}>Konteyner</Fact>
              <Fact icon={Calendar}>4 Ay</Fact>
              <Fact icon={MapPin}>Akdeniz – Karadeniz</Fact>
              <Fact icon={Globe}>Yakın Yol</Fact>
            </FactGrid>
          </div>
          <div className="mt-auto flex gap-2 border-line border-t pt-4">
            <Button tone="soft" iconAfter={ChevronRight} className="flex-1">
              Detayları Gör
            </Button>
            <IconButton icon={Share2} label="Paylaş" tone="plain" />
          </div>
        </Card>
        <Card padding="tight">
          <SectionHeader
            size="md"
            title="Başvurular"
            mark={<Badge tone="blue">3</Badge>}
            className="px-3 pt-1"
          />
          <div className="space-y-1">
            <ListRow
              picture={<Avatar name="Selin" photoURL={selin} size="row" />}
              title="Selin Aydoğan"
              subtitle="2. Kaptan (Chief Officer) · İstanbul"
              end={<b className="text-body text-ok">140</b>}
              selected={chosen === 'Selin Aydoğan'}
              onClick={() => setChosen('Selin Aydoğan')}
            >
              <Badge tone="ok" tag>
                Görüşme onaylı
              </Badge>
            </ListRow>
            <ListRow
              picture={<Avatar name="Murat" photoURL={murat} size="row" />}
              title="Murat Çelikkol"
              subtitle="2. Kaptan (Chief Officer) · İzmir"
              end={<b className="text-body text-ok">130</b>}
              selected={chosen === 'Murat Çelikkol'}
              onClick={() => setChosen('Murat Çelikkol')}
            />
            <ListRow
              picture={<Avatar name="derya" size="row" quiet />}
              title="Derya Tekinalp"
              subtitle="Vardiya Zabiti (Watchkeeping Officer) · Trabzon"
              end={<b className="text-body text-warn">70</b>}
              onClick={() => setChosen('Derya Tekinalp')}
            />
          </div>
        </Card>
        <Card tone="urgent" padding="tight">
          <SectionHeader size="sm" title="Ayarlar" className="px-3 pt-1" />
          <div className="space-y-1">
            <ListRow
              picture={<IconTile icon={Bell} />}
              title="Bildirimler"
              subtitle="E-posta ve telefon"
              href="/kit"
              end={<ChevronRight aria-hidden className="size-5 text-ink-muted" />}
            />
            <ListRow
              picture={<IconTile icon={MessageCircle} tone="violet" />}
              title="Mesajlar"
              href="/kit"
              end={<Count value={4} />}
            />
            <ListRow
              picture={<IconTile icon={FileCheck} tone="ok" />}
              title="Belgeler"
              subtitle="9 / 11 yüklendi"
              end={
                <Button size="sm" tone="soft">
                  Ekle
                </Button>
              }
            />
          </div>
        </Card>
      </div>
    </div>
  );
}
