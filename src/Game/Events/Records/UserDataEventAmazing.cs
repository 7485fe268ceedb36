namespace Game;

/// Points for many deeds, and what they buy.
public sealed class UserDataEventAmazing
{
    public int score;
    /// How often each row was bought.
    public List<ValueObject> numberChangeList = [];
    /// Points of today by kind of deed.
    public List<ValueObject> maxScoreList = [];
    public TimeEvent? timeEvent;
    public int idPack;
}
