/*
 * Renders a table body in two passes. At first an empty body holds the room of all rows; once
 * `useScrollPlace` has found `top` through it, the virtualizer draws rows after it, with `top` as
 * its start margin.
 */
import { type ComponentPropsWithRef, type ReactElement, useRef } from 'react';
import { Virtualizer } from 'virtua';
import { useScrollPlace } from '@/components/ui/lists/useScrollPlace';
import { RowFrame } from './TableRow';

type LongBodyProps<Row> = {
  rows: readonly Row[];
  /** This row stays drawn wherever the reader scrolls: the Tab key leads to it. */
  keep: number;
  children: (row: Row, index: number) => ReactElement;
};

/**
 * Serves only the empty body's height: 200 rows reserve 200 * 57 = 11400 pixels until `top` is
 * known.
 */
const ROW_HEIGHT = 57;

const Rows = (body: ComponentPropsWithRef<'tbody'>) => <tbody className="block" {...body} />;

/** Draws only the rows near the view. */
export function LongBody<Row>({ rows, keep, children }: LongBodyProps<Row>) {
  const start = useRef<HTMLTableSectionElement>(null);
  const { scroller, top } = useScrollPlace(start);
  return (
    <>
      <tbody
        ref={start}
        className="block"
        style={top === undefined ? { height: rows.length * ROW_HEIGHT } : undefined}
      />
      {top !== undefined && (
        <Virtualizer
          as={Rows}
          item={RowFrame}
          data={rows}
          keepMounted={[keep]}
          scrollRef={scroller}
          startMargin={top}
        >
          {children}
        </Virtualizer>
      )}
    </>
  );
}
