const ADDRESS_LIVES_FOR = 10_000;

/** Saves a file that the page has made itself. Its address stays valid for ten seconds. */
export function downloadFile(file: Blob, name: string): string {
  const address = URL.createObjectURL(file);
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.hidden = true;
  document.body.append(link);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(address), ADDRESS_LIVES_FOR);
  return address;
}
