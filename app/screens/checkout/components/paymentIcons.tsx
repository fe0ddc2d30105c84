import { Image, type ImageSource } from 'app/platform/Image';
import { PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { Icon } from 'mobile-ui/corvel/Icon';
import type { GlyphName } from 'mobile-ui/corvel/icon/iconMap';
import { unit } from 'mobile-ui/grid/unit';
import type { ReactElement } from 'react';
import mastercard from '../assets/brand-mastercard.svg';
import paypal from '../assets/brand-paypal.svg';
import visa from '../assets/brand-visa.svg';

const SIZE = unit(3);

const glyph = (name: GlyphName) => <Icon name={name} size={SIZE} color="brand.pure" />;
const picture = (source: ImageSource) => <Image source={source} style={{ width: SIZE, height: SIZE }} />;

const KINDS = new Map<string, ReactElement>([
  [PaymentOptions.Card, glyph('credit-card')],
  [PaymentOptions.Pix, glyph('qrcode')],
  [PaymentOptions.Paypal, picture(paypal)],
  [PaymentOptions.BankTransfer, glyph('building-bank')],
]);
const BRANDS = new Map([
  ['visa', picture(visa)],
  ['mastercard', picture(mastercard)],
]);

export const paymentIcons = {
  ofKind: (type: string) => KINDS.get(type),
  ofBrand: (brand: string | null | undefined) => BRANDS.get(brand?.toLowerCase() ?? ''),
};
