#!/bin/sh
# The browser journeys need Chromium or Chrome: brings one where there is none, or says what to install. The headless
# shell draws no window around the pages, which saves a third of the journeys' time.
command -v chromium-headless-shell >/dev/null && exit 0
if [ "$(id -u)" = 0 ] && command -v apt-get >/dev/null; then
  export DEBIAN_FRONTEND=noninteractive
  timeout 120 apt-get update -qq && for package in chromium-headless-shell chromium; do
    timeout 300 apt-get install -y -qq "$package" >/dev/null 2>&1 && exit 0
  done
fi
command -v chromium >/dev/null || command -v google-chrome >/dev/null && exit 0
npx playwright install chromium && exit 0
echo 'No Chromium found: install the package "chromium" (or Google Chrome) and run this again.' >&2
exit 1
