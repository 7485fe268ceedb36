using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Brings what a stage is worth without a fight, once or many times: for tickets and the stage's stamina.</summary>
public sealed partial class ControlUISkipBattle : AnimatorPanel
{
    public const int Many = 10;

    /// <summary>Of the request that it was opened from.</summary>
    public TypeLevelMap typeMap = TypeLevelMap.Normal;
    public int mapId, stageId;

    /// <summary>Of one skip.</summary>
    public int gold, goldBonus, exp, expBonus, stamina;

    /// <summary>Each day.</summary>
    public int maxSkip;

    public MapDataState dataMap = new();
    public MapLevel mapLevel = new();

    static GameManager Hub => GameManager.Instance;
    static MapLevelManager Campaign => MapLevelManager.Instance;
    static ResourcesUtil Ledger => ResourcesUtil.Instance;

    string SourceId => $"{UtilityGame.GetStageId(typeMap, mapId, stageId)}";

    public void SetInfoBasePVE(TypeLevelMap typeLevelMap, int mapId, int stageId)
    {
        typeMap = typeLevelMap;
        this.mapId = mapId;
        this.stageId = stageId;
    }

    protected override void OnOpen()
    {
        if (Menu.controlRequestMap?.Asked is { } stage) SetInfoBasePVE(stage.Difficulty, stage.Map, stage.Stage);
        SetValueDialogPVE();
    }

    public void SetValueDialogPVE()
    {
        dataMap = Campaign.GetDataStage(typeMap, mapId, stageId) ?? new();
        mapLevel = Campaign.GetDataStageRaw(mapId, stageId);
        var factors = ObjectDataManager.Instance.listDataGameDifficult[UtilityGame.GetTypeMapId(typeMap)];
        (gold, goldBonus) = (Math.Max(dataMap.goOb, 0), (int)(factors.gold * mapLevel.rwGold));
        (exp, expBonus) = (Math.Max(dataMap.exOb, 0), (int)(factors.exp * mapLevel.rwExp));
        stamina = mapLevel.stamina;
        maxSkip = mapLevel.skip + ObjectDataManager.Instance.MyPremium.extraSkip;
        ShowStage();
        resourceAccessory = [];
        ShowFound();
        ShowHero();
        UpdateInfoSkip();
    }

    public void ClickSkipBattle() => ServerManager.Instance.CheckServer(this, () => OnClickSkip(1));
    public void ClickSkipBattleMore() => ServerManager.Instance.CheckServer(this, () => OnClickSkip(Many));

    public void OnClickSkip(int value)
    {
        if (!Ledger.Has(Skip, value)) Menu.OpenNotificationLackResource(TypeTabShop.Skip, value);
        else if (!Ledger.Has(Stamina, stamina * value)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina, stamina * value);
        else if (Hub.dataCreatePlayer!.Inventory.IsFullSlot(TypeResources.Materials))
            this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(() => SkipExecute(value), TypeResources.Materials));
        else SkipExecute(value);
    }

    /// <summary>So many skips are left today for an order of this size.</summary>
    bool IsAllowed(int value) => mapLevel.CheckSkipUnlimited() || dataMap.skipState + value <= maxSkip;

    /// <summary>Whatever the way here, nobody skips more than he may.</summary>
    public void SkipExecute(int value)
    {
        if (!IsAllowed(value)) return;
        Item[] price = [new(Skip, value), new(Stamina, stamina * value)];
        if (!Purchase.TryAll(price, ItemSources.SkipPVE, SourceId, () => Bring(value))) return;
        Focus.GoTo(btnClose);
        ShowHero();
        UpdateInfoSkip();
        UpdateEffect(value);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.SkipBattle);
        SaveCloudManager.Instance.AutoBackupData();
    }

    void Bring(int times)
    {
        UpdateAccessory(times);
        Grant(Gold, gold, goldBonus, times);
        Grant(EXP, exp, expBonus, times);
        if (!mapLevel.CheckSkipUnlimited()) dataMap.UseSkip(times);
        Hub.managerFeatureMain.CheckEventStage(typeMap, mapId, stageId);
        Hub.managerFeatureMain.PlayGame(TypeMode.PVEMode, times);
        Hub.SaveDataToLocal();
    }

    void Grant(TypeResourcesValue currency, int amount, int bonus, int times)
    {
        var sum = Math.Min((long)times * ((long)amount + bonus), int.MaxValue);
        Ledger.AddResource(TypeResources.Resources, (int)currency, sum, ItemSources.SkipPVE, SourceId, isSave: false, isBuy: false);
    }
}
