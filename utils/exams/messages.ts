/** Of the proctored exam, wherever it is opened. */
export const PROCTORED_NEEDS_LINE =
  'Psikoteknik sınavını çözebilmek için aktif bir internet bağlantınızın olması gerekmektedir.';
export const SESSION_OVER = 'Oturumunuz sonlanmış görünüyor. Lütfen tekrar giriş yapın.';
export const NO_SESSION = 'Oturum bilgisi bulunamadı. Lütfen tekrar giriş yapın.';
export const TAKEN = 'Bu sınav başka bir sekmede devam ediyor.';
