/** The addresses of pictures that travel as a JSON text. A text that holds no list holds none. */
export function photosIn(text: string | null | undefined): string[] {
  try {
    const urls: unknown = JSON.parse(text || '[]')
    return Array.isArray(urls) ? urls : []
  } catch {
    return []
  }
}
