using static Game.TypeResourcesValue;

namespace Game;

/// <summary>The stages of one raid. The hero who will go stands beside them.</summary>
public sealed class ControlUIRaidInfo : AnimatorPanel
{
    const int Finds = 2;

    /// <summary>The raid's name, the hero's power, and the turns left.</summary>
    public Label lbName = null!, lvBattlePoint = null!, lbTurn = null!;
    public RowList wrap = null!;

    /// <summary>Sells turns, as soon as there is a stage to use them on.</summary>
    public Button btnTurns = null!;

    bool isStarted;

    static GameManager Hub => GameManager.Instance;
    static DataSceneManager Battle => DataSceneManager.Instance;
    static MapLevelManager Campaign => MapLevelManager.Instance;
    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    /// <summary>Whoever opens the window chooses it.</summary>
    public static int mapId => Battle.idModeRaid;

    static RaidTurns Turns => new(mapId);

    static List<RaidLevel> Stages => Campaign.listRaidMap[mapId].listMapState;

    protected override void OnCreated() => this.RegisterListener(EventID.LevelUp, (_, _) =>
    {
        if (IsOpened) Refresh();
    });

    protected override void OnOpen()
    {
        isStarted = false;
        lbName.Text = UtilityGame.RaidName(mapId);
        wrap.Range(1 - Stages.Count, 0);
        wrap.Fill = OnUpdateItem;
        Refresh();
        GoTo(Math.Min(Battle.idStageRaid > 0 ? Battle.idStageRaid : HardestInReach, Stages.FindLastIndex(stage => stage.IsOpen)));
    }

    /// <summary>Turns are few: who hasn't chosen yet begins where his power is just enough.</summary>
    static int HardestInReach => Math.Max(0, Stages.FindLastIndex(stage => stage.battleP <= Hub.GetBattlePoint()));

    /// <summary>With an easier one above it.</summary>
    void GoTo(int stage)
    {
        wrap.GoTo(stage - 1);
        if (wrap.Object.Children.Select(row => row.Get<ItemRaid>()!).FirstOrDefault(row => row.stageId == stage) is { } chosen) Focus.GoTo(chosen.FirstButton(Turns.Left > 0));
    }

    void Refresh()
    {
        lvBattlePoint.Text = UtilityGame.ConvertKMT(Hub.GetBattlePoint());
        UpdateUiTurn();
        btnTurns.Object.On = Stages.Exists(stage => stage.IsOpen);
        wrap.Reload();
    }

    public void UpdateUiTurn() => lbTurn.Text = $"{Turns.Left}";

    void OnUpdateItem(SceneObject row, int place, int entry) => row.Get<ItemRaid>()!.Init(Stages[-entry], mapId, -entry);

    public void Play(int stage)
    {
        if (isStarted || !CanStart(isSkip: false) || !Campaign.StartRaidLevel(Stages[stage].typeMap, mapId, stage)) return;
        isStarted = true;
        Battle.idStageRaid = stage;
        Pay(ItemSources.PlayRaidMode, stage);
        Menu.TurnOnLoading();
    }

    /// <summary>Price and promise are on the disk together, and the menu pays at once.</summary>
    public void Skip(int stage)
    {
        if (!CanStart(isSkip: true)) return;
        Pay(ItemSources.SkipRaidMode, stage);
        ResourcesUtil.Instance.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Skip, 1, ItemSources.SkipRaidMode, $"{mapId}_{stage}", save: true);
        Battle.KeepWonRaid(mapId, stage);
        SceneMainMenu.Instance.CheckWinRaidMode();
        UpdateUiTurn();
        QuestManager.AddValueToQuest(QuestType.PlayRaid, 1, 0);
    }

    static void Pay(string source, int stage)
    {
        Hub.SubStatmina(UtilityGame.STAMINA_RAID, source, $"{mapId}_{stage}");
        Turns.Take();
    }

    /// <summary>If not, the player learns what he lacks.</summary>
    bool CanStart(bool isSkip)
    {
        if (Turns.Left < 1) ShowPopupBuyTurn();
        else if (isSkip && !ResourcesUtil.Instance.Has(TypeResourcesValue.Skip, 1)) Menu.OpenNotificationLackResource(TypeTabShop.Skip);
        else if (!ResourcesUtil.Instance.Has(Stamina, UtilityGame.STAMINA_RAID)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina);
        else if (FullBag() is { } bag) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, bag));
        else return true;
        return false;
    }

    static TypeResources? FullBag()
    {
        if (mapId != Finds) return null;
        var bags = Hub.dataCreatePlayer!.Inventory;
        return bags.IsFullSlot(TypeResources.Materials) ? TypeResources.Materials
            : bags.IsFullSlot(TypeResources.FragmentRarityAccessory) ? TypeResources.FragmentRarityAccessory : null;
    }

    public void ShowPopupBuyTurn()
    {
        if (Turns.ToBuy > 0) PopupManager.Instance.OpenBuyTurn(TypeResources.Resources, (int)Soul, RaidTurns.Price, 1, Turns.ToBuy, Bought, ItemSources.PlayRaidMode);
        else Menu.OpenNotificationNoTurn();
    }

    void Bought(int turns)
    {
        Turns.Buy(turns);
        UpdateUiTurn();
    }
}
