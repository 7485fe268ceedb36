namespace Game;

/// <summary>A hero's level and its experience since the last one. What is left over counts for the next.</summary>
public sealed class HeroLevel : CharacterLevel
{
    public HeroLevel(List<DataLevel> rows)
    {
        ListDataLevel = rows;
        LevelMax = UtilityGame.MAX_HERO_LEVEL;
        ExpRequired = GetExpRequiredForLevel(Lv);
        OnLevelChange.Add((_, change) => ExpRequired = GetExpRequiredForLevel(change.NewLevel));
    }

    /// <summary>A hero that was reborn passes every test of its level.</summary>
    public bool UnlockAll { get; set; }

    public double ExpRequired { get; set; }

    public bool IsUnlockRequiredLevel(int levelRequired) => UnlockAll || Lv >= levelRequired;

    public int GetExpRequiredForLevel(int level) => level < ListDataLevel.Count ? (int)ListDataLevel[level].NextExp : int.MaxValue;

    /// <summary>In steps of 0.01, for the bar.</summary>
    public override float GetPercentExp() => ExpRequired > 0 ? (float)Math.Floor(ExpCurrent * 100 / ExpRequired) / 100 : 0;

    public override void ModifyExp(long amount)
    {
        ExpCurrent += amount;
        OnChangeExp();
        CheckCurrentExp();
    }

    public override void SetCurrentExp(double value)
    {
        ExpCurrent = value;
        CheckCurrentExp();
        Hub.PostEvent(EventID.ChangeEXP);
    }

    public void CheckCurrentExp()
    {
        while (ExpCurrent > ExpRequired)
        {
            if (Lv >= LevelMax)
            {
                ExpCurrent = ExpRequired - 1;
                return;
            }
            ExpCurrent -= ExpRequired;
            InternalIncreaseCurrentLevel(1);
            BaseTracking.Instance?.firebase.LogLevelUp(Lv + 1);
        }
    }
}
