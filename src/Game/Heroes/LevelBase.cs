namespace Game;

/// <summary>A level, counted from 0: of a hero, a piece of gear or a skill.</summary>
public class LevelBase
{
    int _level;

    public int LevelMin { get; set; }
    public int LevelMax { get; set; } = 100;

    public readonly Notice<LevelBase, LevelChangeEventArgs> OnLevelChange = new();

    public int Lv
    {
        get => _level;
        set => _level = Math.Clamp(value, 0, LevelMax);
    }

    public int LevelNext => Math.Min(Lv + 1, LevelMax);

    /// <summary>What the player sees.</summary>
    public int UILevel => Lv + 1;

    public void IncreaseCurrentLevel(int extraLv) => InternalIncreaseCurrentLevel(extraLv);

    /// <summary>Tells it also when the level stays, so that all that hangs on it is refreshed.</summary>
    public void SetLevel(int targetLevel)
    {
        var old = Lv;
        Lv = targetLevel;
        CallLevelChange(old, true);
    }

    public void CallLevelChange(int oldLevel, bool isChange)
    {
        if (isChange || Lv != oldLevel) OnLevelChange.Send(this, new(Lv, oldLevel));
    }

    protected virtual void InternalIncreaseCurrentLevel(int extraLv)
    {
        var old = Lv;
        Lv = old + extraLv;
        CallLevelChange(old, false);
    }
}

public sealed record LevelChangeEventArgs(int NewLevel, int OldLevel);
