namespace Game;

/// <summary>The stages of one raid. The hero who will go stands beside them.</summary>
public sealed class ControlUIRaidInfo : AnimatorPanel
{
    const int RaidOfItems = 2;

    /// <summary>The raid's name, the hero's power, and the turns left.</summary>
    public Label lbName = null!, lvBattlePoint = null!, lbTurn = null!;

    /// <summary>One for each stage, on the road through the raid's own place.</summary>
    public RaidLamp[] lamps = [];
    public SceneObject[] places = [];
    public ItemRaid chosen = null!;

    /// <summary>Sells turns. Hidden until the hero can play a stage.</summary>
    public Button btnTurns = null!;

    /// <summary>Leads back.</summary>
    public Button close = null!;

    bool isStarted;

    static DataSceneManager Battle => DataSceneManager.Instance;
    static MapLevelManager Campaign => MapLevelManager.Instance;

    /// <summary>The raid. It is chosen by whoever opens the window.</summary>
    public static int mapId => Battle.idModeRaid;

    static RaidTurns Turns => new(mapId);

    static List<RaidLevel> Stages => Campaign.listRaidMap[mapId].listMapState;

    protected override void OnCreated() => this.When(EventID.LevelUp, () =>
    {
        if (IsOpened) Choose(chosen.stageId);
    });

    protected override void OnOpen()
    {
        isStarted = false;
        ModeManager.Instance.CurrentModePlay = TypeMode.RaidMode;
        lbName.Text = StageNames.Raid(mapId);
        for (var i = 0; i < places.Length; i++) places[i].On = i == mapId;
        var wanted = Battle.LastStage(mapId) ?? HardestInReach;
        var lastOpen = Stages.FindLastIndex(stage => stage.IsOpen);
        Choose(Math.Max(0, Math.Min(wanted, lastOpen)));
        // Without a turn Enter would only buy one: it leads back to the other modes.
        Focus.GoTo(Turns.Left > 0 ? lamps[chosen.stageId].Get<Button>()! : close);
    }

    /// <summary>Turns are few: a raid that wasn't played yet begins at the hardest stage for which the hero is strong enough.</summary>
    static int HardestInReach => Math.Max(0, Stages.FindLastIndex(stage => stage.battleP <= Hub.GetBattlePoint()));

    public void Choose(int stage)
    {
        chosen.Init(Stages[stage], mapId, stage);
        Refresh();
    }

    void Refresh()
    {
        lvBattlePoint.Text = UtilityGame.ConvertKMT(Hub.GetBattlePoint());
        UpdateUiTurn();
        btnTurns.Object.On = Stages.Exists(stage => stage.IsOpen);
        var won = Hub.dataCreatePlayer!.GetBestTimeRaid(mapId);
        foreach (var lamp in lamps) lamp.Show(lamp.stage == chosen.stageId, Stages[lamp.stage].IsOpen, won[lamp.stage] > 0);
    }

    public void UpdateUiTurn() => lbTurn.Text = $"{Turns.Left}";

    public void Play(int stage)
    {
        if (isStarted || !CanStart(isSkip: false) || !Campaign.StartRaidLevel(Stages[stage].typeMap, mapId, stage)) return;
        isStarted = true;
        Battle.ChooseRaid(mapId, stage);
        Turns.PayFight(stage);
        Menu.TurnOnLoading();
    }

    public void Skip(int stage)
    {
        if (!CanStart(isSkip: true)) return;
        Turns.Skip(stage);
        SceneMainMenu.Instance.CheckWinRaidMode();
        UpdateUiTurn();
        Deeds.Tell(QuestType.PlayRaid, 1);
    }

    /// <summary>If not, the player is told what is missing.</summary>
    bool CanStart(bool isSkip)
    {
        if (Turns.Left < 1) ShowPopupBuyTurn();
        else if (isSkip && !Ledger.CheckResource(RaidTurns.Ticket)) Menu.OpenNotificationLackResource(TypeTabShop.Skip, RaidTurns.Ticket.value);
        else if (!Ledger.CheckResource(RaidTurns.Stamina)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina, RaidTurns.Stamina.value);
        else if (FullBag() is { } bag) this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(null, bag));
        else return true;
        return false;
    }

    static TypeResources? FullBag()
    {
        if (mapId != RaidOfItems) return null;
        var bags = Hub.dataCreatePlayer!.Inventory;
        return bags.IsFullSlot(TypeResources.Materials) ? TypeResources.Materials
            : bags.IsFullSlot(TypeResources.FragmentRarityAccessory) ? TypeResources.FragmentRarityAccessory : null;
    }

    public void ShowPopupBuyTurn()
    {
        if (SceneMainMenu.Instance.BeginsDay(TypeEventScene.OpenRaid)) return;
        var (turns, price) = (Turns, new Item(TypeResourcesValue.Soul, RaidTurns.Price));
        if (turns.ToBuy > 0) PopupManager.Instance.OpenBuyTurn(
            new(price, 1, turns.ToBuy, turns.Buy, ItemSources.PlayRaidMode, ShowBought) { SoldByDay = TypeEventScene.OpenRaid });
        else Menu.OpenNotificationNoTurn();
    }

    void ShowBought()
    {
        UpdateUiTurn();
        Focus.GoTo(chosen.FirstReward);
    }
}
