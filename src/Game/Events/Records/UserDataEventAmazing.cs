namespace Game;

/// <summary>Points for many deeds, and what they buy.</summary>
public sealed class UserDataEventAmazing
{
    public int score;
    /// <summary>How often each row was bought.</summary>
    public List<ValueObject> numberChangeList = [];
    /// <summary>Points of today by kind of deed.</summary>
    public List<ValueObject> maxScoreList = [];
    public TimeEvent? timeEvent;
    public int idPack;
}
