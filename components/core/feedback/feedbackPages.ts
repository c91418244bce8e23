/*
 * Lists the pages that can be commented on, each with a title and some ready-made suggestions.
 * `FeedbackSheet` looks up an entry by its `page` prop, translates the label for its header and
 * hands the suggestions to `FeedbackWriting`. The same key is stored in each new note, and
 * `OwnFeedback` shows only notes whose `page` equals it exactly. Renaming a key therefore hides
 * the notes already stored under the old one, while changing a label or a suggestion leaves them
 * in place.
 */
import { txk } from '@/i18n/tx';

/**
 * Both fields hold translation keys marked with `txk`; the text is translated only when it is
 * drawn, through `tx`. Suggestions must differ within a page, because `FeedbackWriting` uses them
 * as React keys. An empty list is allowed: `fleet` offers four buttons, while `career` shows the
 * text field alone.
 */
type FeedbackPage = { label: string; suggestions: readonly string[] };

/** The screens that ask for suggestions, by the key that their notes carry. */
export const FEEDBACK_PAGES: Readonly<Record<string, FeedbackPage>> = {
  index: {
    label: txk('Panel'),
    suggestions: [
      txk('Bu sayfaya grafik / trend gösterimi eklenebilir'),
      txk('Bildirim özeti buraya entegre edilebilir'),
      txk('Hızlı eylem kısayolları eklenmeli'),
      txk('Görev atama özelliği buraya taşınabilir'),
    ],
  },
  fleet: {
    label: txk('Filo'),
    suggestions: [
      txk('Gemi belge takibi bu sayfaya eklenebilir'),
      txk('Filo haritası görünümü geliştirilebilir'),
      txk('Bakım takvimi entegrasyonu faydalı olur'),
      txk('Gemiler arası karşılaştırma tablosu eklenmeli'),
    ],
  },
  crew: {
    label: txk('Personel'),
    suggestions: [
      txk('Personel sertifika uyarıları otomatikleştirilebilir'),
      txk('Toplu SMS / bildirim gönderme eklenebilir'),
      txk('Personel performans notu alanı eklenmeli'),
      txk('İzin takip modülü buraya entegre edilebilir'),
    ],
  },
  'company-jobs': {
    label: txk('İlanlar'),
    suggestions: [
      txk('Başvuru filtresi geliştirilmeli'),
      txk('İlan taslak kaydetme özelliği eklenebilir'),
      txk('Otomatik aday eşleştirme önerileri faydalı olur'),
      txk('İlan istatistikleri (görüntülenme / başvuru) gösterilebilir'),
    ],
  },
  'company-profile': {
    label: txk('Şirket Profili'),
    suggestions: [
      txk('Şirket belgesi yükleme alanı eklenebilir'),
      txk('Doğrulama rozeti süreci hızlandırılabilir'),
      txk('Alt kullanıcı yetki yönetimi genişletilebilir'),
      txk('Şirket tanıtım videosu alanı eklenebilir'),
    ],
  },
  'company-chats': {
    label: txk('Mesajlar'),
    suggestions: [
      txk('Mesaj şablonları (hızlı yanıt) eklenebilir'),
      txk('Aday arama / filtreleme geliştirilebilir'),
      txk('Okundu bilgisi daha belirgin olmalı'),
      txk('Toplu mesaj gönderme özelliği eklenmeli'),
    ],
  },
  'seafarer-home': {
    label: txk('Ana Sayfa'),
    suggestions: [
      txk('Ana sayfa tasarımı daha sade olabilir'),
      txk('Hava durumu / deniz raporu eklenebilir'),
      txk('Son ilanlar daha hızlı yüklenmeli'),
      txk('Kısayollar özelleştirilebilmeli'),
    ],
  },
  'seafarer-jobs': {
    label: txk('İş Arama'),
    suggestions: [
      txk('Gelişmiş filtreleme seçenekleri eklenmeli'),
      txk('Benzer ilan önerileri daha doğru çalışmalı'),
      txk('İlan kaydetme özelliği eklenebilir'),
      txk('Başvuru durumu takibi kolaylaştırılabilir'),
    ],
  },
  'seafarer-chats': {
    label: txk('Mesajlaşma'),
    suggestions: [
      txk('Mesaj bildirimleri bazen gecikiyor'),
      txk('Sesli mesaj gönderme eklenebilir'),
      txk('Şirket detayları mesaj içinden görülebilmeli'),
      txk('Dosya ve sertifika göndermek kolaylaştırılmalı'),
    ],
  },
  'seafarer-profile': {
    label: txk('Özgeçmiş/Profil'),
    suggestions: [
      txk('Sertifika yükleme aracı geliştirilebilir'),
      txk('CV indir/PDF oluştur özelliği eklenmeli'),
      txk('Referanslar kısmı eklenebilmeli'),
      txk('Eğitim bilgileri girişi kolaylaştırılmalı'),
    ],
  },
  career: { label: txk('Kariyer'), suggestions: [] },
  news: { label: txk('Haberler'), suggestions: [] },
};
