import { Tabs } from '@/router';

export function CompanyArea() {
  return (
    <div className="flex h-full flex-col">
      <Tabs />
    </div>
  );
}
