import { useEffect, useState } from 'react';
import { FormRows } from '../../../kit/form/FormPage';
import { cutText } from '../../../kit/form/items/inputText';
import { SelectBoxFormLine } from '../../../kit/form/items/SelectBoxFormLine';
import { DataPicker } from '../../../kit/pickers/DataPicker';
import { MessageTips } from '../../../services/MessageTips';
import { optionTexts } from '../../AuntCommonOption';
import { AuntOptionData } from '../../AuntOptionData';
import { useJobTypes } from '../../list/useJobTypes';
import { addLabel, LabelType, loadLabels } from '../labelLibrary';
import { chosenTexts } from './chosenTexts';
import { foldedChipLine, wheelRow } from './stepLook';
import type { OptionStepProps } from './stepProps';
import { StepPage } from './StepPage';

const SKILL_LENGTH = 6;
const ASK_SKILL = '请输入自定义技能';

const ignore = () => {};

/** The company's skill labels, and how one is added. */
function useSkills() {
  const [skills, setSkills] = useState<string[]>([]);
  useEffect(() => {
    loadLabels(LabelType.SKILL).then(setSkills, ignore);
  }, []);

  async function add(text: string) {
    const skill = cutText(text, SKILL_LENGTH);
    if (!text.trim()) return MessageTips.showTips(ASK_SKILL);
    if (skills.includes(skill)) return MessageTips.showTips(`${text}已经存在！`);
    await addLabel(LabelType.SKILL, skill);
    setSkills(await loadLabels(LabelType.SKILL));
  }

  const askForSkill = () =>
    MessageTips.showHUDInputTips({
      title: ASK_SKILL,
      desc: `最多${SKILL_LENGTH}个字哦~`,
      onSubmitText: (text) => add(text).catch(ignore),
    });
  return { skills, askForSkill };
}

/** What work the worker seeks. */
export function JobSeekingStep({ aunt, dispatch, auntCommonOption }: OptionStepProps) {
  const { types } = useJobTypes();
  const { skills, askForSkill } = useSkills();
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
          onSelect={([workTime]: string[]) =>
            workTime && dispatch({ type: 'base', value: { workTime } })
          }
          {...wheelRow(aunt.workTime)}
        />
        <DataPicker
          labelText="经验"
          require
          dataSource={AuntOptionData.workingLifeList}
          value={years}
          onSelect={([chosen]: string[]) => {
            const found = AuntOptionData.workingLifeDataList.find(({ text }) => text === chosen);
            if (found) dispatch({ type: 'skills', value: { workingLife: found.value } });
          }}
          {...wheelRow(years)}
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
          addCallback={askForSkill}
          {...foldedChipLine}
        />
      </FormRows>
    </StepPage>
  );
}

const textsOf = (choices: { text: string }[]) => choices.map(({ text }) => text);
