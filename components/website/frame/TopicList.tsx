import { BulletList } from './BulletList';

/** A list whose items each open with what they are about. */
export const TopicList = ({ items }: { items: readonly (readonly [topic: string, text: string])[] }) => (
  <BulletList
    items={items.map(([topic, text]) => (
      <>
        <b>{topic}:</b> {text}
      </>
    ))}
  />
);
