/*
 * Shows the form that adds an employee or edits one, depending on whether the route brings an id.
 * The row's data fills the draft at first, and the stored record is laid over it once loaded.
 * Every field reads from the draft and writes back through `change`, including the choices made on
 * other screens and what is read from photographs. Saving converts the draft with draftToSave, and
 * if the employee is the signed-in user, the locally kept user is updated too.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { usePhotoChoice } from '../../../kit/form/items/usePhotoChoice';
import { PictureBox } from '../../../kit/form/PictureBox';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { me } from '../../../services/login/session';
import { keepUser } from '../../../services/login/loginStorage';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { ChipsRow, ChooseRow, NotesRow, PlaceRow } from '../../../kit/form/rows';
import { useForm } from '../../../kit/form/useForm';
import { useLookedUp } from '../../../kit/form/useLookedUp';
import { useTaking } from '../../../kit/form/useTaking';
import { isSame } from '../../../services/values/isSame';
import { useLoad } from '../../../kit/loading/useLoad';
import { queryEmployee, saveEmployee } from '../api';
import { DocumentPictures } from './DocumentPictures';
import { draftToSave, missingText, openDraft, type EmployeeDraft } from './employeeDraft';
import { takePicture } from './employeePictures';
import { IdentityFields } from './IdentityFields';
import { LoginRecords } from './LoginRecords';

/**
 * The values of these options are strings, while code below compares such fields with numbers. Use
 * isSame for that, as `===` would fail between '1' and 1.
 */
const roles = [
  { text: '店长', value: '1' },
  { text: '员工', value: '0' },
];
const states = [
  { text: '正常', value: '1' },
  { text: '禁用', value: '2' },
];
const contractAnswers = [
  { text: '不能', value: '0' },
  { text: '能', value: '1' },
];

/**
 * Names the draft's fields for useForm. An entry is either a plain name or a function that builds
 * the whole text.
 */
const labels = {
  name: '姓名',
  phone: '手机号',
  idcard: '身份证',
  // Ignores the value it is given, as a picture's address would tell a reader nothing.
  idcardUrl: () => '身份证照片换了',
  passportNum: '护照编号',
  passportCountry: '地区选择',
  passportUrl: () => '护照照片换了',
  headImgUrl: () => '工作证头像换了',
  powerGroupName: '岗位权限',
  district: '家庭住址所在地区',
  address: '家庭住址',
  remark: '商家备注',
  // State 2, as number or string, reads 禁用; any other value reads 正常.
  state: (state: unknown) => `状态改为“${String(state) === '2' ? '禁用' : '正常'}”`,
};

/** A stored number belongs to the stored picture, if there is one. */
const readIn = (picture: string | null | undefined, fields: EmployeeDraft) =>
  picture ? { of: picture, fields } : undefined;

const tellShopStays = () => MessageTips.showTips('所属门店在新增员工时确定，不能修改');

/** Adds an employee, or edits one. */
export function EmployeeDetail({ navigation, route }: ScreenProps<'EmployeeDetail'>) {
  // Opened without an employee, the screen gets an empty object, and the missing id then makes it
  // a form for adding.
  const { employeeInfo = {}, title } = route.params;
  const { id } = employeeInfo;
  // The row from which it was opened may be hours old.
  const stored = useLoad(queryEmployee, id && [id], { quiet: true });
  // In `start` the stored record is spread last, so its fields win over the row's. Before it has
  // loaded the spread adds nothing and the row's fields stand: a row with phone A and a record
  // with phone B first give A, then B.
  const {
    values: draft,
    enter: change,
    submit,
    hold,
  } = useForm(navigation, {
    start: openDraft({ ...employeeInfo, ...stored.value }),
    record: stored,
    labels,
    refusal: missingText,
    // The draft is converted here and again in `tell`, so what is kept locally has the same form
    // as what was sent.
    send: (employee) => saveEmployee(draftToSave(employee)),
    loading: '保存中...',
    done: '保存成功',
    pause: 0,
    tell(employee) {
      const saved = draftToSave(employee);
      // Without this, the app would go on showing the user's old details after they edit their own
      // record.
      if (isSame(saved.id, me().id)) keepUser(saved);
    },
  });

  // A layout effect runs before the screen is painted, so the former title does not flash up. With
  // no title in the route, the header is left as it is.
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  // Taken from the stored record and not from the draft, because the draft may already hold a new
  // picture, to which the old number does not belong. Until the record is there, the row's fields
  // serve instead.
  const { idcardUrl, idcard, passportUrl, passportNum } = stored.value ?? employeeInfo;
  // The keys are the picture kinds, so the handler below can look up by kind. Both hooks run on
  // every render, whichever document is shown, since React needs the same hooks in the same order.
  const documents = {
    ID_CARD: useLookedUp(draft, change, readIn(idcardUrl, { idcard })),
    PASSPORT: useLookedUp(draft, change, readIn(passportUrl, { passportNum })),
  };
  const { sheet, choose: choosePicture } = usePhotoChoice(
    useTaking(
      takePicture,
      (read, _, kind) => {
        // A portrait carries no document number, so its result goes straight into the draft. The
        // two documents go through their own lookup state.
        if (kind === 'HEAD_IMG') return change(read);
        documents[kind].turnTo(read);
        documents[kind].take(read, read);
      },
      { hold, replaces: (_, kind) => kind },
    ),
  );

  // Opens the shop list in single mode with the current shop preselected, or with nothing if the
  // draft has none.
  const chooseShop = () =>
    pageTool.navigate(navigation, 'SelectShop', {
      params: draft.shopId ? [draft.shopId] : [],
      config: { mode: 'single' },
      callback: (_kind, choices) => {
        // The choices arrive as JSON text listing shops, where a value of 1 marks the chosen one.
        // From shop 7 with value 0 and shop 9 with value 1, shop 9 is taken.
        const shops: { shopId: string; value: number; name: string }[] = JSON.parse(choices);
        const chosen = shops.find(({ value }) => value === 1);
        // With no shop marked, the draft keeps the one it had. The id and the name change
        // together, so the row cannot show one shop while another is saved.
        if (chosen) change({ shopId: chosen.shopId, shopName: chosen.name });
      },
    });

  const choosePost = () =>
    pageTool.navigate(navigation, 'ChoosePostAuth', {
      powerGroupId: draft.powerGroupId,
      // Stores the name beside the id, because the row displays the name and the id is what
      // identifies the post.
      callback: ({ id, name }) => change({ powerGroupId: id, powerGroupName: name }),
    });

  // The draft's id also decides what is shown: with one, the shop row explains that it is fixed,
  // and the creation time and login records appear at the end. The employee's login records need
  // that id, so they cannot be drawn for a new employee.
  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: submit }]} />}>
      <View style={styles.block}>
        <ChipsRow
          {...chips}
          label="类型"
          options={roles}
          value={draft.managerFlag}
          onChange={(managerFlag) => change({ managerFlag })}
        />
        <Text style={styles.hint}>
          {isSame(draft.managerFlag, 1)
            ? '是指该门店的店长，权限较高，可以看到当前门店的所有客户信息，以及门店资金流水。'
            : '是指在全职工作的谈单老师、培训、财务等公司员工，不面向顾客提供服务'}
        </Text>
      </View>
      <View style={styles.block}>
        <DocumentPictures
          draft={draft}
          onTake={choosePicture}
          onTurn={(createType) => change({ createType })}
        />
      </View>
      <IdentityFields navigation={navigation} draft={draft} onChange={change} />
      <FormRows>
        <View style={styles.portrait}>
          <Text style={viewStyle.text.label}>工作证头像</Text>
          <PictureBox
            text="上传照片"
            uri={draft.headImgUrl}
            onPress={() => choosePicture('HEAD_IMG')}
            style={styles.portraitBox}
          />
        </View>
        <ChooseRow
          label="所属门店"
          required
          value={draft.shopName}
          // It is set once, with the employee. The arrow would promise a choice.
          onPress={draft.id ? tellShopStays : chooseShop}
          looks={draft.id ? { arrow: styles.noArrow } : undefined}
        />
        <ChooseRow label="岗位权限" required value={draft.powerGroupName} onPress={choosePost} />
        <PlaceRow
          navigation={navigation}
          label="家庭住址"
          placeholder="请点击选择地址"
          hasStreet
          numberOfLines={2}
          value={{
            province: draft.province ?? '',
            city: draft.city ?? '',
            district: draft.district ?? '',
            address: draft.address ?? '',
            title: '',
            longitude: '',
            latitude: '',
          }}
          onChange={(place) =>
            change({
              province: place.province,
              city: place.city,
              district: place.district,
              address: place.address,
            })
          }
        />
        <ChooseRow
          label="是否能发起电子合同签约"
          from="sheet"
          options={contractAnswers}
          value={draft.canUseElecEontract}
          onChange={(canUseElecEontract) => change({ canUseElecEontract })}
        />
        <ChipsRow
          {...chips}
          label="状态"
          required
          options={states}
          value={draft.state}
          onChange={(state) => change({ state })}
        />
      </FormRows>
      <FormRows>
        <NotesRow
          label="商家备注"
          placeholder="请输入备注信息"
          maxLength={200}
          value={draft.remark}
          onChange={(remark) => change({ remark })}
        />
      </FormRows>
      {!!draft.id && (
        <>
          <Text style={styles.created}>
            该账号创建时间：{timeTool.YYYY_MM_DD_HH_mm_ss(draft.addTime)}
          </Text>
          <LoginRecords employeeId={draft.id} />
        </>
      )}
      {sheet}
    </FormPage>
  );
}

const { text, space, background } = viewStyle;

const styles = StyleSheet.create({
  block: { marginTop: space.block, backgroundColor: background.white },
  hint: { ...text.note, paddingHorizontal: space.edge, paddingBottom: space.edge },
  portrait: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
  },
  portraitBox: { width: 88, height: 88 },
  noArrow: { display: 'none' },
  created: { ...text.hint, paddingTop: space.block, paddingHorizontal: space.edge },
});

/**
 * Shared by the two chip rows, so that they look alike. It may stand below the component because
 * it is first read at render, after the module has run.
 */
const chips = { columns: 3, toRight: true, isLarge: true };
