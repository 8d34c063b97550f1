import { AppConfig } from '../../../config/appConfig';

const { AMBREL_HOTEL, VALMORA_GRAND_HOTEL } = AppConfig.PROPERTY_CODE;

/** These hotels hand out key cards at the reception, the others at their kiosks. */
export const hasReceptionKeys = (propertyCode: string) =>
  [AMBREL_HOTEL, VALMORA_GRAND_HOTEL].some((code) => code === propertyCode);
