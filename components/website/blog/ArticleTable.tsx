import type { TableData } from './ArticleBlock';

/** All columns share the width equally; where their words no longer fit, the table scrolls sideways. */
export const ArticleTable = ({ name, headers, rows }: TableData & { name: string }) => (
  <section
    aria-label={name}
    // biome-ignore lint/a11y/noNoninteractiveTabindex: a part that scrolls must answer to the arrow keys
    tabIndex={0}
    className="mt-4 overflow-x-auto rounded-xl border border-white/10"
  >
    <table
      className="w-full table-fixed border-collapse text-left"
      style={{ minWidth: `${headers.length * (longestWord(rows) * 0.45 + 1)}rem` }}
    >
      <thead>
        <tr className="bg-blue-500/12 align-bottom font-bold text-[#60a5fa] text-[12px] uppercase leading-4">
          {headers.map((header) => (
            <th key={header} scope="col" className="px-2 py-3 md:px-4">
              {header}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map((row) => (
          <tr key={row.join()} className="border-white/10 border-b align-top odd:bg-white/4 last:border-b-0">
            {row.map((cell, column) => (
              <td key={headers[column]} className="px-2 py-3 text-[14px] text-slate-300 leading-5 md:px-4">
                {cell}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </section>
);

const longestWord = (rows: TableData['rows']) =>
  Math.max(...rows.flatMap((row) => row.join(' ').split(' ')).map((word) => word.length));
