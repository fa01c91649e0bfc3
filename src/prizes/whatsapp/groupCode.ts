import { asText } from '@/app/tools/untrusted';

/** The invitation's code in a WhatsApp group's link: "AbC" in "https://chat.whatsapp.com/AbC/?mode=invite". */
export const groupCode = (link?: string) =>
  (asText(link) ?? '')
    .replace(/[?#].*/, '')
    .replace(/^\w+:\/\/[^/]*/, '')
    .split('/')
    .findLast(Boolean);
