/** What empty fields show as an example. Pass them through `tx`: the dictionary holds a sample for each language. */
export const SAMPLE_TEXTS = {
  meetingLink: 'Örn: https://meet.example.com/abc-defg-hij',
  interviewer: 'Kaptan Ahmet Yılmaz, İK Müdürü',
  crewName: 'Mehmet Kaya',
  crewEmail: 'mehmet.kaya@example.com',
  staffName: 'Ayşe Demir',
  staffEmail: 'ayse.demir@example.com',
} as const;
