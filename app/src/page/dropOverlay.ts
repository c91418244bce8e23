import { element } from './element';

/** Shows where a dragged file may be dropped, and hands each dropped file to the interface as a window event. */
export function addDropOverlay() {
  const overlay = element('div', { id: 'keldo-drop-overlay' }, element('span', {}, 'Dosyayi buraya birakin'));
  document.body.append(overlay);

  let entered = 0; // elements of the page that the drag is in: it enters the next before it leaves the last
  const setEntered = (count: number) => {
    if (entered === 0) document.body.append(overlay); // above an alert of the interface, which has the same layer
    entered = Math.max(0, count);
    overlay.classList.toggle('active', entered > 0);
  };
  const on = (type: 'dragenter' | 'dragleave' | 'dragover' | 'drop', act: (event: DragEvent) => void) =>
    document.addEventListener(type, (event) => {
      event.preventDefault();
      act(event);
    });

  on('dragenter', () => setEntered(entered + 1));
  on('dragleave', () => setEntered(entered - 1));
  on('dragover', () => {});
  on('drop', ({ dataTransfer }) => {
    setEntered(0);
    for (const file of dataTransfer?.files ?? []) announce(file);
  });
}

function announce(file: File & { path?: string }) {
  const reader = new FileReader();
  reader.onload = () => {
    const { name, size, type, path = '' } = file;
    const address = reader.result as string;
    const base64 = address.slice(address.indexOf(',') + 1);
    window.dispatchEvent(
      new CustomEvent('keldo-file-dropped', { detail: { name, size, type, path, base64 } }),
    );
  };
  reader.readAsDataURL(file);
}
