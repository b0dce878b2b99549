import { expect, test } from './phone'

test('a double tap sends a form with all kinds of fields once', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesCustom/index/index?pageId=9')
  const form = phone.screen.locator('.diyform').first()
  const send = form.getByRole('button', { name: '提交预约' })
  await send.click()
  await expect(page.getByRole('status')).toContainText('请填写您的称呼')

  await form.getByPlaceholder('请输入您的称呼').fill('李雷')
  await form.getByPlaceholder('手机或座机').fill('13800000001')
  for (const row of ['请选择省市区', '请选择自提点', '请选择时间']) {
    // A double tap must not close the sheet that its first tap opens.
    await phone.tapTwice(form.getByText(row))
    const sheet = page.getByRole('dialog')
    await sheet.getByRole('slider').first().press('ArrowDown')
    await sheet.getByText('确定').click()
    await expect(sheet).toHaveCount(0)
  }
  await form.getByRole('radio', { name: '皮具保养' }).click()
  await form.getByRole('checkbox', { name: '数码' }).click()
  await form.getByText('添加图片').click()
  const picking = page.waitForEvent('filechooser')
  await page.getByText('从相册选择').click()
  await (await picking).setFiles('src/static/images/decorate/avatar.png')

  await send.dblclick()
  await expect.poll(() => phone.calls('/apps/diyform/page/submit')).toHaveLength(1)
  const [{ data }] = await phone.calls('/apps/diyform/page/submit')
  for (const answer of ['李雷', '天津市', '皮具保养', '数码', 'uploads/']) expect(data.content).toContain(answer)
})

test('an input method keeps its Enter, and a form gets the word that it has not finished', async ({ phone, page }) => {
  const save = '/member/index/change-user-info'
  await phone.openAs('13800000001', '/pagesMember/memberInfo/changeNickname')
  const name = phone.screen.getByLabel('昵称')
  const keyboard = await page.context().newCDPSession(page)
  const compose = (text: string) =>
    keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length })
  const choose = () => name.dispatchEvent('keydown', { key: 'Enter', keyCode: 229 })
  await name.fill('北京')
  await compose('hao')
  await choose()
  await keyboard.send('Input.insertText', { text: '好' })
  // Safari sends it after the composition.
  await choose()
  await compose('Lily')
  // Some phones leave the focus in the field when a button is tapped.
  await phone.screen.locator('.long-btn').dispatchEvent('click')
  await expect(page.getByText('修改成功')).toBeVisible()
  expect((await phone.calls(save)).map(({ data }) => data.nickname)).toEqual(['北京好Lily'])

  await phone.open('/pagesGoods/search/index')
  await phone.screen.getByRole('searchbox').focus()
  await compose('shoe')
  // On Android, the key for a search comes while the word is still composed.
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(/pagesGoods\/goodList.*shoe/)
})

test('a form takes what the phone fills in, and Enter closes the keyboard', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesGoods/detail/index?goods_id=1017')
  await phone.screen.getByText('加入购物车').click()
  const sheet = page.getByRole('dialog')
  // The phone fills in several fields at once, of which only one has the focus.
  await sheet.getByRole('textbox', { name: '刻字内容' }).evaluate((field: HTMLInputElement) => {
    field.value = 'Lily'
    for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }))
  })
  await sheet.getByText('楷体').click()
  await sheet.getByText('确定').click()
  await expect(page.getByText('成功添加购物车')).toBeVisible()
  const [{ data }] = await phone.calls('/goods/cart/change-total')
  expect(JSON.stringify(data)).toContain('Lily')

  await phone.open('/pagesMember/address/index')
  const name = phone.screen.getByLabel('收货人')
  await name.press('Enter')
  await expect(name).not.toBeFocused()
})
