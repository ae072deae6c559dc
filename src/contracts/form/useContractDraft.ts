import { useEffect, useState } from 'react';
import { useLoad } from '../../kit/useLoad';
import { MessageTips } from '../../services/MessageTips';
import type { ParamsOf } from '../../services/routeGroup';
import { queryContractProducts } from '../api';
import { draftOf, type ContractDraft } from './contractDraft';
import { isBackwards } from './refusalOf';
import { queryClue } from '../../shared/lead/api';

/** What every row of the form is given. */
export interface DraftProps {
  draft: ContractDraft;
  enter: (fields: Partial<ContractDraft>) => void;
}

const loadProducts = async () => (await queryContractProducts())?.dataList ?? [];

/** The contract that a form works on. `enter` also serves choices that are made on later screens. */
export function useContractDraft(params: NonNullable<ParamsOf<'ContractAdd'>>) {
  const { clueId } = params;

  const lead = useLoad(queryClue, clueId ? [clueId] : false, { failed: '查询线索失败' });
  const products = useLoad(loadProducts, [], { failed: '获取产品列表失败' });
  const [entered, setEntered] = useState<Partial<ContractDraft>>({});
  const draft = draftOf(params, lead.value, products.value ?? [], entered);

  const isWrong = isBackwards(draft);
  useEffect(() => {
    if (isWrong) MessageTips.showTips('结束时间必须大于开始时间');
  }, [isWrong, entered]);

  return {
    draft,
    entered,
    enter: (fields: Partial<ContractDraft>) => setEntered((held) => ({ ...held, ...fields })),
    products,
  };
}
