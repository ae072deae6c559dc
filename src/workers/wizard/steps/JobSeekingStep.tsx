import { LabelType } from '../../../shared/labels/api';
import { FormRows } from '../../../kit/form/FormPage';
import { ChipsRow, ChooseRow } from '../../../kit/form/rows';
import { useLoad } from '../../../kit/loading/useLoad';
import { NO_SERVICES } from '../../../shared/lead/clueTexts';
import { textChoice } from '../../../shared/worker/AuntCommonOption';
import type { AuntRecord, AuntSkills } from '../../../shared/worker/records';
import { AuntOptionData } from '../../AuntOptionData';
import { loadServiceTypes } from '../../choosers/filterOptions';
import type { OptionStepProps } from './stepProps';
import { StepPage } from './StepPage';
import { useLabels } from './useLabels';

/** The years on the wheel, and those of a record that has more. */
function yearsWith(held?: number | null) {
  const offered = AuntOptionData.workingLifeDataList;
  return held && held >= offered.length
    ? [...offered, { text: `${held}年`, value: held }]
    : offered;
}

/** What work the worker seeks. */
export function JobSeekingStep({
  aunt,
  dispatch,
  auntCommonOption,
}: OptionStepProps<'skills' | 'jobIntensionsList' | 'workTime'>) {
  const types = useLoad(loadServiceTypes);
  const { library, labels: skills, askForLabel } = useLabels(LabelType.skill, '技能');
  const { workingLife, composite } = aunt.skills ?? {};
  const changeBase = (value: Partial<AuntRecord>) => dispatch({ type: 'base', value });
  const changeSkills = (value: AuntSkills) => dispatch({ type: 'skills', value });

  return (
    <StepPage options={[types, library]}>
      <FormRows>
        <ChipsRow<string>
          label="类型"
          required
          isMultiple
          isLarge
          folded={9}
          options={(types.value ?? []).map(({ text }) => text)}
          emptyText={!!types.value && NO_SERVICES}
          value={aunt.jobIntensionsList}
          onChange={(jobIntensionsList) => changeBase({ jobIntensionsList })}
        />
        <ChooseRow
          label="住家"
          required
          {...textChoice(
            auntCommonOption.workTimeList ?? AuntOptionData.workTimeList,
            aunt.workTime,
          )}
          onChange={(workTime) => changeBase({ workTime })}
        />
        <ChooseRow
          label="经验"
          required
          options={yearsWith(workingLife)}
          value={workingLife}
          onChange={(years) => changeSkills({ workingLife: years })}
        />
        <ChipsRow<string>
          label="技能"
          required
          isMultiple
          isLarge
          folded={9}
          extra={{ text: '+ 添加', onPress: askForLabel }}
          options={skills}
          value={composite}
          onChange={(chosen) => changeSkills({ composite: chosen })}
        />
      </FormRows>
    </StepPage>
  );
}
