/*
 * Samples of the address chooser in its various set-ups. A table of properties is turned into
 * samples that echo each selection as text, and one further sample puts the chooser in a form to
 * try the check of required fields.
 */
import { useRef, useState } from 'react';
import { Form, type FormHandle } from '../../../published/form/Form';
import { AddressChooser, type AddressChooserProps } from '../../../published/form/AddressChooser';
import { Text } from '../../../look/primitives';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { viewStyle } from '../../../look/viewStyle';
import type { Sample } from './sample';

/** Shows below the row what its owner was told. */
function Chooser(props: AddressChooserProps) {
  // Area parts, street and the ids of the chosen data are joined in that order, so three area
  // names and a street read as four parts with dots between. An empty result hides the line. The
  // handler stands after the spread properties, so it replaces any onSelect that a sample might
  // bring.
  const [told, setTold] = useState('');
  return (
    <>
      <AddressChooser
        {...props}
        onSelect={({ area, street, selectDataSource }) =>
          setTold([...area, street, ...selectDataSource.map(({ id }) => id)].join(' · '))
        }
      />
      {!!told && (
        <Text style={{ padding: 15, fontSize: 12, color: viewStyle.font.color.c999 }}>{told}</Text>
      )}
    </>
  );
}

/**
 * Pressing the button calls getFormData through the form's ref and drops the result, since only
 * what the form does on an unfilled required field is of interest.
 */
function CheckedForm() {
  const form = useRef<FormHandle>(null);
  return (
    <>
      <Form ref={form} separator>
        <AddressChooser property="address" labelText="现居住地" require />
      </Form>
      <PublicPageBtn
        btnConfig={[{ text: '检查必填项', click: () => form.current?.getFormData() }]}
      />
    </>
  );
}

/**
 * Must stand before the table below, which reads it while the module loads.
 */
const area = ['浙江省', '杭州市', '西湖区'];

/**
 * Each key becomes the description shown with its sample, and the order of the keys is the order
 * on the page. The last entry brings its own nested data instead of area values: a district holds
 * shops, and a shop holds a list of floors.
 */
const samples: Record<string, AddressChooserProps> = {
  '地址 未填写': { labelText: '现居住地', require: true },
  '地址 已填写': {
    labelText: '现居住地',
    areaValue: area,
    streetValue: '文三路 478 号 3 幢 2 单元',
  },
  '地址 名称很长': {
    labelText: '身份证上登记的户籍所在地址',
    require: true,
    areaValue: ['内蒙古自治区', '呼伦贝尔市', '莫力达瓦达斡尔族自治旗'],
    streetValue: '尼尔基镇纳文大街与布特哈路交叉口东北侧嫩水家园小区 12 号楼 3 单元 502 室',
  },
  '仅地区，选到城市': { type: 'area', level: 2, labelText: '服务城市' },
  仅街道: { type: 'street', labelText: '详细地址', require: true },
  不可编辑: { labelText: '现居住地', areaValue: area, editable: false },
  自带数据: {
    type: 'area',
    labelText: '门店',
    datasource: [{ 城西: [{ 文三路店: ['一楼', '二楼'] }] }, { 滨江: [{ 宝龙店: ['三楼'] }] }],
  },
};

export const addressSamples: Sample[] = [
  ...Object.entries(samples).map(([title, props]) => ({
    title: 'AddressChooser [地址选择器]',
    desc: title,
    // The properties are captured per entry, and each sample mounts its own Chooser, so a
    // selection made in one is not echoed under another.
    render: () => <Chooser {...props} />,
  })),
  { title: 'AddressChooser [地址选择器]', desc: '必填检查', render: () => <CheckedForm /> },
];
