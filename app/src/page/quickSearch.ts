import { element } from './element';

const QUICK_SEARCH_PAGES = [
  { icon: '💬', label: 'Sohbetler', path: '/chats' },
  { icon: '🎯', label: 'Kariyer AI', path: '/career' },
  { icon: '📰', label: 'Haberler', path: '/news' },
  { icon: '📝', label: 'Sinavlar', path: '/exams' },
  { icon: '📄', label: 'Belgelerim', path: '/documents' },
  { icon: '👤', label: 'Profil', path: '/profile' },
  { icon: '💼', label: 'Is Ilanlari', path: '/jobs' },
  { icon: '♟️', label: 'Satranc', path: '/chess' },
  { icon: '🏢', label: 'Firma Paneli', path: '/(company)' },
  { icon: '🚢', label: 'Filo Yonetimi', path: '/fleet' },
  { icon: '👥', label: 'Murettebat', path: '/crew' },
];

function pagesFor(text: string) {
  const query = text.toLowerCase().trim();
  return query ? QUICK_SEARCH_PAGES.filter(({ label }) => label.toLowerCase().includes(query)) : [];
}

export function addQuickSearch() {
  const results = element('div', { id: 'keldo-qs-results' });
  const input = element('input', { id: 'keldo-qs-input', placeholder: 'Ara...', autocomplete: 'off' });
  const panel = element('div', { id: 'keldo-quick-search' }, input, results);
  document.body.append(panel);

  const close = () => panel.classList.remove('active');
  const open = (path: string) => {
    location.pathname = path; // the query, such as the language, stays
    close();
  };
  input.addEventListener('input', () => {
    const rows = pagesFor(input.value).map(({ icon, label, path }) =>
      element('div', { onclick: () => open(path) }, element('span', {}, icon), label),
    );
    results.replaceChildren(...rows);
  });

  // Captured, so that a dialog of the interface which keeps its events to itself does not hold the panel open.
  const capture = true;
  document.addEventListener('click', ({ target }) => panel.contains(target as Node) || close(), { capture });
  const closeByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !panel.classList.contains('active')) return;
    close();
    event.stopPropagation(); // else the window beneath would close by the same press, or ask whether to
    event.preventDefault();
  };
  document.addEventListener('keydown', closeByKey, { capture });
}
