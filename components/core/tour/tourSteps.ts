/*
 * Holds the tour's cards as plain data, in the order in which they are shown. Each step brings its
 * text, the route to open and what the card refers to: a tab, a control or neither. `cardPlace`
 * turns that choice into a position and looks at `target` first, so a step with both is placed as
 * one with a target. A step with neither is placed by the middle of the window, as the greeting
 * and the farewell are. A target has to equal the id that the control gives to `TourHighlight`.
 */
import { Briefcase, Compass, FileCheck, FileText, ShieldCheck, Sparkles, User } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';

/**
 * Tabs count from zero, as `spotPlace` multiplies them by the slot's width. In a bar at x = 0 with
 * slots of 80 px, `tab: 1` puts the spot at left 74 and makes it 92 wide.
 */
export type TourStep = {
  /**
   * A number in it is plain text and does not follow when steps are moved. The greeting has none,
   * so the card titled “1.” is the second of eight.
   */
  title: string;
  body: string;
  icon: Icon;
  /** Opened when the step begins. */
  route?: string;
  /** Position of the tab that the card points at. */
  tab?: number;
  /** The control that pulses; the screen around it can be used meanwhile. */
  target?: string;
};

/** Always Turkish. */
export const TOUR_STEPS: readonly TourStep[] = [
  {
    icon: Sparkles,
    title: 'Hoş geldin ⚓',
    body: 'Keldo’yu birlikte gezelim. Her adımda seni doğru sayfaya ben götüreceğim; sen sadece “Devam”a dokun. İstersen “Geri” ile önceki adıma dönebilirsin.',
  },
  {
    icon: Briefcase,
    title: '1. İş ilanları burada',
    body: 'Menüdeki “İşler” bölümü. Yeterlik belgene ve sefer bölgene uyan ilanlar burada listelenir. Bir ilana dokununca detayını görür, “Hemen Başvur” düğmesiyle başvurursun. Başvurun doğrudan şirkete gider.',
    route: '/(app)/jobs',
    tab: 1,
  },
  {
    icon: FileText,
    title: '2. Başvurularının durumu',
    body: 'Bu sekmeye dokunduğunda yaptığın başvuruları görürsün: şirket görüşme istedi mi, kabul mü edildi, bekliyor mu — hepsi burada yazar. Şirket sana mesaj yazarsa da buradan haberdar olursun.',
    route: '/(app)/jobs',
    target: 'jobs.applications',
  },
  {
    icon: Compass,
    title: '3. Pusula — Keldo’ya soru sor',
    body: 'Menüdeki pusula düğmesi yapay zekâ yardımcın. Alttaki yazı satırına Türkçe soru yazabilirsin: “Bana uygun ilan var mı?”, “Bu ilan bana uyar mı?”, “Maaşım normal mi?”. Denizcilik dilinden anlar, ilanları senin yerine tarar.',
    route: '/(app)/career',
    tab: 2,
  },
  {
    icon: User,
    title: '4. Özgeçmişin (CV)',
    body: 'Aynı sayfanın üstündeki “Profil & CV” bölümü. Bilgilerini buradan doldurursun; Keldo senin için düzenli bir CV hazırlar. İstersen başvuracağın ilana göre yeniden yazar.',
    route: '/(app)/career',
    target: 'career.cvTab',
  },
  {
    icon: FileCheck,
    title: '5. Resmi belgelerin',
    body: 'Profil sayfasındaki “Resmi Belgelerim” satırı. Pasaport, gemi adamı cüzdanı ve sertifikalarını buradan eklersin. Süresi dolmadan önce Keldo sana haber verir.',
    route: '/(app)/profile',
    target: 'profile.documents',
  },
  {
    icon: ShieldCheck,
    title: '6. Belgelerin kendiliğinden gelsin',
    body: 'En pratik yol bu: T.C. kimlik ve cüzdan numaranı bir kez girersen STCW belgelerin ve tarihleri Bakanlık kaydından otomatik gelir — tek tek yüklemene gerek kalmaz. Belgelerinin fotoğrafı Keldo’da saklanmaz, sadece adı ve tarihi tutulur.',
    route: '/(app)/profile',
    target: 'profile.strengthenCv',
  },
  {
    icon: ShieldCheck,
    title: 'Hazırsın 🚢',
    body: "Keldo, iş bulman karşılığında senden ücret veya komisyon almaz. Senden ücret/komisyon isteyen biri olursa Keldo'ya bildir. Bu turu istediğin zaman Profil sayfasındaki “Uygulama Turu” satırından tekrar izleyebilirsin.",
  },
];
