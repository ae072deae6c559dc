import { useState } from 'react';
import { dayjs } from '../../services/values/dates';
import { useSend } from '../../kit/sending/useSend';
import type { ClueInfo } from '../../shared/lead/records';
import { AddFollowModal } from './AddFollowModal';
import type { FollowDraft } from './useFollowDraft';
import { createClueFollow, queryClue } from '../../shared/lead/api';
import { reasonOr } from '../../services/request/reasonOr';

/**
 * Follow-ups from a row of leads. The screen draws `followPanel` last. One that is left, unlike a
 * tab, is told by `onBegun` whether a text would be lost.
 */
export function useRowFollow(onBegun?: (isBegun: boolean) => void) {
  const [lead, setLead] = useState<ClueInfo>();
  const [isOpen, setOpen] = useState(false);
  const { send: addFollow } = useSend({
    send: async ({ id }: ClueInfo, { text, nextTime }: Omit<FollowDraft, 'state'>) => {
      // The row may be old, and a lead that a colleague has signed stays signed.
      const { state } = await queryClue(id);
      await createClueFollow({
        clueId: id,
        clueState: state ?? undefined,
        content: text,
        nextFollowTime: nextTime ? dayjs(nextTime).valueOf() : null,
      });
    },
    loading: '保存中...',
    done: '保存成功',
    failed: reasonOr('保存失败'),
    stays: true,
    what: ({ id }) => ['follow', id],
    typed: (_, { text }) => ({ content: text }),
    next: () => setOpen(false),
  });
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
