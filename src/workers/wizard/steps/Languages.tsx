import { useState } from 'react';
import { SingleChooseText } from '../../../kit/form/items/SingleChooseText';
import { OptionSheet } from './OptionSheet';
import type { OptionStepProps } from './stepProps';

export function Languages({ aunt, dispatch, auntCommonOption }: OptionStepProps) {
  const [isOpen, setOpen] = useState(false);
  const language = aunt.skills?.language ?? [];
  const open = () => setOpen(true);
  return (
    <>
      <SingleChooseText
        labelText="语言"
        value={language.join(',') || '请选择'}
        labelClick={open}
        rightCallBack={open}
      />
      {isOpen && (
        <OptionSheet
          title="语言"
          options={auntCommonOption.languageList}
          chosen={language}
          onChoose={(texts) => dispatch({ type: 'skills', value: { language: texts } })}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
