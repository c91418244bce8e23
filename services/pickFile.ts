/** Opens the device's file picker, which browsers allow only during a press. Null when nothing was chosen. */
export const pickFile = (accept: string) =>
  new Promise<File | null>((resolve) => {
    const input = document.createElement('input');
    const settle = () => {
      input.remove();
      resolve(input.files?.[0] ?? null);
    };
    Object.assign(input, { type: 'file', accept, hidden: true, onchange: settle, oncancel: settle });
    document.body.append(input); // Safari reports nothing from an input outside the page
    input.click();
  });
