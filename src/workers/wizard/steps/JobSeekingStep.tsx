import { LabelType } from '../../../shared/labels/api';
import { FormRows } from '../../../kit/form/FormPage';
import { SelectBoxFormLine } from '../../../kit/form/items/SelectBoxFormLine';
import { DataPicker } from '../../../kit/pickers/DataPicker';
import { useLoad } from '../../../kit/useLoad';
import { optionTexts } from '../../../shared/worker/AuntCommonOption';
import { AuntOptionData } from '../../AuntOptionData';
import { loadServiceTypes } from '../../choosers/filterOptions';
import { chosenTexts } from './chosenTexts';
import { foldedChipLine } from './stepLook';
import type { OptionStepProps } from './stepProps';
import { StepPage } from './StepPage';
import { useLabels } from './useLabels';

/** What work the worker seeks. */
export function JobSeekingStep({ aunt, dispatch, auntCommonOption }: OptionStepProps) {
  const types = useLoad(loadServiceTypes).value ?? [];
  const { labels: skills, askForLabel } = useLabels(LabelType.skill, '技能');
  const { workingLife, composite } = aunt.skills ?? {};
  const hasYears = workingLife !== undefined && workingLife !== null;
  const years = hasYears ? `${workingLife}年` : '';

  return (
    <StepPage>
      <FormRows>
        <SelectBoxFormLine
          labText="类型"
          require
          dataSource={types}
          value={aunt.jobIntensionsList ?? []}
          onMulitSelect={(chosen) => {
            const names = textsOf(chosen);
            const jobIntensionsList = chosenTexts(aunt.jobIntensionsList, textsOf(types), names);
            dispatch({ type: 'base', value: { jobIntensionsList } });
          }}
          {...foldedChipLine}
        />
        <DataPicker
          labelText="住家"
          require
          dataSource={optionTexts(auntCommonOption.workTimeList ?? AuntOptionData.workTimeList)}
          value={aunt.workTime}
          onSelect={([workTime]) => workTime && dispatch({ type: 'base', value: { workTime } })}
        />
        <DataPicker
          labelText="经验"
          require
          dataSource={AuntOptionData.workingLifeList}
          value={years}
          onSelect={([chosen]) => {
            const found = AuntOptionData.workingLifeDataList.find(({ text }) => text === chosen);
            if (found) dispatch({ type: 'skills', value: { workingLife: found.value } });
          }}
        />
        <SelectBoxFormLine
          labText="技能"
          require
          dataSource={skills.map((text) => ({ text }))}
          value={composite ?? []}
          onMulitSelect={(chosen) =>
            dispatch({
              type: 'skills',
              value: { composite: chosenTexts(composite, skills, textsOf(chosen)) },
            })
          }
          needAddBtn
          addCallback={askForLabel}
          {...foldedChipLine}
        />
      </FormRows>
    </StepPage>
  );
}

const textsOf = (choices: { text: string }[]) => choices.map(({ text }) => text);
