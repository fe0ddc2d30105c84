import { appActivity } from 'app/platform/appActivity';
import { dayjs } from 'app/utils/dates';
import { useEffect, useEffectEvent, useState } from 'react';

/** A value that is worked out again at certain times of the phone's clock, each written "HH:mm:ss". */
export function useScheduledValue<Value>(compute: () => Value, { triggers }: { triggers: readonly string[] }): Value {
  const [value, setValue] = useState(compute);
  const update = useEffectEvent(() => setValue(compute()));

  useEffect(() => {
    let timer = setTimeout(tick, timeToNext(triggers));
    function tick() {
      update();
      clearTimeout(timer);
      timer = setTimeout(tick, timeToNext(triggers));
    }
    // A sleeping phone runs no timers, and may wake up in another time zone.
    const stopWatching = appActivity.subscribe((activity) => activity === 'foreground' && tick());
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, [triggers]);

  return value;
}

function timeToNext(triggers: readonly string[]): number {
  const now = dayjs();
  const waits = triggers.map((time) => {
    const today = dayjs(`${now.format('YYYY-MM-DD')}T${time}`);
    return (today.isAfter(now) ? today : today.add(1, 'day')).diff(now);
  });
  return Math.min(...waits);
}
