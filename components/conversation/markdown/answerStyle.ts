/*
 * Builds the CSS text for a drawn answer in one of two colour schemes. answerStyle picks a palette
 * and writes its values straight into rules for classes that begin with md-, so a change of scheme
 * needs a newly built string. Font sizes pass through rem, while margins and paddings stay in px.
 */
import { rem } from '@/components/ui/theme/rem';

/**
 * The template below reads all of these keys. DARK takes its type from this object, so a key added
 * here has to be added there too before it compiles.
 */
const LIGHT = {
  text: '#171717',
  strong: '#0a0a0a',
  code: '#f1f5f9',
  codeText: '#2563eb',
  block: '#0a0a0a',
  quote: 'rgba(37,99,235,0.06)',
  rule: '#e2e8f0',
  line: '#e2e8f0',
  head: '#eef2ff',
  headText: '#0a0a0a',
  cellText: '#262626',
  evenRow: '#f8fafc',
};
/**
 * The block colour stays almost black here as in LIGHT, because the text in code blocks has one
 * fixed light colour for both schemes.
 */
const DARK: typeof LIGHT = {
  text: '#e2e8f0',
  strong: '#f8fafc',
  code: 'rgba(255,255,255,0.08)',
  codeText: '#7dd3fc',
  block: '#050505',
  quote: 'rgba(37,99,235,0.10)',
  rule: 'rgba(255,255,255,0.12)',
  line: 'rgba(255,255,255,0.14)',
  head: 'rgba(37,99,235,0.16)',
  headText: '#f8fafc',
  cellText: '#cbd5e1',
  evenRow: 'rgba(255,255,255,0.03)',
};
const MONO = 'ui-monospace,SFMono-Regular,Menlo,Consolas,monospace';

/** The style sheet that travels with every answer. */
export function answerStyle(isDark: boolean): string {
  const color = isDark ? DARK : LIGHT;
  // Weight and order of the rules matter. The code block rule names two classes to outweigh the
  // one for inline code, which would else give it a tinted background. The -8px of the last part
  // has the same weight as the zero margin of the root's last child and wins only by coming later;
  // it takes back the 8px under a closing paragraph, which flow-root keeps inside the part.
  return `
.md-root{contain:layout;color:${color.text};font-size:${rem(14)};line-height:1.6;font-weight:500;overflow-wrap:anywhere}
.md-root>:first-child{margin-top:0}
.md-root>:last-child{margin-bottom:0}
.md-part{contain-intrinsic-size:auto 100px;display:flow-root}
.md-part:last-child{margin-bottom:-8px}
.md-rest{content-visibility:auto}
.md-part>:is(ul,ol):first-child{margin-top:-3px}
.md-root strong{color:${color.strong};font-weight:700}
.md-root em{font-style:italic}
.md-root code{background:${color.code};color:${color.codeText};font-family:${MONO};font-size:${rem(12.5)};padding:1px 5px;border-radius:5px}
.md-root a{color:#3b82f6;text-decoration:underline;text-underline-offset:2px}
.md-p{color:${color.text};margin:0 0 8px}
.md-h1,.md-h2{color:${color.strong};font-weight:800;line-height:1.35;letter-spacing:-.2px}
.md-h1{font-size:${rem(17)};margin:16px 0 8px}
.md-h2{font-size:${rem(15.5)};margin:14px 0 6px}
.md-h3{color:${color.text};font-size:${rem(14)};font-weight:700;margin:12px 0 4px}
.md-hr{border:0;border-top:1px solid ${color.rule};margin:14px 0}
.md-ul,.md-ol{color:${color.text};margin:0 0 10px;padding-left:18px}
.md-ul{list-style:disc}
.md-ol{list-style:decimal}
.md-ul li,.md-ol li{margin:3px 0}
.md-blockquote{color:${color.text};background:${color.quote};border-left:3px solid #2563eb;border-radius:0 8px 8px 0;margin:10px 0;padding:8px 12px}
.md-pre{background:${color.block};border-radius:12px;margin:10px 0;overflow-x:auto;padding:12px 14px}
.md-root .md-code-block{background:none;color:#e2e8f0;display:block;line-height:1.55;padding:0;white-space:pre-wrap}
.md-table-wrap{border:1px solid ${color.line};border-radius:12px;margin:10px 0;overflow-x:auto}
.md-table-wrap table{border-collapse:separate;border-spacing:0;font-size:${rem(12.5)};min-width:300px;width:100%}
.md-table-wrap th,.md-table-wrap td{overflow-wrap:normal;padding:7px 10px;text-align:left;vertical-align:top}
.md-table-wrap th{background:${color.head};color:${color.headText};font-weight:800;white-space:nowrap}
.md-table-wrap td{border-top:1px solid ${color.line};color:${color.cellText}}
.md-table-wrap :is(th+th,td+td){border-left:1px solid ${color.line}}
.md-table-wrap tbody tr:nth-child(even) td{background:${color.evenRow}}
`;
}
