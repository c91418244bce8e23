/*
 * Shows the figures, the filter bar and below them the posts, or what stands in for them while
 * they load or when there are none. One `list` object feeds all three parts, so a choice in the
 * bar reaches the grid through it. `LoadState` decides by `list.shown`, whose items are the same
 * slice as `list.visible` in the grid.
 */
import { Briefcase, FileText, Funnel, Plus, Users } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { StatTile } from '@/components/ui/figures/StatTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { tx } from '@/i18n/tx';
import type { PostActions } from './CompanyJobCard';
import { CompanyJobCardGrid } from './CompanyJobCardGrid';
import { PostCardSkeleton } from './PostCardSkeleton';
import { PostFilterBar } from './PostFilterBar';
import { NO_FILTERS } from './postFilters';
import type { PostList } from './usePostList';

type PostsTabProps = { list: PostList; actions: PostActions; onCreate: () => void };

/**
 * More posts come in two steps. While `remaining` is above 0 the button reveals posts that are
 * already loaded, and `shown.more` is undefined meanwhile; older posts can be loaded only after
 * the last loaded one is visible.
 */
export function PostsTab({ list, actions, onCreate }: PostsTabProps) {
  // A figure is undefined until it is known and then shows as a dash. `??` keeps a real 0, which
  // `||` would turn into a dash as well.
  const { published, applications, posts } = list.figures;
  return (
    <>
      <div className="grid grid-cols-3 gap-2.5 md:gap-4">
        <StatTile icon={Briefcase} tone="violet" value={published ?? '–'} label={tx('Aktif İlan')} />
        <StatTile icon={Users} tone="blue" value={applications ?? '–'} label={tx('Başvuru')} />
        <StatTile icon={FileText} tone="ok" value={posts ?? '–'} label={tx('Toplam İlan')} />
      </div>
      <PostFilterBar list={list} />
      {/* Below the last post there is room for the way back up. */}
      <div className="mt-5 pb-16 lg:pb-40">
        <LoadState
          list={list.shown}
          skeleton={
            <div className="card-grid">
              <PostCardSkeleton cards={6} />
            </div>
          }
          empty={<NoPosts list={list} onCreate={onCreate} />}
        >
          <CompanyJobCardGrid jobs={list.visible} viewed={list.viewed} actions={actions} />
          {list.remaining > 0 && (
            <Button tone="plain" className="mx-auto mt-6 flex" onClick={list.showMore}>
              {tx('Daha Fazla İlan Yükle ({v1} kalan)', { v1: list.remaining })}
            </Button>
          )}
        </LoadState>
      </div>
    </>
  );
}

function NoPosts({ list, onCreate }: Pick<PostsTabProps, 'list' | 'onCreate'>) {
  // Without search or filter an empty list means that there are no posts, so the way on is to
  // create one. Otherwise posts may exist that do not fit, and the way on is to drop the
  // conditions.
  if (!list.isNarrowed)
    return (
      <EmptyState
        icon={Briefcase}
        title={tx('Henüz ilan yok')}
        description={tx('İlk ilanınızı oluşturun.')}
        action={
          <Button tone="orange" icon={Plus} onClick={onCreate}>
            {tx('Yeni İlan')}
          </Button>
        }
      />
    );
  // Both have to go, since `isNarrowed` is true for either: clearing only the filters would leave
  // a search that may still match nothing. The chosen order stays.
  const showAll = () => {
    list.setSearch('');
    list.setFilters(NO_FILTERS);
  };
  return (
    <EmptyState
      icon={Funnel}
      title={tx('Eşleşen ilan bulunamadı')}
      description={tx('Arama veya filtre kriterlerinizi değiştirin.')}
      action={
        <Button tone="accent" onClick={showAll}>
          {tx('Tüm İlanları Göster')}
        </Button>
      }
    />
  );
}
