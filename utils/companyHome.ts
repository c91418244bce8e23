const HOMES = {
  ai: '/(company)',
  fleet: '/(company)/fleet',
  crew: '/(company)/crew',
  jobs: '/(company)/company-jobs',
  profile: '/(company)/company-profile',
};

type Account = { role?: string; permissions?: Partial<Record<keyof typeof HOMES, boolean>> };

/** The company's dashboard, or for staff who may not see it the first screen that they may. */
export function companyHomeFor({ role, permissions }: Account) {
  if (role !== 'sub-user') return HOMES.ai;
  const open = (Object.keys(HOMES) as (keyof typeof HOMES)[]).find(
    (module) => permissions?.[module] === true,
  );
  return open ? HOMES[open] : '/(company)/company-chats';
}
