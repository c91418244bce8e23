/*
 * Builds the public contact page at /iletisim: a heading with a short introduction, and below it
 * the form, which keeps all the state and does the sending by itself.
 */
import { accent } from '@/components/website/frame/accent';
import { DepthLines } from '@/components/website/frame/DepthLines';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { ContactForm } from './ContactForm';

/**
 * Made once at module load and shared by every render. The preview gives only a title of its own.
 */
const HEAD = pageHead({
  path: '/iletisim',
  title: 'İletişim – Keldo Kariyer | Denizcilik Kariyer Platformu',
  description:
    'Keldo Kariyer ile iletişime geçin. Sorularınız, iş birlikleri veya destek talepleriniz için ekibimiz en kısa sürede dönüş yapacaktır.',
  robots: 'index, follow',
  preview: { title: 'İletişim – Keldo Kariyer' },
});

/**
 * The blue accent is set on the heading block alone and does not extend to the form beneath.
 */
export const ContactPage = () => (
  <PublicPage name="Bize Ulaşın" head={HEAD}>
    <div className="mb-8" style={accent('#3b82f6')}>
      <DepthLines />
      <h1 className="font-black text-[32px] leading-10 tracking-[-.2px] [word-spacing:.06em]">İletişim</h1>
      <p className="mt-3 text-pretty text-[16px] text-slate-400 leading-6">
        Sorularınız, iş birliği önerileriniz ve destek talepleriniz için bize yazın. Keldo ekibi en kısa
        sürede size dönüş yapar.
      </p>
    </div>
    <ContactForm />
  </PublicPage>
);
