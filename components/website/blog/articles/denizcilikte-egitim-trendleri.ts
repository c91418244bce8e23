/*
 * Describes, as plain data, what virtual reality, augmented reality and full simulators can and
 * cannot do in maritime training. The blocks first separate the three technologies, then compare
 * them by skill in a table, chart a rising emission target, and close with questions to ask about
 * a course and drills to try on board. Brain is imported because the chart block stores its icon
 * as a component reference with a colour; nothing is rendered here, so the module needs no JSX.
 * The section before the chart gives the reader the meaning of its figures, so the two belong
 * together.
 */
import { Brain } from 'lucide-react';
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * The chart pairs labels and values by index, so both arrays need the same length: 2026 goes with
 * 11 and 2030 with 22. Their unit and baseline, percent of reduction against 2019, stand in
 * chartData.title, while the block's own title is just a heading. That inner title calls the
 * whole-number values approximate, a word to keep unless exact figures replace them. The section
 * announcing three technologies is followed by three subsections, so adding one means changing its
 * heading. Cut to 160 characters for articleHead, the first section ends at "ölçek", just before
 * the colon, and the JSON-LD text ends at "performans".
 */
export default [
  {
    type: 'hero',
    title: 'Denizcilikte Eğitim Trendleri 2026: Sanal Gerçeklik ve Simülasyonlar',
    subtitle:
      'Fırtınada manevrayı öğrenmek için artık fırtınayı beklemek gerekmiyor. Sanal gerçeklik ve simülatörlerin nerede işe yaradığını, nerede gerçek uygulamanın yerini tutmadığını inceledik.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/virtual-bridge.svg',
    imageCaption: 'Gözlüğün içinde fırtına var, sınıfın zemini ise hiç sallanmıyor.',
  },
  {
    type: 'section',
    title: 'Simülatör eski, yaygınlığı yeni',
    content:
      'Radar ve köprüüstü simülatörleri denizcilik eğitiminde onlarca yıldır kullanılıyor; STCW de simülatörler için performans standartları koyuyor. Değişen şey ölçek: bir salon dolusu donanımın yaptığı işin bir bölümü artık bir gözlüğe veya dizüstü bilgisayara sığıyor.',
  },
  {
    type: 'section',
    title: 'Üç teknoloji, üç ayrı iş',
    content:
      'Sanal gerçeklik, artırılmış gerçeklik ve tam donanımlı simülatör sık sık birbirine karıştırılır. Oysa her biri başka bir işe yarar; doğru seçimi, öğrenilecek beceri belirler.',
  },
  {
    type: 'subsection',
    title: 'Sanal gerçeklik (VR)',
    content:
      'Gözlük, kişiyi bütünüyle yapay bir ortama taşır. Makine dairesini tanımak, kaçış yolunu bulmak veya kapalı mahale giriş sırasını çalışmak için uygundur. Ağırlık, sıcaklık ve gerçek aletin direnci ise eksik kalır.',
  },
  {
    type: 'subsection',
    title: 'Artırılmış gerçeklik (AR)',
    content:
      'Gerçek görüntünün üstüne bilgi ekler: bakımı yapılan pompanın sökme sırası veya bir vananın adı gözün önünde belirir. Gemideki işe destek olabilir, yeter ki görüşü ve dikkati kapatmasın.',
  },
  {
    type: 'subsection',
    title: 'Tam donanımlı simülatör',
    content:
      'Gerçek kumandalarla kurulan köprüüstü ve makine simülatörleri, ekip çalışmasını denemenin güçlü bir yoludur. Eğitmen arızayı, trafiği ve havayı değiştirir; sonunda herkes kaydı birlikte izler ve kararlarını tartışır.',
  },
  {
    type: 'table',
    title: 'Hangi beceri nerede öğrenilir?',
    tableData: {
      headers: ['Beceri', 'Uygun yöntem', 'Sınırı'],
      rows: [
        ['Gemiyi tanıma', 'VR', 'Gerçek tur da gerekir'],
        ['Çatışmayı önleme', 'Köprüüstü simülatörü', 'Eğitmene bağlıdır'],
        ['Makine arızası', 'Makine simülatörü', 'Isı ve koku eksiktir'],
        ['Bakım adımları', 'AR', 'Dikkati bölebilir'],
        ['Yangın söndürme', 'Gerçek uygulama', 'Ekran yerini tutmaz'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Dersin konusunu da takvim belirliyor',
    content:
      "Enerji verimliliği artık yalnızca başmühendisin konusu değil. IMO, gemilerin karbon yoğunluğunda 2019'a göre istediği azaltımı her yıl yükseltiyor. Rota, hız ve bakım kararlarının yakıta etkisi de bu yüzden eğitim senaryolarına giriyor.",
  },
  {
    type: 'chart',
    title: 'Hedef büyüdükçe ders de büyüyor',
    chartData: {
      title: "2019'a göre istenen azaltım (IMO, CII, yaklaşık %)",
      icon: { symbol: Brain, color: '#a855f7' },
      labels: ['2026', '2027', '2028', '2029', '2030'],
      values: [11, 14, 16, 19, 22],
    },
  },
  {
    type: 'section',
    title: 'Sertifika yerine geçer mi?',
    content:
      'Her uygulama STCW eğitimi değildir. Bir kursun belgeye sayılması için yetkili idarenin onayı gerekir; yangınla mücadele ve suda hayatta kalma gibi konular fiziksel uygulama ister. Kaydolmadan önce kursun onayını ve verdiği belgenin tam adını sorun.',
  },
  {
    type: 'list',
    items: [
      'Yetki: Kurum bu eğitim için Bakanlıkça yetkilendirilmiş mi?',
      'Uygulama: Gerçek donanımda veya simülatörde kaç saat geçiyor?',
      'Grup: Bir eğitmene kaç kişi düşüyor?',
      'Geri bildirim: Senaryodan sonra kayıt izlenip konuşuluyor mu?',
    ],
  },
  {
    type: 'section',
    title: 'Bugünden ne yapabilirsiniz?',
    content:
      'Yeni teknolojiyi beklemek zorunda değilsiniz. Gemideki her talim iyi bir simülasyondur; önemli olan, bittiğinde beş dakika durup neyin aksadığını konuşmaktır.',
  },
  {
    type: 'list',
    items: [
      'Senaryo kurun: Talime her seferinde farklı bir aksaklık ekleyin.',
      'Rol değiştirin: Yedek kişinin de görevi yapabildiğini görün.',
      'Not tutun: Aksayan üç noktayı bir sonraki talimde yeniden deneyin.',
      "Kendinizi sınayın: Keldo'daki sınavlarla eksik konularınızı bulun.",
    ],
  },
] satisfies ArticleBlock[];
