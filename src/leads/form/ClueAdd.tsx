import { useLayoutEffect, useState } from 'react';
import { Loaded, Waiting } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { reasonOr } from '../../services/request/reasonOr';
import { queryProducts } from '../api';
import { draftOf, newDraft } from './clueDraft';
import { ClueForm } from './ClueForm';
import { queryClue } from '../../shared/lead/api';

/** Enters a lead, or edits one. */
export function ClueAdd({ navigation, route }: ScreenProps<'ClueAdd'>) {
  const { clueId, otherParams, visitOpenId } = route.params;
  const title = clueId ? '线索资料' : '添加线索';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const products = useLoad(queryProducts, [], { failed: '查询业务类型失败,请稍后重试' });
  // What the lead's services ask for can only be told once those on offer are known.
  const [isReady, setReady] = useState(false);
  if (!isReady && products.state !== 'loading') setReady(true);

  const clue = useLoad(queryClue, clueId && isReady ? [clueId] : false, {
    loading: '加载中...',
    failed: reasonOr('查询客户信息失败'),
  });
  const form = { navigation, params: route.params, products, record: clue };

  if (!clueId) {
    // The form may be asked for again, for another visitor, while it is open.
    return <ClueForm key={visitOpenId} given={newDraft(otherParams)} {...form} />;
  }
  if (!isReady) return <Waiting retry={products.load} />;
  return <Loaded from={clue}>{(held) => <ClueForm given={draftOf(held)} {...form} />}</Loaded>;
}
