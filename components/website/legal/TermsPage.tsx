/*
 * Draws the terms of use as a static page in the wide layout: an introduction, then four numbered
 * cards on account duties, the limits of the service, forbidden conduct and the duties of
 * companies. The first two cards hold paragraphs; the last two hand a list of sentences to
 * BulletList. Nothing is fetched or computed, so a change of the terms is an edit of the text and
 * of the date at the foot.
 */
import { BookOpen, ShieldAlert, TriangleAlert, UserCheck } from 'lucide-react';
import { BulletList } from '@/components/website/frame/BulletList';
import { ClosingLine } from '@/components/website/frame/ClosingLine';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';

/**
 * Evaluated once at module load, not on each render. It leaves out the robots value, so the page
 * gets whatever pageHead does without one. The path repeats the route and has to change with it.
 */
const HEAD = pageHead({
  path: '/kullanim-sartlari',
  title: 'Kullanım Şartları - Keldo Videvida',
  description:
    'Keldo Videvida kullanım şartları ve hizmet koşulları. Platformu kullanmadan önce lütfen bu şartları okuyunuz.',
});

/**
 * All four cards set headingAbove, so a new one should too if it is to look like its neighbours.
 * In the second card, the explicit {' '} keeps a space before the bold words, as JSX drops white
 * space that contains a line break. The full stop after the closing tag relies on the same rule:
 * it sits on a new line in the source, yet appears directly after "ağdır". The bullets are written
 * inline since no other page here uses them; those with an apostrophe are in double quotes to
 * avoid escaping.
 */
export const TermsPage = () => (
  <PublicPage name="Kullanım Şartları" head={HEAD} content="wide">
    <Intro icon={BookOpen} color="#f97316" heading="Hizmet Koşulları">
      Keldo'yu kullanmadan önce lütfen bu şartları dikkatle okuyunuz. Platforma eriştiğinizde bu şartları
      kabul etmiş olursunuz.
    </Intro>
    <SectionCard
      icon={UserCheck}
      color="#3b82f6"
      heading="1. Denizci ve Firma Hesaplarının Sorumlulukları"
      headingAbove
    >
      <p>
        <b>Bireysel hesaplar:</b> Yüklediğiniz STCW sertifikalarının, sağlık raporlarının ve gemiadamı
        cüzdanlarının resmî geçerliliğinden siz sorumlusunuz. Sahte belge yüklemek veya gerçek dışı deneyim
        bildirmek, hesabınızın kalıcı olarak askıya alınmasına yol açar.
      </p>
      <p>
        <b>Firma hesapları:</b> İlan yayımlayacak armatörler ve firmalar, platform yöneticilerinin onayıyla
        tamamlanan doğrulamadan geçmek zorundadır. Doğrulanmamış bir firma ilan yayımlayamaz. İlanların gerçek
        olmasından firma sorumludur.
      </p>
    </SectionCard>
    <SectionCard
      icon={TriangleAlert}
      color="#f59e0b"
      heading="2. Platformun Faaliyet Sınırları ve Hukuki Niteliği"
      headingAbove
    >
      <p>
        Keldo, armatörler ile denizciler arasında{' '}
        <b>
          <i>yalnızca bir ilan yayımlama mecrası, tanıtım ve iletişim amaçlı bir sosyal ağdır</i>
        </b>
        . Türkiye İş Kurumu'ndan (İŞKUR) izinli bir özel istihdam bürosu değildir; işe yerleştirme veya iş
        aracılığı hizmeti vermez.
      </p>
      <p>
        Yapay zeka eşleştirmesi ve uyum yüzdeleri, adayın belgelerini ilandaki ölçütlerle karşılaştıran
        algoritmaların sonucudur. Kariyer danışmanlığı, yönlendirme veya aracılık anlamına gelmez.
      </p>
      <p>
        İş sözleşmesi, ücret ödemeleri, sigorta, gemiye katılış ve çalışma ilişkisinin diğer bütün operasyonel
        ve hukuki konuları yalnızca işveren ile denizciye aittir. Keldo, aralarındaki uyuşmazlıklarda taraf
        veya aracı değildir.
      </p>
    </SectionCard>
    <SectionCard icon={ShieldAlert} color="#ef4444" heading="3. Yasak Faaliyetler" headingAbove>
      <p>Aşağıdakilerden birini tespit edersek hesabınızı önceden bildirmeden kapatabiliriz:</p>
      <BulletList
        items={[
          'Başka bir denizcinin veya firmanın kimliğine bürünmek',
          'Sahte denizcilik belgesi yüklemek (STCW sertifikaları, gemiadamı cüzdanı)',
          'Spam oluşturmak: art arda sahte başvuru yapmak veya sahte ilan açmak',
          'Platform üzerinden yasa dışı veya uygunsuz iletişim kurmak',
        ]}
      />
    </SectionCard>
    <SectionCard icon={UserCheck} color="#3b82f6" heading="4. Firmaların Yükümlülükleri" headingAbove>
      <p>Platformu kullanan firmalar şu yükümlülükleri kabul eder:</p>
      <BulletList
        items={[
          "İlanlarını 4857 sayılı İş Kanunu'na uygun ve ayrımcılık içermeyecek biçimde yazmak",
          "Personel verilerini işlerken KVKK'nın aydınlatma yükümlülüğünü yerine getirmek",
          'Personeli STCW, MLC ve SOLAS kurallarına uygun olarak görevlendirmek',
          'Platform üzerinden paylaşılan aday verilerini gizli tutmak ve üçüncü kişilere aktarmamak',
        ]}
      />
    </SectionCard>
    <ClosingLine>Son Güncelleme: 18 Haziran 2026</ClosingLine>
  </PublicPage>
);
