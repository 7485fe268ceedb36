namespace Game;

/// <summary>Counts down by the second. It is over when a number falls below zero, one step after 0:00:00.</summary>
public struct TimeCoolDown(int hour, int min, int sec)
{
    public int minute = min, second = sec, hours = hour;

    public void CoolDownSec()
    {
        if (--second < 0) (minute, second) = (minute - 1, 59);
        if (minute < 0 && hours > 0) (hours, minute) = (hours - 1, 59);
    }

    public readonly bool isFinishCount() => hours < 0 || minute < 0 || second < 0;

    public readonly int GetSecondTime() => hours * 3600 + minute * 60 + second;
}
