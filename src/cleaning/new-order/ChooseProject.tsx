import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { TabView } from '../../kit/bars/TabView';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { queryServiceItems } from '../service-items/api';
import { TallTabBar } from '../pieces/TallTabBar';
import type { ServiceItem } from '../service-items/records';
import type { ChosenProject } from './routes';
import { priceText, SelectPriceItemModal } from './SelectPriceItemModal';
import { A_PACKAGE, A_SERVICE } from './valetDraft';

/** Chooses what a client buys: a service at one of its prices, or a package. */
export function ChooseProject({ navigation, route }: ScreenProps<'ChooseProject'>) {
  const { callback } = route.params;
  const choose = (project: ChosenProject) => leaveWith(navigation, () => callback?.(project));
  return (
    <TabView
      pages={[
        { title: '单次项目', view: <ProjectList type={A_SERVICE} choose={choose} /> },
        { title: '套餐项目', view: <ProjectList type={A_PACKAGE} choose={choose} /> },
      ]}
      renderTabBar={(bar) => <TallTabBar {...bar} />}
    />
  );
}

interface ProjectListProps {
  type: number;
  choose: (project: ChosenProject) => void;
}

function ProjectList({ type, choose }: ProjectListProps) {
  const isPackage = type === A_PACKAGE;
  const pages = usePages(
    {
      pageSize: 20,
      isHavingPrice: 1,
      state: 1,
      showCateIdList: [2],
      isPackage: isPackage ? (1 as const) : (0 as const),
    },
    queryServiceItems,
    { quiet: true },
  );
  const [specified, setSpecified] = useState<ServiceItem>();
  const [isChoosing, setChoosing] = useState(false);

  function press(item: ServiceItem) {
    const { name, priceList, packagePublishRelVoList } = item;
    if (!isPackage && (priceList?.length ?? 0) > 1) {
      setSpecified(item);
      setChoosing(true);
    } else {
      choose({
        type,
        name: name ?? '',
        priceList: priceList ?? [],
        contents: packagePublishRelVoList,
      });
    }
  }

  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        line
        pages={pages}
        emptyText={`暂无${isPackage ? '套餐' : '单次'}项目\n请到保洁首页，点右上角“+”添加`}
        renderItem={(item) => {
          const [price, ...others] = item.priceList ?? [];
          return (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.row}
              onPress={() => press(item)}
            >
              <ChoiceMark style={styles.mark} />
              <Text style={styles.name}>{item.name}</Text>
              {price && !others.length && (
                <Text style={styles.price}>{priceText(price.salePrice, item.unitName)}</Text>
              )}
            </TouchableOpacity>
          );
        }}
      />
      <SelectPriceItemModal
        visible={isChoosing}
        hide={() => setChoosing(false)}
        curName={specified?.name ?? ''}
        prices={specified?.priceList ?? []}
        unitName={specified?.unitName}
        onChoose={(price) =>
          choose({ type, name: specified?.name ?? '', priceList: [price], list: [price] })
        }
      />
    </View>
  );
}

const { text, space, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.formRow,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  mark: { marginRight: space.edge },
  name: { ...text.row, flex: 1 },
  price: { ...text.body, marginLeft: space.gap, color: font.color.orange },
});
