import { useState } from 'react';
import { ChooseRow } from '../../../kit/form/rows';
import { OptionSheet } from './OptionSheet';
import type { OptionStepProps } from './stepProps';

export function Languages({ aunt, dispatch, auntCommonOption }: OptionStepProps<'skills'>) {
  const [isOpen, setOpen] = useState(false);
  const language = aunt.skills?.language ?? [];
  const open = () => setOpen(true);
  return (
    <>
      <ChooseRow label="语言" value={language.join(',')} onPress={open} />
      {isOpen && (
        <OptionSheet
          title="语言"
          from={auntCommonOption}
          list="languageList"
          chosen={language}
          onChoose={(texts) => dispatch({ type: 'skills', value: { language: texts } })}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
