#!/bin/sh
# The browser journeys need Chromium or Chrome: brings one where there is none, or says what to install.
command -v chromium >/dev/null || command -v google-chrome >/dev/null && exit 0
if [ "$(id -u)" = 0 ] && command -v apt-get >/dev/null; then
  apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium >/dev/null && exit 0
fi
npx playwright install chromium && exit 0
echo 'No Chromium found: install the package "chromium" (or Google Chrome) and run this again.' >&2
exit 1
