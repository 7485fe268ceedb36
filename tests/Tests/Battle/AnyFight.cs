using static Game.TypeMode;

/// <summary>A fight of any kind, begun by the player's hero and ended at will.</summary>
static class AnyFight
{
    const int LongestEntrance = 60 * 20;

    static readonly Vector3 Far = new(6, 1, 0);

    static ManagerModeBase Battle => ManagerModeBase.Instance;

    /// <summary>Until the hero has control.</summary>
    public static void Begin(TypeMode mode)
    {
        var (campaign, hub) = (MapLevelManager.Instance, Hub);
        ModeManager.Instance.CurrentModePlay = mode;
        switch (mode)
        {
            case PVEMode: campaign.StartMapLevel(TypeLevelMap.Normal, 0, 0, []); break;
            case RaidMode: campaign.StartRaidLevel(TypeLevelMap.Normal, 0, 0); break;
            case SurvivalMode: campaign.StartSurvival([]); break;
            case TrickMode: campaign.StartTrickMode([]); break;
            default:
                var rival = new DataPlayerInGamePlay { id = "Rival", n = "Rival", h = 1, l = 9 };
                DataSceneManager.Instance.SaveDataPVP(0, rival);
                SceneController.Instance.LoadScence(
                    ModeManager.Instance.IsAutoMode ? NameScene.gameplayAutoMode : NameScene.gameplayPVPMode, true);
                break;
        }
        StepUntil(() => Battle is { mController.isControl: true });
    }

    /// <summary>Some gold and a find lie far away from him when the last blow falls. In runs there is nothing to win.</summary>
    public static void End(bool isWin)
    {
        Battle.AddValueResourcesCommon(TypeResourcesValue.Gold, 40);
        Battle.DropGold(100, new(5, 5), Battle.mController!.Object.ScenePlace + Far);
        Battle.CreateAccessory(new(TypeResources.Materials, 4, 3), Battle.mController.Object.ScenePlace + Far);
        if (Battle is not ManagerStageMode || !isWin) Battle.GameOver(isEnemy: isWin);
        else
            while (!Battle.isFinishGame) Battle.CheckTotalEnemy();
    }

    /// <summary>Through the result into the menu.</summary>
    public static void GoHome()
    {
        StepUntil(() => Battle.canBackToMenu);
        Battle.BackMenu();
        StepUntil(() => Scenes.Current == "mainMenu");
    }

    static void StepUntil(Func<bool> done)
    {
        for (var left = LongestEntrance; !done(); left--)
        {
            if (left == 0) throw new TimeoutException();
            Application.Current.Step();
        }
    }
}
