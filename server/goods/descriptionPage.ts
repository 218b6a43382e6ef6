/** What a product's page says of it. Phones lay it out 980 wide and shrink it: its letters are large. */
export const descriptionPage = (praise: string, care: string, pictureUrl: string) =>
  `<div style="padding: 0 32px 32px; font: 38px/1.7 sans-serif; color: #444">
  <p style="margin-top: 0">${praise}</p><img src="${pictureUrl}" style="width: 100%; display: block">
  <p><b>贮存与使用</b><br>${care}</p></div>`
