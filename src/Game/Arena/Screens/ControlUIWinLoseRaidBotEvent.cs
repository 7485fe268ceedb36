namespace Game;

/// <summary>The end of a fight against one of the event's heroes.</summary>
public sealed class ControlUIWinLoseRaidBotEvent : VersusResult
{
    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseRaidBot)data;
        Show(result.isWin);
        ShowHero(result.isWin);
    }
}
