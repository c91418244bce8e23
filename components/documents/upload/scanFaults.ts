/*
 * Maps each scanned type and each fault to the alert that explains it. handleScanResult looks the
 * entry up after judgeScan has found no proof. The nested Record types require a text for each
 * combination. 'nothing read' is an information, not an error, because the upload then continues
 * with a new consent in direct mode.
 */
import type { AlertOptions } from '@/components/core/alerts/AlertProvider';
import type { ScanFault, ScannedType } from '@/utils/documents/judgeScan';

/**
 * Shared by both types, as the gap lies in the profile and not in the scanned paper.
 */
const PROFILE: AlertOptions = {
  type: 'error',
  title: 'Profil Eksik',
  message: 'Doğrulama için profil bilgilerinizde ad ve soyad dolu olmalıdır.',
};
/**
 * Gives the mismatches one type and title, so they differ in their message alone.
 */
const mismatch = (message: string): AlertOptions => ({ type: 'error', title: 'Uyuşmazlık', message });
const NUMBER = mismatch('TC Kimlik No profil bilginizle eşleşmedi.');

/** What is said of a scan that proves nothing. */
export const SCAN_FAULTS: Record<ScannedType, Record<ScanFault, AlertOptions>> = {
  criminal_record: {
    'profile without name': PROFILE,
    'other number': NUMBER,
    'other name': mismatch('Ad/soyad profil bilginizle eşleşmedi.'),
    'nothing read': {
      type: 'info',
      title: 'Belgeni Yükle',
      message:
        'Karekod okundu ancak kimlik bilgisi içermiyor. Adli sicil belgeni seç; ekibimiz inceleyip onaylayacak.',
    },
  },
  passport: {
    'profile without name': PROFILE,
    'other number': NUMBER,
    'other name': mismatch('Pasaport üzerindeki ad/soyad profil bilginizle eşleşmedi.'),
    'nothing read': {
      type: 'info',
      title: 'MRZ Okunamadı',
      message: 'Pasaport bilgileri tespit edilemedi. Standart yükleme ile devam edilecek.',
    },
  },
};
