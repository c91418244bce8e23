import './prose.css';
import { Marked, type MarkedToken, type Token, type Tokens } from 'marked';
import type { ReactNode } from 'react';
import { decodeEntities } from '@/utils/text/decodeEntities';
import { OutsideLink } from '../OutsideLink';

/** Longer texts are cut: a hostile table would keep the page busy for seconds. */
const LONGEST = 100_000;
// Tags are text like any other; markdown between them still counts.
const markdown = new Marked({ tokenizer: { html: () => undefined, tag: () => undefined } });

/** In shares of a table's width, of which every other column has one. */
const FIRST_COLUMN = 2.2;

export function drawMarkdown(text: string): ReactNode {
  const decoded = decodeEntities(text.slice(0, LONGEST)).trim();
  try {
    return drawAll(markdown.lexer(decoded));
  } catch {
    return <p className="whitespace-pre-line">{decoded}</p>; // thousands of nested quotes end here
  }
}

const drawAll = (tokens: readonly Token[] = []) =>
  tokens.map((token, index) => draw(token as MarkedToken, index));

function draw(token: MarkedToken, key: number): ReactNode {
  switch (token.type) {
    case 'heading': {
      const Heading = `h${token.depth}` as 'h1';
      return <Heading key={key}>{drawAll(token.tokens)}</Heading>;
    }
    case 'paragraph':
      return <p key={key}>{drawAll(token.tokens)}</p>;
    case 'list':
      return drawList(token, key);
    case 'blockquote':
      return <blockquote key={key}>{drawAll(token.tokens)}</blockquote>;
    case 'code':
      return (
        <pre key={key}>
          <code>{token.text}</code>
        </pre>
      );
    case 'table':
      return drawTable(token, key);
    case 'hr':
      return <hr key={key} />;
    case 'strong':
      return <strong key={key}>{drawAll(token.tokens)}</strong>;
    case 'em':
      return <em key={key}>{drawAll(token.tokens)}</em>;
    case 'del':
      return <del key={key}>{drawAll(token.tokens)}</del>;
    case 'codespan':
      return <code key={key}>{token.text}</code>;
    case 'br':
      return <br key={key} />;
    case 'link':
      if (!/^https?:/i.test(token.href)) return drawAll(token.tokens);
      return (
        <OutsideLink key={key} href={token.href}>
          {drawAll(token.tokens)}
        </OutsideLink>
      );
    case 'text':
      return 'tokens' in token && token.tokens ? drawAll(token.tokens) : token.text;
    case 'escape':
      return token.text;
    default:
      return null; // pictures, blank lines, definitions of links
  }
}

/** Each entry keeps the number that it was written with: "2. Kaptan" is a rank. */
function drawList({ ordered, items }: Tokens.List, key: number) {
  const entries = items.map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: entries of one text
    <li key={index} value={ordered ? Number.parseInt(item.raw, 10) : undefined}>
      {drawAll(item.tokens)}
    </li>
  ));
  return ordered ? <ol key={key}>{entries}</ol> : <ul key={key}>{entries}</ul>;
}

function drawTable({ header, rows }: Tokens.Table, key: number) {
  const drawRow = (Cell: 'th' | 'td', cells: readonly Tokens.TableCell[], row = 0) => (
    <tr key={row}>
      {cells.map((cell, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: cells of one text
        <Cell key={index}>{drawAll(cell.tokens)}</Cell>
      ))}
    </tr>
  );
  return (
    <div key={key} className="overflow-x-auto">
      <table>
        <colgroup>
          <col style={{ width: `${(100 * FIRST_COLUMN) / (FIRST_COLUMN + header.length - 1)}%` }} />
        </colgroup>
        <thead>{drawRow('th', header)}</thead>
        <tbody>{rows.map((cells, row) => drawRow('td', cells, row))}</tbody>
      </table>
    </div>
  );
}
