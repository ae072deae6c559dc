import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { AuntRecord } from '../../shared/worker/records';
import { queryAunts } from '../../shared/worker/api';
import { SignUpList } from './SignUpList';

const query = { pageSize: 20, sourceList: [2, 3] };

const signUpOf = ({ addTime, jobIntensionsList, phone, identity, addUserName }: AuntRecord) => ({
  addTime,
  type: jobIntensionsList?.[0],
  phone,
  name: identity?.name,
  referrer: addUserName,
});

/** Workers who have filled in their résumé themselves. */
export const InviteDetail = ({ navigation }: ScreenProps<'inviteDetail'>) => (
  <SignUpList
    title="通过分享的链接注册的家政员"
    emptyText="这里还没有家政员哦~"
    end="已经到头了~"
    query={query}
    ask={queryAunts}
    signUpOf={signUpOf}
    onOpen={({ id }) => id && pageTool.navigate(navigation, 'AuntDetail', { id, goPrePage: true })}
  />
);
