namespace Game;

public sealed class UserDataEventLogin
{
    /// Rows claimed, by id.
    public List<int> allRewardLoginReceived = [];
    public int numberDayLogin;
    public TimeEvent? timeEvent;
}
