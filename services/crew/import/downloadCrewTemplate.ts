import templateBase64 from './Personel_Sablonu.xlsx?url&inline';

/** The blank spreadsheet, to fill in and import. */
export function downloadCrewTemplate(name = 'Personel_Sablonu.xlsx') {
  const link = document.createElement('a');
  link.href = templateBase64;
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
}
