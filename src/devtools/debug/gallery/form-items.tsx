/*
 * Supplies gallery samples for the form items, from text inputs to photo pickers and a sortable
 * grid. Items are controlled: they show the value they are given and report changes through a
 * callback. Held closes that loop for samples meant to be interactive, while the rest pass
 * constants and so keep the look they were written with. GridSample has its own state because it
 * must also track whether its selection popup is open.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '../../../config/settings';
import { HeadPhotoItem } from '../../../published/form/HeadPhotoItem';
import { LatticePickerItem } from '../../../published/form/LatticePickerItem';
import { MultilineInputItem } from '../../../published/form/MultilineInputItem';
import { PhotoPickerItem } from '../../../published/form/PhotoPickerItem';
import { SelectBoxFormLine } from '../../../published/form/SelectBoxFormLine';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import { SelectView } from '../../../published/form/SelectView';
import { SingleChooseText } from '../../../published/form/SingleChooseText';
import { SwitchItem } from '../../../published/form/SwitchItem';
import { TagPickerItem } from '../../../published/form/TagPickerItem';
import { TextInputItem } from '../../../published/form/TextInputItem';
import { TextView } from '../../../published/form/TextView';
import { SortableGrid } from '../../../kit/form/SortableGrid';
import { PublicButton } from '../../../kit/buttons/PublicButton';
import { Image } from '../../../look/primitives';
import { MessageTips } from '../../../services/feedback/MessageTips';
import type { Sample } from './sample';

/** Keeps the value that a screen would keep for the item. */
function Held<T>({
  first,
  children,
}: {
  /**
   * Read on mount alone; a later change of this prop does not reset the held value.
   */
  first: T;
  /**
   * A render function: it gets the current value and the setter, and the item inside connects them
   * to its own props, whatever these are called.
   */
  children: (value: T, change: (value: T) => void) => ReactNode;
}) {
  // React treats a function given to useState or to its setter as something to call, so the held
  // value must not be a function. Strings, booleans, objects and arrays, as used below, are fine.
  const [value, change] = useState(first);
  return children(value, change);
}

/**
 * Values count from 1 and are strings, so choices('男', '女') yields '1' and '2'. Samples that
 * preselect by value depend on this order.
 */
const choices = (...texts: string[]) =>
  texts.map((text, index) => ({ text, value: String(index + 1) }));

/**
 * The order matters: the samples below refer to these entries by position and by the values '1' to
 * '12'. Insert new skills at the end to keep those references pointing at the same skill.
 */
const skills = choices(
  '做饭',
  '保洁',
  '照顾老人',
  '照顾新生儿',
  '月子餐',
  '产后护理',
  '早教',
  '宠物照料',
  '收纳整理',
  '驾驶',
  '英语',
  '小儿推拿按摩',
);
const sexes = choices('男', '女');
const photo = (name: string) => `${settings.hosts.image}/${name}.png`;

/**
 * A text row opens the popup grid, and the grid's answer is written back into the row. The
 * appended 添加 option has the value '-999', which must equal matchValue in customDataHandlerConfig
 * for the two to belong together; it cannot clash with the skills, whose values run from '1' to
 * '12'.
 */
function GridSample({ type, limit }: { type: 'single' | 'multiple'; limit: number }) {
  const [isOpen, setOpen] = useState(false);
  // Starts with 保洁, the second skill. The state is an array for the single type too, so the row
  // can join the texts the same way in both cases.
  const [chosen, setChosen] = useState([skills[1]!]);
  return (
    <View>
      <SingleChooseText
        labelText={type === 'single' ? '主要技能' : `技能（最多${limit}个）`}
        value={chosen.map(({ text }) => text).join('、')}
        placeholder="请选择"
        rightCallBack={() => setOpen(true)}
      />
      <SelectBoxGrid
        usedRN
        visible={isOpen}
        type={type}
        title={type === 'single' ? undefined : '请选择技能'}
        selectLimitSize={limit}
        dataSource={[...skills, { text: '添加', value: '-999' }]}
        value={chosen}
        customDataHandlerConfig={[{ matchValue: '-999', title: '自定义技能', maxInputLength: 8 }]}
        onSelect={(list) => {
          // Confirming replaces the whole selection and then closes the grid. Cancelling just
          // closes it, so the earlier selection stays in the row.
          setChosen(list);
          setOpen(false);
        }}
        onCancel={() => setOpen(false)}
      />
    </View>
  );
}

export const formItemsSamples: Sample[] = [
  {
    title: 'TextInputItem [单行文本输入]',
    desc: '空、必填、证件号、单位、长标题、不可编辑',
    // The name field alone is wrapped in Held and can be edited. The others have a constant value
    // and no onTextChange, which keeps each format, unit and long label on display unchanged.
    render: () => (
      <View>
        <Held first="">
          {(value, change) => (
            <TextInputItem labelText="姓名" require value={value} onTextChange={change} />
          )}
        </Held>
        <TextInputItem labelText="身份证号" value="510104198203214526" inputType="idCard" />
        <TextInputItem labelText="银行卡号" value="6222021234567890" inputType="bankCard" />
        <TextInputItem labelText="期望工资" value="6800" unit="元/月" keyboardType="numeric" />
        <TextInputItem labelText="紧急联系人与家政员的亲属关系" require value="夫妻" />
        <TextInputItem labelText="所属门店" value="成都高新店" editable={false} />
      </View>
    ),
  },
  {
    title: 'SingleChooseText [单行选择文本]',
    desc: '已选、未选、必填、长文字、无箭头、自定义内容',
    // The last row gives its label and its right side different tips, so a tap shows which of the
    // two callbacks ran.
    render: () => (
      <View>
        <SingleChooseText labelText="民族" value="汉族" rightCallBack={() => {}} />
        <SingleChooseText labelText="籍贯" value="请选择" required rightCallBack={() => {}} />
        <SingleChooseText
          labelText="服务地址"
          value="四川省成都市武侯区天府大道北段1480号高新孵化园"
          rightCallBack={() => {}}
        />
        <SingleChooseText labelText="创建时间" value="2024-05-12 10:30" rightIcon={0} />
        <SingleChooseText
          labelText="标题"
          customValueView={<Image source={{ uri: photo('woman-4') }} style={styles.photo} />}
          rightIcon={0}
          labelClick={() => MessageTips.showTips('点击标题')}
          rightCallBack={() => MessageTips.showTips('点击')}
        />
      </View>
    ),
  },
  {
    title: 'SelectBoxFormLine [选择框-表单行模式]',
    desc: '单选、多选、展开、在行尾展开、删除和添加、全行',
    // No line here is wrapped in Held, so the value props stay as written. The values '1' and '3'
    // stand for 做饭 and 照顾老人. The line with deletable options copies its first six skills before
    // adding needDelete, because changing the shared objects would mark the same skills in the
    // other samples.
    render: () => (
      <View>
        <SelectBoxFormLine labText="性别" alignRight require dataSource={sexes} value="男" />
        <SelectBoxFormLine
          labText="技能"
          lineLimitSize={3}
          needExpansionBtn
          needMulitChoose
          dataSource={skills}
          value={['1', '3']}
        />
        <SelectBoxFormLine
          labText="技能"
          lineLimitSize={3}
          needExpansionBtn
          expansionLimitSize={6}
          expansionToRight
          expansionConfig={{ openText: '展开更多选项', closeText: '收起' }}
          needAddBtn
          dataSource={skills}
          value="1"
        />
        <SelectBoxFormLine
          needAddBtn
          needCheckIcon={false}
          dataSource={skills.slice(0, 6).map((skill) => ({ ...skill, needDelete: true }))}
          value="2"
        />
        <SelectBoxFormLine
          lineLimitSize={4}
          needCheckIcon={false}
          dataSource={skills}
          selectedItemTextStyle={styles.bold}
        />
      </View>
    ),
  },
  {
    title: 'SelectBoxGrid：单选、多选',
    // The limit goes both to the grid and, for the multiple type, into the row label, which reads
    // 技能（最多3个）.
    render: () => (
      <View>
        <GridSample type="single" limit={1} />
        <GridSample type="multiple" limit={3} />
      </View>
    ),
  },
  {
    title: 'MultilineInputItem [多行文本输入]',
    desc: '空、有说明、不计字数',
    // Two separate Held wrappers give the inputs independent texts; the first starts empty so that
    // its initial state can be seen.
    render: () => (
      <View>
        <Held first="">
          {(value, change) => (
            <MultilineInputItem
              title="自我介绍"
              require
              maxLength={200}
              value={value}
              onTextChange={change}
              notesStr="请勿填写电话、微信等联系方式，否则简历无法通过审核。"
            />
          )}
        </Held>
        <Held first="客户要求有月子餐经验，周末需要加班，工资可以面议。">
          {(value, change) => (
            <MultilineInputItem
              title="备注"
              needTextLengthStatistics={false}
              value={value}
              onTextChange={change}
            />
          )}
        </Held>
      </View>
    ),
  },
  {
    title: 'TextView',
    render: () => (
      <Held first="">
        {(value, change) => (
          <TextView title="反馈意见" maxLength={200} value={value} onTextChange={change} />
        )}
      </Held>
    ),
  },
  {
    title: 'HeadPhotoItem：无照片、有照片',
    // The empty string is the case without a photo. The setter is passed directly as
    // onSelectPhoto, so whatever the item reports becomes the next imgUrl.
    render: () => (
      <View>
        <Held first="">
          {(value, change) => (
            <HeadPhotoItem
              title="头像"
              desc="请上传本人近期正面免冠照片"
              imgUrl={value}
              croppingSize={{ width: 300, height: 300 }}
              onSelectPhoto={change}
            />
          )}
        </Held>
        <Held first={photo('woman-4')}>
          {(value, change) => (
            <HeadPhotoItem title="公司标志" imgUrl={value} onSelectPhoto={change} />
          )}
        </Held>
      </View>
    ),
  },
  {
    title: 'PhotoPickerItem：无照片、有照片、视频',
    // The cast is needed because a bare empty array would give the held value an element type that
    // accepts no strings, and the setter would not fit onSelectPhoto.
    render: () => (
      <View>
        <Held first={[] as string[]}>
          {(value, change) => <PhotoPickerItem imgUrls={value} onSelectPhoto={change} />}
        </Held>
        <Held first={[photo('room-1'), photo('room-2'), photo('room-3')]}>
          {(value, change) => (
            <PhotoPickerItem title="工作照片" imgUrls={value} onSelectPhoto={change} />
          )}
        </Held>
        <Held first={[`${settings.hosts.image}/sample.mp4`]}>
          {(value, change) => (
            <PhotoPickerItem
              title="工作视频"
              btnTitle="添加视频"
              mediaType="video"
              maxCount={1}
              imgUrls={value}
              onSelectPhoto={change}
            />
          )}
        </Held>
      </View>
    ),
  },
  {
    title: 'LatticePickerItem：多选、单选、附加按钮',
    // The value is a list of option objects, not of their value strings, and this holds for the
    // single type as well: sexes.slice(1) is a list with 女 as its one entry.
    render: () => (
      <View>
        <Held first={skills.slice(0, 2)}>
          {(value, change) => (
            <LatticePickerItem
              title="服务技能"
              require
              subtitle="最多展示前五项"
              showNum={5}
              needExpandBtn
              dataSource={skills}
              value={value}
              onSelect={change}
            />
          )}
        </Held>
        <Held first={sexes.slice(1)}>
          {(value, change) => (
            <LatticePickerItem
              type="single"
              title="性别要求"
              describe="只能选择一项"
              dataSource={sexes}
              value={value}
              onSelect={change}
              extraButton={[{ text: '不限' }]}
            />
          )}
        </Held>
      </View>
    ),
  },
  {
    title: 'TagPickerItem',
    // The tags are plain strings, and onTagsChange replaces the whole list, which comes back as
    // dataSource on the next render.
    render: () => (
      <Held first={['勤快', '会做川菜', '照顾过双胞胎新生儿']}>
        {(value, change) => (
          <TagPickerItem
            title="个人标签"
            describe="标签会展示在简历上"
            dataSource={value}
            onTagsChange={change}
          />
        )}
      </Held>
    ),
  },
  {
    title: 'SwitchItem：关、开、不可编辑',
    // The second switch is fixed: its value is true, its handler does nothing and editing is
    // turned off.
    render: () => (
      <View>
        <Held first={false}>
          {(value, change) => (
            <SwitchItem labelText="公开简历" require value={value} onSelect={change} />
          )}
        </Held>
        <SwitchItem labelText="接受加班" value onSelect={() => {}} editable={false} />
      </View>
    ),
  },
  {
    title: 'SelectView：列表、分组',
    // The two types hold different shapes. The list holds one option object, here 保洁. The lattice
    // holds one array per group in the order of latticeSource, so the start value means 女 for 性别,
    // then 做饭 and 保洁 for 技能. Reordering the groups means reordering the held value too.
    render: () => (
      <View>
        <Held first={skills[1]!}>
          {(value, change) => (
            <SelectView listSource={skills.slice(0, 4)} lsIndex={value} onListSelect={change} />
          )}
        </Held>
        <Held first={[[sexes[1]!], skills.slice(0, 2)]}>
          {(value, change) => (
            <SelectView
              type="lattice"
              latticeSource={[
                { title: '性别', items: sexes },
                { title: '技能', multiple: true, items: skills.slice(0, 7) },
              ]}
              laIndex={value}
              onLatticeSelect={change}
            />
          )}
        </Held>
      </View>
    ),
  },
  {
    title: 'SortableGrid：拖动排序，“添加”固定在末尾',
    // State holds just the sortable names; the fixed 添加 cell is appended on each render and cut
    // off again in onSort. If 英语 is dragged to the front, the grid reports six items ending with
    // 添加, and slice(0, -1) stores the five names from 英语 to 驾驶. That relies on the fixed cell
    // staying last. Names serve as keys, so they must be unique.
    render: () => (
      <View style={{ padding: 12 }}>
        <Held first={['做饭', '保洁', '早教', '驾驶', '英语']}>
          {(value, change) => (
            <SortableGrid
              items={[...value.map((key) => ({ key })), { key: '添加', isFixed: true }]}
              columns={4}
              gap={8}
              renderItem={({ key }) => <PublicButton value={key} />}
              onSort={(items) => change(items.slice(0, -1).map(({ key }) => key))}
            />
          )}
        </Held>
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  photo: { width: 32, height: 32 },
  bold: { fontWeight: 'bold' },
});
