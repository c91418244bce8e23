/*
 * Draws the information notice on personal data, a long static page of seven numbered cards and a
 * closing contact block. The lists come from dataNotice.ts: pairs of topic and text go to
 * TopicList, plain sentences to BulletList. The controller's name and seat come from the operator
 * record, and the date at the foot from the edition constant, so none of these is typed here. The
 * numbers in the headings are written by hand, and other texts refer to them.
 */
import { CircleAlert, Database, FileText, ShieldCheck, UserCheck } from 'lucide-react';
import { BulletList } from '@/components/website/frame/BulletList';
import { ClosingLine } from '@/components/website/frame/ClosingLine';
import { HostName } from '@/components/website/frame/HostName';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';
import { TopicList } from '@/components/website/frame/TopicList';
import { operator } from '@/components/website/operator';
import { NOTICE_EDITION } from '@/utils/noticeEdition';
import {
  AI_PROCESSING,
  PROCESSED_DATA,
  PURPOSES,
  REGISTRY_QUERY,
  RIGHTS,
  TRANSFERS_ABROAD,
} from './dataNotice';

/**
 * Built once at module load. No robots value is given, unlike on the cookie page, so pageHead
 * decides what applies without one.
 */
const HEAD = pageHead({
  path: '/kvkk',
  title: 'KVKK Aydınlatma Metni - Keldo Videvida',
  description:
    'Keldo Videvida KVKK aydınlatma metni. 6698 sayılı kanun kapsamında kişisel verilerinizin işlenmesine ilişkin bilgilendirme.',
});

/**
 * Formats the edition as a long Turkish date, once at module load. A date without a time is read
 * as midnight UTC, so the UTC zone here keeps the day from slipping: "2026-03-01" would give "1
 * Mart 2026" everywhere, whereas local formatting in New York would print 28 February. A value
 * that cannot be parsed would show as "Invalid Date" at the foot of the page.
 */
const edition = new Date(NOTICE_EDITION).toLocaleDateString('tr-TR', { dateStyle: 'long', timeZone: 'UTC' });

/**
 * Keep the order and numbers of the cards in step with the texts that cite them: the lists point
 * to sections 4, 5 and 7, and the privacy page points to 5 and 6. The contact block stays last
 * because the list of transfers sends readers to the end of this page. In that block, JSX drops
 * the line break after HostName, so host and "/iletisim" join into one address without a space.
 */
export const DataNoticePage = () => (
  <PublicPage name="KVKK Aydınlatma Metni" head={HEAD} content="wide">
    <Intro icon={ShieldCheck} color="#a855f7" heading="KVKK Aydınlatma Metni">
      6698 sayılı Kişisel Verilerin Korunması Kanunu (KVKK) uyarınca, kişisel verilerinizin işlenmesi hakkında
      Keldo olarak sizi bilgilendiriyoruz.
    </Intro>
    <SectionCard icon={FileText} color="#3b82f6" heading="1. Veri Sorumlusu">
      <p>
        Kişisel verilerinizi, KVKK kapsamında veri sorumlusu olarak <b>{operator.tradeName}</b> işler. Kayıtlı
        merkezimiz: {operator.seat}.
      </p>
    </SectionCard>
    <SectionCard icon={Database} color="#f97316" heading="2. İşlenen Kişisel Veriler">
      <p>Platformu kullanırken aşağıdaki kişisel verilerinizi işleriz:</p>
      <TopicList items={PROCESSED_DATA} />
    </SectionCard>
    <SectionCard icon={UserCheck} color="#22c55e" heading="3. Kişisel Verilerin İşlenme Amaçları">
      <BulletList items={PURPOSES} />
    </SectionCard>
    <SectionCard icon={Database} color="#0ea5e9" heading="4. Gemiadamı Sicil Sorgusu" highlighted>
      <p>
        Denizci profilindeki “CV'ni Güçlendir” adımında, açık rızanızla, T.C. kimlik numaranız ve gemiadamı
        cüzdan numaranız Ulaştırma ve Altyapı Bakanlığı'nın gemiadamı doğrulama hizmetini sorgulamak için
        kullanılır.
      </p>
      <TopicList items={REGISTRY_QUERY} />
    </SectionCard>
    <SectionCard
      icon={Database}
      color="#8b5cf6"
      heading="5. Yapay Zeka ile İşleme ve Otomatik Değerlendirme"
      highlighted
    >
      <p>
        Şu özellikler verilerinizi yapay zeka modelleriyle işler: platformun yapay zeka asistanı, CV
        oluşturma, deneme mülakatı, belgelerin bitiş tarihlerini okuma, ilan–aday eşleştirmesi ve firma
        tarafındaki aday değerlendirmesi.
      </p>
      <TopicList items={AI_PROCESSING} />
    </SectionCard>
    <SectionCard icon={CircleAlert} color="#eab308" heading="6. Yurt Dışına Aktarım" highlighted>
      <p>
        Yapay zeka özellikleri ve bulut altyapısı yurt dışındaki hizmet sağlayıcılarda çalışır. Bu nedenle
        ilgili verileriniz, KVKK madde 9 uyarınca açık rızanızla yurt dışına aktarılır.
      </p>
      <TopicList items={TRANSFERS_ABROAD} />
    </SectionCard>
    <SectionCard icon={CircleAlert} color="#ec4899" heading="7. KVKK Kapsamındaki Haklarınız">
      <p>KVKK'nın 11. maddesi uyarınca şu haklara sahipsiniz:</p>
      <BulletList items={RIGHTS} />
    </SectionCard>
    <section className="rounded-[20px] border border-[#a855f7]/15 bg-[#a855f7]/8 p-5 md:p-6">
      <h2 className="mb-2 font-bold text-[16px] leading-6">Başvuru ve İletişim</h2>
      <p className="text-[15px] text-slate-400 leading-6">
        KVKK kapsamındaki taleplerinizi iletişim sayfamızdan (<HostName of="webApp" />
        /iletisim) iletebilirsiniz. Başvurularınızı en geç 30 gün içinde yanıtlarız.
      </p>
    </section>
    <ClosingLine>Son Güncelleme: {edition}</ClosingLine>
  </PublicPage>
);
