namespace Game;

public sealed partial class SceneMainMenu
{
    /// <summary>Pays a won raid. Reward and promise change on the disk together, so it is paid once whatever happens.</summary>
    public void CheckWinRaidMode()
    {
        if (!Battle.isWinRaid) return;
        var ((raid, stage), isGiftTaken) = (Battle.WonRaid, Battle.isRaidGiftTaken);
        var won = MapLevelManager.Instance.GetRaidStage(raid, stage);
        if (won is { reward.Count: > 0 })
        {
            var reward = new ItemGroup { allItem = [.. won.reward] };
            if (!ResourcesUtil.Instance.ReceiveItem(reward, ItemSources.RaidMode, $"{raid}_{stage}", isBuy: false)) return;
        }
        Battle.ForgetWonRaid();
        Battle.ChooseRaid(raid, stage);
        if (won is not { reward.Count: > 0 }) return;
        if (controlsUI.controllerPanel.currentWindow == TypeWindowInMainMenu.None) GoOnRaiding();
        controlsUI.rewardItemsRaid?.Open(won.reward, won.adReward, isGiftTaken);
    }

    /// <summary>Below the reward lies the next turn; after the last one, the other raids.</summary>
    void GoOnRaiding()
    {
        if (new RaidTurns(Battle.idModeRaid).Left > 0) OpenRaids();
        else OpenModes()?.SelectRaidMode();
    }
}
