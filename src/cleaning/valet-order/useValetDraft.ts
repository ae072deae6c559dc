import { useEffect, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { yuanOf } from '../../services/money';
import type { ParamsOf } from '../../services/routeGroup';
import type { Id } from '../../services/request/sent';
import { queryAddress, queryClient, queryOrder, queryOrderGoods, queryServiceItem } from '../api';
import type { ServicePrice } from '../records';
import { A_PACKAGE, clientFields, emptyDraft, projectFields, type ValetDraft } from './valetDraft';

/** The client with the address named, or with his or her usual one. */
async function loadClient(id: Id, addressId?: Id): Promise<Partial<ValetDraft>> {
  const [client, address] = await Promise.all([
    queryClient(id),
    addressId ? queryAddress(addressId) : undefined,
  ]);
  return client ? clientFields(client, address ?? client.address) : {};
}

/** What an earlier order bought, to be ordered again. */
async function loadProject(productId: Id, orderId: Id, buyNum: number) {
  const [item, goods] = await Promise.all([queryServiceItem(productId), queryOrderGoods(orderId)]);
  const priceList = (goods ?? []).flatMap(({ priceId, ...line }): ServicePrice[] =>
    priceId ? [{ ...line, id: priceId }] : [],
  );
  const [first] = priceList;
  const name = item?.name ?? '';
  const fields = projectFields({
    type: item?.type === A_PACKAGE ? A_PACKAGE : 1,
    name,
    priceList,
    salePrice: item?.salePrice,
    floorNum: item?.floorNum,
    contents: item?.voList,
  });
  return {
    ...fields,
    quantity: buyNum,
    amount: yuanOf((first?.salePrice ?? 0) * buyNum),
    projectText: [name, first?.attrContent?.trim()].filter(Boolean).join(' - '),
  };
}

async function loadEarlier(orderId: Id): Promise<Partial<ValetDraft>> {
  const order = await queryOrder(orderId);
  const [line] = order?.orderGoodsList ?? [];
  const [client, project] = await Promise.all([
    order?.buyerUserId ? loadClient(order.buyerUserId) : {},
    line?.productId ? loadProject(line.productId, orderId, line.buyNum || 1) : {},
  ]);
  return { ...client, ...project };
}

/** The order that is entered, begun from a client or from an earlier order. */
export function useValetDraft({ id, addressId, orderId }: NonNullable<ParamsOf<'ValetOrder'>>) {
  const [draft, setDraft] = useState(emptyDraft);
  const [isTyped, setTyped] = useState(false);

  const fill = useLatest((fields: Partial<ValetDraft>) => {
    // What was entered meanwhile stays.
    setDraft((held) => {
      const entered = Object.entries(held).filter(
        ([field, value]) => value !== emptyDraft[field as keyof ValetDraft],
      );
      return { ...held, ...fields, ...Object.fromEntries(entered) };
    });
  });
  useEffect(() => {
    if (!id && !orderId) return undefined;
    let isShown = true;
    MessageTips.showLoading('加载中...');
    const loaded = orderId ? loadEarlier(orderId) : loadClient(id!, addressId);
    loaded
      .then(
        (fields) => isShown && fill(fields),
        (failure) => isShown && MessageTips.showTips(failureText(failure)),
      )
      .finally(() => isShown && MessageTips.hideLoading());
    return () => {
      isShown = false;
      MessageTips.hideLoading();
    };
  }, [id, addressId, orderId, fill]);

  return {
    draft,
    isTyped,
    change(fields: Partial<ValetDraft>) {
      setTyped(true);
      setDraft((held) => ({ ...held, ...fields }));
    },
  };
}
