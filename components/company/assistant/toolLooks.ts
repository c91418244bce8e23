/*
 * Maps the names of the assistant's tools to what the user sees of them. LOOKS holds the texts as
 * translation keys, and runningLook and doneLabel translate them on each call. Both look names up
 * through lookOf and cope with a name that has no entry: a running tool then gets the general
 * look, and a finished one shows its own name.
 */
import { BrainCircuit, FileSearch, Globe, Megaphone, Sparkles, UserSearch, Users } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { ToolUse } from '@/services/staffAssistant/assistantMessage';

type ToolLook = {
  running: string;
  /** With what the tool was given, for {i}. */
  runningWith?: string;
  /** An input that says nothing. */
  everything?: string;
  /**
   * A tool without runningWith never shows its input while it runs.
   */
  icon: Icon;
  color: string;
  /** Once it is done. */
  done: string;
};

const LOOKS: Readonly<Record<string, ToolLook>> = {
  web_search: {
    running: txk("Web'de araştırıyor…"),
    runningWith: txk("Web'de araştırıyor: “{i}”"),
    icon: Globe,
    color: '#2563eb',
    done: txk('Web araması'),
  },
  query_crew: {
    running: txk('Personel kayıtları taranıyor…'),
    runningWith: txk('Personel kayıtları taranıyor · {i}'),
    everything: 'tüm personel',
    icon: Users,
    color: '#0891b2',
    done: txk('Personel sorgusu'),
  },
  query_applicants: {
    running: txk('Başvurular inceleniyor…'),
    icon: FileSearch,
    color: '#7c3aed',
    done: txk('Başvuru taraması'),
  },
  get_candidate_profile: {
    running: txk('Aday profili getiriliyor…'),
    icon: UserSearch,
    color: '#db2777',
    done: txk('Aday profili'),
  },
  spawn_subagent: {
    running: txk('Uzman analiz yapılıyor…'),
    icon: BrainCircuit,
    color: '#ea580c',
    done: txk('Uzman analiz'),
  },
  query_jobs: {
    running: txk('İlanlar taranıyor…'),
    runningWith: txk('İlanlar taranıyor · {i}'),
    everything: 'tüm ilanlar',
    icon: FileSearch,
    color: '#4f46e5',
    done: txk('İlan sorgusu'),
  },
  search_candidate_pool: {
    running: txk('Aday havuzunda aranıyor…'),
    runningWith: txk('Aday havuzunda aranıyor · {i}'),
    icon: UserSearch,
    color: '#0d9488',
    done: txk('Aday havuzu araması'),
  },
  fleet_overview: {
    running: txk('Filo durumu çıkarılıyor…'),
    icon: Users,
    color: '#0369a1',
    done: txk('Filo özeti'),
  },
  propose_job_ads: {
    running: txk('İlan önerisi hazırlanıyor…'),
    icon: Megaphone,
    color: '#c2410c',
    done: txk('İlan önerisi'),
  },
};
/**
 * Has no 'done' text, which is why runningLook works on the type without it.
 */
const OTHER = { running: txk('Analiz ediyor…'), icon: Sparkles, color: '#2563eb' };

/**
 * Looks only at own keys. A plain index with a name such as 'constructor' would find what objects
 * inherit and return something that is no look.
 */
const lookOf = (name: string) => (Object.hasOwn(LOOKS, name) ? LOOKS[name] : undefined);

/** What the assistant is doing, with icon and colour. */
export function runningLook(tool: ToolUse | null) {
  // A null tool and an unknown name both find no entry and end at OTHER.
  const look: Omit<ToolLook, 'done'> = lookOf(tool?.name ?? '') ?? OTHER;
  const { running, runningWith, everything, icon, color } = look;
  const input = tool?.input;
  // For query_crew the input 'kaptan' gives 'Personel kayıtları taranıyor · kaptan', while 'tüm
  // personel' equals its everything and gives the plain running text. A missing or empty input
  // does the same. The comparison is exact, so everything must match the input letter for letter
  // and stays outside txk.
  const label = runningWith && input && input !== everything ? tx(runningWith, { i: input }) : tx(running);
  return { label, icon, color };
}

export const doneLabel = (name: string) => tx(lookOf(name)?.done ?? name);
