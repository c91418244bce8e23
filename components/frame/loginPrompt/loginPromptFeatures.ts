/*
 * Holds the texts, icons and colours of the login prompt, one entry for each feature that can ask
 * for an account. The login panel looks an entry up by its key and draws it, so the keys must
 * equal the feature names that callers pass: 'chats' gives the message icon in #10b981 with the
 * title 'Mesajlaşma'. The 'default' entry has to stay, since the panel falls back to it for
 * unlisted names and the sheet uses it when no feature is given.
 */
import {
  BookOpen,
  Briefcase,
  FileText,
  type LucideIcon,
  MessageCircle,
  Shield,
  Trophy,
  User,
} from 'lucide-react';

/**
 * The table is checked against this shape with satisfies rather than annotated with it. That way a
 * missing field is a compile error, yet the exact keys stay known, which the panel's type guard
 * relies on; an annotation would widen them to plain string.
 */
type PromptFeature = {
  /**
   * The component itself, not a rendered element, because the panel sets its size, stroke width
   * and colour.
   */
  icon: LucideIcon;
  /**
   * A CSS colour, passed to the icon only. It has to stand out on the panel's #171717 tile, since
   * the panel is dark in both colour schemes.
   */
  colour: string;
  /**
   * Becomes the drawer's title, set beside the icon, so a long one wraps within the width that the
   * icon and the close button leave.
   */
  title: string;
  /**
   * Shown under the heading and given to the drawer as its accessible description.
   */
  description: string;
  /**
   * One ticked line each, in this order. The text doubles as the React key, so no two bullets of
   * one entry may be equal.
   */
  bullets: readonly string[];
};

/** What a guest is told about the feature that needs an account. The seafarer's side is always Turkish. */
export const LOGIN_PROMPT_FEATURES = {
  profile: {
    icon: User,
    colour: '#3b82f6',
    title: 'Profilinizi Oluşturun',
    description: "Gemiadamı profiliniz, dijital CV'niz ve şirketlere açık vitrinizdir.",
    bullets: [
      'Deneyim, eğitim ve referanslarınızı ekleyin',
      'STCW & UAB sertifikalarınızı yükleyin',
      'Yapay zeka ile otomatik CV oluşturun',
      'Şirketler sizi doğrudan bulup davet etsin',
    ],
  },
  achievements: {
    icon: Trophy,
    colour: '#f59e0b',
    title: 'Başarılar & Rozetler',
    description: 'Platform aktivitenize göre rozetler kazanın ve kariyer sıralamasında yükselın.',
    bullets: [
      'İlk başvuru, profil tamamlama gibi rozetler',
      'Kariyer seviyenizi (Stajyer → Kaptan) yükseltin',
      'Sıralamalarda üst sıralara çıkın',
      'Rozet kazanınca bildirim alın',
    ],
  },
  chats: {
    icon: MessageCircle,
    colour: '#10b981',
    title: 'Mesajlaşma',
    description: 'Şirketlerle birebir iletişim kurun, tüm yazışmalarınız tek ekranda.',
    bullets: [
      'Başvurduğunuz şirketlerle doğrudan yazışın',
      'Mülakat davetlerini buradan kabul edin',
      'Dosya, belge ve fotoğraf paylaşın',
      'Okundu bilgisi ve yazıyor göstergesi',
    ],
  },
  applications: {
    icon: Briefcase,
    colour: '#8b5cf6',
    title: 'Başvurularım',
    description: 'Tüm başvurularınızı takip edin, her gelişmeden anında haberdar olun.',
    bullets: [
      'Bekleyen, onaylanan ve reddedilen başvurular',
      'Şirket geri bildirimleri ve notlar',
      'Kontrat tekliflerini görüntüleyin ve imzalayın',
      'Başvuru geçmişinizi arşivleyin',
    ],
  },
  career: {
    icon: BookOpen,
    colour: '#6366f1',
    title: 'Kariyer Merkezi',
    description: 'Yapay zeka destekli araçlarla kariyerinizi planlayın ve hızlandırın.',
    bullets: [
      'AI kariyer yol haritası — hangi sertifika sizi yükseltir?',
      'Mock mülakat: gerçek sorularla pratik yapın, puan alın',
      'Güçlü ve zayıf yönlerinizi analiz edin',
      'Hedef pozisyona kaç adım uzakta olduğunuzu görün',
    ],
  },
  documents: {
    icon: FileText,
    colour: '#0ea5e9',
    title: 'Belgelerim',
    description: 'Tüm denizcilik belgelerinizi güvenli dijital kasanızda saklayın.',
    bullets: [
      'Pasaport, cüzdan, STCW sertifikalarını yükleyin',
      'Başvurularda belgeler otomatik eklenir',
      'Belge bitiş tarihi yaklaşınca hatırlatma',
      'İstediğiniz zaman paylaşın veya indirin',
    ],
  },
  'document-tracker': {
    icon: Shield,
    colour: '#f43f5e',
    title: 'Belge Takip Sistemi',
    description: 'Hiçbir belgenizin süresi farkında olmadan dolmasın.',
    bullets: [
      'Tüm belge bitiş tarihleri tek ekranda',
      '30, 60 ve 90 gün öncesinden bildirim',
      'Yenileme hatırlatıcısı kurun',
      'Hangi belgenin acil olduğunu renk kodlarıyla görün',
    ],
  },
  exams: {
    icon: BookOpen,
    colour: '#8b5cf6',
    title: 'Sınav & Eğitimler',
    description: 'Denizcilik sınavlarına hazırlanın, bilginizi test edin.',
    bullets: [
      'STCW, makine, güverte sınav soruları',
      'Konu bazlı pratik testler',
      'Yanlış sorulara odaklanan akıllı tekrar',
      'İlerleme grafiği ile gelişiminizi takip edin',
    ],
  },
  news: {
    icon: BookOpen,
    colour: '#06b6d4',
    title: 'Denizcilik Haberleri',
    description: 'Sektörün nabzını tutun, gelişmeleri ilk siz öğrenin.',
    bullets: [
      'Günlük güncellenen denizcilik haberleri',
      'Yapay zeka ile sesli dinleme özelliği',
      'İlginizi çeken haberleri bookmarklayın',
      'Kişiselleştirilmiş haber akışı',
    ],
  },
  default: {
    icon: Shield,
    colour: '#3b82f6',
    title: 'Giriş Yapmanız Gerekiyor',
    description: 'Bu özelliği kullanmak için hesap oluşturun veya giriş yapın.',
    bullets: [
      'Temel özellikler ücretsiz, 2 dakikada kayıt',
      'Her gün yeni gemi adamı iş ilanları',
      'Yapay zeka ile CV ve kariyer analizi',
      'Şirketlerle doğrudan iletişim',
    ],
  },
} satisfies Record<string, PromptFeature>;
