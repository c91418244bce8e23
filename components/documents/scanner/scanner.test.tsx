/*
 * Drives the scanner window in "qr" mode with camera and code watcher replaced by mocks. Codes are
 * fed in through the callback that the window itself gave to the watcher.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { Router, RouterContext } from '@/router';
import { watchForQrCode } from '@/services/camera/watchForQrCode';
import ScannerWindow from './ScannerWindow';

// The mock returns a function because `QrCamera` uses the return value as its effect's cleanup.
vi.mock('@/services/camera/watchForQrCode', () => ({ watchForQrCode: vi.fn(() => () => {}) }));
vi.mock('@/services/camera/openCamera', () => ({
  isCameraAllowed: async () => true,
  openCamera: async () => ({}),
  closeCamera: () => {},
}));

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Takes the last call, since scanning again mounts the QR camera anew and registers a new
 * callback.
 */
const show = (text: string) => act(async () => vi.mocked(watchForQrCode).mock.lastCall![1](text));

it('a code is shown until it is confirmed or the next one is wanted; foreign ones by their beginning', async () => {
  const onSuccess = vi.fn();
  // Awaited so that the mocked permission settles and the watcher is registered before the first
  // code.
  await act(async () => {
    render(
      <RouterContext value={new Router('/documents', false)}>
        <AlertProvider>
          <ScannerWindow
            open
            mode="qr"
            docTypeTitle="Sabıka Kaydı"
            onSuccess={onSuccess}
            onGalleryUpload={() => {}}
            onClose={() => {}}
          />
        </AlertProvider>
      </RouterContext>,
    );
  });
  const text = 'x'.repeat(150);
  await show(text);
  screen.getByText(`${text.slice(0, 100)}...`);
  await act(async () => press('Yeniden Tara'));
  expect(onSuccess).not.toHaveBeenCalled();

  await show('{"tckn":12345678901,"adSoyad":"Deniz Akıntı"}');
  screen.getByText('DENIZ AKINTI');
  press('Onayla ve Devam Et');
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ mode: 'qr', tcNo: '12345678901', fullName: 'DENIZ AKINTI' }),
  );
});
