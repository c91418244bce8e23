import { WRITTEN_PAGE_PATHS } from '../../../utils/publicPagePaths';

/** Somebody who is not signed in, and some of the demo accounts: for each row a test beside this list. */
export const VISITORS = {
  newcomers: ['guest', 'denizakinti', 'toprakmakara'],
  seafarer: ['adakiyi'],
  companies: ['turkuazpusula', 'sislikoy', 'kuytuliman'],
} as const;
export type Visitor = (typeof VISITORS)[keyof typeof VISITORS][number];

export type Screen = {
  path: string;
  /** Without it nobody is signed in. */
  as?: Exclude<Visitor, 'guest'>;
  /** What is pressed one after the other, by name: a tab, or what opens a sheet or a dialog. */
  press?: readonly (string | RegExp)[];
};

const JOB = '/job/rotakuzeyShip2Job2';
const ARTICLE = '/news/denize-dusen-gemici';
const STABILITY = 'Gemi Stabilitesi ve Trim';
const TOURNAMENT = '/chess/tournament/turkuazpusula-';
const LINKED_MEMBER = '/crew?highlightCrewId=turkuazpusulaCrew3';
const APPLICANTS = '/company-jobs?jobId=turkuazpusulaShip1Job1';
const TALENT_POOL = '/talent-pool?rank=2.%20Kaptan%20(Chief%20Officer)';
const applicant = (uid: string) => `${APPLICANTS}&applicationId=turkuazpusulaShip1Job1-${uid}`;
const CHAT = '/chat/adakiyi_boracapa';
const SALARIES = '/salary-calculator';
const PROFILE_AND_CV = '/career?tab=edit';

/** Every built screen and what opens over it. A new one takes a line here, and the tests beside this list check it. */
const GAPS = ['Filo eksiklerini bul', 'Gönder'];

export const SCREENS: readonly Screen[] = [
  ...WRITTEN_PAGE_PATHS.map((path) => ({ path })),
  { path: '/blog/uzak-yol-kaptan-maaslari' },
  { path: '/landing', press: ['Yardım penceresini aç'] },
  { path: '/nowhere' },
  { path: '/login' },
  { path: '/login', press: ['Şifremi Unuttum?'] },
  { path: '/login?mode=register' },
  { path: '/login?mode=register', press: ['Pozisyon Seçin'] },
  { path: '/login?mode=register&role=company' },
  { path: '/documents' }, // asks to sign in
  { path: JOB },

  { as: 'adakiyi', path: '/(app)' },
  { as: 'adakiyi', path: '/(app)', press: [/^Bildirimler/] },
  { as: 'adakiyi', path: '/(app)', press: [/Görüntülenme/] },
  { as: 'adakiyi', path: '/(app)', press: [/^Filtreler/] },
  { as: 'adakiyi', path: '/jobs' },
  { as: 'adakiyi', path: '/jobs', press: [/^Filtrele/] },
  { as: 'adakiyi', path: '/jobs', press: ['İlanı paylaş'] },
  { as: 'adakiyi', path: '/jobs', press: [/^Öneri/] },
  { as: 'adakiyi', path: '/jobs?tab=favorites' },
  { as: 'adakiyi', path: JOB },
  { as: 'adakiyi', path: '/applications' },
  { as: 'adakiyi', path: '/applications', press: ['Farklı Bir Zaman Öner'] },
  { as: 'adakiyi', path: '/interview/poyrazkapisiShip3Job5-adakiyi' },
  { as: 'adakiyi', path: SALARIES },
  { as: 'adakiyi', path: SALARIES, press: ['Rütbe / Pozisyon'] },
  { as: 'adakiyi', path: SALARIES, press: ['Kıst & İzin'] },
  { as: 'adakiyi', path: SALARIES, press: ['Sefer Defteri', 'Yeni Ekle'] },
  { as: 'adakiyi', path: '/document-tracker' },
  { as: 'adakiyi', path: '/achievements' },
  { as: 'adakiyi', path: '/chess' },
  { as: 'adakiyi', path: '/chess', press: [/^Oyna: /] },
  { as: 'adakiyi', path: '/profile' },
  { as: 'adakiyi', path: '/profile', press: ['Profili Düzenle'] },
  { as: 'adakiyi', path: '/profile', press: ['Fotoğrafı değiştir'] },
  { as: 'adakiyi', path: '/profile', press: ['Hesap ve Güvenlik'] },
  { as: 'adakiyi', path: '/profile', press: ['Hesap ve Güvenlik', 'Hesabımı ve Verilerimi Sil'] },
  { as: 'adakiyi', path: '/career' },
  { as: 'adakiyi', path: '/career', press: ['En Zeki'] },
  { as: 'adakiyi', path: '/career', press: ['Sohbete ekle'] },
  { as: 'adakiyi', path: '/career', press: ['Team'] },
  { as: 'adakiyi', path: '/career', press: ['Sohbet geçmişi', /^Bana uygun/] },
  { as: 'adakiyi', path: '/career', press: ['Mülakat Provası'] },
  { as: 'adakiyi', path: '/career', press: ['Mülakat Provası', /^⚡/, /^Mülakata Başla/] },
  { as: 'adakiyi', path: '/career', press: ['Sonuçları Gör', /Kaptan/] },
  { as: 'adakiyi', path: '/chats' },
  { as: 'adakiyi', path: '/chat/new-dm' },
  { as: 'adakiyi', path: CHAT },
  { as: 'adakiyi', path: CHAT, press: ['Paylaş'] },
  { as: 'adakiyi', path: CHAT, press: ['Paylaş', 'Konum'] },
  { as: 'adakiyi', path: CHAT, press: ['Sohbet menüsü'] },
  { as: 'adakiyi', path: CHAT, press: ['Fotoğraf'] },
  { as: 'adakiyi', path: '/news' },
  { as: 'adakiyi', path: '/news', press: ['Haber ara'] },
  { as: 'adakiyi', path: '/news', press: ['Denizlerde Bugün Neler Oluyor?'] },
  { as: 'adakiyi', path: '/news/preferences' },
  { as: 'adakiyi', path: '/news/for-you' },
  { as: 'adakiyi', path: ARTICLE, press: ['Kaydet'] },
  { as: 'adakiyi', path: '/news/bookmarks' },
  { as: 'adakiyi', path: ARTICLE, press: [/^Yanıtları Gör/, 'Yanıtla'] },
  { as: 'adakiyi', path: '/(app)', press: [/deneyim$/] },
  { as: 'adakiyi', path: '/(app)', press: [/sertifika$/] },
  { as: 'toprakmakara', path: '/(app)', press: [/Tamamlandı/, /^Bu adımı atla/] },
  { as: 'adakiyi', path: '/profile?edit=1', press: ['Konum'] },
  { as: 'adakiyi', path: '/profile', press: ['CV Oluştur', /^Düzenle/] },
  { as: 'adakiyi', path: PROFILE_AND_CV },
  { as: 'adakiyi', path: PROFILE_AND_CV, press: [/^Sertifikalarımın/, /Yeniden Sorgula/, 'Derece'] },
  { as: 'adakiyi', path: '/exams', press: [/^Güverte/] },
  { as: 'adakiyi', path: '/exams', press: [/^Güverte/, STABILITY] },
  { as: 'adakiyi', path: '/exams', press: [/^Güverte/, STABILITY, 'Okudum, Onaylıyorum', 'Kaydet'] },
  { as: 'adakiyi', path: '/exam/exam_104_meteoroloji' },
  { as: 'adakiyi', path: '/chess/game/demoMyTurn', press: [/^b3/] },
  { as: 'adakiyi', path: '/chess/game/demoInvitation' },
  { as: 'adakiyi', path: '/chess/game/demoWatched' },
  { as: 'adakiyi', path: '/chess/game/demoWon', press: ['Rövanş Oyna'] },
  { as: 'adakiyi', path: '/chess/new-challenge' },
  { as: 'adakiyi', path: '/documents' },
  { as: 'adakiyi', path: '/documents', press: ['Schengen Vizesi: Yükle'] },
  // The scanner, without a camera.
  { as: 'adakiyi', path: '/documents', press: [/^Sabıka Kaydı:.*yükle/, /rıza/, 'Onayla ve Devam Et'] },
  { as: 'adakiyi', path: `${TOURNAMENT}yeniYilKupasi` },
  { as: 'adakiyi', path: `${TOURNAMENT}acikDenizLigi` },
  { as: 'adakiyi', path: `${TOURNAMENT}guzTurnuvasi` },

  { as: 'denizakinti', path: '/activation' },
  { as: 'denizakinti', path: '/activation', press: ['Daha Sonra'] },
  { as: 'denizakinti', path: '/profile', press: ['CV Oluştur', 'Yine de oluştur'] },

  { as: 'turkuazpusula', path: JOB },
  { as: 'turkuazpusula', path: '/(company)' },
  { as: 'turkuazpusula', path: '/(company)', press: [/Kritik$/] },
  { as: 'turkuazpusula', path: '/(company)', press: [/ Filo$/, 'M/V TURKUAZ YILDIZ'] },
  { as: 'turkuazpusula', path: '/(company)', press: [...GAPS, 'M/V TURKUAZ ADA'] },
  {
    as: 'turkuazpusula',
    path: '/(company)',
    press: [...GAPS, 'M/V TURKUAZ ADA', /^\d+ İlan Oluştur$/, 'Düzenle'],
  },
  { as: 'turkuazpusula', path: '/crew' },
  { as: 'turkuazpusula', path: '/crew', press: [/^Filtreler/, 'M/V TURKUAZ ADA'] },
  { as: 'turkuazpusula', path: '/crew', press: ['Rotasyon'] },
  { as: 'turkuazpusula', path: '/crew', press: [/Kritik$/, 'Sarp Kamara'] },
  { as: 'turkuazpusula', path: '/crew', press: [/Kritik$/, 'Sarp Kamara', 'Gemiden İndir'] },
  { as: 'turkuazpusula', path: '/crew', press: [/İzinde$/, 'Efe Irgat', 'Gemiye Ata'] },
  { as: 'turkuazpusula', path: '/fleet' },
  { as: 'turkuazpusula', path: '/fleet', press: ['M/V TURKUAZ YILDIZ'] },
  { as: 'turkuazpusula', path: '/fleet', press: ['M/V TURKUAZ YILDIZ', 'Düzenle'] },
  { as: 'turkuazpusula', path: '/fleet', press: ['Ekle'] },
  { as: 'turkuazpusula', path: '/fleet-analytics' },
  { as: 'turkuazpusula', path: '/fleet-analytics', press: [/Kritik Durum/] },
  { as: 'turkuazpusula', path: '/fleet-analytics', press: [/İK Raporu Oluştur/] },
  { as: 'turkuazpusula', path: '/crew', press: ['Personel Ekle'] },
  { as: 'turkuazpusula', path: LINKED_MEMBER },
  { as: 'turkuazpusula', path: LINKED_MEMBER, press: ['Düzenle'] },
  { as: 'turkuazpusula', path: '/company-jobs', press: ['Filtrele'] },
  { as: 'turkuazpusula', path: '/company-jobs', press: [/Teklifler/] },
  { as: 'turkuazpusula', path: '/company-jobs', press: [/Mülakat$/] },
  { as: 'turkuazpusula', path: '/company-jobs', press: [/Mülakat$/, 'Yeni Şablon'] },
  { as: 'turkuazpusula', path: '/company-jobs', press: ['Yeni İlan'] },
  { as: 'turkuazpusula', path: '/company-jobs', press: ['Yeni İlan', /^Acil Personel/] },
  { as: 'turkuazpusula', path: APPLICANTS, press: ['Akıllı Sırala'] },
  { as: 'turkuazpusula', path: APPLICANTS, press: ['Pipeline'] },
  { as: 'turkuazpusula', path: applicant('halilcamadan') },
  { as: 'turkuazpusula', path: TALENT_POOL },
  { as: 'turkuazpusula', path: TALENT_POOL, press: ['Profil'] },
  { as: 'turkuazpusula', path: TALENT_POOL, press: ['Görüşmeye davet et'] },
  { as: 'turkuazpusula', path: TALENT_POOL, press: ['Görüşme detaylarını gir'] },
  { as: 'turkuazpusula', path: '/talent-pool', press: ['Pozisyon seçin'] },
  { as: 'turkuazpusula', path: applicant('boracapa'), press: [/^Keldo Özgeçmişi/] },
  { as: 'turkuazpusula', path: applicant('barisyelkenci'), press: ['Talebi Düzenle'] },
  { as: 'turkuazpusula', path: applicant('halilcamadan'), press: ['Asenkron Mülakat Başlat'] },
  { as: 'turkuazpusula', path: applicant('halilcamadan'), press: ['Personel Olarak Gemiye Ekle'] },
  {
    as: 'turkuazpusula',
    path: applicant('burakseren'),
    press: ['Görüşme Talebi Gönder', '📂 Şablondan Seç'],
  },
  { as: 'turkuazpusula', path: '/company-profile', press: [/: Yetkiler$/] },
  { as: 'turkuazpusula', path: '/company-profile', press: ['Düzenle'] },
  { as: 'turkuazpusula', path: '/company-profile', press: ['Ekle'] },
  { as: 'turkuazpusula', path: '/company-profile', press: ['AI Doldur'] },
  { as: 'turkuazpusula', path: '/company-profile', press: ['Hesabı Sil'] },
  { as: 'turkuazpusula', path: '/(company)/tournaments' },
  { as: 'turkuazpusula', path: '/chess/tournament/create' },
  { as: 'turkuazpusula', path: `${TOURNAMENT}yeniYilKupasi`, press: ['Turnuva nasıl işler?'] },
  { as: 'turkuazpusula', path: '/company-chats' },
  { as: 'turkuazpusula', path: '/company-chats', press: [/^Kaan Fener/] },
  { as: 'turkuazpusula', path: '/chat/nobody' },
  { as: 'sislikoy', path: '/verification' },
  { as: 'kuytuliman', path: '/verification' },
  { as: 'kuytuliman', path: '/verification', press: ['Test Etmek İstiyorum'] },
];
