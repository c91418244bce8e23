/*
 * Holds the article on deep-sea captains' pay as typed blocks, loaded through the
 * 'uzak-yol-kaptan-maaslari' entry of BLOG_ARTICLES. It gives reference ranges first, then the
 * reasons why offers differ, the items to look for in an offer, the currency question with an
 * inflation chart, and advice for the negotiation. The icon import exists for that chart, whose
 * block holds the component itself. Both the pay ranges and the inflation rates are constants
 * typed into the text, so no live data reaches the page from here. The title appears again in
 * BLOG_ARTICLES and, as the literal SALARIES, in the tests.
 */
import { TrendingUp } from 'lucide-react';
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * Two rows of the pay table follow from the first. 'Konteyner' is 'Kuru yük' times 1.05: 9.000
 * gives 9.450, 12.500 gives 13.125 and 16.000 gives 16.800. 'Tanker' is the same row times 1.15:
 * 10.350, 14.375 and 18.400. A new dry cargo figure therefore calls for new ones in both rows if
 * the ratios are to hold, while 'Yakın yol' and 'Yat' stand on their own. The cells are strings
 * with the Turkish thousands point; written as a number, 9.000 would mean nine. Currency and
 * period are named only in the table's title.
 */
export default [
  {
    type: 'hero',
    title: 'Uzak Yol Kaptanı Maaşları 2025',
    subtitle:
      'Aynı rütbe, iki gemi, bambaşka iki rakam. Uzak yol kaptanının ücretini gemi tipi, rota, kontrat süresi ve yan haklar belirler. Bu yazıda bir teklifin nasıl okunacağını adım adım gösteriyoruz.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/salary-stacks.svg',
    imageCaption: 'Aylık rakam yalnızca görünen kattır; iyi bir teklif birkaç katlıdır.',
  },
  {
    type: 'section',
    title: "2025'te tablo nasıl?",
    content:
      "Uzak yol kaptanları için tek bir resmî ücret listesi yoktur; rakam firmaya, gemiye ve toplu sözleşmeye göre değişir. Aşağıdaki aralıklar, Keldo Maaş Radarı'nın yeterli ilan bulunmadığında kullandığı referans değerlerdir. Bunları kesin sonuç değil, pazarlığın başlangıç noktası sayın.",
  },
  {
    type: 'table',
    title: 'Kaptan için referans aralıkları (aylık, USD)',
    tableData: {
      headers: ['Gemi, sefer', 'Alt', 'Orta', 'Üst'],
      rows: [
        ['Kuru yük', '9.000', '12.500', '16.000'],
        ['Konteyner', '9.450', '13.125', '16.800'],
        ['Tanker', '10.350', '14.375', '18.400'],
        ['Yakın yol', '5.000', '6.800', '8.500'],
        ['Yat', '2.500', '4.500', '8.000'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Ücreti ne belirler?',
    content:
      'Kaptanın ücreti taşıdığı sorumlulukla birlikte artar, ama her sorumluluk aynı fiyatlanmaz. Teklifleri karşılaştırırken önce gemiye, sonra sefere, en son firmanın verdiği ek haklara bakın.',
  },
  {
    type: 'subsection',
    title: 'Gemi tipi',
    content:
      'Petrol, kimyasal ve gaz tankerleri ek belge ile o tipte deneyim ister; aranan kişiyi bulmak daha zor, ücret de çoğunlukla daha yüksektir. Konteynerde sık liman uğrağı, dökme yükte uzun seyirler ve ambar hazırlığı öne çıkar.',
  },
  {
    type: 'subsection',
    title: 'Rota ve risk',
    content:
      'Savaş riski veya korsanlık nedeniyle ilan edilen bölgelerde toplu sözleşmeler çoğunlukla ek prim ve sefere katılmayı reddetme hakkı tanır. Bölgelerin listesi değişir; imzadan önce sözleşmenizin hangi listeye bağlı olduğunu sorun.',
  },
  {
    type: 'subsection',
    title: 'Kontrat süresi ve izin',
    content:
      'Yılın on iki ayı ücret ödeyen bir rotasyon ile yalnızca gemideki ayları ödeyen bir kontrat, aylık rakamla karşılaştırılamaz. Yıllık toplam geliri gemide geçecek gün sayısına bölün; gerçek fark orada görünür.',
  },
  {
    type: 'section',
    title: 'Teklifte aranacak kalemler',
    content:
      'Aylık toplam tek satırda yazılmışsa açılımını isteyin. Fazla çalışma, izin parası ve hastalıkta ödenecek tutar temel ücretten hesaplanabilir; bu yüzden toplam aynı kalsa da dağılım önemlidir.',
  },
  {
    type: 'list',
    items: [
      'Temel ücret: Öteki kalemlerin hesaplandığı tutarı ayrı satırda görün.',
      'Fazla çalışma: Sabit mi, yoksa saat üzerinden mi ödendiğini öğrenin.',
      'İzin parası: Ayda kaç gün kazandığınızı ve ne zaman ödeneceğini yazdırın.',
      'Primler: Yeniden katılma, denetim veya performans priminin şartını okuyun.',
      'Yol ve sigorta: Ulaşımı, konaklamayı ve sağlık güvencesini kimin karşıladığını netleştirin.',
    ],
  },
  {
    type: 'section',
    title: 'Döviz mi, lira mı?',
    content:
      "Ücretin para birimi, rakamın kendisi kadar önemlidir. Lirayla yapılan uzun bir kontratta zam takvimi yazılı değilse alım gücü sefer sürerken eriyebilir. Aşağıdaki grafik, Türkiye'de yıl sonu tüketici enflasyonunun ne kadar oynadığını gösterir.",
  },
  {
    type: 'chart',
    title: 'Lira ücretin karşısındaki akıntı',
    chartData: {
      title: 'Yıllık tüketici enflasyonu (TÜİK, aralık, %)',
      icon: { symbol: TrendingUp, color: '#22c55e' },
      labels: ['2019', '2020', '2021', '2022', '2023', '2024', '2025'],
      values: [12, 15, 36, 64, 65, 44, 31],
    },
  },
  {
    type: 'section',
    title: 'Net gelir: vergi ve sigorta',
    content:
      'Türk Uluslararası Gemi Siciline kayıtlı gemilerde çalışan personelin ücreti gelir vergisinden istisnadır. Yabancı bayrakta vergi ve sosyal güvenlik durumu kişiye ve ülkeye göre değişir. İmzadan önce primlerinizi kimin yatıracağını yazılı olarak öğrenin.',
  },
  {
    type: 'section',
    title: 'Pazarlığa nasıl hazırlanmalı?',
    content:
      'Görüşmeye tek bir rakamla değil, gerekçeyle gidin. Son gemileriniz, denetim sonuçlarınız ve katılabileceğiniz tarih, talebinizi destekleyen en güçlü üç bilgidir.',
  },
  {
    type: 'list',
    items: [
      'Alt sınır: Kabul edeceğiniz en düşük net tutarı görüşmeden önce belirleyin.',
      'Karşılaştırma: Aynı gemi tipinde en az üç güncel ilana bakın.',
      'Takas: Ücret artmıyorsa daha kısa bir kontrat veya daha çok izin isteyin.',
      'Kayıt: Sözle verilen her hakkı imzadan önce sözleşmeye yazdırın.',
    ],
  },
] satisfies ArticleBlock[];
