import {settings} from '@/core/settings'

/** What the user agrees to, as pages for the browser. */
export const documents = {
  agreement: `${settings.pagesUrl}/newcust_user_liscence.html`,
  privacy: `${settings.pagesUrl}/newcust_privacy.html`,
}
