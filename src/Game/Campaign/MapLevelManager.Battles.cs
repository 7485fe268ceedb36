namespace Game;

/// <summary>The way from the menu into a battle.</summary>
public partial class MapLevelManager
{
    const int MostInCampaign = 10;
    const float UntilBattle = 0.2f;

    /// <summary>How many of one power-up may be picked for a battle.</summary>
    public int MaxItemsPowerUp => ModeManager.Instance.CurrentModePlay == TypeMode.PVEMode ? MostInCampaign : 1;

    /// <summary>Lands without a place to fight in may still be looked at.</summary>
    public static bool IsBuilt(int mapId) => Assets.Get<SceneObject>(DataSceneManager.PathOfMap(mapId)) != null;

    /// <summary>False when the player can't pay.</summary>
    public bool SetOut(int stamina, TypeLevelMap difficulty, int mapId, int stageId, bool[] powerUps)
    {
        var stage = UtilityGame.GetStageId(difficulty, mapId, stageId);
        return PaidFight.Note(() => Purchase.Try(new(TypeResourcesValue.Stamina, stamina), ItemSources.PlayPVE, $"{stage}", () => After(UntilBattle, () =>
        {
            if (StartMapLevel(difficulty, mapId, stageId, powerUps)) DataSceneManager.Instance.BeginClimb();
        }, real: true)));
    }

    /// <summary>Picked power-ups are used up by the battle itself. False for a land that isn't built yet: the player is told.</summary>
    public bool StartMapLevel(TypeLevelMap difficulty, int mapId, int stageId, bool[] powerUps)
    {
        DataSceneManager.Instance.SaveDataPVE(difficulty, mapId, stageId, powerUps);
        if (DataSceneManager.Instance.map == null)
        {
            PopupManager.Instance.OpenNotification(Localize.Text("not_available_yet"));
            return false;
        }
        // The music is loaded behind the curtain.
        if (GetDataStageRaw(mapId, stageId).bgAudio is { } tune) Application.State<Mixer>().Prepare(tune);
        return Enter(NameScene.gameplayPVEMode);
    }

    public bool StartRaidLevel(TypeLevelMap difficulty, int raidMapId, int stageId)
    {
        DataSceneManager.Instance.SaveDataRaid(difficulty, raidMapId, stageId);
        return Enter(NameScene.gameplayRaidMode);
    }

    public void StartSurvival(bool[] powerUps)
    {
        UsePowerUp(powerUps, TypeMode.SurvivalMode, -1, -1);
        DataSceneManager.Instance.SaveDataSurvival(powerUps);
        Enter(NameScene.gameplayServivalMode);
    }

    public void StartTrickMode(bool[] powerUps)
    {
        UsePowerUp(powerUps, TypeMode.TrickMode, -1, -1);
        var account = Hub.dataCreatePlayer!;
        DataSceneManager.Instance.SaveDataTrickMode(
            powerUps, account.RatioGold, account.RatioExp, ObjectDataManager.Instance.eventCoinMapData.SurvivalRate);
        Enter(NameScene.gameplayTrickGameMode);
    }

    static bool Enter(NameScene scene) => SceneController.Instance.LoadScence(scene, true);

    /// <summary>How many the player has.</summary>
    public int GetTotalPowerUp(int id)
    {
        var owned = Ledger.GetResourcePowerUp;
        if ((uint)id < (uint)owned.Count) return owned[id].total;
        Log.Error($"There is no power-up {id}.");
        return 0;
    }

    /// <summary>`price` is in gems. False when the player lacks them.</summary>
    public static bool BuyPower(int id, int price)
    {
        const string source = ItemSources.ShopGem + "power_up";
        return Purchase.Try(new(TypeResourcesValue.Soul, price), new() { allItem = [new(TypeResources.PowerUp, id, 1)] }, source, $"{id}");
    }

    /// <summary>Takes one, if there is one.</summary>
    public bool UsedPower(int id, TypeMode mode)
    {
        if ((uint)id >= (uint)UtilityGame.listNamePowerUp.Length || GetTotalPowerUp(id) <= 0) return false;
        Ledger.SubResource(TypeResources.PowerUp, id, 1, ItemSources.GetItemSourceByMode(mode), "");
        return true;
    }

    public void UsePowerUp(bool[] powerUps, TypeMode mode, int mapId, int stageId)
    {
        for (var id = 0; id < powerUps.Length; id++)
            if (powerUps[id]) UsedPower(id, mode);
    }
}
