/*
 * Works out how much of a profile is told, from one table of weighted fields.
 * calculateProfileCompletion asks isFilled about each row, taking a form's unsaved value before
 * the stored one, and splits the table into told and missing rows. The weights of the told rows
 * give the percentage, while the lists and the next tip follow the order of the table.
 * getCompletionColor then turns a percentage into a colour.
 */
import { cvCardAddress, PROFILE } from './profileAddresses';

/** One thing that a profile should tell. The order decides what the seafarer is asked for next. */
type ProfileField = {
  /** Field of the account. */
  key: string;
  /**
   * A share relative to the other rows, not a percentage: the weights add up to 105, and the
   * result is divided by their sum.
   */
  weight: number;
  label: string;
  tip: string;
  wizardStep: {
    /** Of the icon set. */
    icon: string;
    color: string;
    title: string;
    description: string;
    ctaLabel: string;
    navigateTo: string;
  };
};

/**
 * `as const` keeps each key as a literal, from which ProfileKey is made, while `satisfies` still
 * checks the rows. The order is not that of the weights: gemiadamiData weighs most but is asked
 * for fourth. A new row enters the total and so lowers the percentage of everyone who has not
 * filled it.
 */
export const PROFILE_FIELDS = [
  {
    key: 'name',
    weight: 10,
    label: 'Ad Soyad',
    tip: 'Adını ekle, işverenler seni tanısın',
    wizardStep: {
      icon: 'User',
      color: '#3b82f6',
      title: 'Ad Soyadını Ekle',
      description: 'İşverenler seni tanısın. Gerçek adın profilinde görünmeli.',
      ctaLabel: 'Profili Düzenle',
      navigateTo: PROFILE,
    },
  },
  {
    key: 'photoURL',
    weight: 10,
    label: 'Profil Fotoğrafı',
    tip: 'Fotoğraf ekle, güvenilirliğini artır',
    wizardStep: {
      icon: 'Camera',
      color: '#8b5cf6',
      title: 'Profil Fotoğrafı Yükle',
      description: 'Fotoğraflı profiller çok daha fazla görüntüleniyor.',
      ctaLabel: 'Fotoğraf Ekle',
      navigateTo: PROFILE,
    },
  },
  {
    key: 'position',
    weight: 15,
    label: 'Pozisyon/Rütbe',
    tip: 'Rütbeni belirle, işverenler seni bulsun',
    wizardStep: {
      icon: 'Briefcase',
      color: '#f59e0b',
      title: 'Rütbeni / Pozisyonunu Seç',
      description: 'Sana uygun ilanları görmek için rütbeni belirlememiz gerekiyor.',
      ctaLabel: 'Rütbe Seç',
      navigateTo: PROFILE,
    },
  },
  {
    key: 'gemiadamiData',
    weight: 20,
    label: 'Gemiadamı Cüzdanı',
    tip: 'Gemiadamı cüzdanını doğrula',
    wizardStep: {
      icon: 'Anchor',
      color: '#0ea5e9',
      title: 'Gemiadamı Cüzdanını Doğrula',
      description: 'Cüzdanını doğrula, başvuruların onaylansın ve işverenler sana güvensin.',
      ctaLabel: 'Cüzdanı Doğrula',
      navigateTo: '/activation',
    },
  },
  {
    key: 'experience',
    weight: 15,
    label: 'Deneyim',
    tip: 'Geçmiş tecrübelerini ekle',
    wizardStep: {
      icon: 'Ship',
      color: '#06b6d4',
      title: 'Deneyimini Ekle',
      description: 'Denizcilik tecrübeni ekle, işverenler geçmişini görsün.',
      ctaLabel: 'Deneyim Ekle',
      navigateTo: cvCardAddress('experience'),
    },
  },
  {
    key: 'certificates',
    weight: 10,
    label: 'Sertifikalar',
    tip: 'Sertifikalarını ekle, işverenler seni %40 daha fazla görsün',
    wizardStep: {
      icon: 'Award',
      color: '#10b981',
      title: 'Sertifikalarını Ekle',
      description: 'Sertifikalı adaylar %40 daha fazla işe alınıyor.',
      ctaLabel: 'Sertifika Ekle',
      navigateTo: cvCardAddress('certificates'),
    },
  },
  {
    key: 'location',
    weight: 5,
    label: 'Konum',
    tip: 'Şehrini seç, yakınındaki ilanlarda öne çık',
    wizardStep: {
      icon: 'MapPin',
      color: '#0ea5e9',
      title: 'Şehrini Seç',
      description: 'Hangi şehirde olduğunu belirt; şirketler bölgeye göre aday arıyor.',
      ctaLabel: 'Şehir Seç',
      navigateTo: `${PROFILE}?edit=1`,
    },
  },
  {
    key: 'summary',
    weight: 5,
    label: 'Özet Bilgi',
    tip: 'Kendini kısaca tanıt, profil öne çıksın',
    wizardStep: {
      icon: 'FileText',
      color: '#6366f1',
      title: 'Hakkında Yaz',
      description: 'Kısa bir özet yaz, işverenler seni tanısın.',
      ctaLabel: 'Özet Ekle',
      navigateTo: cvCardAddress('goal'),
    },
  },
  {
    key: 'skills',
    weight: 5,
    label: 'Beceriler',
    tip: 'Becerilerini ekle, doğru ilanlarla eşleş',
    wizardStep: {
      icon: 'Wrench',
      color: '#ec4899',
      title: 'Becerilerini Ekle',
      description: 'Yeteneklerini belirle, sana uygun ilanlarla eşleş.',
      ctaLabel: 'Beceri Ekle',
      navigateTo: cvCardAddress('skills'),
    },
  },
  {
    key: 'education',
    weight: 5,
    label: 'Eğitim',
    tip: 'Eğitim bilgilerini ekle',
    wizardStep: {
      icon: 'GraduationCap',
      color: '#14b8a6',
      title: 'Eğitimini Ekle',
      description: "Eğitim bilgilerini gir, CV'ni zenginleştir.",
      ctaLabel: 'Eğitim Ekle',
      navigateTo: cvCardAddress('education'),
    },
  },
  {
    key: 'goal',
    weight: 5,
    label: 'Kariyer Hedefi',
    tip: 'Hedef pozisyonunu belirle, AI öneriler sunsun',
    wizardStep: {
      icon: 'Target',
      color: '#f97316',
      title: 'Kariyer Hedefini Belirle',
      description: 'Hedef pozisyonunu seç, sana özel kariyer tavsiyeleri alalım.',
      ctaLabel: 'Hedef Seç',
      navigateTo: cvCardAddress('goal'),
    },
  },
] as const satisfies readonly ProfileField[];

/**
 * Follows the table: a new row widens this type, and with it the keys that accounts, forms and
 * results may use.
 */
export type ProfileKey = (typeof PROFILE_FIELDS)[number]['key'];
/**
 * Unknown, since a field may hold text, a list, an object or an older shape; isFilled tells them
 * apart.
 */
type ProfileValues = { [Key in ProfileKey]?: unknown };

export type ProfileCompletion = {
  /** 0 to 100. */
  percent: number;
  /** Labels of what is still to be told. */
  missing: string[];
  /**
   * In step with `missing`: the same index in both means the same field.
   */
  missingKeys: ProfileKey[];
  /** For the first of them; empty when nothing is missing. */
  nextTip: string;
  nextKey: ProfileKey | '';
  completedKeys: ProfileKey[];
  /**
   * Holds every key of the table, with false for what is missing, so a lookup needs no fallback.
   */
  fieldStatus: Record<ProfileKey, boolean>;
};

/** Of these one part is enough; older accounts hold a single one in place of the list. */
const PARTS: { [Key in ProfileKey]?: readonly string[] } = {
  education: ['school', 'department', 'degree'],
  experience: ['lastCompany', 'position', 'company'],
};

/**
 * Text of blanks only, 0 and null do not count as filled. An empty object does for a key without
 * parts: a gemiadamiData of {} is enough.
 */
function isFilled(key: ProfileKey, value: unknown): boolean {
  // Has to come before the parts: a list is an object too, but has no `lastCompany` of its own, so
  // a list of contracts would count as empty.
  if (Array.isArray(value)) return value.length > 0;
  const parts = PARTS[key];
  if (!parts) return Boolean(typeof value === 'string' ? value.trim() : value);
  // Something other than an object has no parts to look at, so a text in place of the education
  // counts by itself. Null must end here, as reading a part from it would throw.
  if (value === null || typeof value !== 'object') return Boolean(value);
  // { degree: 'Lisans' } is enough for the education, while {} is not.
  return parts.some((part) => (value as Record<string, unknown>)[part]);
}

const totalOf = (fields: readonly { weight: number }[]) =>
  fields.reduce((sum, { weight }) => sum + weight, 0);

/** `overrides` are values that a form holds and has not saved yet; null among them counts as emptied. */
export function calculateProfileCompletion(
  account: ProfileValues | null | undefined,
  overrides: ProfileValues = {},
): ProfileCompletion {
  // Only undefined falls back to the account; null or an empty text in the form hides the stored
  // value, so the percentage drops before anything is saved. Without an account nothing is told,
  // however full the form is.
  const isTold = ({ key }: { key: ProfileKey }) =>
    Boolean(account) && isFilled(key, overrides[key] === undefined ? account?.[key] : overrides[key]);
  const told = PROFILE_FIELDS.filter(isTold);
  // `filter` hands on the same row objects, so `includes` can compare them by identity, and each
  // row lands in exactly one of the two lists. With all but the goal told, 100 of 105 gives 95.2,
  // rounded to 95.
  const missing = PROFILE_FIELDS.filter((field) => !told.includes(field));
  return {
    percent: Math.round((totalOf(told) / totalOf(PROFILE_FIELDS)) * 100),
    missing: missing.map(({ label }) => label),
    missingKeys: missing.map(({ key }) => key),
    nextTip: missing[0]?.tip ?? '',
    nextKey: missing[0]?.key ?? '',
    completedKeys: told.map(({ key }) => key),
    fieldStatus: Object.fromEntries(
      PROFILE_FIELDS.map((field) => [field.key, told.includes(field)]),
    ) as ProfileCompletion['fieldStatus'],
  };
}

/**
 * The bounds are tried from the top and belong to the higher step: 80 is already green, 76 amber,
 * 33 blue and 19 red.
 */
export function getCompletionColor(percent: number): string {
  if (percent >= 80) return '#10b981';
  if (percent >= 50) return '#f59e0b';
  return percent >= 25 ? '#3b82f6' : '#ef4444';
}
