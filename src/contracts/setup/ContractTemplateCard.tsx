/*
 * Draws one contract template and decides from its owner and review status what the card shows and
 * offers. It keeps no state: a press hands the whole template to `onMore` or `onPreview`, and the
 * parent does the rest.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { StretchTextView } from '../../kit/form/StretchTextView';
import { Line } from '../../kit/Line';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { TemplateTitle } from '../TemplateTitle';
import type { CompanyTemplate } from './records';
import { ContractSetupOrganizationTypeEnum } from '../../shared/contract/records';

const { company, shop } = ContractSetupOrganizationTypeEnum;
const APPROVED = 1;

interface ContractTemplateCardProps {
  template: CompanyTemplate;
  /** It belongs to the system, and nobody here can change it. */
  isSystem: boolean;
  /** The settings are those of a shop, which can only change its own templates. */
  isShop: boolean;
  onMore: (template: CompanyTemplate) => void;
  onPreview: (template: CompanyTemplate) => void;
}

export function ContractTemplateCard({
  template,
  isSystem,
  isShop,
  onMore,
  onPreview,
}: ContractTemplateCardProps) {
  const { width } = useWindowDimensions();
  const { contractName, organizationType, status, examineTime } = template;
  const isApproved = isSame(status, APPROVED);
  // Editing needs an approved template that is not the system's. In a shop's settings an approved
  // company template therefore gets the preview button but not the one for more.
  const mayEdit = !isSystem && isApproved && !(isShop && isSame(organizationType, company));
  // Any status other than 1 counts as in review, a missing one too. System templates are exempt,
  // so one that is not approved shows its types but gets no foot at all.
  const isInReview = !isSystem && !isApproved;
  const services = template.itemNameList?.join(',') ?? '';
  // Estimates how many characters fit beside the label, taking each to be as wide as the font
  // size, which suits Chinese text. With a width of 390, an edge of 15 and a font size of 15, (390
  // - 60) / 15 = 22, less the 5 characters of the label leaves 17. Narrower Latin letters can
  // bring up the expand button early.
  const oneLine = Math.floor((width - 4 * space.edge) / text.body.fontSize) - SERVICES.length;
  const owner = isSame(organizationType, shop) ? '门店' : '公司';
  return (
    <Card>
      <TemplateTitle owner={isSystem ? '系统' : owner} name={contractName} />
      {!isInReview && (
        <Text style={styles.line}>合同类型：{template.labelNameList?.join(',')}</Text>
      )}
      <StretchTextView
        value={SERVICES + services}
        needExpandBtn={services.length > oneLine}
        expandBtnOnline
        style={styles.services}
        textStyle={styles.soft}
      />
      {(isInReview || isApproved) && (
        <>
          <View style={styles.rule}>
            <Line />
          </View>
          <View style={styles.foot}>
            <Text style={styles.review}>
              {isInReview && `审核中(${examineTime ? `${examineTime}完成` : ''})`}
            </Text>
            {mayEdit && <Button outlined title="更多" onPress={() => onMore(template)} />}
            {isApproved && <Button title="预览" onPress={() => onPreview(template)} />}
          </View>
        </>
      )}
    </Card>
  );
}

/**
 * The component reads these constants only when it renders, after the module has run to its end,
 * so they may stand below it.
 */
const { text, space, font } = viewStyle;
const SERVICES = '适用类型：';

const styles = StyleSheet.create({
  line: { ...text.body, marginTop: space.gap, color: font.color.c666 },
  services: { marginTop: space.gap },
  soft: { ...text.body, color: font.color.c666 },
  rule: { marginVertical: space.gap },
  foot: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge },
  review: { ...text.body, flex: 1, color: font.color.orange },
});
