import { Environment } from 'app/config/environment/Environment';

/** The address that opens a WhatsApp conversation with a number, with a message ready to send. */
export function whatsAppLink(phone: string | number, message = ''): string {
  return `${Environment.WHATSAPP_URL}/${encodeURIComponent(phone)}?text=${encodeURIComponent(message)}`;
}
