import { GraduationCap } from 'lucide-react';
import { FormCard } from '@/components/ui/FormCard';
import { Picker } from '@/components/ui/Picker';
import { TextField } from '@/components/ui/TextField';
import { digitsOf } from '@/utils/text/digitsOf';
import { DEGREE_OPTIONS } from './options';
import type { CareerProfileState } from './useCareerProfile';

export function EducationCard({ form: { education }, edit }: CareerProfileState) {
  const change = (education: CareerProfileState['form']['education']) => edit({ education });
  return (
    <FormCard icon={GraduationCap} title="Eğitim Bilgileri">
      <div className="grid grid-cols-1 gap-2.5 lg:grid-cols-2">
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
}
