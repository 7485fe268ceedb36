namespace Game;

/// <summary>How long something takes, or still takes.</summary>
public readonly struct TimeCoolDown(int hour, int min, int sec)
{
    public readonly int minute = min, second = sec, hours = hour;

    public readonly int GetSecondTime() => hours * 3600 + minute * 60 + second;
}
