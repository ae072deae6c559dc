import { FormRows } from '../../../kit/form/FormPage';
import { InlineSwitchBtn } from '../../../kit/buttons/InlineSwitchBtn';
import { ChooseRow, TextRow } from '../../../kit/form/rows';
import { staticOptionList } from '../../../kit/options/staticOptionList';
import { DataPicker } from '../../../kit/pickers/DataPicker';
import { useLoad } from '../../../kit/useLoad';
import { isSame } from '../../../services/isSame';
import { queryWorkerLevels } from '../../api';
import { optionRows } from '../../../shared/worker/AuntCommonOption';
import { AuntOptionData } from '../../AuntOptionData';
import type { AuntSkills } from '../../../shared/worker/records';
import { Certificates } from './Certificates';
import { ExperienceList } from './ExperienceList';
import type { OptionStepProps } from './stepProps';
import { StepPage } from './StepPage';
import { TextChips } from './TextChips';

/** Stands for an upper bound when the worker asks "about" the lower one. */
const ABOUT = '左右';

/** The bounds as the wheels hold them. */
function salaryOf({ minExpectSalary, maxExpectSalary, expectSalaryType }: AuntSkills): string[] {
  if (!minExpectSalary) return [];
  return [
    minExpectSalary,
    ...(maxExpectSalary ? [maxExpectSalary] : []),
    ...(isSame(expectSalaryType, 1) ? [ABOUT] : []),
  ];
}

function salaryFrom([lowest, highest]: string[]): AuntSkills {
  if (!highest) return { minExpectSalary: lowest };
  const isAbout = highest === ABOUT;
  return {
    minExpectSalary: lowest,
    maxExpectSalary: isAbout ? null : highest,
    expectSalaryType: isAbout ? 1 : 0,
  };
}

/** What the worker has done, can prove and wants to earn. */
export function ExperienceStep(props: OptionStepProps) {
  const { aunt, dispatch, auntCommonOption } = props;
  const skills = aunt.skills ?? {};
  const levels = useLoad(queryWorkerLevels).value?.dataList ?? [];
  const level = levels.find(({ id }) => isSame(id, skills.salaryLevel))?.name;
  const salary = salaryOf(skills);
  const change = (value: AuntSkills) => dispatch({ type: 'skills', value });

  const shown = (labelText: string, field: 'salaryLevelShowFlag' | 'expectSalaryShowFlag') => (
    <ChooseRow label={labelText}>
      <InlineSwitchBtn
        desc={['展示', '不展示']}
        switchStatus={isSame(skills[field], 1)}
        switch={(isShown) => change({ [field]: isShown ? 1 : 0 })}
      />
    </ChooseRow>
  );

  return (
    <StepPage>
      <FormRows>
        <DataPicker
          labelText="级别薪资"
          dataSource={levels.map(({ name }) => name ?? '')}
          value={level}
          onSelect={([name]) => {
            const chosen = levels.find((other) => other.name === name);
            if (chosen) change({ salaryLevel: String(chosen.id) });
          }}
        />
        {shown('级别薪资展示到简历', 'salaryLevelShowFlag')}
        <DataPicker
          labelText="期望薪资"
          dataSource={staticOptionList.salaryList}
          value={salary}
          spaceStr="-"
          unit="元"
          needInputSize={1}
          optionsTitle={['最低薪资(元)', '最高薪资(元)']}
          onSelect={(bounds) => change(salaryFrom(bounds))}
        />
        {shown('期望薪资展示到简历', 'expectSalaryShowFlag')}
        <TextChips
          label="状态"
          require
          options={optionRows(auntCommonOption.jobStatusList ?? AuntOptionData.jobStatusList)}
          value={aunt.jobStatus}
          onChange={(jobStatus) => dispatch({ type: 'base', value: { jobStatus } })}
        />
        <ExperienceList kind="career" {...props} />
        <TextRow
          label="月子个数"
          keyboardType="numeric"
          maxLength={3}
          unit="个"
          value={skills.sittingMonthNum}
          onChange={(sittingMonthNum) => change({ sittingMonthNum })}
        />
        <Certificates
          value={skills.auntCert ?? undefined}
          onChange={(auntCert) => change({ auntCert })}
        />
        <ExperienceList kind="train" {...props} />
      </FormRows>
    </StepPage>
  );
}
