export {
  articleContent as content,
  BlogDetailPage as default,
} from '@/components/website/blog/BlogArticlePage';
