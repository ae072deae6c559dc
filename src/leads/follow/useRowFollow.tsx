import { useState } from 'react';
import { dayjs } from '../../services/dates';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import type { ClueInfo } from '../../shared/lead/records';
import { AddFollowModal } from './AddFollowModal';
import { createClueFollow } from '../../shared/lead/api';

/**
 * Follow-ups from a row of leads. The screen draws `followPanel` last, and
 * `onAdded` lets it read the lead again.
 */
export function useRowFollow(
  onAdded: (id: Id) => void,
  /** For a screen that is left, unlike a tab: whether a text would be lost. */
  onBegun?: (isBegun: boolean) => void,
) {
  const [lead, setLead] = useState<ClueInfo>();
  const [isOpen, setOpen] = useState(false);
  const { send: addFollow } = useSend(
    ({ id, state }: ClueInfo, content: string, nextTime: string) =>
      createClueFollow({
        clueId: id,
        clueState: state ?? undefined,
        content,
        nextFollowTime: nextTime ? dayjs(nextTime).valueOf() : null,
      }),
    {
      loading: '保存中...',
      done: '保存成功',
      failed: '保存失败',
      stays: true,
      what: ({ id }) => ['follow', id],
    },
    (_, { id }) => {
      setOpen(false);
      onAdded(id);
    },
  );
  return {
    follow(chosen: ClueInfo) {
      setLead(chosen);
      setOpen(true);
    },
    followPanel: (
      <AddFollowModal
        insertView
        visible={isOpen}
        itemData={lead}
        addFollow={addFollow}
        onCancel={() => setOpen(false)}
        onBegun={onBegun}
      />
    ),
  };
}
