import { StyleSheet, View } from 'react-native';
import { FormLabel } from '../../kit/form/formLook';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Grid } from '../../kit/Grid';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { umeng } from '../../services/nativeAPI/umeng';
import type { InsurancePlan } from './records';

interface InsurancePlanListProps {
  plans: InsurancePlan[];
  chosen?: InsurancePlan;
  chooseInsurance: (plan: InsurancePlan) => void;
  lookInfo: () => void;
}

/** The plans on sale. */
export function InsurancePlanList({
  plans,
  chosen,
  chooseInsurance,
  lookInfo,
}: InsurancePlanListProps) {
  function explain() {
    lookInfo();
    umeng.onEventWithMap('insuranceDescription', {});
  }
  function choose(plan: InsurancePlan) {
    chooseInsurance(plan);
    umeng.onEventWithMap('insuranceProgram', {});
  }
  return (
    <View style={styles.row}>
      <View>
        <FormLabel text="方案选择" mark="*" style={styles.label} />
        <TouchableOpacity accessibilityRole="button" style={styles.about} onPress={explain}>
          <Text style={text.hint}>说明</Text>
          <Icon iconCode={glyphs.info} style={text.hint} />
        </TouchableOpacity>
      </View>
      <View style={styles.plans}>
        <Grid columns={2}>
          {plans.map((plan) => (
            <View key={plan.id}>
              <ChoiceChip
                hasTick
                fontSize={14}
                text={plan.name}
                isChosen={isSame(plan.id, chosen?.id)}
                onPress={() => choose(plan)}
              />
              <Text style={styles.introduce}>{plan.introduce}</Text>
            </View>
          ))}
        </Grid>
      </View>
    </View>
  );
}

const { text, space, height, background } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: space.edge, backgroundColor: background.white },
  label: { height: height.chip, alignItems: 'center' },
  about: { flexDirection: 'row', alignItems: 'center', columnGap: 4, height: 32 },
  plans: { flex: 1, marginLeft: space.edge },
  introduce: { ...text.hint, marginTop: space.line, textAlign: 'center' },
});
