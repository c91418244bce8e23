/*
 * Lets the reader set notifications, sources, categories and text size for the news.
 * useNewsPreferences holds the values and the functions that change them; the controls show the
 * values and call the functions, and keep nothing themselves. LoadState stands before the form
 * until the preferences are known. Section and CheckRow give the groups and their rows a shared
 * look.
 */
import { BellRing, BookOpenText, Check, ListFilter, MapPin } from 'lucide-react';
import type { ReactNode } from 'react';
import { Card } from '@/components/ui/Card';
import { FormSkeleton } from '@/components/ui/fields/FormSkeleton';
import { Switch } from '@/components/ui/fields/Switch';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Page } from '@/components/ui/Page';
import { Pressable } from '@/components/ui/Pressable';
import { Segments } from '@/components/ui/Segments';
import type { Icon } from '@/components/ui/theme/tones';
import { useHead } from '@/router';
import { NEWS_CATEGORIES } from '@/utils/news/newsCategories';
import { lookOf } from './categoryLooks';
import { useNewsPreferences } from './useNewsPreferences';

/**
 * field is both the key the switch reads in the preferences and the argument of togglePush. as
 * const keeps the keys as literal types, so preferences[field] can be checked by the compiler.
 */
const PUSHES = [
  { field: 'pushDailyDigest', label: 'Günlük haber özeti', detail: "Her gün 08:00'de" },
  { field: 'pushBreakingNews', label: 'Acil haber bildirimleri', detail: 'Önemli gelişmeler anında' },
  { field: 'pushWeeklyDigest', label: 'Haftalık kişiselleştirilmiş', detail: "Her pazartesi 10:00'da" },
] as const;

/**
 * Each value is written just as String() prints the number, since the stored scale is turned into
 * a string to find its segment. "1.30" would not equal String(1.3), which is "1.3".
 */
const SIZES = [
  { value: '0.85', label: 'A-' },
  { value: '1', label: 'A' },
  { value: '1.15', label: 'A+' },
  { value: '1.3', label: 'A++' },
];

/** What the reader wants to hear of, and how large. Every change is stored at once. */
export function NewsPreferencesScreen() {
  useHead({ title: 'Haber Tercihleri - Keldo' });
  // The rest holds status, reload and isKnown, which serve only LoadState.
  const { preferences, updatePreferences, toggleCategory, togglePush, toggleLocalSources, ...loading } =
    useNewsPreferences();
  // LoadState expects a list, so the form gives it an empty one and lets isEmpty say whether the
  // preferences are still missing. The text size makes a round trip: 1.15 selects "1.15", and a
  // press on A++ gives "1.3", which Number turns back into 1.3. Hepsi is only labelled Tümü;
  // toggleCategory still gets Hepsi.
  return (
    <Page wash width="text" title="Haber Tercihleri" back="/news">
      {/* A change of wishes that have not come yet would replace them. */}
      <LoadState
        list={{ items: [], status: loading.status, reload: loading.reload }}
        isEmpty={!loading.isKnown}
        skeleton={<FormSkeleton />}
        empty={null}
      >
        <div className="space-y-7">
          <Section title="BİLDİRİMLER" icon={BellRing}>
            {PUSHES.map(({ field, label, detail }) => (
              <Switch
                key={field}
                checked={preferences[field]}
                onChange={() => togglePush(field)}
                detail={detail}
                className="px-5 py-3.5"
              >
                {label}
              </Switch>
            ))}
          </Section>
          <Section title="KAYNAK FİLTRESİ" icon={MapPin}>
            <CheckRow
              label="Sadece yerli kaynaklar"
              detail="7Deniz, Haber Denizde, Deniz Haber, Keldo Haber, Denizcilik Dergisi, MarineDeal, DTO, KEGM"
              isChecked={preferences.showLocalSourcesOnly}
              onPress={toggleLocalSources}
            />
          </Section>
          <Section title="KATEGORİ TERCİHLERİ" icon={ListFilter}>
            {NEWS_CATEGORIES.map((category) => (
              <CheckRow
                key={category}
                label={category === 'Hepsi' ? 'Tümü' : category}
                color={lookOf(category).dot}
                isChecked={preferences.enabledCategories.includes(category)}
                onPress={() => toggleCategory(category)}
              />
            ))}
          </Section>
          <Section title="OKUMA TERCİHLERİ" icon={BookOpenText}>
            <div className="p-5">
              <Segments
                label="Yazı boyutu"
                options={SIZES}
                value={String(preferences.fontSizeScale)}
                onChange={(size) => updatePreferences({ fontSizeScale: Number(size) })}
              />
            </div>
          </Section>
        </div>
      </LoadState>
    </Page>
  );
}

/**
 * icon is a component, not an element, so that Section can set its size.
 */
type SectionProps = { title: string; icon: Icon; children: ReactNode };

/**
 * divide-y draws lines between direct children, so rows have to be passed side by side; a wrapper
 * around them would take the lines away.
 */
const Section = ({ title, icon: Glyph, children }: SectionProps) => (
  <section>
    <h2 className="mb-2.5 flex items-center gap-2 px-1 font-bold text-ink-sub text-section tracking-[.04em]">
      <Glyph aria-hidden className="size-4" />
      {title}
    </h2>
    <Card padding="none" className="divide-y divide-line overflow-hidden">
      {children}
    </Card>
  </section>
);

type CheckRowProps = {
  label: string;
  detail?: string;
  /** Of the dot before it, and of the mark. */
  color?: string;
  /**
   * The row keeps no state: the mark changes when the parent passes a new value, not by the press
   * itself.
   */
  isChecked: boolean;
  onPress: () => void;
};

/**
 * Has the role of a checkbox and tells its state through aria-checked, as the mark is hidden from
 * screen readers. An unchecked mark is invisible, not removed, so it keeps its room and the text
 * does not shift. Without a color there is no dot, the inline colour is undefined and text-ok
 * colours the mark; with one, the inline colour wins.
 */
const CheckRow = ({ label, detail, color, isChecked, onPress }: CheckRowProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isChecked}
    onClick={onPress}
    className="flex min-h-13 w-full items-center gap-3 px-5 py-3 text-left hover:bg-surface-hover"
  >
    {color && <i aria-hidden className="size-2.5 shrink-0 rounded-full" style={{ backgroundColor: color }} />}
    <span className="min-w-0 flex-1">
      <span className="block font-medium text-[15px]/5">{label}</span>
      {detail && <span className="mt-0.5 block font-normal text-ink-sub text-section">{detail}</span>}
    </span>
    <Check
      aria-hidden
      strokeWidth={2.6}
      className={`size-5 shrink-0 text-ok ${isChecked ? '' : 'invisible'}`}
      style={{ color }}
    />
  </Pressable>
);
