import { useLayoutEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { Navigation, ScreenProps } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { queryAunt } from '../api';
import type { AuntRecord } from '../../shared/worker/records';
import type { WizardType } from './steps/stepProps';
import { useReport } from './useReport';
import { Wizard } from './Wizard';

type WizardParams = NonNullable<ParamsOf<'AuntEdit'>>;

const titleOf = (type: WizardType) =>
  type === 'snapshot' ? '编辑快照' : `${type === 'edit' ? '编辑' : '新增'}${getAuntCallName()}`;

function prefilled({ type = 'add', name, phone }: WizardParams): AuntRecord {
  const identity: AuntRecord['identity'] = type === 'add' ? { nation: '汉族' } : {};
  // A launch may name the screen in the same field.
  if (name && name !== 'AuntEdit') identity.name = name;
  return phone ? { phone, identity } : { identity };
}

/** The résumé wizard. Once it is finished, whoever opens it again begins anew. */
export function AuntEdit({ navigation, route: { params } }: ScreenProps<'AuntEdit'>) {
  const { type = 'add', id } = params;
  const report = useReport(params);
  const title = titleOf(type);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const draw = (start: AuntRecord) => (
    <Wizard navigation={navigation} params={params} report={report} start={start} />
  );
  return (
    <View style={viewStyle.style.page}>
      {id ? (
        <Stored navigation={navigation} id={id}>
          {draw}
        </Stored>
      ) : (
        draw(prefilled(params))
      )}
    </View>
  );
}

interface StoredProps {
  navigation: Navigation;
  id: Id;
  children: (aunt: AuntRecord) => ReactNode;
}

/** Draws over the stored résumé. When none can be had the screen leaves again. */
function Stored({ navigation, id, children }: StoredProps) {
  // The wizard goes on from its own answers; one that came later could only take it away.
  const stored = useLoad(queryAunt, [id], { loading: '奋力加载中...', once: true });
  useLeaveIf(navigation, stored.state === 'failed' || stored.value === null);
  return (
    <Loaded from={stored} emptyText="该简历不存在或已被删除">
      {children}
    </Loaded>
  );
}
