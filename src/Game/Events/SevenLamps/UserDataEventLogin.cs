namespace Game;

[Short("rlr=allRewardLoginReceived ndl=numberDayLogin te=timeEvent")]
public sealed class UserDataEventLogin : EventRecord
{
    /// <summary>Rows claimed, by id.</summary>
    public List<int> allRewardLoginReceived = [];
    public int numberDayLogin;
}
