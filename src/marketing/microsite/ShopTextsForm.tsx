import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormLabel, formLook } from '../../kit/form/formLook';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChipsRow, ChooseRow, NotesRow } from '../../kit/form/rows';
import { useForm, type StoredRecord } from '../../kit/form/useForm';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isEmpty } from '../../services/values/checks';
import { myShop } from '../../services/login/session';
import { closeModule, type Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { tellFailure } from '../../services/feedback/tellFailure';
import { queryPicInfo, saveShownTexts, updateShop } from './api';
import { ExampleSheet, type Example } from './ExampleSheet';
import { GlyphLink } from './GlyphLink';
import type { ShopPicInfo } from './records';
import { ShopMedia } from './ShopMedia';

const guarantees = ['严选阿姨', '专业培训', '背景调查', '持证上岗', '意外保险'];

const mediaGroups = [
  { field: 'honorPicList', title: '公司荣誉(照片或视频)', photoType: 5 },
  { field: 'evalPicList', title: '客户评价(照片或视频)', photoType: 6 },
  { field: 'envPicList', title: '公司环境(照片或视频)', photoType: 7 },
] as const;

const required = [
  { field: 'introduction', name: '公司介绍' },
  { field: 'address', name: '公司地址' },
  { field: 'tel', name: '公司电话' },
] as const;

/** What this screen edits; the rest of the answer is not its own. */
const editable = (info: ShopPicInfo) => ({
  tel: info.tel,
  address: info.address,
  introduction: info.introduction,
  honorPicList: info.honorPicList ?? [],
  evalPicList: info.evalPicList ?? [],
  envPicList: info.envPicList ?? [],
  serviceGuarList: info.serviceGuarList ?? [],
  shareWriting: info.shareWriting ?? '',
});

interface ShopTextsFormProps {
  navigation: Navigation;
  stored: ShopPicInfo;
  record: StoredRecord;
}

export function ShopTextsForm({ navigation, stored, record }: ShopTextsFormProps) {
  const { values, enter, settle, submit, hold } = useForm(navigation, {
    start: editable(stored),
    record,
    labels: { introduction: '公司介绍', shareWriting: '分享文案' },
    refusal(texts) {
      const missing = required.find(({ field }) => isEmpty(texts[field]));
      return missing && `${missing.name}不可为空!`;
    },
    async send(texts) {
      await updateShop(texts);
      const { serviceGuarList, shareWriting } = texts;
      await saveShownTexts({ serviceGuarList, shareWriting });
    },
    loading: '保存中..',
    done: '保存成功',
    next() {
      if (Platform.OS === 'ios') pageTool.navigate(navigation, 'microsite');
      else closeModule();
    },
  });
  const [example, setExample] = useState<Example>();
  const [isDragging, setDragging] = useState(false);
  const { serviceGuarList, shareWriting } = values;

  /** Address and phone belong to the shop, and a save sends them: it waits for the new ones. */
  const editShop = () =>
    pageTool.navigate(navigation, 'ShopDetail', {
      shopDetail: { id: myShop().id },
      callback: () =>
        void hold(queryPicInfo()).then(({ tel, address }) => settle({ tel, address }), tellFailure),
    });
  const editShareText = () =>
    pageTool.navigate(navigation, 'MicrositeShareTextEdit', {
      shareText: shareWriting,
      callBack: (text) => enter({ shareWriting: text }),
    });
  const exampleLink = (picture: string) => (
    <GlyphLink glyph={glyphs.alarm} text="示例" onPress={() => setExample({ picture })} />
  );

  return (
    <>
      <FormPage
        scrollEnabled={!isDragging}
        footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存预览网站', click: submit }]} />}
      >
        <FormRows>
          <NotesRow
            label="公司介绍"
            required
            placeholder="请输入公司介绍"
            maxLength={200}
            value={values.introduction}
            onChange={(introduction) => enter({ introduction })}
          />
          <View style={styles.guarantees}>
            <View style={[styles.head, styles.inset]}>
              <FormLabel text="服务保障" />
              {exampleLink('service_assurance _example.png')}
            </View>
            <ChipsRow<string>
              isMultiple
              columns={3}
              hasTick={false}
              options={guarantees}
              value={serviceGuarList}
              onChange={(chosen) => enter({ serviceGuarList: chosen })}
            />
          </View>
          <ChooseRow
            label="公司地址"
            required
            value={values.address}
            placeholder="请输入公司地址"
            onPress={editShop}
          />
          <ChooseRow
            label="公司电话"
            required
            value={values.tel}
            placeholder="请输入联系电话"
            onPress={editShop}
          />
          <View style={formLook.item}>
            <View style={styles.head}>
              <FormLabel text="分享文案" />
              {exampleLink('wx_share_example.png')}
              <TouchableOpacity
                accessibilityRole="button"
                hitSlop={10}
                style={styles.edit}
                onPress={editShareText}
              >
                <Text style={text.body}>编辑</Text>
                <RowArrow />
              </TouchableOpacity>
            </View>
            {!!shareWriting && <Text style={styles.shareText}>{shareWriting}</Text>}
          </View>
        </FormRows>
        {mediaGroups.map(({ field, title, photoType }) => (
          <ShopMedia
            key={field}
            title={title}
            photoType={photoType}
            items={values[field]}
            onChange={(changed) => enter((last) => ({ [field]: changed(last[field]) }))}
            onDragging={setDragging}
            hold={hold}
          />
        ))}
      </FormPage>
      {example && <ExampleSheet example={example} onClose={() => setExample(undefined)} />}
    </>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  guarantees: { ...formLook.item, paddingHorizontal: 0, paddingBottom: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
  },
  inset: { paddingHorizontal: space.edge },
  edit: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  shareText: { ...text.body, marginTop: space.gap },
});
