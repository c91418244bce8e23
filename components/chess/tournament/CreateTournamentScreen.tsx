/*
 * Lets a company fill in and publish a new chess tournament. The form's values live in one draft
 * and the prize picture in another, so each is changed and forgotten by itself. useForm ties the
 * first draft to the fields; on submit the draft is checked, and either its faults are refused or
 * draft and picture go to the publisher together. Numbers of the draft pass through the chips as
 * strings and are turned back when one is chosen.
 */
import { Calendar, Trophy } from 'lucide-react';
import type { ReactNode } from 'react';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { useDraft } from '@/components/core/useDraft';
import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { Card } from '@/components/ui/Card';
import { RadioGroup } from '@/components/ui/fields/RadioGroup';
import { Switch } from '@/components/ui/fields/Switch';
import { TextArea } from '@/components/ui/fields/TextArea';
import { TextField } from '@/components/ui/fields/TextField';
import { ChipChoice } from '@/components/ui/lists/ChipChoice';
import { Page } from '@/components/ui/Page';
import { useHead } from '@/router';
import type { TournamentScope } from '@/services/chess/tournament';
import { SCOPE_LABELS } from '@/services/chess/tournamentLabels';
import {
  FAST_REG_DEADLINE_OPTIONS,
  FAST_ROUND_DURATION_OPTIONS,
  formatMoveTime,
  formatRoundDuration,
  MOVE_TIME_LIMIT_OPTIONS,
} from '@/utils/chess/tempo';
import { PrizePictureField } from './PrizePictureField';
import { RulesEntry } from './RulesEntry';
import { EMPTY_DRAFT, faultsOf, SCOPE_DESCRIPTIONS, USUAL_DURATIONS } from './tournamentDraft';
import { useTournamentPublisher } from './useTournamentPublisher';

/**
 * The form is a child of its own so that useCompanyShips is called beneath CompanyScreen.
 */
export const CreateTournamentScreen = () => (
  <CompanyScreen>
    <CreateTournament />
  </CompanyScreen>
);

/**
 * The type is written out because null alone would leave no room for a Blob later.
 */
const NO_PRIZE: { picture: Blob | null } = { picture: null };
const ROUND_COUNTS = [3, 4, 5, 6, 7, 8, 9];
/**
 * The choices and their order follow the keys of SCOPE_LABELS. Object.keys gives plain strings,
 * hence the cast.
 */
const SCOPES = (Object.keys(SCOPE_LABELS) as TournamentScope[]).map((value) => ({
  value,
  label: SCOPE_LABELS[value],
  detail: SCOPE_DESCRIPTIONS[value],
}));
/**
 * Makes chip options from numbers: 3 becomes the value "3" with the label "3". A nameOf changes
 * the label only, so Number can still read the value back when a chip is chosen.
 */
const choicesOf = (values: readonly number[], nameOf: (value: number) => string = String) =>
  values.map((value) => ({ value: String(value), label: nameOf(value) }));

function CreateTournament() {
  // Only this draft is asked to be lasting; the one for the picture is kept without that option.
  const { draft, change, forget } = useDraft('tournament', EMPTY_DRAFT, { lasting: true });
  const prize = useDraft('tournament prize', NO_PRIZE);
  const { busy, run, field, refuse, submit } = useForm(draft, change);
  // Clearing is left to this callback and not done in send, so what was filled in stays until the
  // publisher reports back. Both drafts have to go, or the next tournament could begin with this
  // one's picture.
  const publish = useTournamentPublisher(() => {
    forget();
    prize.forget();
  });
  const fleet = useCompanyShips();
  // A ship without a name becomes an empty array, which flatMap drops: the names "A", undefined
  // and "B" give two chips.
  const ships = fleet.items.flatMap(({ name }) => name || []);
  useHead({ title: 'Satranç Turnuvası Kur - Keldo' });

  // Without faults, first is undefined and the draft goes out; otherwise all the faults are handed
  // to refuse and nothing is published. The picture takes no part in this check, as faultsOf sees
  // the draft alone.
  const send = submit(async () => {
    const [first, ...others] = faultsOf(draft);
    if (first) await refuse(first, ...others);
    else await run(() => publish(draft, prize.draft.picture));
  });
  // The value is taken out because the chips need a string even while no ship is chosen. The
  // remaining properties are spread after that string, so the raw value must no longer be among
  // them.
  const { value: vessel, ...vesselField } = field('vessel');
  // The ship chips are drawn only while the scope is "ship", and their hint about an empty fleet
  // waits for the status "ready", so it does not appear during loading. Choosing a move time
  // spreads USUAL_DURATIONS into the same change, which sets back whatever fields it names, even
  // ones chosen before. noValidate keeps the browser's own checks from stopping the submit before
  // faultsOf has run.
  return (
    <Page title="Satranç Turnuvası Kur" back="/(company)/tournaments" width="text">
      <form lang="tr" noValidate onSubmit={send} className="space-y-4">
        <RulesEntry
          title="Turnuva sistemi nasıl işler?"
          detail="İsviçre sistemi, eşleştirme, süreler ve organizatör ipuçları"
          organizer
        />
        <Group>
          <TextField
            label={<Caption>TURNUVA ADI</Caption>}
            placeholder="Örn. Karadeniz Filosu Şampiyonası"
            maxLength={80}
            {...field('name')}
          />
          <TextArea
            label={<Caption>AÇIKLAMA (OPSİYONEL)</Caption>}
            placeholder="Kurallar, notlar…"
            maxLength={500}
            {...field('description')}
          />
        </Group>
        <Group>
          <RadioGroup label={<Caption>KAPSAM</Caption>} options={SCOPES} {...field('scope')} />
          {draft.scope === 'ship' && (
            <ChipChoice
              inPanel
              capitals
              label="GEMİ"
              options={ships.map((name) => ({ value: name, label: name }))}
              value={vessel ?? ''}
              help={
                ships.length === 0 &&
                fleet.status === 'ready' &&
                'Filoda kayıtlı gemi yok. Önce Filo sekmesinden gemi ekleyin.'
              }
              {...vesselField}
            />
          )}
        </Group>
        <Group>
          <TextField
            label={<Caption>ÖDÜL</Caption>}
            placeholder="Örn. Kazanana 1 maaş ikramiye + kupa"
            maxLength={200}
            help="Ödülün teslimi şirketinizin sorumluluğundadır; uygulamada duyurulur."
            {...field('prizeText')}
          />
          <PrizePictureField
            picture={prize.draft.picture}
            onChange={(picture) => prize.change({ picture })}
          />
        </Group>
        <Group>
          <ChipChoice
            inPanel
            capitals
            label="TUR SAYISI"
            options={choicesOf(ROUND_COUNTS)}
            value={String(draft.roundCount)}
            onChange={(count) => change({ roundCount: Number(count) })}
            help="İsviçre sistemi: kimse elenmez, herkes her tur oynar. ~30 kişi için 5, ~100 kişi için 7 tur önerilir."
          />
          <ChipChoice
            inPanel
            capitals
            label="HAMLE SÜRESİ"
            options={choicesOf(MOVE_TIME_LIMIT_OPTIONS, formatMoveTime)}
            value={String(draft.moveTimeLimitHours)}
            onChange={(hours) => change({ moveTimeLimitHours: Number(hours), ...USUAL_DURATIONS })}
            help="Canlı tempo: herkes aynı anda çevrimiçi oynar, turlar saatler içinde biter."
          />
          <ChipChoice
            inPanel
            capitals
            label="TUR SÜRESİ"
            options={choicesOf(FAST_ROUND_DURATION_OPTIONS, formatRoundDuration)}
            value={String(draft.roundDurationDays)}
            onChange={(days) => change({ roundDurationDays: Number(days) })}
          />
          <ChipChoice
            inPanel
            capitals
            label="KAYIT SÜRESİ"
            options={choicesOf(FAST_REG_DEADLINE_OPTIONS, formatRoundDuration).map((option) => ({
              ...option,
              icon: Calendar,
            }))}
            value={String(draft.registrationDays)}
            onChange={(days) => change({ registrationDays: Number(days) })}
          />
          <Switch
            checked={draft.autoStart}
            onChange={(autoStart) => change({ autoStart })}
            detail="Kayıt süresi dolunca turnuva kendiliğinden başlar (en az 4 katılımcı)"
          >
            Otomatik başlat
          </Switch>
          <TextField
            label={<Caption>KONTENJAN</Caption>}
            inputMode="numeric"
            maxLength={3}
            className="max-w-40"
            {...field('capacity')}
          />
        </Group>
        <Button type="submit" size="lg" icon={Trophy} busy={busy} className="w-full">
          Turnuvayı Yayınla
        </Button>
      </form>
    </Page>
  );
}

/**
 * Sets the distance between the fields of one card; the distance between cards comes from the
 * form.
 */
const Group = ({ children }: { children: ReactNode }) => (
  <Card as="section" className="space-y-5">
    {children}
  </Card>
);
