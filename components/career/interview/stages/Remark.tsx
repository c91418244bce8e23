type RemarkProps = { title: string; text?: string };

export const Remark = ({ title, text }: RemarkProps) =>
  text && (
    <section className="mt-6 rounded-2xl border border-line bg-card p-4">
      <h3 className="font-bold text-[14.5px]/5">{title}</h3>
      <p className="mt-1.5 whitespace-pre-line text-pretty text-[15px]/[23px] text-ink-sub">{text}</p>
    </section>
  );
