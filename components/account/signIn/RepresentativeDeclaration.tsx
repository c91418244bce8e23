/*
 * Words the declaration made on a company's behalf as a check box. The caller keeps the state:
 * `checked` and `onChange` are passed on untouched. The phrase for `{yetkili}` is translated
 * separately, so that it can be set in bold.
 */
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';

type RepresentativeDeclarationProps = { checked: boolean; onChange: (checked: boolean) => void };

export const RepresentativeDeclaration = (props: RepresentativeDeclarationProps) => (
  <CheckBox name="isRepresentative" tone="ocean" {...props}>
    {txj(
      'Bu şirket adına kayıt yapmaya ve işlem yapmaya {yetkili} olduğumu beyan ederim. Şirket bilgilerinin doğru ve güncel olduğunu, yanlış bilgi verilmesi durumunda sorumluluğun bana ait olduğunu kabul ediyorum.',
      {
        yetkili: <b className="font-semibold text-ink">{tx('yetkili temsilci')}</b>,
      },
    )}
  </CheckBox>
);
