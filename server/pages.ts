import {escapeHtml} from './escapeHtml'

const pages: Record<string, {title: string; text: string[]}> = {
  'newcust_user_liscence.html': {
    title: '筵络通用户协议',
    text: [
      '欢迎使用筵络通。本协议说明您使用宴席订购、配送与相关服务时双方的权利和义务。',
      '您应当如实填写收货人、联系电话和送达地址；订单提交后由平台审核，审核通过后支付定金。',
      '宴席物资按订单约定的时间送达，请当面清点并签收。未拆封的物资可按约定退回。',
      '您可以随时在“账号资料”中注销账号。注销后账号内的资料将被删除。',
    ],
  },
  'newcust_privacy.html': {
    title: '筵络通隐私政策',
    text: [
      '我们重视您的个人信息。未经您同意，应用不会读取位置、相机或相册，也不会向服务器发送请求。',
      '位置信息用于推荐您附近的服务站点；相机和相册用于上传您选择的图片。',
      '您的手机号用于登录和订单联系。登录凭证仅保存在您的手机中。',
      '您可以随时在系统设置中收回权限，或注销账号。',
    ],
  },
  'download.html': {
    title: '下载筵络通',
    text: ['安装包准备好后会自动开始下载。安装时请保留原有应用，登录状态不会丢失。'],
  },
  partner: {
    title: '合作伙伴旧版页面',
    text: ['此页面属于合作伙伴的旧版系统，在手机应用中由原生部分打开。'],
  },
}

/** The static pages that the app links to. */
export function drawPage(name: string): string {
  const known = Object.hasOwn(pages, name) ? pages[name] : undefined
  const {title, text} = known ?? {title: '页面不存在', text: [name]}
  return `<!doctype html><html lang="zh"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width"><title>${escapeHtml(title)}</title>
    <style>body { margin: 24px; font: 16px/1.8 sans-serif; color: #333 } h1 { font-size: 20px }</style>
    <h1>${escapeHtml(title)}</h1>${text.map(line => `<p>${escapeHtml(line)}</p>`).join('')}</html>`
}
