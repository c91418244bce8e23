const LABELS: Record<string, string> = { yakinyol: 'Yakın Yol', kabotaj: 'Kabotaj' };

/** What people read for a stored trading area. Whatever is neither short sea nor coast is ocean-going. */
export const voyageRegionLabel = (region: string | null | undefined) => LABELS[region ?? ''] ?? 'Uzak Yol';
