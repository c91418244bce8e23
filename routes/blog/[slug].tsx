export {
  articleContent as content,
  BlogArticlePage as default,
} from '@/components/website/blog/BlogArticlePage';
