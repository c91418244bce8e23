/** Opens the device's file picker, which browsers allow only during a press. Empty when nothing was chosen. */
export const pickFiles = (accept: string, multiple = true) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    const settle = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    Object.assign(input, {
      type: 'file',
      accept,
      multiple,
      hidden: true,
      onchange: settle,
      oncancel: settle,
    });
    document.body.append(input); // Safari reports nothing from an input outside the page
    input.click();
  });

/** Null when nothing was chosen. */
export const pickFile = async (accept: string): Promise<File | null> =>
  (await pickFiles(accept, false))[0] ?? null;
