/*
 * Shows one package: a coloured band with its name, state and remaining uses, then tabs for its
 * details and its visits. The package is loaded by id, while the visits are found by order number,
 * which may come from the route or from the loaded record. The band and the tabs read the same
 * partial record, so they can be drawn before the load ends.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TabView } from '../../kit/bars/TabView';
import { Loaded } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryPackage } from './api';
import { _getAddr } from '../pieces/addressText';
import { BlueBtns } from '../pieces/SmallButtons';
import { CardOne, CardThree } from './ValueCards';
import { TallTabBar } from '../pieces/TallTabBar';
import type { ClientPackage } from './records';
import { ClientList3 } from './ClientList3';
import { usesLeft } from './MealCard';
import { STATE_LIST, textOf } from './states';

/** A package with its services, and the visits that were made for it. */
export function ClientMealProject({ navigation, route }: ScreenProps<'ClientMealProject'>) {
  const { id, orderNo } = route.params;
  const held = useLoad(async () => (id ? queryPackage(id) : null), [id], { quiet: true });
  // An empty object stands in until the package is there, so the fields below can be taken out
  // without a check; each of them may then be undefined.
  const meal: Partial<ClientPackage> = held.value ?? {};
  const { packageName, state, serviceAllNum, orderAddressVo, relVoList } = meal;
  // The || matters, because ClientMeal sends '' for a missing order number and ?? would keep it.
  // With '' in the route and 'A1' in the loaded package, the order becomes 'A1'. Until either is
  // known, the visit list gets an undefined bizNo and asks for nothing.
  const order = orderNo || meal.orderNo;

  // The band tests held.value so that an unread package shows '--' and not a misleading 剩0/共0.
  // With 10 services in all and 3 used it reads 剩7/共10. The card of services is left out when the
  // package has none, as its headings would stand over nothing.
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.band}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {packageName}
          </Text>
          <Text style={styles.left}>
            {held.value
              ? `${textOf(STATE_LIST, state)} | 剩${usesLeft(meal)}/共${serviceAllNum ?? 0}`
              : '--'}
          </Text>
        </View>
        <BlueBtns
          btnText="新建预约"
          boxStyle={styles.appoint}
          textStyle={styles.appointText}
          onPress={() =>
            pageTool.navigate(navigation, 'CreateAppointment', {
              orderId: meal.orderNo ?? orderNo,
            })
          }
        />
      </View>
      <TabView
        pages={[
          {
            title: '基本信息',
            view: (
              <Loaded from={held}>
                {() => (
                  <ScrollView>
                    <CardOne
                      listArr={[
                        { label: '购买时间', value: meal.addTime },
                        { label: '到期时间', value: meal.expirationTime || '永久有效' },
                        { label: '归属门店', value: meal.shopName },
                        {
                          label: '客户信息',
                          value: `${orderAddressVo?.name ?? ''} ${orderAddressVo?.phone ?? ''}`,
                        },
                        { label: '客户地址', value: _getAddr({ ...meal, houseNumber: '' }) },
                      ]}
                    />
                    {!!relVoList?.length && (
                      <CardThree
                        title="消费情况"
                        listArr={relVoList.map((service) => {
                          // The name parts are filtered before they are joined, so a service
                          // without an attribute value shows its bare name and no trailing dash.
                          const { productName, productAttrValueName, serviceNum, useNum } = service;
                          const unit = service.unitName ?? '';
                          // With serviceNum 5, useNum 2 and the unit 次, the row shows 5次 in all
                          // and 3次 left. A missing count is taken as 0.
                          return {
                            left: [productName, productAttrValueName].filter(Boolean).join('-'),
                            right: `${serviceNum ?? 0}${unit}`,
                            right1: `${(serviceNum ?? 0) - (useNum ?? 0)}${unit}`,
                          };
                        })}
                      />
                    )}
                  </ScrollView>
                )}
              </Loaded>
            ),
          },
          {
            title: '服务记录',
            view: <ClientList3 params={{ bizNo: order ?? undefined }} navigation={navigation} />,
          },
        ]}
        renderTabBar={(bar) => <TallTabBar {...bar} />}
      />
    </View>
  );
}

const { text, space, font, background } = viewStyle;

/**
 * In the spread styles the colour comes after the note text, so that white wins on the coloured
 * band.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 80,
    paddingHorizontal: space.edge,
    backgroundColor: font.color.main,
  },
  texts: { flex: 1, marginRight: space.edge },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '500', color: font.color.white },
  left: { ...text.note, color: font.color.white },
  appoint: { backgroundColor: background.white },
  appointText: { color: font.color.main },
});
