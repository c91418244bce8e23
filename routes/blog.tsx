export { BlogListPage as default } from '@/components/website/blog/BlogListPage';
