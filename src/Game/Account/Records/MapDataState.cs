namespace Game;

/// <summary>What the player has won on one stage.</summary>
[Short("ml=mapLevel st=star ct=clearTime bt=bestTime go=gold _goOb=_goOb ex=exp _exOb=_exOb ss=skipState ic=complete")]
public sealed class MapDataState
{
    const int NotSet = -1;

    /// <summary>The stage, from 0.</summary>
    public int mapLevel;
    public int star;
    /// <summary>Minutes and seconds.</summary>
    public Vector2 clearTime, bestTime;
    /// <summary>Earlier versions kept gold and experience here.</summary>
    public int gold;
    public int _goOb = NotSet;
    public int exp;
    public int _exOb = NotSet;
    /// <summary>Battles skipped today.</summary>
    public int skipState;
    public bool complete;

    public int goOb { get => _goOb == NotSet ? _goOb = gold : _goOb; set => _goOb = value; }
    public int exOb { get => _exOb == NotSet ? _exOb = exp : _exOb; set => _exOb = value; }
    public bool IsComplete => complete;

    public void KeepRun(int clearSeconds, int bestSeconds, int gold, int exp)
    {
        (clearTime, bestTime) = (Minutes(clearSeconds), Minutes(bestSeconds));
        goOb = gold;
        exOb = exp;
    }

    static Vector2 Minutes(int seconds) => new(seconds / 60, seconds % 60);

    public void UseSkip(int count) => skipState += count;
    public void ClearSkip() => skipState = 0;
}
