import { expect, test } from 'vitest';
import { fleetViewOf } from './fleetView';
import { asksForRanking, foldedCommand, localReply } from './localReply';

const EMPTY = fleetViewOf([], [], []);

test.each([
  ['Kritik personel listesi yükle', 'crew_upload_options'],
  ['FİLO EKSİKLERİNİ BUL', 'find_missing'],
  [' Yeni İlan Oluştur ', 'create_jobs'],
  ['Kritik personel kimler?', 'text'],
  ['Aktif ilanlarım', 'text'],
  ['Kimlerin kontratı bitiyor?', undefined], // the dotless ı stays: a question for the server
  ['Filom ne durumda?', undefined],
])('"%s" is answered with %s', (command, kind) => {
  const reply = localReply(foldedCommand(command), EMPTY);
  expect(reply?.actionData?.action ?? reply?.actionData?.type ?? reply?.type).toBe(kind);
});

test.each([
  ['En uygun aday kim?', true],
  ['Adayları karşılaştır', true],
  ['Kimi alalım?', true],
  ['Başvuruları sırala', true],
  ['Aday havuzu nerede?', false],
])('"%s" wants applicants compared: %s', (command, isWanted) => {
  expect(asksForRanking(foldedCommand(command))).toBe(isWanted);
});
