/*
 * Explains to visitors which data the matching uses, how it ranks jobs, and which decisions stay
 * with people. It is static text: the constants below are mapped into cards, and the component
 * holds no state and calls no service. What it says about data handling is therefore a description
 * kept by hand, and it has to be revised whenever the behaviour it describes changes. The closing
 * notice is shared through `operator`.
 */
import { Brain, CircleQuestionMark, Cpu, Database, Shield, Users } from 'lucide-react';
import { accent } from '@/components/website/frame/accent';
import { BulletList } from '@/components/website/frame/BulletList';
import { ClosingLine } from '@/components/website/frame/ClosingLine';
import { Intro } from '@/components/website/frame/Intro';
import { NoteBox } from '@/components/website/frame/NoteBox';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';
import { operator } from '@/components/website/operator';

/**
 * Built once at module load. The description, keywords and preview are written separately from the
 * visible copy, so a change to the page's statements on KVKK, GDPR or data use has to be repeated
 * here.
 */
const HEAD = pageHead({
  path: '/ai-seffaflik',
  title: 'AI Şeffaflık – Keldo Kariyer | Yapay Zeka Şeffaflık Sayfası',
  description:
    "Keldo Kariyer'in yapay zeka teknolojisinin nasıl çalıştığını, hangi verileri kullandığını ve kararlarınızı nasıl etkilediğini öğrenin. KVKK ve GDPR uyumlu AI şeffaflık bilgilendirmesi.",
  keywords: [
    'keldo kariyer yapay zeka',
    'AI şeffaflık',
    'denizcilik AI',
    'sertifika eşleştirme',
    'KVKK uyumlu AI',
  ],
  robots: 'index, follow',
  preview: {
    title: 'AI Şeffaflık – Keldo Kariyer',
    description: "Keldo'nun AI teknolojisinin nasıl çalıştığını ve verilerinizi nasıl koruduğunu öğrenin.",
  },
});

/**
 * Drawn in array order inside an `ol`, with `step` printed as the visible number. Both must agree:
 * placing a new entry second means giving it '2' and raising the later ones to '3', '4' and '5'.
 * `step` is also the React key, so a repeated number would clash.
 */
const STEPS = [
  {
    step: '1',
    title: 'Sertifika Analizi',
    color: '#3b82f6',
    desc: 'Yüklediğiniz belgelerdeki STCW kodları otomatik olarak tanınır.',
  },
  {
    step: '2',
    title: 'Deneyim Eşleştirme',
    color: '#a855f7',
    desc: 'Gemi tipi, rota ve pozisyon deneyiminiz ilanlarla karşılaştırılır.',
  },
  {
    step: '3',
    title: 'Tercih Filtresi',
    color: '#f97316',
    desc: 'Ücret, kontrat süresi ve konum tercihleriniz dikkate alınır.',
  },
  {
    step: '4',
    title: 'Sıralama',
    color: '#22c55e',
    desc: 'Size en uygun ilanlar öncelik sırasına göre listelenir.',
  },
];

/**
 * One tinted panel per entry, in this order. `color` reaches the panel through `accent()`, and the
 * panel's background and heading read it as `--accent`, so the automatic group appears violet
 * although the surrounding card is given green. Moving an item from one list to the other changes
 * what the page tells visitors about who decides.
 */
const DECISIONS = [
  {
    title: '🤖 Otomatik (AI)',
    color: '#a855f7',
    items: ['Sertifika-ilan eşleştirme skoru', 'İlan önerisi sıralaması', 'Sertifika bilgi tanıma (OCR)'],
  },
  {
    title: '👤 İnsan Kontrolünde',
    color: '#22c55e',
    items: ['İlan yayınlama onayı', 'Firma doğrulama', 'Başvuru değerlendirmesi', 'İşe alım kararı'],
  },
];

/**
 * The question text doubles as the React key, so no two may be identical. The answers hold
 * concrete commitments, such as who gets to see contact details and the 30-day limit for deletion
 * requests. They are plain strings that no code here checks, so they must be kept in line with the
 * actual process by hand.
 */
const QUESTIONS = [
  {
    q: 'AI profilimi kimlerle paylaşıyor?',
    a: 'AI modeli profilinizi kimseyle doğrudan paylaşmaz, yalnızca uygun ilanlarla eşleştirir. Firmalar mesleki profilinizi aday havuzunda iletişim bilgileriniz olmadan görür. İletişim bilgileriniz ve belgeleriniz ancak başvurduğunuz, sizi mülakata davet eden veya sizi mürettebatına ekleyen firmaya açılır.',
  },
  {
    q: 'Eşleştirme sonuçlarını nasıl iyileştirebilirim?',
    a: 'Profilinizi güncel tutun, bütün sertifikalarınızı yükleyin ve tercihlerinizi ayrıntılı olarak belirtin. Ne kadar çok veri olursa sonuçlar o kadar isabetli olur.',
  },
  {
    q: 'Verilerimi sildiğimde ne olur?',
    a: 'Hesabınızı sildiğinizde bütün kişisel verileriniz, sertifika verileriniz ve eşleştirme geçmişiniz kalıcı olarak silinir; bu işlem geri alınamaz. KVKK kapsamındaki silme talepleri en geç 30 gün içinde sonuçlandırılır.',
  },
  {
    q: 'AI kararlarına itiraz edebilir miyim?',
    a: 'Evet. İletişim sayfamızdan destek ekibimize ulaşabilirsiniz. Sonuç insan kontrolünde yeniden incelenir ve gereken düzeltmeler yapılır.',
  },
];

/**
 * The two short bullet lists are written inline because each is used once, while the longer data
 * sits in the constants above. In the security note, "/kvkk" and "/gizlilik" are ordinary text
 * rather than links, so renaming those routes will not raise an error here and the note has to be
 * updated manually. Each question and answer pair is wrapped in a `div`, which HTML permits inside
 * a `dl` and which carries the divider and spacing for the pair.
 */
export const AiTransparencyPage = () => (
  <PublicPage name="AI Şeffaflık" head={HEAD}>
    <Intro icon={Brain} color="#a855f7" heading="Yapay Zeka Şeffaflık Sayfası">
      Yapay zekamızın nasıl çalıştığını, hangi verileri kullandığını ve kararlarınızı nasıl etkilediğini
      buradan öğrenebilirsiniz.
    </Intro>

    <SectionCard icon={Database} color="#3b82f6" heading="Hangi Veriler Toplanıyor?">
      <p>AI motorumuz size en uygun ilanları sunmak için şu verileri kullanır:</p>
      <BulletList
        items={[
          'STCW sertifikaları ve yeterlilik belgeleri',
          'Denizcilik deneyimi ve görev geçmişi',
          'Pozisyon ve rota tercihleri',
          'CV ve özgeçmiş bilgileri',
        ]}
      />
      <NoteBox color="#3b82f6">📌 Verileriniz yalnızca iş eşleştirmesi amacıyla kullanılır.</NoteBox>
    </SectionCard>

    <SectionCard icon={Cpu} color="#a855f7" heading="Eşleştirme Nasıl Çalışıyor?">
      <p>AI motorumuz size en uygun ilanları bulmak için şu adımları izler:</p>
      <ol className="space-y-4 pt-1">
        {STEPS.map(({ step, title, color, desc }) => (
          <li key={step} className="flex gap-3.5" style={accent(color)}>
            <span className="grid size-8 shrink-0 place-items-center rounded-full bg-(--accent)/10 font-bold text-(--accent) text-sm">
              {step}
            </span>
            <div>
              <h3 className="font-semibold text-[15px] text-white leading-5">{title}</h3>
              <p className="mt-0.5 text-slate-400 text-sm">{desc}</p>
            </div>
          </li>
        ))}
      </ol>
    </SectionCard>

    <SectionCard icon={Users} color="#22c55e" heading="Otomatik ve İnsan Kararları">
      {DECISIONS.map(({ title, color, items }) => (
        <div key={title} className="rounded-xl bg-(--accent)/8 p-4" style={accent(color)}>
          <h3 className="mb-2 font-bold text-(--accent) text-[15px] leading-5">{title}</h3>
          <BulletList items={items} />
        </div>
      ))}
    </SectionCard>

    <SectionCard icon={Shield} color="#f97316" heading="Veri Güvenliği">
      <BulletList
        items={[
          'KVKK (6698 sayılı kanun) uyumlu',
          'GDPR uyumlu altyapı',
          'AES-256 şifreleme ile veri koruması',
          'Verilerinizi istediğiniz zaman silebilirsiniz',
        ]}
      />
      <NoteBox color="#f97316">
        Detaylar için KVKK Aydınlatma Metni (/kvkk) ve Gizlilik Politikası (/gizlilik) sayfalarımızı
        inceleyebilirsiniz.
      </NoteBox>
    </SectionCard>

    <SectionCard icon={CircleQuestionMark} color="#ec4899" heading="Sık Sorulan Sorular">
      <dl className="divide-y divide-white/8">
        {QUESTIONS.map(({ q, a }) => (
          <div key={q} className="py-4 first:pt-1 last:pb-0">
            <dt className="font-semibold text-[15px] text-white">{q}</dt>
            <dd className="mt-1 text-slate-400 text-sm leading-[22px]">{a}</dd>
          </div>
        ))}
      </dl>
    </SectionCard>
    <ClosingLine>{operator.rightsNotice}</ClosingLine>
  </PublicPage>
);
