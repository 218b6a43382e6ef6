const marks: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;'}

export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, mark => marks[mark])
