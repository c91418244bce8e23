/*
 * Gets the questions of one exam in three steps: a backend function gives the address of the
 * content, a download reports its progress as it runs, and the text is parsed and checked. A
 * failure at any step becomes a thrown error, so the caller never receives a partial list.
 */
import { callFunction, type FunctionCallError } from '@/services/backend/callFunction';
import { type DownloadProgress, downloadProgress } from '@/utils/exams/downloadProgress';
import { type Question, readQuestions } from '@/utils/exams/questions';

const isRefusal = ({ code }: FunctionCallError) => /^(functions\/)?permission-denied$/.test(code);

async function addressOf(examId: string): Promise<string | undefined> {
  try {
    return (await callFunction<{ url?: string }>('getExamContentUrl', { examId })).url;
  } catch (error) {
    // Only a refusal goes on to the caller, which words a lack of access differently. Other
    // failures end as undefined, and fetchQuestions turns that into its message about the
    // connection.
    if (isRefusal(error as FunctionCallError)) throw error;
  }
}

/** `fetch` would not tell how far it is. */
function download(url: string, signal: AbortSignal, onProgress: (progress: DownloadProgress) => void) {
  return new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const start = performance.now();
    // Without a known length there is no total to measure against, so nothing is reported.
    request.onprogress = ({ lengthComputable, loaded, total }) =>
      lengthComputable && onProgress(downloadProgress(loaded, total, performance.now() - start));
    request.onload = () =>
      request.status >= 200 && request.status < 300
        ? resolve(request.responseText)
        : reject(new Error(`İndirme başarısız: ${request.status}`));
    request.onerror = () => reject(new Error('Ağ hatası'));
    signal.addEventListener('abort', () => request.abort());
    request.open('GET', url);
    request.send();
  });
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('Veri işleme hatası');
  }
}

/** The message of its errors is for the seafarer. */
export async function fetchQuestions(
  examId: string,
  signal: AbortSignal,
  onProgress: (progress: DownloadProgress) => void,
): Promise<Question[]> {
  const url = await addressOf(examId);
  // An abort during the call above has to be caught here: a listener added to a signal that is
  // already aborted is not called.
  signal.throwIfAborted();
  if (!url) throw new Error('Sınav içeriği yüklenemedi. İnternet bağlantınızı kontrol edin.');
  const questions = readQuestions(parse(await download(url, signal, onProgress)));
  if (!questions) throw new Error('Veri hatası.');
  return questions;
}
