import {chromium} from '@playwright/test'
import {startPlatform} from '@/server/platform'
async function main(){
  const {default: config} = await import('../playwright.config.mjs')
  const browser = await chromium.launch(config.use!.launchOptions)
  for (const name of process.argv.slice(2)) {
    const platform = await startPlatform({appFolder: name})
    const times:number[]=[]
    for (let i=0;i<7;i++){
      const context = await browser.newContext({viewport: {width: 375, height: 812}, hasTouch: true})
      const page = await context.newPage()
      const cdp = await context.newCDPSession(page)
      await cdp.send('Emulation.setCPUThrottlingRate', {rate: 4})
      await page.goto(platform.url)
      const t = await page.waitForFunction(()=>performance.getEntriesByName('first-contentful-paint')[0]?.startTime)
      times.push(await t.jsonValue() as number); await context.close()
    }
    times.sort((a,b)=>a-b); console.log(name, times.map(Math.round).join(' '))
    await platform.stop()
  }
  await browser.close()
}
void main()
