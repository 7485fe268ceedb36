using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Brings what a stage is worth without a fight, once or ten times: for tickets and the stage's stamina.</summary>
public sealed partial class ControlUISkipBattle : AnimatorPanel
{
    public const int Many = 10;

    /// <summary>The stage of the window that it was opened from.</summary>
    public TypeLevelMap typeMap = TypeLevelMap.Normal;
    public int mapId, stageId;

    public StageSkip stage { get; private set; } = null!;

    /// <summary>What the last order has brought: by kind, then by item.</summary>
    public Dictionary<TypeResources, Dictionary<int, int>> resourceAccessory = [];

    public void SetInfoBasePVE(TypeLevelMap typeLevelMap, int mapId, int stageId)
    {
        typeMap = typeLevelMap;
        this.mapId = mapId;
        this.stageId = stageId;
    }

    protected override void OnOpen()
    {
        if (Menu.controlRequestMap?.Asked is { } asked) SetInfoBasePVE(asked.Difficulty, asked.Map, asked.Stage);
        SetValueDialogPVE();
    }

    public void SetValueDialogPVE()
    {
        stage = new(typeMap, mapId, stageId);
        ShowStage();
        resourceAccessory = [];
        ShowFound();
        ShowHero();
        UpdateInfoSkip();
    }

    public void OpenPanelShopSkip() => Menu.controlShop?.OpenPanelShopSkip();

    public void ClickSkipBattle() => ServerManager.Instance.CheckServer(this, () => OnClickSkip(1));
    public void ClickSkipBattleMore() => ServerManager.Instance.CheckServer(this, () => OnClickSkip(Many));

    public void OnClickSkip(int value)
    {
        var stamina = stage.mapLevel.stamina * value;
        if (!Ledger.Has(Skip, value)) Menu.OpenNotificationLackResource(TypeTabShop.Skip, value);
        else if (!Ledger.Has(Stamina, stamina)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina, stamina);
        else if (Hub.dataCreatePlayer!.Inventory.IsFullSlot(TypeResources.Materials))
            this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(() => SkipExecute(value), TypeResources.Materials));
        else SkipExecute(value);
    }

    /// <summary>Checks the day's limit again, whatever led here.</summary>
    public void SkipExecute(int value)
    {
        if (stage.Skip(value) is not { } found) return;
        resourceAccessory = found;
        ShowFound();
        Focus.GoTo(btnClose);
        ShowHero();
        UpdateInfoSkip();
        UpdateEffect(value);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.SkipBattle);
    }
}
