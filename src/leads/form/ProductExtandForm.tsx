import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { useNewest } from '../../kit/useNewest';
import { isSame } from '../../services/isSame';
import type { Id } from '../../services/request/sent';
import { queryExtendParams } from '../api';
import type { ExtendParam, ServiceProduct } from '../../shared/lead/records';
import type { ClueDraft } from './clueDraft';
import { itemsOfChoice, itemsOfLead, mergedParams, ProductExtandTypeEnum } from './extendParams';

export interface ProductExtandHandle {
  /** The customer wants other services, which may ask for other parameters. */
  handlerProductExtandInfo: (offered: ServiceProduct[], chosen: { value: Id }[]) => void;
  getProductExtandFromParam: () => ExtendParam[];
}

interface ProductExtandFormProps {
  ref: Ref<ProductExtandHandle>;
  /** The lead as it was opened. */
  clueInfo: ClueDraft;
  /** The services on offer. */
  productList: ServiceProduct[];
  /** Has a save wait for a request. */
  hold: (step: Promise<unknown>) => void;
}

/** What only the wanted services ask for. */
export function ProductExtandForm({ ref, clueInfo, productList, hold }: ProductExtandFormProps) {
  const saved = clueInfo.extendParamList;
  const [rows, setRows] = useState(saved ?? []);
  const newest = useNewest();

  function ask(items: Id[]) {
    const asked = items.length ? queryExtendParams(items) : Promise.resolve([]);
    newest(asked).then(
      (definitions) => definitions && setRows((held) => mergedParams(definitions, held, saved)),
      () => {},
    );
    // Without an answer the lead is saved with the parameters that are there.
    hold(asked.catch(() => {}));
  }

  useEffect(() => {
    const items = itemsOfLead(clueInfo.productList ?? [], productList);
    if (!saved?.length && items.length) ask(items);
    // Once: later the choice of services decides.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useImperativeHandle(ref, () => ({
    handlerProductExtandInfo: (offered, chosen) => ask(itemsOfChoice(chosen, offered)),
    getProductExtandFromParam: () =>
      rows.map(({ paramKey, paramName, paramType, paramValue }) => ({
        paramKey: paramKey ?? '',
        paramName: paramName ?? '',
        paramType: paramType ?? ProductExtandTypeEnum.text,
        paramValue: paramValue ?? '',
      })),
  }));

  const typed = rows.filter(({ paramType }) => isSame(paramType, ProductExtandTypeEnum.text));
  if (!typed.length) return null;
  return (
    <FormRows>
      {typed.map((row) => (
        <TextRow
          key={row.paramKey}
          label={row.paramName ?? ''}
          placeholder={`请输入${row.paramName ?? ''}`}
          maxLength={15}
          value={row.paramValue}
          onChange={(paramValue) =>
            setRows((held) =>
              held.map((each) => (each.paramKey === row.paramKey ? { ...each, paramValue } : each)),
            )
          }
        />
      ))}
    </FormRows>
  );
}
