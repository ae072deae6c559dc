import type { ClueInfo } from '../../shared/lead/records';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { SELF_DEMAND } from './modes';
import { SignUpList } from './SignUpList';
import { queryClues } from '../../shared/lead/api';

const query = { pageSize: 20, source: SELF_DEMAND };

const signUpOf = (clue: ClueInfo) => ({
  addTime: clue.addTime,
  type: clue.productName,
  phone: clue.customerPhone,
  name: clue.customerName,
  referrer: clue.dealUserName,
});

/** Customers who have registered their demand themselves. */
export const InviteClueDetail = ({ navigation }: ScreenProps<'InviteClueDetail'>) => (
  <SignUpList
    title="通过分享的链接注册的客户"
    emptyText="这里还没有客户哦~"
    end="已经到头了"
    query={query}
    ask={queryClues}
    signUpOf={signUpOf}
    onOpen={({ id }) => pageTool.navigate(navigation, 'ClueDetails', { clueId: id })}
  />
);
