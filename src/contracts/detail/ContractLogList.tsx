import { ChangeHistory } from '../../shared/histories/ChangeHistory';
import type { ScreenProps } from '../../services/navigation/navigation';
import { timeTool } from '../../services/publicTool/timeTool';

/** What was done to a contract, newest first. */
export const ContractLogList = ({ route }: ScreenProps<'ContractLogList'>) => (
  <ChangeHistory
    id={route.params.id}
    pageSize={1000}
    timeText={(time) => timeTool.friendConvertTime(time)}
    emptyText="暂无内容"
    failed="获取合同日志失败"
  />
);
