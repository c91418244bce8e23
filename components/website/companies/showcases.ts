/*
 * Holds the words, colours and pictures of the companies page as plain data. CompaniesPage walks
 * through the array and spreads each entry into Showcase, whose props extend the type below, so a
 * field added here becomes a prop there. The pictures are stored as components and not as
 * elements; Showcase creates the element when it renders, and this module needs no JSX.
 */
import type { ComponentType } from 'react';
import { AiPanel } from './mockups/AiPanel';
import { CrewTournament } from './mockups/CrewTournament';
import { FleetHealth } from './mockups/FleetHealth';
import { Reach } from './mockups/Reach';
import { TalentPool } from './mockups/TalentPool';

/**
 * Every field is required, so an entry that lacks one fails the type check instead of leaving a
 * gap in the section.
 */
export type ShowcaseContent = {
  /**
   * A string, since it carries the word as well as the number, as in 'Bölüm 03'. It is also the
   * React key on the page and so must be unique. Nothing counts with it, which is why 05 may be
   * followed by 08.
   */
  no: string;
  /**
   * Written in normal case; the capitals on the page come from the uppercase class.
   */
  etiket: string;
  /**
   * A CSS colour for the section's accent. The pictures bring their own colours, so a new value
   * here does not recolour them: the AI section has #a855f7, while the bubble in AiPanel stays
   * #7c3aed.
   */
  renk: string;
  /**
   * Rendered without props, so the component must manage without them.
   */
  maket: ComponentType;
  /**
   * Becomes the section's h2, with its lines balanced in length.
   */
  baslik: string;
  /**
   * Stands before the answer, set apart in italics with a line at its left.
   */
  problem: string;
  /**
   * Answers the problem directly above it, so the two are best edited as a pair.
   */
  cozum: string;
  /**
   * Pairs are read by position, title first, so swapping the two strings would pass the type check
   * and still show them the wrong way round. The title is the key within its list and may not
   * repeat there. The list takes any length, though each entry has three now.
   */
  maddeler: readonly (readonly [title: string, text: string])[];
  /**
   * Text and not a number, so that '0-100' and '0 ek iş' fit as well as '7'.
   */
  stat: string;
  /**
   * Reads on from the figure as one phrase: '1 tık' and 'aramadan davete' stand on one line, and
   * the label wraps below where the room is short.
   */
  statLabel: string;
};

/** In display order. The numbers are those of the full product tour, of which these are five chapters. */
export const SHOWCASES: readonly ShowcaseContent[] = [
  {
    no: 'Bölüm 03',
    etiket: 'Aday Havuzu',
    renk: '#10b981',
    maket: TalentPool,
    baslik: 'Aradığın çarkçıbaşı, ilanını hiç görmemiş olabilir.',
    problem:
      'İlana ya çok az başvuru gelir ya da yanlış rütbeden. Oysa aradığınız kişi platformdadır; yalnızca ilanınızı görmemiştir.',
    cozum:
      'Aday havuzunda siz ararsınız: rütbeyi seçin, profile ve her belgenin geçerliliğine bakın, uygun adayı doğrudan görüşmeye davet edin.',
    maddeler: [
      [
        '33 rütbe, tek arama',
        'Kaptandan siliciye kadar tek bir rütbe listesi. "İşe müsait" filtresi yalnızca hazır olanları gösterir.',
      ],
      [
        'Kararını bilerek ver',
        'Deneyim, eğitim, yabancı dil ve her belgenin bitiş tarihi davetten önce önünüzdedir.',
      ],
      ['Davet 72 saat yaşar', 'Adayın yanıtlamadığı istek kendiliğinden kapanır; havuzda askıda iş kalmaz.'],
    ],
    stat: '1 tık',
    statLabel: 'aramadan davete',
  },
  {
    no: 'Bölüm 04',
    etiket: 'Keldo AI',
    renk: '#a855f7',
    maket: AiPanel,
    baslik: 'Panelinle konuş. Gerisini o halletsin.',
    problem:
      'Filo yönetmek çok sayıda ekran, filtre ve tablo demektir. Hangi gemide kaç kişinin eksik olduğu beş tık ötededir.',
    cozum:
      'Firma panelindeki yapay zeka asistanı, Türkçe sorduğunuz soruları kendi kayıtlarınızdan yanıtlar. Tahmin etmez, veriyi okur.',
    maddeler: [
      ['Gerçek veriyle konuşur', 'Personel, başvuru, ilan ve filo verilerinizde canlı sorgu yapar.'],
      ['Aksiyon da alır', 'Bir adayı davet etmesini isteyin; onayınızı alır ve daveti gönderir.'],
      ["WhatsApp'tan da çalışır", 'Aynı asistan, aynı verilerle WhatsApp üzerinden de yanıt verir.'],
    ],
    stat: '7',
    statLabel: 'canlı veri aracı',
  },
  {
    no: 'Bölüm 05',
    etiket: 'Filo Yönetimi',
    renk: '#0ea5e9',
    maket: FleetHealth,
    baslik: 'Filonun nabzı tek ekranda.',
    problem:
      'Bir gemide personel eksiği, ötekinde süresi dolan sertifika, üçüncüsünde biten kontrat. Hepsi ayrı yerde durur ve geç fark edilir.',
    cozum:
      'Filo sağlık skoru bütün filoyu 0 ile 100 arasında tek bir sayıya indirir. Altında risk taşıyan gemiler, nedenleriyle birlikte sıralanır.',
    maddeler: [
      ['Tek bakışta filo durumu', 'Her geminin personel, belge ve kontrat durumu aynı ekrandadır.'],
      ['Kontrat geri sayımı', 'Biten kontratlar önceden listelenir; değişimi zamanında ayarlarsınız.'],
      ['Kritik personel listesi', 'Belgesi 30 gün içinde dolacak personel ayrı bir uyarı listesinde durur.'],
    ],
    stat: '0-100',
    statLabel: 'filo sağlık skoru',
  },
  {
    no: 'Bölüm 08',
    etiket: 'Personeli Tutmak',
    renk: '#eab308',
    maket: CrewTournament,
    baslik: 'İyi denizciyi tutmak, bulmaktan zordur.',
    problem:
      'Ekip aylarca karadan kopuk yaşar, bağlılık azalır, iyi denizci başka armatöre geçer. Yerini doldurmak pahalıdır.',
    cozum:
      'Kendi personeliniz için satranç turnuvası düzenleyin, ödülü siz koyun: örneğin bir maaş ikramiye. Duyuru, ödülüyle birlikte her katılımcının telefonuna ulaşır.',
    maddeler: [
      [
        'Kapsamı siz seçersiniz',
        'Tek gemi, bütün filo, bütün şirket ya da başka armatörlerin ekiplerine açık bir turnuva.',
      ],
      [
        'Ödülü siz belirlersiniz',
        'Maaş ikramiyesi, kupa veya bir gün izin; duyuruda ve sonuç ekranında görünür.',
      ],
      [
        'Turnuva kendi kendine yürür',
        'Eşleşmeler, tur geçişleri ve şampiyon duyurusu otomatiktir. Siz turnuvayı açar, ödülü verirsiniz.',
      ],
    ],
    stat: '1 maaş',
    statLabel: 'ikramiyeyle biten bir turnuva',
  },
  {
    no: 'Bölüm 09',
    etiket: 'Erişim',
    renk: '#6366f1',
    maket: Reach,
    baslik: "İlanın sadece Keldo'da kalmıyor.",
    problem:
      'Bir iş platformunun kaç kişiye ulaştığını kimse bilmez. Arama motorlarının göstermediği ilanı yalnızca platformun kendi ziyaretçisi görür.',
    cozum:
      'İlanınız yayınlandığı anda arama motorlarına ve sosyal kanallara gider. İnternette "baş mühendis iş ilanı" arayan denizci onu bulur.',
    maddeler: [
      ["Google'a anında bildirilir", 'Arama motoru günlerce beklemez; ilan yayınlanırken haber alır.'],
      [
        'Paylaşıma hazır önizleme',
        "WhatsApp, Telegram veya Facebook'ta paylaşılan bağlantı ilanın başlığını, maaşını ve gemisini gösterir.",
      ],
      ['Otomatik sosyal paylaşım', 'Yeni ilan sosyal kanallara kendiliğinden çıkar.'],
    ],
    stat: '0 ek iş',
    statLabel: 'ilan verdikten sonra',
  },
];
