/*
 * Draws the form in which a shop is added or edited, and saves it. Each row writes its change into
 * the one record held by useForm, so the rows, the two screens opened from here and the grid of
 * names all feed the same values. On saving, faultOf may refuse the record; otherwise saveShop
 * gets it, and what was saved is then passed on to the user's own shop, the name for the workers
 * and the caller. Colours come from a load of their own, whose failure does not keep the rest of
 * the form from being filled in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { plainCode } from '../../kit/form/items/inputText';
import { ChooseRow, PlaceRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { useForm, type StoredRecord } from '../../kit/form/useForm';
import { PullToLoad } from '../../kit/loading/PullToLoad';
import { viewStyle } from '../../look/viewStyle';
import type { Load } from '../../kit/loading/useLoad';
import { namedAddress } from '../../kit/map/places';
import { getAuntCallName } from '../../services/login/auntCallName';
import { keepAuntCallName } from '../../services/login/auntCallName';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { myShop } from '../../services/login/session';
import { keepOwnShop } from '../../services/publicTool/shop';
import { isSame } from '../../services/values/isSame';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { isEmpty } from '../../services/values/checks';
import { saveShop } from '../api';
import { Note } from '../Note';
import type { ShopRecord } from '../records';
import { shopTypeEnum } from './shopTypeEnum';
import type { queryChoices } from '../../shared/microsite/api';

interface ShopFormProps {
  /**
   * What the form starts from: the record just read, or an empty one for a shop that is being
   * added.
   */
  stored: ShopRecord;
  /** Asks for the shop again. */
  shop: StoredRecord & Pick<Load<unknown>, 'state' | 'load'>;
  /** Among them the theme's colours. */
  choices: Load<Awaited<ReturnType<typeof queryChoices>>>;
  navigation: Navigation;
  callback?: () => void;
}

/**
 * A shop of this type shows no type row, and shopTypes does not offer it, so this form can neither
 * give the type nor take it away.
 */
const HEAD_SHOP = 1;

/**
 * The texts come from shopTypeEnum, which may give undefined for a number; the ! holds because 2
 * and 3 both have an entry there. A number added here needs one too.
 */
const shopTypes = [2, 3].map((value) => ({ value, text: shopTypeEnum[value]! }));
/**
 * 0 is a real choice here and not a missing one, so the value is handed to its row as it is,
 * without a test for truth.
 */
const contactPhones = [
  { text: '门店电话', value: 0 },
  { text: '分享老师的电话', value: 1 },
];
/**
 * The record keeps the name itself and no number, so text and value are the same. A stored name
 * that is none of these marks nothing in the grid.
 */
const callNames = ['阿姨', '家政员', '技师', '管家', '服务人员', '家政师'].map((text) => ({
  text,
  value: text,
}));
/**
 * The row shows 1 for whatever isSame does not match with 0, so the surname alone has to be chosen
 * expressly.
 */
const shownNames = [
  { text: '显示全名', value: 1 },
  { text: '只显示姓氏', value: 0 },
];

const labels = {
  name: '门店简称',
  tel: '客服电话',
  district: '所在地区',
  address: '详细地址',
  // A function with a whole sentence, where the other entries only name a field.
  themeColor: () => '主题色换了',
  auntResumeTemplateName: '简历模板',
  auntCallName: '服务员称呼',
};

/**
 * Returns the first fault in the order type, name, telephone, address, or undefined when the shop
 * can be sent. A shop with type 2 and nothing else is asked for its name, although telephone and
 * address are missing as well.
 */
export function faultOf({ shopType, name, tel, address }: ShopRecord): string | undefined {
  // The head shop passes with its stored 1 even though its form has no row for the type.
  if (!shopType) return '请选择门店类型';
  if (isEmpty(name)) return '请输入门店简称';
  if (isEmpty(tel)) return '请输入客服电话';
  // Only the text of the address counts. A street that was typed without choosing a place on the
  // map is accepted.
  return isEmpty(address) ? '请选择地址' : undefined;
}

export function ShopForm({ stored, shop, choices, navigation, callback }: ShopFormProps) {
  // The values here are those being edited, not the stored ones: what is entered shows in the rows
  // before anything is sent.
  const {
    values: record,
    enter,
    submit,
  } = useForm(navigation, {
    start: stored,
    record: shop,
    labels,
    refusal: faultOf,
    send: saveShop,
    loading: '保存中...',
    done: '保存成功',
    // Works on the record handed over after saving, so a refused form changes neither the user's
    // own shop nor the name for the workers.
    tell(saved) {
      const { id, auntCallName } = saved;
      // Gets whichever shop was saved; the comparison of ids below guards only the name for the
      // workers.
      keepOwnShop(saved);
      // Screens drawn from now on call the workers so.
      if (isSame(id, myShop().id)) keepAuntCallName(auntCallName ?? '');
      // Optional: the list of shops opens this form without one.
      callback?.();
    },
  });
  // Shows the grid of names. It turns false only through the grid's onCancel, as onSelect merely
  // enters the name.
  const [isNaming, setNaming] = useState(false);
  const { id, shopType, addTime, auntCallName } = record;

  // After a failed load a tap asks for the choices again instead of opening the colours. While
  // they are still loading the screen does open, with an empty list.
  const chooseColor = () =>
    choices.state === 'failed'
      ? choices.load()
      : pageTool.navigate(navigation, 'MicrositeSelectColor', {
          colors: choices.value?.colorList ?? [],
          selectedColor: record.themeColor ?? undefined,
          // Colours reported under another key are dropped, so they cannot overwrite the theme
          // colour of the shop.
          callback: (key, color) => key === 'themeColor' && enter({ themeColor: color }),
        });
  // Passes the id of the edited record, so a template chosen a moment ago is marked as used when
  // the screen is opened again before saving.
  const chooseTemplate = () =>
    pageTool.navigate(navigation, 'ResumeTemplate', {
      templateId: record.auntResumeTemplateId ?? undefined,
      // Id and name have to change together: the id marks the template on its screen, the name is
      // what the row here shows. With one of them left out, the row would name another template
      // than the one saved.
      callback: (template) =>
        enter({ auntResumeTemplateId: template.id, auntResumeTemplateName: template.name }),
    });

  // Pulling down reads the shop and the choices again. It is offered only with an id, since a shop
  // that is being added has no record to read.
  return (
    <FormPage refreshControl={id ? <PullToLoad loads={[shop, choices]} /> : undefined}>
      {!globalValueConfig.iosReview && (
        <Note>{`该门店创建时间：${addTime ? timeTool.YYYY_MM_DD_HH_mm_ss(addTime) : ''}`}</Note>
      )}
      <FormRows>
        {!isSame(shopType, HEAD_SHOP) && (
          <ChooseRow
            label="门店类型"
            required
            from="sheet"
            options={shopTypes}
            value={shopType}
            onChange={(chosen) => enter({ shopType: chosen })}
          />
        )}
        <TextRow
          label="门店简称"
          required
          placeholder="请输入门店简称"
          maxLength={100}
          value={record.name}
          onChange={(name) => enter({ name })}
        />
        <TextRow
          label="客服电话"
          required
          placeholder="请输入客服电话"
          accept={plainCode}
          maxLength={12}
          value={record.tel}
          onChange={(tel) => enter({ tel })}
        />
      </FormRows>
      <Note isRight>在家政员简历下方，微网站等地方使用该电话</Note>
      <FormRows>
        <PlaceRow
          label="省市区"
          required
          placeholder="请点击选择地址"
          value={record}
          navigation={navigation}
          onChange={(place) =>
            enter({
              province: place.province,
              city: place.city,
              district: place.district,
              longitude: place.longitude,
              latitude: place.latitude,
              address: namedAddress(place),
            })
          }
        />
        <TextRow
          label="详细地址"
          placeholder="请输入详细地址"
          maxLength={100}
          value={record.address}
          onChange={(address) => enter({ address })}
        />
      </FormRows>
      <FormRows>
        <ChooseRow label="门店主题色设置" onPress={chooseColor}>
          <View
            style={[
              styles.color,
              { backgroundColor: record.themeColor || viewStyle.background.white },
            ]}
          />
        </ChooseRow>
        <ChooseRow
          label={`${getAuntCallName()}简历模板`}
          value={record.auntResumeTemplateName}
          onPress={chooseTemplate}
        />
        <ChooseRow
          label="微网站联系电话"
          from="sheet"
          options={contactPhones}
          value={record.miniWebContactPhone}
          onChange={(miniWebContactPhone) => enter({ miniWebContactPhone })}
        />
        <ChooseRow label="服务员称呼" value={auntCallName} onPress={() => setNaming(true)} />
        <ChooseRow
          label="分享简历姓名展示方式"
          from="sheet"
          options={shownNames}
          value={isSame(record.auntShareResumeName, 0) ? 0 : 1}
          onChange={(auntShareResumeName) => enter({ auntShareResumeName })}
        />
      </FormRows>
      <SubmitButton title="保存" style={styles.save} onPress={submit} />
      <SelectBoxGrid
        visible={isNaming}
        dataSource={callNames}
        value={callNames.filter(({ text }) => text === auntCallName)}
        onSelect={([chosen]) => chosen && enter({ auntCallName: chosen.text })}
        onCancel={() => setNaming(false)}
      />
    </FormPage>
  );
}

/**
 * These stand below the component, which works because styles is read only when the form is drawn,
 * after the whole module has run.
 */
const { space, grey } = viewStyle;

/**
 * The radius of 13 is half of the 26 on each side, which makes the colour sample a circle; change
 * them together.
 */
const styles = StyleSheet.create({
  color: {
    width: 26,
    height: 26,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: grey.frame,
    borderRadius: 13,
  },
  save: { marginTop: space.wide, marginHorizontal: space.edge },
});
