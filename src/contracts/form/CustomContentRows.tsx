import { FormRows } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import type { DraftProps } from './useContractForm';

/** The named clauses that the electronic contract shows. */
export function CustomContentRows({ draft, enter }: DraftProps) {
  const clauses = draft.customContentList ?? [];
  if (!clauses.length) return null;
  const changeAt = (index: number, content: string) =>
    enter({
      customContentList: clauses.map((clause, at) =>
        at === index ? { ...clause, content } : clause,
      ),
    });
  return (
    <FormRows>
      {clauses.map(({ title, content }, index) => (
        <NotesRow
          key={index}
          label={title}
          maxLength={1000}
          value={content}
          onChange={(text) => changeAt(index, text)}
        />
      ))}
    </FormRows>
  );
}
