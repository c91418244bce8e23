import { aktifDil } from '@/i18n/aktifDil';
import english from './Crew_Template.xlsx?url&inline';
import georgian from './Crew_Template_ka.xlsx?url&inline';
import turkish from './Personel_Sablonu.xlsx?url&inline';

const TEMPLATES = {
  tr: { address: turkish, name: 'Personel_Sablonu.xlsx' },
  en: { address: english, name: 'Crew_Template.xlsx' },
  ka: { address: georgian, name: 'Crew_Template.xlsx' },
};

/** The blank spreadsheet in the page's language, to fill in and import. */
export function downloadCrewTemplate(turkishName = TEMPLATES.tr.name) {
  const language = aktifDil();
  const { address, name } = TEMPLATES[language];
  const link = document.createElement('a');
  link.href = address;
  link.download = language === 'tr' ? turkishName : name;
  document.body.append(link);
  link.click();
  link.remove();
}
