import { LoggerService } from 'app/config/logging/LoggerService';
import { type EngagementProduct, engagement, type ProductFields } from 'app/platform/engagement';
import { StringUtils } from 'app/utils/StringUtils';
import { getValueFromJSON } from './getValueFromJSON';
import { toTypedValue } from './toTypedValue';

class InsiderHelpersClass {
  createProduct(fields: ProductFields): EngagementProduct | undefined {
    return engagement.createProduct(fields);
  }

  /** Sets the attributes that have a value. */
  setAttributes(product: EngagementProduct, attributes: Record<string, unknown>): void {
    for (const [key, value] of Object.entries(attributes)) {
      const typedValue = toTypedValue(value);
      if (typedValue && value !== '') product.attributes[key] = typedValue;
    }
  }

  /** One attribute for each dotted path of `source`: "professional.displayName" is "professional_display_name". */
  setCustomAttributes(product: EngagementProduct | undefined, source: object, fieldPaths: string[]): void {
    if (!product) return;
    const attributes = fieldPaths.map((path) => ({
      key: StringUtils.toSnakeCase(path.replaceAll('.', '_')),
      value: getValueFromJSON(source, path),
      path,
    }));
    LoggerService.debug('[INSIDER] CustomAttributes', attributes);

    for (const { key, value, path } of attributes) {
      const typedValue = toTypedValue(value);
      if (typedValue) product.attributes[key] = typedValue;
      else LoggerService.debug(`[INSIDER] CustomAttributes- ${path} - Tipo de dado não suportado`, value);
    }
  }
}

export const InsiderHelpers = new InsiderHelpersClass();
