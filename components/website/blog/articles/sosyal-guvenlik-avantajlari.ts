/*
 * Holds the article on seafarers' social security and pensions as typed blocks, for the
 * 'sosyal-guvenlik-avantajlari' entry of BLOG_ARTICLES to import on demand. It goes from the
 * ship's flag to pension conditions, a chart of retirement ages by country, leave and health, and
 * ends with a checklist. Unlike an article of text alone, it needs a run-time import, since the
 * chart block carries the icon component itself and not its name. The rules are stated as of March
 * 2026 and the chart as of early 2026, so both age with the law and not with the code.
 */
import { Users } from 'lucide-react';
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * Labels and values of the chart are two separate arrays joined only by position: 'Türkiye' goes
 * with 60, 'Gürcistan' with 65 and 'Hollanda' with 67. A country added to one alone would shift or
 * lose its partner; the tests compare the two lengths, but can't notice a swapped pair. The 60 for
 * Türkiye is the same age for men that the list above gives as the general condition, so a change
 * in the law touches both places. The block's title and the title inside chartData are different
 * texts, and the inner one alone says that the ages are for men.
 */
export default [
  {
    type: 'hero',
    title: 'Denizcilerin Sosyal Güvenlik ve Emeklilik Avantajları',
    subtitle:
      'Denizde geçen yıllar emekliliğinize nasıl yazılır? Primi kim öder, hastalanınca masrafı kim karşılar? Türk ve yabancı bayrakta kuralları Mart 2026 itibarıyla sade bir dille özetledik.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/life-ring.svg',
    imageCaption: 'Can simidi yalnızca suda değil, emeklilik hesabında da hazır durmalı.',
  },
  {
    type: 'section',
    title: 'Önce geminin bayrağına bakın',
    content:
      "Sosyal güvenliğinizi en çok geminin bayrağı ve işvereninizin yeri belirler. Türk bayraklı gemide iş sözleşmesiyle çalışan denizci, kural olarak 5510 sayılı Kanun'un 4/a bendine göre sigortalıdır ve primini işveren bildirir. Kaydınızı e-Devlet'teki hizmet dökümünden izleyebilirsiniz.",
  },
  {
    type: 'subsection',
    title: 'Yabancı bayraklı gemide',
    content:
      "Türkiye'deki sigortanız kendiliğinden başlamayabilir. İsteğe bağlı sigorta veya yurt dışı hizmet borçlanması, bazı durumlarda açık kalan süreyi kapatır. Şartları ve sürenin hangi statüde sayılacağını SGK'dan yazılı olarak öğrenin.",
  },
  {
    type: 'subsection',
    title: 'Sözleşmedeki güvence',
    content:
      'Denizcilik Çalışma Sözleşmesi (MLC 2006) uygulanan gemilerde, görev sırasında ortaya çıkan hastalık ve yaralanmanın masrafından donatan sorumludur. Bu güvenceyi gösteren belge gemide herkesin göreceği yerde durur; katıldığınız gün okuyun.',
  },
  {
    type: 'section',
    title: 'Emeklilik şartları',
    content:
      'Yaş, prim günü ve sigortalılık süresi, ilk kez sigortalı olduğunuz tarihe göre değişir. Aşağıdaki özet 4/a kapsamındaki yaşlılık aylığı içindir; kısmi emeklilik ve malullük şartları ayrıdır. Kesin tarihinizi SGK kayıtlarınıza göre hesaplatın.',
  },
  {
    type: 'list',
    items: [
      '8 Eylül 1999 ve öncesi: Yaş aranmaz; sigortalılık süresi ve prim günü tamamlanmalıdır.',
      '9 Eylül 1999 – 30 Nisan 2008: Genel şart 7000 gün ile kadında 58, erkekte 60 yaştır.',
      "1 Mayıs 2008 ve sonrası: Genel şart 7200 gündür; yaş 58 ve 60'tan başlar, günün dolduğu yıla göre 65'e kadar çıkar.",
      'Ekim 2008 öncesi deniz hizmeti: O dönemin itibari hizmet süresi kaydınıza işlenmiş mi, kontrol ettirin.',
    ],
  },
  {
    type: 'chart',
    title: 'Emeklilik yaşı ülkeden ülkeye değişir',
    chartData: {
      title: 'Erkekler için genel yaş (2026 başı)',
      icon: { symbol: Users, color: '#8b5cf6' },
      labels: ['Türkiye', 'Gürcistan', 'Polonya', 'Japonya', 'Yunanistan', 'İtalya', 'Hollanda'],
      values: [60, 65, 65, 65, 67, 67, 67],
    },
  },
  {
    type: 'section',
    title: 'Denizciye özgü haklar',
    content:
      'Türk bayraklı, 100 groston ve üzeri gemilerde genel olarak 854 sayılı Deniz İş Kanunu uygulanır. Sözleşme yazılı yapılır. Altı aydan bir yıla kadar hizmeti olan denizciye yılda en az 15 gün, bir yıl ve daha fazla hizmeti olana en az bir ay ücretli izin verilir.',
  },
  {
    type: 'subsection',
    title: 'Sağlık',
    content:
      'Genel sağlık sigortanızın geçerli olup olmadığını kontrat aralarında da kontrol edin. Gemide başlayan bir rahatsızlığı kayda geçirtin ve raporların kopyasını alın; sonradan hak aramanın en güçlü dayanağı bu kayıtlardır.',
  },
  {
    type: 'section',
    title: 'Hakkınızı kaybetmemek için',
    content:
      'Sorunların çoğu emeklilik günü değil, yıllar önce eksik bildirilen bir kontratta başlar. Her sefer dönüşünde yapacağınız on dakikalık kontrol, uzun bir hizmet tespit davasını önleyebilir.',
  },
  {
    type: 'list',
    items: [
      'Hizmet dökümü: Prim günlerinizi katılış ve ayrılış tarihlerinizle karşılaştırın.',
      'Sözleşme: İmzalı nüshayı ve ücret bordrolarını saklayın.',
      'Deniz hizmeti: Gemiadamı kayıtlarınızın kontratla aynı olduğunu doğrulayın.',
      'Kazanç: Bildirilen tutarın gerçek ücretinizle uyumlu olup olmadığına bakın.',
      "Süre: Eksik gün görürseniz beklemeden SGK'ya ve bir uzmana başvurun.",
    ],
  },
] satisfies ArticleBlock[];
