/** Who may answer, in the order in which they are offered. The first one is chosen at the start. */
export const CAREER_AI_MODELS = [
  {
    id: 'deepseek-pro',
    name: 'En Zeki',
    badge: 'R1',
    description: 'Adım adım akıl yürütme, en detaylı',
    color: '#2563eb',
    isReasoner: true,
    takesFiles: false,
  },
  {
    id: 'gemini',
    name: 'Ekonomik',
    badge: 'ECO',
    description: 'Hızlı ve ekonomik',
    color: '#0284c7',
    isReasoner: false,
    takesFiles: false,
  },
  {
    id: 'minimax',
    name: 'En Yetenekli',
    badge: 'MM',
    description: 'Resim ve PDF analiz eder, uzun belgeleri okur',
    color: '#10b981',
    isReasoner: false,
    takesFiles: true,
  },
  {
    id: 'mimo',
    name: 'Akıllı Model',
    badge: 'AI',
    description: 'Görsel analiz, reasoning destekli akıllı model',
    color: '#ff6900',
    isReasoner: true,
    takesFiles: true,
  },
] as const;

export type CareerModel = (typeof CAREER_AI_MODELS)[number];
export type CareerModelId = CareerModel['id'];

/** How a request names its model. */
export const requestFieldsOf = (model: CareerModelId) => ({
  useDeepSeek: model === 'deepseek-pro' || model === 'gemini',
  deepseekModel: 'deepseek-v4-pro',
  useMiniMax: model === 'minimax',
  minimaxModel: 'MiniMax-M3',
  useMiMo: model === 'mimo',
  chatTier: model === 'gemini' ? ('fast' as const) : ('smart' as const),
});
