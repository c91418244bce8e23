import { GraduationCap } from 'lucide-react';
import { memo } from 'react';
import { FormCard } from '@/components/ui/fields/FormCard';
import { Picker } from '@/components/ui/fields/Picker';
import { TextField } from '@/components/ui/fields/TextField';
import type { CareerForm } from '@/services/profile/careerProfile';
import { digitsOf } from '@/utils/text/digitsOf';
import { DEGREE_OPTIONS } from './options';
import type { CareerProfileState } from './useCareerProfile';

type EducationCardProps = Pick<CareerForm, 'education'> & Pick<CareerProfileState, 'edit'>;

export const EducationCard = memo(({ education, edit }: EducationCardProps) => {
  const change = (part: CareerForm['education']) => edit({ education: part });
  return (
    <FormCard icon={GraduationCap} title="Eğitim Bilgileri">
      <div className="grid grid-cols-1 gap-2.5 md:max-lg:grid-cols-2 xl:grid-cols-2">
        <TextField
          size="sm"
          aria-label="Okul"
          placeholder="Okul (Örn: İTÜ Denizcilik Fakültesi)"
          value={education.school ?? ''}
          onChange={(school) => change({ school })}
        />
        <TextField
          size="sm"
          aria-label="Bölüm"
          placeholder="Bölüm (Örn: Gemi Makineleri İşletme)"
          value={education.department ?? ''}
          onChange={(department) => change({ department })}
        />
        <TextField
          size="sm"
          aria-label="Mezuniyet Yılı"
          placeholder="Mezuniyet Yılı"
          inputMode="numeric"
          value={education.graduationYear ?? ''}
          onChange={(typed) => change({ graduationYear: digitsOf(typed, 4) })}
        />
        <Picker
          size="sm"
          aria-label="Derece"
          title="Derece"
          placeholder="Derece seç..."
          suggested="Lisans"
          options={DEGREE_OPTIONS}
          value={education.degree ?? ''}
          onChange={(degree) => change({ degree })}
        />
      </div>
    </FormCard>
  );
});
