import { WHATSAPP_UPLOAD_NUMBER } from '@/config';
import { whatsappChat } from '@/platform/whatsapp';

const fields = ['Make', 'Model', 'Variant', 'Year', 'Price', 'Color', 'VIN', 'Odometer', 'Fuel', 'Number'];

/** The operator's staff list the vehicle from what the seller fills in. */
export const WhatsappListingTemplate = fields.map((field) => `${field}: `).join('\n');

export const onWhatsappUpload = () => void whatsappChat(WhatsappListingTemplate, WHATSAPP_UPLOAD_NUMBER);
