/*
 * Draws the privacy policy as a static page: one head object made at module load, an introduction
 * and five numbered cards in the public frame. The wording is written straight into the cards,
 * unlike the information notice, which takes its lists from a data module. Several statements
 * overlap with that notice, so a change in how data is handled usually touches both.
 */
import { Database, Eye, Scale, Share2, ShieldCheck } from 'lucide-react';
import { ClosingLine } from '@/components/website/frame/ClosingLine';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';

/**
 * Made once and handed to PublicPage. The path must match the route under which the page is
 * served.
 */
const HEAD = pageHead({
  path: '/gizlilik',
  title: 'Gizlilik Politikası - Keldo Videvida',
  description:
    'Keldo Videvida gizlilik politikası. Kişisel verilerinizin nasıl toplandığını, kullanıldığını ve korunduğunu öğrenin.',
});

/**
 * Stands in for an icon in the fifth card. It accepts no props, so a size or class handed to it
 * has no effect: with a 16px root it is 8px wide plus 2px of margin on both sides, 12px in all.
 * The fill is --accent from an enclosing element; without one the dot would be transparent.
 * shrink-0 keeps it round beside a long heading in a flex row, and aria-hidden keeps it from
 * screen readers.
 */
const Dot = () => <span aria-hidden className="mx-0.5 mt-2 size-2 shrink-0 rounded-full bg-(--accent)" />;

/**
 * The second card cites sections 5 and 6 of the information notice by number, so renumbering there
 * means an edit here. The third card's rule, that the candidate pool shows profiles without
 * contact details, also stands in PURPOSES and REGISTRY_QUERY. The fourth quotes the label of the
 * delete action on the profile screen and has to follow it if that is renamed. The date at the
 * foot is typed by hand and does not follow NOTICE_EDITION.
 */
export const PrivacyPage = () => (
  <PublicPage name="Gizlilik Politikası" head={HEAD}>
    <Intro icon={ShieldCheck} color="#3b82f6" heading="Gizlilik Bildirimi">
      Keldo olarak kişisel verilerinizin güvenliğine en yüksek önemi veriyoruz. Bu sayfada, platformu
      kullanırken verilerinizin nasıl toplandığını, kullanıldığını ve korunduğunu açıklıyoruz.
    </Intro>
    <SectionCard icon={Database} color="#f97316" heading="1. Toplanan Veriler">
      <p>
        Üye olurken ad, soyad, e-posta adresi ve telefon numarası gibi kimlik ve iletişim bilgilerinizi
        topluyoruz. Denizcilerin yüklediği STCW sertifikalarını, gemiadamı cüzdanlarını ve sağlık raporlarını,
        yapay zekanın bu belgelerden okuduğu geçerlilik tarihleriyle birlikte saklıyoruz.
      </p>
    </SectionCard>
    <SectionCard icon={Eye} color="#3b82f6" heading="2. Verilerin Kullanımı & Yapay Zeka">
      <p>
        Verilerinizi size uygun iş ilanlarını bulmak, profilinizi firmalara doğru biçimde sunmak ve “AI
        Destekli Tarih Tespiti” özelliğiyle sertifikalarınızın bitiş tarihlerini size zamanında hatırlatmak
        için kullanıyoruz. Yapay zekanın verilerinizi nasıl işlediği, hangi tür sağlayıcıların kullanıldığı ve
        verilerin model eğitiminde kullanılıp kullanılmadığı, KVKK Aydınlatma Metni'nin 5. ve 6. bölümlerinde
        açıklanır.
      </p>
    </SectionCard>
    <SectionCard icon={Share2} color="#10b981" heading="3. Veri Paylaşımı">
      <p>
        Mesleki profiliniz (rütbe, deneyim, eğitim, sertifikalar ve belgelerin geçerlilik süreleri) firmaların
        aday havuzunda iletişim bilgileriniz olmadan görünür. İletişim bilgilerinizi ve yüklediğiniz belgeleri
        yalnızca başvurduğunuz, sizi mülakata davet eden veya sizi mürettebatına ekleyen firmayla paylaşırız.
        Verilerinizi reklam veya pazarlama amacıyla satmayız.
      </p>
    </SectionCard>
    <SectionCard icon={Scale} color="#a855f7" heading="4. Kullanıcı Hakları (KVKK & GDPR)">
      <p>
        Bütün verilerinizi istediğiniz zaman görüntüleyebilir, güncelleyebilir ve silebilirsiniz. Profil
        ekranındaki “Hesabımı ve Verilerimi Sil” işlemi hesabınızı bütün verileriyle birlikte siler.
        Verilerinizi HTML dosyası olarak da indirebilirsiniz.
      </p>
    </SectionCard>
    <SectionCard icon={Dot} color="#a855f7" heading="5. Veri Saklama Süreleri" highlighted>
      <p>
        Kişisel verilerinizi hesabınız açık olduğu sürece saklarız. Hesabınızı sildiğinizde profiliniz,
        başvurularınız, yüklediğiniz belgeler, profil fotoğrafınız ve sohbet ekleriniz hemen ve kalıcı olarak
        silinir. Oturum açma kaydınız da en geç 180 gün içinde Google'ın yedeklerinden çıkar.
      </p>
    </SectionCard>
    <ClosingLine>Son Güncelleme: 7 Ekim 2026</ClosingLine>
  </PublicPage>
);
