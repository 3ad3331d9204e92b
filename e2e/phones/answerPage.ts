/** Answers on the page of a bank, Vipps or Swish. Returns the link that leads back to the app. */
export async function answerPage(address: string, answer: 'approve' | 'cancel' = 'approve'): Promise<string> {
  const { origin, pathname } = new URL(address);
  const page = await fetch(address);
  const [link = ''] = /[\w.]+:\/\/[^"'&]*=[\w-]*/.exec(await page.text()) ?? [];
  await fetch(`${origin}${pathname}/${answer}`, { method: 'POST' });
  const status = answer === 'approve' ? 100 : 202;
  return link.replace(/status=$/, `status=${status}`);
}
