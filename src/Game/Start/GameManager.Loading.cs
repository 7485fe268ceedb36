/*
 * Brings the account into play and keeps the manager listening from scene to scene. `Init` sets up
 * the hooks, then loads the saves, moves old data to its new place and evens out the tracking
 * values. `OnCreated` and each loaded scene call `Listen`, which ties the handlers to the current
 * event bus.
 */
namespace Game;

public partial class GameManager
{
    /// <summary>
    /// The bus that already has the handlers.
    /// </summary>
    EventDispatcher? heard;

    protected override void OnCreated()
    {
        isTest = Application.Current.Host.ForTests;
        isBuyVersion = Application.Current.Host.IsPaid;
        Scenes.Loaded.Add(OnLevelFinishedLoading);
        SceneController.Instance.Leaving.Add(this, StopRoutines);
        Listen();
    }

    protected override void OnStarted() => ResetGiftsOnNewDay();

    /// <summary>Runs again after a restore.</summary>
    public void Init()
    {
        // Must exist before `LoadPlayerCreated`, which calls its `Init`.
        questManager = new();
        Deeds.Hear(QuestManager.AddValueToQuest);
        PropertyData.Reader = static () => Hub.selectedHeroId;
        MapLevelManager.Instance.TellsNew = BaseTracking.Instance.TellNewStage;
        LoadPlayerCreated();
        SetDataStartGame();
        UtilityGame.SetFrameRate(Quality);
    }

    public void LoadPlayerCreated()
    {
        selectedSlotIndex = NoSlot;
        dataAccount = UtilityGame.LoadDataAccount();
        dataCreatePlayer = UtilityGame.LoadDataCreatePlayer();
        // Old things must be in the new bags before the next step removes the unknown ones.
        CheckConvertInventory();
        CheckExistenceInventory();
        KeepSlotsApart(dataCreatePlayer.listPlayerCreated);
        CheckConvertGameCounter();
        CheckAccumulateSpend();
        var ledger = Ledger;
        ledger.HeroGrants = ResourcesUtil.GrantToHeroes;
        ledger.Offers = static price => PopupManager.Instance.OpenBuyItems(price.type, price.id, price.value);
        ledger.InitPlayer();
        GameCounter.Instance.LoadSpentMoneyCounterData();
        // Once true it stays true; an account that has spent nothing gets it too.
        dataCreatePlayer.isAutoPlayLater |= dataCreatePlayer.accumulateSpendLocal == 0;
        GameCounter.Instance.KeepSecondSign();
        SetRemoveAds();
        IAPManager.Instance.CallQueue();
        WornJewels.CheckWearInventory();
        // The merges below read each slot's `dataPlayer`, so the records come first.
        foreach (var slot in dataCreatePlayer.listPlayerCreated) LoadRecord(slot);
        PaidFight.GiveBack();
        CheckMergerSkin();
        // Makes sure that `listDataMap` exists, which `CheckPlaces` needs.
        CheckMergerPVE();
        // Must run before `CheckSurvivalTimes`, which sets the mark that makes this step return
        // early.
        CheckPlaces();
        CheckSurvivalTimes();
        CheckDayPlay();
        questManager!.Init();
        RaiseFreePlaces(0);
        foreach (var slot in dataCreatePlayer.listPlayerCreated) RaiseFreePlaces(slot.LvPlayer);
        InitUnlockHero();
    }

    void SetDataStartGame()
    {
        var tracking = dataAccount!.userTrackingData;
        // Only raises the kept maximum.
        tracking.LevelMax = Math.Max(tracking.LevelMax, GetLevelMaxSlot());
        tracking.StageMax = Math.Max(tracking.StageMax, 0);
        TellHeroes();
    }

    void TellHeroes() => BaseTracking.Instance.firebase.SetUserProperty("hero_achieve", dataCreatePlayer!.characterUnlocks.Count);

    /// <summary>Runs after a copy has replaced the save.</summary>
    public void SetPropertyAgain()
    {
        dataAccount!.userTrackingData.SetProperty();
        TellHeroes();
    }

    /// <summary>Each scene has a new event bus.</summary>
    void Listen()
    {
        // On the same bus a second round would add each handler twice.
        if (heard == EventDispatcher.Instance) return;
        heard = EventDispatcher.Instance;
        this.When(EventID.ChangeEXP, ExpChange);
        this.When<float>(EventID.SpendMoney, amount => managerFeatureMain.AddSpendMoney(amount));
        this.When(EventID.SpendMoney, TrySetPremiumUser);
        this.When<float>(EventID.EventAmazing, amount => managerFeatureMain.AddSpendMoneyEventNoRestore(amount));
    }

    void OnLevelFinishedLoading(string scene)
    {
        Listen();
        // In other scenes the flag stays set, so the message waits for the main menu.
        if (PopupManager.Instance is not { isNotiReceiveSoulAds: true } popups || scene != nameof(NameScene.mainMenu)) return;
        popups.isNotiReceiveSoulAds = false;
        popups.TellAlong(static () => Localize.Text("receive_soul_for_the_ads"));
    }
}
