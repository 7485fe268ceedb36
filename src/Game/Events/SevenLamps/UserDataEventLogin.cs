namespace Game;

[Short("rlr=allRewardLoginReceived ndl=numberDayLogin te=timeEvent")]
public sealed class UserDataEventLogin : EventRecord
{
    /// <summary>The ids of the rewards that were taken.</summary>
    public List<int> allRewardLoginReceived = [];
    public int numberDayLogin;
}
