using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Brings what a stage is worth without a fight, once or many times: for tickets and the stage's stamina.</summary>
public sealed partial class ControlUISkipBattle : AnimatorPanel
{
    public const int Many = 10;

    /// <summary>Difficulty and stage, set by whoever opens the window.</summary>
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
    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    string SourceId => $"{UtilityGame.GetStageId(typeMap, mapId, stageId)}";

    public void SetInfoBasePVE(TypeLevelMap typeLevelMap, int mapId, int stageId) => (typeMap, this.mapId, this.stageId) = (typeLevelMap, mapId, stageId);

    protected override void OnOpen() => SetValueDialogPVE();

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
        if (!Ledger.Has(Skip, value)) OpenBuySkipPVE();
        else if (!Ledger.Has(Stamina, stamina * value)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina);
        else if (Hub.dataCreatePlayer!.Inventory.IsFullSlot(TypeResources.Materials))
            this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(() => SkipExecute(value), TypeResources.Materials));
        else SkipExecute(value);
    }

    public void OpenBuySkipPVE() => Menu.OpenNotificationLackResource(TypeTabShop.Skip);

    /// <summary>So many skips are left today for an order of this size.</summary>
    bool IsAllowed(int value) => mapLevel.CheckSkipUnlimited() || dataMap.skipState + value <= maxSkip;

    /// <summary>Price and rewards are on the disk together. Whatever the way here, nobody skips more than he may and can pay.</summary>
    public void SkipExecute(int value)
    {
        if (!IsAllowed(value) || !Ledger.Has(Skip, value) || !Ledger.Has(Stamina, stamina * value)) return;
        UpdateAccessory(value);
        Ledger.SubResource(TypeResources.Resources, (int)Skip, value, ItemSources.SkipPVE, SourceId, save: true);
        Hub.SubStatmina(stamina * value, ItemSources.SkipPVE, SourceId);
        Grant(Gold, gold, goldBonus, value);
        Grant(EXP, exp, expBonus, value);
        if (!mapLevel.CheckSkipUnlimited()) dataMap.UseSkip(value);
        Hub.SaveDataToLocal();
        ShowHero();
        UpdateInfoSkip();
        UpdateEffect(value);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.SkipBattle);
        SaveCloudManager.Instance.BackupIfSignedIn();
    }

    void Grant(TypeResourcesValue currency, int amount, int bonus, int times) => Ledger.AddResource(
        TypeResources.Resources, (int)currency, Math.Min((long)times * ((long)amount + bonus), int.MaxValue), ItemSources.SkipPVE, SourceId, isSave: false, isBuy: false);
}
