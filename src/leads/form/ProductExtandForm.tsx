/*
 * Shows a text field for each question of the text type and leaves other types off the page. A
 * change still hands back the whole list, hidden entries included, because the caller replaces its
 * answers with it; only the edited entry is copied.
 */
import { FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { isSame } from '../../services/values/isSame';
import { ProductExtandTypeEnum, type Param } from './extendParams';

interface ProductExtandFormProps {
  params: readonly Param[];
  onChange: (params: Param[]) => void;
}

/** What only the wanted services ask for. */
export const ProductExtandForm = ({ params, onChange }: ProductExtandFormProps) => (
  <FormRows>
    {params
      .filter(({ paramType }) => isSame(paramType, ProductExtandTypeEnum.text))
      .map((row) => (
        <TextRow
          key={row.paramKey}
          label={row.paramName ?? ''}
          placeholder={`请输入${row.paramName ?? ''}`}
          maxLength={15}
          value={row.paramValue}
          onChange={(paramValue) =>
            onChange(params.map((each) => (each === row ? { ...each, paramValue } : each)))
          }
        />
      ))}
  </FormRows>
);
