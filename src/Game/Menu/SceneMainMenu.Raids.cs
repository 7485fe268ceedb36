namespace Game;

public sealed partial class SceneMainMenu
{
    /// <summary>Pays a won raid. The reward and the note that it is due are saved together, so it is paid exactly once.</summary>
    public void CheckWinRaidMode()
    {
        if (!Battle.isWinRaid) return;
        var ((raid, stage), isGiftTaken) = (Battle.WonRaid, Battle.isRaidGiftTaken);
        var won = MapLevelManager.Instance.GetRaidStage(raid, stage);
        if (won is { reward.Count: > 0 })
        {
            var reward = new ItemGroup { allItem = [.. won.reward] };
            if (!Ledger.ReceiveItem(reward, ItemSources.RaidMode, $"{raid}_{stage}", isBuy: false)) return;
        }
        Battle.ForgetWonRaid();
        Battle.ChooseRaid(raid, stage);
        if (won is not { reward.Count: > 0 }) return;
        if (Navigator.currentWindow == TypeWindowInMainMenu.None) GoOnRaiding();
        controlsUI.rewardItemsRaid?.Open(won.reward, won.adReward, isGiftTaken);
    }

    /// <summary>Opens what is seen when the reward's window closes: the raid again, or all raids when no turn is left.</summary>
    void GoOnRaiding()
    {
        if (new RaidTurns(Battle.idModeRaid) is { HasPrize: true, Left: > 0 }) OpenRaids();
        else OpenModes()?.SelectRaidMode();
    }
}
