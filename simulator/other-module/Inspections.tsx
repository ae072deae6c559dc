/*
 * Draws a small app of a menu, a list, a detail and a form, joined by one stack navigator. The
 * menu leads to the list or the form, and pressing an entry hands the whole inspection to the
 * detail as its route params. The list's entries are a constant of the file, while what the form
 * gathers leaves through a post to the backend.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import {
  DataPicker,
  KeyboardRoom,
  MessageTips,
  PublicPageBtn,
  publicTool,
  TextInputItem,
} from 'housekeeping-business/src/published/appKit';
import {
  DefaultListView,
  Form,
  request,
  TagPickerItem,
} from 'housekeeping-business/src/published/componentKit';
import { useRef, useState } from 'react';
import { Text } from 'react-native';

/*
 * A module as the people of a host write it beside this one: a root, a stack and a form of its own,
 * over what is published for them. Whoever visits the company's shops notes what he has found.
 */

interface Inspection {
  id: number;
  shop: string;
}

/**
 * `Detail` carries its inspection in the params, so it needs no lookup by `id`; the other routes
 * take none.
 */
type Routes = { Home: undefined; List: undefined; Detail: Inspection; Edit: undefined };

type ScreenProps<Name extends keyof Routes> = StackScreenProps<Routes, Name>;

const Home = ({ navigation }: ScreenProps<'Home'>) => (
  <PublicPageBtn
    btnConfig={[
      { text: '巡店记录', click: () => navigation.navigate('List') },
      { text: '新增巡店', click: () => navigation.navigate('Edit') },
    ]}
  />
);

const inspections: Inspection[] = [
  { id: 1, shop: '朝阳店' },
  { id: 2, shop: '海淀店' },
];

const List = ({ navigation }: ScreenProps<'List'>) => (
  <DefaultListView<Inspection>
    useExternalSource
    dataSource={{ data: inspections, pageNum: 0 }}
    renderItem={({ shop }) => <Text>{shop}</Text>}
    onPressItem={(inspection) => navigation.navigate('Detail', inspection)}
  />
);

export function Detail({ navigation, route }: ScreenProps<'Detail'>) {
  // Uses this stack's own `navigation`, so that from Home, List, Detail the list already below
  // comes back and Home, List remain.
  const backToList = () => publicTool.pageTool.navigate(navigation, 'List');
  // Only '确定' has a callback; '取消' leaves the stack as it is.
  const askToDelete = () =>
    MessageTips.showNormalAlertTips({
      title: `删除${route.params.shop}的记录？`,
      buttons: [{ text: '取消' }, { text: '确定', clickCallback: backToList }],
    });
  return <PublicPageBtn btnConfig={[{ text: '删除', click: askToDelete }]} />;
}

function Edit({ navigation }: ScreenProps<'Edit'>) {
  const form = useRef<{ getFormData: () => Record<string, unknown> }>(null);
  const [rating, setRating] = useState<string[]>([]);
  const [faults, setFaults] = useState<string[]>([]);
  // The post is awaited first: if it rejects, neither the message nor the way back follows, and
  // the form stays open with its entries.
  async function save() {
    // `current` is set by then, because the button that calls this is mounted together with the
    // form.
    await request.post('/inspection/add', form.current!.getFormData(), true);
    MessageTips.showTips('保存成功');
    navigation.goBack();
  }
  return (
    <KeyboardRoom style={{ flex: 1 }}>
      <Form ref={form}>
        <TextInputItem property="shop" labelText="门店" placeholder="请输入门店" />
        <DataPicker
          property="rating"
          labelText="评分"
          placeholder="请选择评分"
          dataSource={['优', '良', '差']}
          value={rating}
          onSelect={setRating}
        />
        <TagPickerItem
          property="faults"
          title="问题"
          dataSource={faults}
          onTagsChange={setFaults}
        />
      </Form>
      <PublicPageBtn btnConfig={[{ text: '保存', click: save }]} />
    </KeyboardRoom>
  );
}

const Stack = createStackNavigator<Routes>();

/**
 * It has a container of its own, so its navigation state is apart from that of the other module.
 * Without an initial route named, it opens on the first screen, `Home`.
 */
export const Inspections = () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen name="List" component={List} />
      <Stack.Screen name="Detail" component={Detail} />
      <Stack.Screen name="Edit" component={Edit} />
    </Stack.Navigator>
  </NavigationContainer>
);
