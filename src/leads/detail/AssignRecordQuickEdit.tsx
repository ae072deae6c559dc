import { useState } from 'react';
import { Layer } from '../../look/layer/Layer';
import { FormRows } from '../../kit/form/FormPage';
import { DateRow, SumRow } from '../../kit/form/rows';
import { timeOn } from '../../services/dates';
import { AlertTipsBottomModal } from '../../kit/dialogs/AlertTipsBottomModal';
import { MessageTips } from '../../services/MessageTips';
import { yuanOf } from '../../services/money';
import { fenToSend } from '../../services/typedNumber';
import { timeTool } from '../../services/publicTool/timeTool';
import { isSameRecord } from '../../services/isSameRecord';
import { isSum } from '../../services/checks';
import { useAskToClose } from '../../kit/useAskToClose';
import { useSend } from '../../kit/useSend';
import type { Id } from '../../services/request/sent';
import { stillAs } from '../../services/stillAs';
import type { ContractAssignRecord } from '../../shared/contract/records';
import { updateAssignment } from '../../shared/contract/api';
import { queryAssignment } from '../api';

interface AssignRecordQuickEditProps {
  contractId?: Id | null;
  record: ContractAssignRecord;
  onClose: () => void;
}

/** An emptied amount is none; what is typed after it takes its place. */
const amountOf = (typed: string) => typed.replace(/^0+(?=\d)/, '') || '0';

/** What a save overwrites. */
const storedIn = (record: Partial<ContractAssignRecord>) =>
  [record.effectTime, record.expireTime, record.mustSalary, record.actualSalary].map((value) =>
    Number(value ?? 0),
  );

/** Corrects when a worker served under a contract, and what she got. */
export function AssignRecordQuickEdit(props: AssignRecordQuickEditProps) {
  const { contractId, record, onClose } = props;
  const stored = {
    effectTime: record.effectTime ?? undefined,
    expireTime: record.expireTime ?? undefined,
    due: yuanOf(record.mustSalary),
    paid: yuanOf(record.actualSalary),
  };
  const [entered, setEntered] = useState<Partial<typeof stored>>({});
  const values = { ...stored, ...entered };
  const { effectTime, expireTime, due, paid } = values;
  const enter = (fields: typeof entered) => setEntered((held) => ({ ...held, ...fields }));
  const { leave } = useAskToClose(onClose, !isSameRecord(values, stored));

  const takePeriod = (first: string, last: string) =>
    enter({
      effectTime: timeOn(first),
      expireTime: last ? timeOn(last, '23:59:59') : timeOn(first),
    });

  function refusal(): string | undefined {
    if (!isSum(paid, 2, 6)) return '实发工资只能是正整数加2位小数';
    return isSum(due, 2, 6) ? undefined : '应发工资只能是正整数加2位小数';
  }
  const { send: save } = useSend({
    send: async () => {
      const corrected = {
        effectTime,
        expireTime,
        mustSalary: fenToSend(due) ?? 0,
        actualSalary: fenToSend(paid) ?? 0,
      };
      const now = contractId && record.id && (await queryAssignment(contractId, record.id));
      if (now) {
        const changed = '同事刚修改过，请核对后再保存';
        await stillAs<Parameters<typeof storedIn>[0]>(
          record,
          async () => now,
          storedIn,
          changed,
          corrected,
        );
      }
      await updateAssignment({ id: record.id ?? '', ...corrected });
    },
    done: '保存成功',
    failed: '保存失败,请重试',
    next: onClose,
  });

  return (
    <Layer onClose={leave}>
      <AlertTipsBottomModal
        // What was entered stays until it has been saved.
        onOkBeforeCheck={() => false}
        onOk={() => {
          const refused = refusal();
          if (refused) MessageTips.showTips(refused);
          else void save();
        }}
        onCancel={leave}
        contentView={
          <FormRows>
            <DateRow
              isPeriod
              label="上下户时间"
              placeholder="请选择上下户时间"
              value={timeTool.YYYY_MM_DD(effectTime)}
              end={timeTool.YYYY_MM_DD(expireTime)}
              onChange={takePeriod}
            />
            <SumRow
              label="应发工资"
              placeholder="请输入应发工资"
              value={due}
              onChange={(typed) => enter({ due: amountOf(typed) })}
            />
            <SumRow
              label="实发工资"
              placeholder="请输入实发工资"
              value={paid}
              onChange={(typed) => enter({ paid: amountOf(typed) })}
            />
          </FormRows>
        }
      />
    </Layer>
  );
}
