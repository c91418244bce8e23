/*
 * Prepares a newcomer for a first voyage through content blocks in the order the reader will need
 * them: papers and packing, the contract, rest hours, then the first day on board. The text
 * addresses the reader in the informal singular, and new blocks should keep that form. Each table
 * row answers three questions in header order: what to take, what to check and where to pack it.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * The rest rule combines limits that do not follow from one another: ten hours a day gives 7 × 10
 * = 70 hours a week, still 7 short of the required 77. A day split into 6 and 4 hours meets the
 * daily rule, while 5 and 5 does not, since one part must last at least six. The first section has
 * fewer than 160 characters, so descriptionOf returns it whole; the JSON-LD cut at 120 still falls
 * inside "gemide".
 */
export default [
  {
    type: 'hero',
    title: 'İlk Seferine Çıkmadan Önce Bilmen Gerekenler',
    subtitle:
      'İlk geminin heyecanı güzeldir, unutulan sağlık raporu değildir. Bavulundan ilk vardiyana kadar bilmen gerekenleri, gemide gerçekten işine yarayacak sırayla bir araya getirdik.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/first-voyage.svg',
    imageCaption: 'Çanta hazır, gemi rıhtımda: ilk sefer iskelenin ucunda başlar.',
  },
  {
    type: 'section',
    title: 'Evden çıkmadan',
    content:
      'İlk seferin yarısı karada kazanılır. Belgelerini, sözleşmeni ve yolculuk planını son güne bırakma; eksik bir evrakı gemide tamamlayamazsın.',
  },
  {
    type: 'table',
    title: 'Son hafta kontrol listesi',
    tableData: {
      headers: ['Ne?', 'Kontrol et', 'Nereye?'],
      rows: [
        ['Pasaport, cüzdan', 'Kontrat bitene kadar geçerli', 'El çantası'],
        ['Sertifikalar', 'Aslı ve kopyası', 'El çantası'],
        ['Sağlık raporu', 'Bitiş tarihi', 'El çantası'],
        ['Sözleşme', 'İmzalı nüsha', 'Çanta ve telefon'],
        ['İlaçlar', 'Reçete, yeterli miktar', 'El çantası'],
        ['İş ayakkabısı', 'Firma veriyor mu?', 'Bavul'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Sözleşmeni okumadan imzalama',
    content:
      'Görevin, ücretin, kontratın süresi, izin hakkın ve eve dönüş masrafını kimin ödeyeceği açıkça yazmalı. Anlamadığın maddeyi sor, imzalı bir nüshayı yanına al. Seni bir gemiye yerleştirmek için senden para isteyen varsa orada dur.',
  },
  {
    type: 'subsection',
    title: 'Dinlenme hakkın',
    content:
      "STCW'ye göre 24 saatte en az 10, yedi günde en az 77 saat dinlenirsin. Günlük dinlenme en çok iki parçaya bölünür ve parçalardan biri en az altı saat sürer. Çizelgeyi gerçeğe uygun imzala; o kayıt seni korur.",
  },
  {
    type: 'section',
    title: 'Gemide ilk 24 saat',
    content:
      'İlk gün herkesin adını ezberlemen gerekmez, ama acil durumda nereye gideceğini bilmen gerekir. Bavulunu açmadan önce toplanma yerini, can yeleğini ve kaçış yollarını öğren.',
  },
  {
    type: 'list',
    items: [
      'Rol cetveli: Alarmdaki görevini ve toplanma yerini bul.',
      'Can yeleği: Kamarandakini dene, ışığını ve düdüğünü kontrol et.',
      'Kaçış yolu: Kamarandan açık güverteye iki ayrı yoldan yürü.',
      'Kapalı mahal: İzin belgesi olmadan hiçbir tanka veya ambara girme.',
      'Soru: Emin olmadığın düğmeye basma, vanayı çevirme; önce sor.',
    ],
  },
  {
    type: 'subsection',
    title: 'İyi bir başlangıç nasıl olur?',
    content:
      'Vardiyaya beş dakika erken gel, cebinde küçük bir defter taşı, aynı soruyu ikinci kez sormamak için not al. Hatanı saklama. Kimse ilk gün her şeyi bilmeni beklemez; emniyetli çalışmanı bekler.',
  },
  {
    type: 'list',
    items: [
      'Uyku: Vardiya düzenini ilk geceden kur, telefonu yatmadan önce bırak.',
      'Deniz tutması: Ufka bak, az ve sık ye, su iç; ilacı yola çıkmadan doktoruna sor.',
      'Aile: İnternetin kesilebileceğini baştan söyle, kimse merakta kalmasın.',
      'Destek: Zorbalığa veya tacize uğrarsan not al ve gemideki şikâyet yolunu kullan.',
    ],
  },
] satisfies ArticleBlock[];
