import { useLayoutEffect, useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { Layer } from '../../../look/layer/Layer';
import { SumRow } from '../rows';
import { CoveredContext, useTypedRefusal } from './typedTexts';

const form = { refusal: (): string | undefined => '' };

interface Shown {
  row?: boolean;
  sheet?: boolean;
  isCovered?: boolean;
}

function Form({ row, sheet, isCovered = false }: Shown) {
  const [page, setPage] = useState('');
  const [above, setAbove] = useState('');
  const refusal = useTypedRefusal();
  useLayoutEffect(() => void Object.assign(form, { refusal }));
  return (
    <CoveredContext value={isCovered}>
      {row && <SumRow isWhole label="件数" value={page} onChange={setPage} />}
      {sheet && (
        <Layer>
          <SumRow label="押金" value={above} onChange={setAbove} />
        </Layer>
      )}
    </CoveredContext>
  );
}

test('a form is kept by the fields that stand before the user, also when they come back', () => {
  startPhone('android');
  render(<Form row />);
  const show = (shown: Shown) => screen.rerender(<Form {...shown} />);
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);

  type('件数', '1.5');
  expect(form.refusal()).toBe('请输入正确的件数');
  show({ row: true, isCovered: true });
  expect(form.refusal()).toBeUndefined();
  show({});
  expect(form.refusal()).toBeUndefined();
  show({ row: true });
  expect(form.refusal()).toBe('请输入正确的件数');

  show({ row: true, sheet: true });
  expect(form.refusal()).toBeUndefined();
  type('押金', '1.2.3');
  expect(form.refusal()).toBe('请输入正确的押金');
  show({ row: true });
  expect(form.refusal()).toBe('请输入正确的件数');
});
