/*
 * Holds the fixed texts that the assistant samples play back: the steps with their tool calls, the
 * reasoning, the sources, an answer and a news article, the last two in markdown. Nothing here
 * runs. The lengths matter, though, since the playback counts one unit for each step and then one
 * for each character of ANSWER.
 */
import type { AnswerSource, AnswerStep } from '@/services/assistants/chatStreamNode';

/**
 * Holds six tool calls in three steps, two of them to match_jobs within one step, so a flattened
 * list of tools contains a repeated name. The sourceCount of 6 is typed by hand and agrees with
 * the length of SOURCES.
 */
export const STEPS: readonly AnswerStep[] = [
  {
    text: 'Önce belgelerine ve son kontratlarına bakıyorum.',
    tools: [
      { name: 'my_document_status', input: 'tanker eğitimleri, geçerlilik süreleri' },
      { name: 'my_applications_status', input: 'son 6 ay' },
    ],
  },
  {
    text: 'Kimyasal tanker şartlarını arayan açık ilanları tarıyorum.',
    tools: [
      { name: 'match_jobs', input: '3. Kaptan, kimyasal tanker, uzak yol' },
      { name: 'match_jobs', input: '2nd officer, chemical tanker, Europe' },
      { name: 'get_job_detail', input: 'M/T POYRAZ 7' },
    ],
  },
  {
    text: 'Bayrak devletinin eğitim şartlarını güncel kaynaklarla karşılaştırıyorum.',
    tools: [{ name: 'web_search', input: 'STCW V/1-1 advanced chemical tanker', sourceCount: 6 }],
  },
];

export const REASONING =
  'Ada’nın son üç kontratı kuru yük. Temel tanker eğitimi var, ileri kimyasal tanker eğitimi görünmüyor.\nİlanların kaçı ileri eğitimi şart koşuyor, önce bunu saymalıyım.';

/**
 * The third entry has no title, which covers the case where only an address is known.
 */
export const SOURCES: readonly AnswerSource[] = [
  { url: 'https://www.denizegitim.example/stcw', title: 'STCW V/1-1: kimyasal tankerler için ileri eğitim' },
  { url: 'https://limanpostasi.example/tanker', title: 'Tanker filosu büyüyor' },
  { url: 'https://bayrak.example/egitim' },
  { url: 'https://rota.example/1', title: 'Eğitim takvimi 2027' },
  { url: 'https://pusula.example/2', title: 'Zabit ücretleri' },
  { url: 'https://fener.example/3', title: 'Kimyasal yüklerin elleçlenmesi' },
];

/**
 * Backticks are escaped because they would end the template literal; the dollar signs before the
 * pay figures need no escape, as no brace follows them. The calendar link repeats the address of
 * the fourth source.
 */
export const ANSWER = `Keldo kayıtlarına göre **bir eğitimin eksik**: ileri kimyasal tanker eğitimi.

## Ne yapmalısın?

1. *İleri kimyasal tanker* kursuna yazıl (\`STCW V/1-1\`)
2. Sağlık raporunu yenile
3. [Takvimi](https://rota.example/1) kontrol et

| İlan | Şart | Maaş |
|---|---|---|
| M/T POYRAZ 7 | İleri eğitim | $5.200 |
| M/T İNCİ | Temel eğitim | $4.700 |

> İki ilanın biri şimdiki belgelerinle de açık.

Başvuruna şöyle başlayabilirsin:

\`\`\`
Sayın Yetkili,

12 Ocak’tan itibaren katılıma hazırım.
\`\`\`

Hangisine bakalım?`;

export const ARTICLE = `Kanal yönetimi, **1 Şubat 2027’den itibaren** kuzeye giden büyük konteyner gemilerinin geçiş ücretlerinde yüzde 15’e varan indirim uygulayacak.

## Neden şimdi?

Bölgedeki güvenlik durumu yılın son çeyreğinde iyileşti &amp; hat işletmecileri dönüş takvimini açıkladı.

> “Dönüş kademeli olacak; ilk gemiler mart ayında eski rotasına geçecek.”

### Yeni ücretler

| Gemi | Ücret | İndirim |
|---|---|---|
| Konteyner (12.000 TEU üstü) | $548.000 | %15 |
| Dökme yük | $236.000 | — |

- Karar ocak ayında gözden geçirilecek
- Ayrıntılar [genelgede](https://kanal.example/genelge) yer alıyor

---

1. Ümit Burnu seferi 11 gün uzuyordu
2. Mürettebat değişimleri yeniden planlanıyor`;
