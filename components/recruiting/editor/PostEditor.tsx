/*
 * Holds the whole form of a job post and takes it from typing to storing. The draft from
 * useFormDraft is the one state that the sections share: they get it as post and send their parts
 * back through change. Submitting runs through the faults, the question about Latin letters and
 * the content check, in this order, before useSavePost writes. A post with a postId is updated,
 * one without is published as new.
 */
import { Save } from 'lucide-react';
import { useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useForm } from '@/components/core/useForm';
import { useFormDraft } from '@/components/core/useFormDraft';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { Notice } from '@/components/ui/Notice';
import { useSavingCode } from '@/components/ui/onDemand';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import { failureText } from '@/services/logging/failureText';
import { sakincaliIcerik } from '@/utils/jobs/contentCheck';
import { latinUyarisi } from '@/utils/jobs/postWarnings';
import { ContentWarning } from './ContentWarning';
import type { JobForm } from './jobForm';
import { LatinScriptNotice } from './LatinScriptNotice';
import { PostTerms } from './PostTerms';
import { PostTexts } from './PostTexts';
import { PostTitle } from './PostTitle';
import { PostVisibility } from './PostVisibility';
import { faultOf } from './postFaults';

export type PostEditorProps = OverlayProps & {
  start: JobForm;
  /** Of the stored post; a new one has none. */
  postId?: string;
};

/**
 * Given to useSavingCode and awaited again when saving; a repeated import() of the same module
 * yields the same module, so it is not loaded twice.
 */
const loadSaving = () => import('@/services/jobs/savePost');

/** One form for new and stored posts, and what stands between it and the seafarers. */
export default eachOpening(PostEditor);

/**
 * Has to stay a function declaration: it is hoisted, which is why eachOpening can take it above
 * this line. A const would still be unset there and fail on loading.
 */
function PostEditor({ open, onClose, start, postId }: PostEditorProps) {
  // The key keeps drafts apart: stored posts have one each, such as "post abc", while all new
  // posts share "post new".
  const { draft: post, change, forget, isLeft } = useFormDraft(`post ${postId ?? 'new'}`, start);
  const form = useForm(post, change);
  // Doubtful categories found in the text; ContentWarning is open while there are some.
  const [objections, setObjections] = useState<string[]>([]);
  const { showAlert } = useAlert();
  const save = useSavePost(start, postId);
  // Runs on cancelling as well as after a successful save, and drops the draft both times. A
  // failed save does not come here, so what was typed stays.
  const close = () => {
    forget();
    onClose();
  };

  // With publishAnyway the two questions are skipped, since the company has already answered them.
  // The faults are looked for again even then.
  const saveJobPost = async (publishAnyway: boolean) => {
    const fault = faultOf(post);
    if (fault) return form.refuse(fault);
    if (!publishAnyway) {
      const warning = latinUyarisi([post]);
      const buttons = { confirmText: tx('Yine de Yayınla'), cancelText: tx('Düzelt') };
      // Saying no ends the attempt with nothing saved. After a yes the content check still
      // follows.
      if (warning && !(await showAlert({ type: 'confirm', ...warning, ...buttons }))) return;
      const found = sakincaliIcerik(post);
      // Stops here without saving. The way on is the button in ContentWarning, which calls this
      // method again with true.
      if (found.length) return setObjections(found);
    }
    await form.run(async () => {
      try {
        const message = await save(post);
        void showAlert({ type: 'success', title: tx('Başarılı'), message });
        close();
      } catch (error) {
        void showAlert({ type: 'error', title: tx('Hata'), message: failureText(error) });
      }
      // Comes after success and failure alike, and only once the save is over, so the warning can
      // show its busy state until then.
      setObjections([]);
    });
  };

  const working = postId ? tx('Güncelleniyor...') : tx('Yayınlanıyor...');
  return (
    <>
      <FormSheet
        open={open}
        onClose={close}
        width={960}
        title={postId ? tx('İlanı Düzenle') : tx('Yeni İlan Oluştur')}
        onSubmit={form.submit(() => saveJobPost(false))}
        submitIcon={Save}
        submitTone={postId ? 'accent' : 'orange'}
        submitText={form.busy ? working : postId ? tx('Güncelle') : tx('Yayınla')}
        busy={form.busy}
        cancelDisabled={form.busy}
      >
        <div className="space-y-5" data-filled={isLeft || undefined}>
          {!postId && <SearchTip />}
          <PostVisibility post={post} onChange={change} />
          <LatinScriptNotice ilan={post} />
          <PostTitle post={post} onChange={change} field={form.field('title')} isOpen={open} />
          <PostTerms post={post} onChange={change} form={form} />
          <PostTexts form={form} />
        </div>
      </FormSheet>
      <ContentWarning
        categories={objections}
        busy={form.busy}
        onClose={() => setObjections([])}
        onPublish={() => void saveJobPost(true)}
      />
    </>
  );
}

/** Resolves to what the company is told. */
function useSavePost(start: JobForm, postId?: string) {
  const companyUid = useCompanyUid();
  const { companyName, companyLogo } = useCompanyIdentity();
  const { items: ships } = useCompanyShips();
  // Outlives a failed attempt, so that trying again publishes under the same id instead of making
  // a second post.
  const newId = useRef<string>(null);
  useSavingCode(loadSaving);
  return async (post: JobForm) => {
    const store = await loadSaving();
    if (postId) {
      await store.updatePost(postId, post, start);
      return tx('İlan güncellendi ✅');
    }
    // Undefined when the ship is no longer in the fleet or the post has no vesselId; the photo
    // already in the post is then kept.
    const ship = ships.find(({ id }) => id === post.vesselId);
    // Only a new post gets the company's name and logo and the ship's current photo added here. An
    // update passes on the form as it is, together with the values it started from.
    const written = {
      ...post,
      vesselPhotoUrl: ship?.photoUrl || post.vesselPhotoUrl,
      companyName: companyName || 'Şirket',
      companyLogo,
    };
    // The id is made at the first attempt and not on opening, because newPostId belongs to the
    // code that is loaded on demand.
    newId.current ??= store.newPostId();
    await store.publishPosts(companyUid, [{ id: newId.current, post: written }]);
    return post.isEmergency
      ? tx('Acil ilan yayınlandı 🚨 Müsait denizcilere bildirim gönderiliyor...')
      : tx('İlan yayınlandı ✅');
  };
}

const SearchTip = () => (
  <Notice emoji="💡" title={tx('Google Arama İpucu')}>
    {txj(
      "İlanınızın Google Jobs'ta en tepede listelenmesi için rütbeyi net yazın (Örn: {ornek}), maaş ve gemi tipi bilgilerini mutlaka doldurun.",
      {
        ornek: (
          <b key="ornek" className="font-semibold text-ink">
            {tx('3000 kW Makine Zabiti')}
          </b>
        ),
      },
    )}
  </Notice>
);
