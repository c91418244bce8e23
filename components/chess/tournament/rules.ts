/*
 * Holds the rule texts of the tournament help as plain data: one list for everybody and one for
 * organisers. The numbers in them are fixed prose and not computed from the constants or functions
 * the program uses, so a changed limit has to be changed here as well.
 */
import { Clock, Gift, Scale, Swords, Trophy, Users } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';

/**
 * The title also serves as the list key where the rules are drawn.
 */
export type Rule = { icon: Icon; title: string; text: string };

/**
 * Shown in array order. By the scoring described here a bye is worth as much as a win: one win,
 * two draws and a bye make 1 + ½ + ½ + 1 = 3 points.
 */
export const RULES: readonly Rule[] = [
  {
    icon: Swords,
    title: 'Kimse elenmez (İsviçre sistemi)',
    text: 'Maç kaybeden turnuvadan çıkmaz; herkes bütün turları oynar. İsviçre sistemi, dünya satranç turnuvalarının standart sistemidir.',
  },
  {
    icon: Users,
    title: 'Eşleştirme',
    text: 'Her turda puanı yakın oyuncular eşleşir: kazananlar kazananlarla, kaybedenler kaybedenlerle. Aynı rakiple ikinci kez oynanmaz, beyaz ve siyah dengelenir. Oyuncu sayısı tekse bir kişi o turu maçsız, +1 puanla geçer (bye); bu, kişi başına en çok bir kez olur.',
  },
  {
    icon: Trophy,
    title: 'Puanlama',
    text: 'Galibiyet 1, beraberlik ½, mağlubiyet 0 puan. Sıralamayı bütün turların toplamı belirler.',
  },
  {
    icon: Clock,
    title: 'Süreler ve gelmeyen rakip',
    text: 'Her hamlenin süresi vardır; süresi biten maçı hükmen kaybeder. Hiç oynamayan rakip de hükmen kaybeder: tam puanı alırsın, ratingin değişmez. Tur süresi dolunca bitmemiş maçlar kapatılır ve yeni tur kendiliğinden eşleşir; turnuva hiç takılıp kalmaz.',
  },
  {
    icon: Scale,
    title: 'Eşitlik nasıl bozulur?',
    text: 'Sırasıyla: 1) toplam puan, 2) Buchholz, yani rakiplerinin puan toplamı (aynı puana daha güçlü rakiplerle ulaşan öne geçer), 3) eşit oyuncuların kendi arasındaki maçı kazanan, 4) rating.',
  },
  {
    icon: Gift,
    title: 'Şampiyonluk ve ödül',
    text: 'Son turdan sonra tablonun lideri şampiyon olur; kalıcı bir şampiyonluk rozeti ve XP kazanır. Herkes herkesle oynadıysa turnuva planlanan turlardan önce bitebilir. Şirketin koyduğu ödülü teslim etmek, turnuvayı düzenleyen şirketin sorumluluğundadır.',
  },
];

/**
 * The minimum of 4 people matches the smallest capacity a draft may have. The suggested rounds
 * follow doubling: 3 rounds cover 8 players, 5 cover up to 32 and 7 up to 128, which fits the 8,
 * 30 and 100 in the text.
 */
export const ORGANISERS_RULES: readonly Rule[] = [
  {
    icon: Users,
    title: 'Başlatma',
    text: 'En az 4 kişi kaydolduğunda turnuvayı dilediğin an elle başlatabilirsin. Kayıt süresi bitince kendiliğinden başlamasını da seçebilirsin. Yeterli katılımcı yoksa turnuva otomatik olarak iptal edilir.',
  },
  {
    icon: Trophy,
    title: 'Tur sayısı önerisi',
    text: 'Yaklaşık 8 kişi için 3, 30 kişi için 5, 100 kişi için 7 tur yeter. Daha çok tur turnuvayı uzatır ama sıralamayı netleştirir.',
  },
  {
    icon: Clock,
    title: 'Tempo seçimi',
    text: 'Canlı tempoda (hamle başına 30 saniye – 3 dakika) herkesin çevrimiçi olacağı bir saat duyur; turnuva saatler içinde biter. Günlük tempoda (hamle başına 1 gün) denizdeki personel bağlantı buldukça oynar; turnuva haftalara yayılır.',
  },
];
