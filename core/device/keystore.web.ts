/** A browser has no keystore. Its session storage serves: like a phone, each tab has a user of its own. */
export const keystore = {
  getItem: async (key: string) => sessionStorage.getItem(key),
  setItem: async (key: string, text: string) => sessionStorage.setItem(key, text),
  removeItem: async (key: string) => sessionStorage.removeItem(key),
}
