import { pageTool } from '../../../services/publicTool/pageTool';
import { entryText } from '../careerEntry';
import { EntryList } from './EntryList';
import type { StepProps } from './stepProps';
import { useEntries } from './useEntries';

type Lists = 'workingExperiencesList' | 'trainExperiencesList';

interface ExperienceListProps extends Pick<StepProps<Lists>, 'navigation' | 'aunt' | 'dispatch'> {
  kind: 'career' | 'train';
}

/** The worker's jobs or trainings. */
export function ExperienceList({ kind, navigation, aunt, dispatch }: ExperienceListProps) {
  const field = kind === 'career' ? 'workingExperiencesList' : 'trainExperiencesList';
  const entries = aunt[field] ?? [];
  const { onSave, onDelete } = useEntries(entries, (list) =>
    dispatch({ type: 'base', value: { [field]: list } }),
  );
  return (
    <EntryList
      title={kind === 'career' ? '工作经历' : '培训经历'}
      texts={entries.map(entryText)}
      onAdd={() => pageTool.navigate(navigation, 'AddCareer', { type: kind, onSave })}
      onOpen={(index) =>
        pageTool.navigate(navigation, 'AddCareer', {
          type: kind,
          career: entries[index],
          index,
          onSave,
          onDelete,
        })
      }
    />
  );
}
