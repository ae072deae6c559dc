import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { ChooseRow, NotesRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import { inform } from '../../services/confirm';
import { MessageTips } from '../../services/MessageTips';
import { goBack, whenShown, type Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ParamsOf } from '../../services/routeGroup';
import { useSend } from '../../kit/useSend';
import { addServiceItem, queryUnitList, updateServiceItem } from './api';
import type { ServiceItemDetail } from './records';
import { PackageRights } from './PackageRights';
import { PriceRow } from './PriceRow';
import { PACKAGE, SelectServiceItemList, SINGLE } from './SelectServiceItemList';
import { SelectServiceType } from './SelectServiceType';
import { bodyOf, draftOf, onlyNumber, refusalOf, type ServiceDraft } from './serviceDraft';

const NOTE = `注：
1、套餐是指一次购买多次服务，然后分次消耗；
2、单次保洁是指提供一次性的可标准价格的服务项目，例如日常保洁、家电清洗、油烟机清洗、地板打蜡等。可测量计算最终价格；
3、家政中介是指提供中介类型的服务项目，例如月嫂、保姆、育儿嫂等类型的非标准化的服务项目。`;

/** Puts the services anew in place of the form, and of the list that the form was opened from. */
const showServices = (navigation: Navigation) =>
  pageTool.navigate(
    {
      navigate: (name) =>
        navigation.dispatch((stack: NavigationState) => {
          const below = stack.routes.slice(0, -1).filter((route) => route.name !== name);
          return CommonActions.reset({
            ...stack,
            routes: [...below, { name }],
            index: below.length,
          });
        }),
    },
    'ViewService',
  );

interface ServiceItemFormProps {
  navigation: Navigation;
  params: NonNullable<ParamsOf<'AddServiceItem'>>;
  /** What the form starts with. */
  item: Partial<ServiceItemDetail>;
}

/** The fields of a service or package that the company sells. */
export function ServiceItemForm({ navigation, params, item }: ServiceItemFormProps) {
  const { id, callback } = params;
  const [draft, setDraft] = useState(() => draftOf(item));
  const [isChoosingKind, setChoosingKind] = useState(false);
  const units = useLoad(queryUnitList, [], { quiet: true });
  const { type, price, rights } = draft;
  const change = (fields: Partial<ServiceDraft>) => setDraft((held) => ({ ...held, ...fields }));
  useAskToLeave(navigation, draft);

  // A unit that the back end no longer has is none.
  const isGone = !!units.value && !units.value.some(({ value }) => isSame(value, draft.unitId));
  const filled = isGone ? { ...draft, unitId: undefined } : draft;

  function leave() {
    callback?.();
    whenShown(navigation, () => (callback ? goBack(navigation) : showServices(navigation)));
  }
  const { send } = useSend(
    () => (id ? updateServiceItem({ ...bodyOf(filled), id }) : addServiceItem(bodyOf(filled))),
    { loading: '保存中...' },
    () => inform('提交成功，请到查看服务项目页面查看', '确定', leave),
  );
  function submit() {
    const refusal = refusalOf(filled);
    if (refusal) MessageTips.showTips(refusal);
    // A quick second tap on the dialog's button meets this one on the way out.
    else if (navigation.isFocused()) void send();
  }

  const chooseServices = () =>
    pageTool.navigate(navigation, 'ChooseService', {
      toList: rights,
      excludeProductId: id,
      callback: (services) => services.length && change({ rights: services }),
    });

  return (
    <FormPage>
      <FormRows>
        <ChooseRow
          label="类型"
          required
          value={SelectServiceItemList.find((kind) => kind.type === type)?.title}
          onPress={() => setChoosingKind(true)}
        />
        <TextRow
          label="项目名称"
          required
          placeholder="请输入服务项目名称"
          maxLength={10}
          value={draft.name}
          onChange={(name) => change({ name })}
        />
        {type === SINGLE && (
          <PriceRow
            price={price}
            onType={(typed) => change({ price: typed })}
            units={units}
            unitId={draft.unitId}
            onChooseUnit={(unitId) => change({ unitId })}
          />
        )}
        {type === PACKAGE && (
          <TextRow
            label="售价"
            required
            keyboardType="decimal-pad"
            placeholder="请输入套餐售价"
            maxLength={10}
            accept={onlyNumber}
            value={price}
            onChange={(typed) => change({ price: typed })}
          />
        )}
        {type === PACKAGE && (
          <PackageRights
            rights={rights}
            onChange={(changed) => change({ rights: changed })}
            onAdd={chooseServices}
          />
        )}
        <ChooseRow
          label="产品图标"
          required
          onPress={() =>
            pageTool.navigate(navigation, 'ChooseIcon', { callback: (icon) => change({ icon }) })
          }
        >
          {draft.icon && <Image source={{ uri: draft.icon }} style={styles.icon} />}
        </ChooseRow>
        {type === SINGLE && (
          <TextRow
            label="最少数量"
            keyboardType="number-pad"
            placeholder="请输入单次保洁最少数量"
            maxLength={8}
            accept={onlyNumber}
            value={draft.floorNum || ''}
            onChange={(floorNum) => change({ floorNum })}
          />
        )}
        <NotesRow
          label="项目描述"
          placeholder="请输入对该服务项目的描述"
          maxLength={50}
          height={110}
          value={draft.sellingPoint}
          onChange={(sellingPoint) => change({ sellingPoint })}
        />
      </FormRows>
      <Text style={styles.note}>{NOTE}</Text>
      <SubmitButton title="确定" style={styles.submit} onPress={submit} />
      <SelectServiceType
        visible={isChoosingKind}
        ok={(kind) => {
          setChoosingKind(false);
          change({ type: kind.type });
        }}
        calcel={() => setChoosingKind(false)}
      />
    </FormPage>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  icon: { width: 36, height: 36, borderRadius: 18 },
  note: { ...text.note, margin: space.edge },
  submit: { marginTop: space.edge, marginHorizontal: space.edge },
});
