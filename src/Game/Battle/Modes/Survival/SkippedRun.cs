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
    public void Take(DataPlayer hero) => (isUsedSkip, skipTime, skipGold, skipExp) = (true, hero.skipTime, Math.Max(hero.skipGold, 0), Math.Max(hero.skipExp, 0));
}
