namespace Game;

/// <summary>The run that this one goes on with, and what it had brought.</summary>
public sealed class SkippedRun
{
    /// <summary>Without it a run begins from nothing.</summary>
    public bool isUsedSkip;

    /// <summary>In seconds.</summary>
    public int skipTime;
    public long skipGold, skipExp;

    /// <summary>Souls aren't carried over.</summary>
    public void Take(DataPlayer hero)
    {
        isUsedSkip = true;
        skipTime = hero.skipTime;
        skipGold = Math.Max(hero.skipGold, 0);
        skipExp = Math.Max(hero.skipExp, 0);
    }
}
