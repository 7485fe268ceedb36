namespace Game;

/// <summary>A fight of the player's hero against a puppet of the event.</summary>
public sealed class ManagerEventRaidBotMode : ManagerAutoMode
{
    sealed class Target
    {
        public int Id;
    }

    /// <summary>The event's row for the puppet.</summary>
    public static int rewardId
    {
        get => Application.State<Target>().Id;
        set => Application.State<Target>().Id = value;
    }

    protected override TypeEventScene Window => TypeEventScene.OpenLimitedEvent;

    protected override void TimeOver() => GameOver(isEnemy: false);

    protected override void Keep(bool isWin)
    {
        var passed = Hub.dataAccount!.dataEventRaidBot.passList;
        if (isWin && !passed.Contains(rewardId)) passed.Add(rewardId);
        // The stall is gone, and nobody could take it there.
        if (!PuppetShow.Row.IsHere) LimitedEvents.HandOver(PuppetShow.Row);
        GameCounter.Instance.allTimeCounterData.joinedBattesArena++;
    }

    protected override void WinGame() => ShowResult(isWin: true);

    protected override void LoseGame() => ShowResult(isWin: false);

    void ShowResult(bool isWin)
    {
        isGameFinished = canBackToMenu = true;
        controlUIPVP.UpdateWinLoseEventRaid(isWin);
    }
}
