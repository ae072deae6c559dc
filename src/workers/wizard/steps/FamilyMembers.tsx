import { joined } from '../../../services/values/joined';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { FamilyMember } from '../../../shared/worker/records';
import { EntryList } from './EntryList';
import type { StepProps } from './stepProps';
import { useEntries } from './useEntries';

const memberText = ({ name, relation, age, company, job, phone }: FamilyMember): string =>
  joined([`${name ?? ''} | ${relation ?? ''}`, age && `${age}岁`, company, job, phone], ' | ');

export function FamilyMembers({ navigation, aunt, dispatch }: StepProps<'familyMemberList'>) {
  const members = aunt.familyMemberList ?? [];
  const { onSave, onDelete } = useEntries(members, (familyMemberList) =>
    dispatch({ type: 'base', value: { familyMemberList } }),
  );
  return (
    <EntryList
      title="家庭成员"
      texts={members.map(memberText)}
      onAdd={() => pageTool.navigate(navigation, 'AddFamilyMember', { onSave })}
      onOpen={(index) =>
        pageTool.navigate(navigation, 'AddFamilyMember', {
          family: members[index],
          index,
          onSave,
          onDelete,
        })
      }
    />
  );
}
