import { transform } from 'lightningcss';

const ENTITIES = { '&amp;': '&', '&lt;': '<', '&gt;': '>', '&quot;': '"', '&#x27;': "'" };

function classesOf(html) {
  const lists = [...html.matchAll(/\sclass="([^"]*)"/g)].map(([, list]) =>
    list.replace(/&[#\w]+;/g, (entity) => ENTITIES[entity] ?? entity),
  );
  return new Set(lists.join(' ').split(/\s+/));
}

const without = (css, unusedSymbols) =>
  String(transform({ filename: 'page.css', code: Buffer.from(css), minify: true, unusedSymbols }).code);

const KEYFRAMES = /@keyframes ([\w-]+)/g;

/** Custom properties and keyframes that neither the rules nor the markup refer to. */
function unreferred(css, html) {
  const text = css + html;
  const used = new Set([...text.matchAll(/var\((--[\w-]+)/g)].map(([, name]) => name));
  const properties = [...css.matchAll(/(--[\w-]+)[:{]/g)].map(([, name]) => name);
  const words = new Set(text.replace(KEYFRAMES, '').match(/[\w-]+/g));
  const animations = [...css.matchAll(KEYFRAMES)].map(([, name]) => name);
  return [...properties.filter((name) => !used.has(name)), ...animations.filter((name) => !words.has(name))];
}

/**
 * Cuts a style sheet to the rules that a page's own markup can match: enough for its first picture.
 * `css` is cut for many pages, `classes` are those that scripts set before it.
 */
export function firstStyles(css, classes) {
  const known = new Set();
  const note = (selector) => {
    for (const part of selector) {
      if (part.type === 'class') known.add(part.name);
      part.selectors?.forEach(note);
    }
  };
  transform({ filename: 'page.css', code: Buffer.from(css), visitor: { Selector: note } });
  for (const [, name] of css.matchAll(KEYFRAMES)) known.delete(name); // one list of names tells of both
  return (html) => {
    const used = classesOf(html);
    for (const name of classes) used.add(name);
    const rules = without(
      css,
      [...known].filter((name) => !used.has(name)),
    );
    return without(rules, unreferred(rules, html));
  };
}
