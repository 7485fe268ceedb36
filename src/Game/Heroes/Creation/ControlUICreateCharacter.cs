namespace Game;

/// <summary>
/// A new hero: the player chooses his kind, gives him a name and sends him out. Most kinds are to be won or bought first.
/// </summary>
public sealed partial class ControlUICreateCharacter : SingletonMono<ControlUICreateCharacter>
{
    /// <summary>The place of the chosen kind.</summary>
    public DataIndex playerDataIndex = null!;
    public InfoCreateCharacter info = null!;
    public StatsCreateCharacter stats = null!;
    public ControlUISkillCharacter skills = null!;

    /// <summary>The figures, by hero.</summary>
    public SceneObject[] skinPlayer = [];

    public TextBox ipNamePlayer = null!;
    public SceneObject btnNext = null!, btnTry = null!, ipName = null!;
    public PurchaseCharacter purchaseCharacter = null!;

    /// <summary>Trials are free, so nobody sees this button. Its price flies up when a tester pays.</summary>
    public SceneObject btnTryPrice = null!;
    public Label txtPriceTry = null!, txtPriceTryEffect = null!;
    public Motion animEffectTryPrice = null!;

    /// <summary>Says what all heroes have in common, and where a new one begins.</summary>
    public SceneObject shared = null!;

    /// <summary>What he can be paid with, below his prices.</summary>
    public SceneObject purse = null!;
    public Label txtGems = null!;

    /// <summary>Says what must be won first.</summary>
    public SceneObject unlock = null!;
    public Label txtUnlock = null!;

    /// <summary>Shown with heroes who are still on their way into the game.</summary>
    public SceneObject notYet = null!;

    PurchaseHeroData? dataIap;
    string drawnName = "";
    bool drawnFor;

    public int heroId => UtilityGame.GetHeroId(playerDataIndex.Index);

    bool IsWoman => ObjectDataManager.Instance.GetHero(heroId).IsWoman;

    protected override void OnCreated()
    {
        base.OnCreated();
        Hub.purchaseHeroFinish.Add(BuyCompleteHero);
        playerDataIndex.changeIndex.Add(UpdateInfoCharacter);
        this.When(EventID.ChangeSoul, ShowGems);
        UpdateInfoCharacter();
    }

    protected override void OnShown()
    {
        HideUnlock();
        SuggestName();
    }

    public void UpdateInfoCharacter()
    {
        HideUnlock();
        info.ReloadNew(heroId);
        stats.Reload(heroId);
        for (var hero = 0; hero < skinPlayer.Length; hero++) skinPlayer[hero].On = hero == heroId;
        skills.figure = skinPlayer[heroId].Below<Figure>(hidden: true);
        skills.Init(heroId);
        CheckInappCharacter();
        SuggestName();
    }

    /// <summary>A drawn name is selected, so that typing replaces it; the player's own isn't. The arrows go on choosing heroes.</summary>
    void SuggestName()
    {
        if (!ipNamePlayer.Shown) return;
        if (ipNamePlayer.Value == "") (ipNamePlayer.Value, DataSceneManager.Instance.typedName) = (DataSceneManager.Instance.typedName, "");
        if (ipNamePlayer.Value == "" || ipNamePlayer.Value == drawnName && drawnFor != IsWoman) DrawName();
        if (ipNamePlayer.Value == drawnName) ipNamePlayer.Suggest();
        else ipNamePlayer.Await();
    }

    /// <summary>To be bought first, or to be made at once.</summary>
    void CheckInappCharacter()
    {
        dataIap = ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(heroId);
        var (here, sold) = (IsHere(heroId), IsForSale(heroId));
        notYet.On = !here;
        btnNext.On = ipName.On = here && !sold;
        btnTry.On = purchaseCharacter.Object.On = purse.On = here && sold;
        btnTryPrice.On = false;
        if (!sold) return;
        purchaseCharacter.Init(dataIap!.PriceDola, dataIap.PriceGem, dataIap.PriceBeforeSalePrice, dataIap.First);
        ShowGems();
    }

    void ShowGems() => txtGems.Text = Currencies.Amount(TypeResourcesValue.Soul, Ledger.GetResourceSoul);

    /// <summary>Some heroes stand in the tables before they can fight.</summary>
    public static bool IsHere(int heroId) => ObjectDataManager.Instance.GetHeroPrefab(heroId) != null;

    public static bool IsForSale(int heroId) =>
        ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(heroId) is { } row
        && (row.dola > 0 || row.gem > 0 || !row.isUnlocked)
        && !Hub.dataCreatePlayer!.CheckUnlockCharacter(heroId);

    public void OnClickRandomButton()
    {
        DrawName();
        ipNamePlayer.Suggest();
    }

    void DrawName()
    {
        var names = ObjectDataManager.Instance;
        ipNamePlayer.Value = $"{names.GetRandomCharacterFirstName(IsWoman)} {names.GetRandomCharacterLastName()}";
        (drawnName, drawnFor) = (ipNamePlayer.Value, IsWoman);
    }

    /// <summary>Makes the hero, and sends him out.</summary>
    public void Next()
    {
        var camp = SelectCharacterManager.Instance;
        if (camp.IsLeaving || reading is { IsDone: false } && Controls.Device is Device.Keys or Device.Pad) return;
        if (HeroName.Read(ipNamePlayer.Value) is not { Length: > 0 } name)
        {
            PopupManager.Instance.OpenNotification(UtilityGame.NotificationInputName);
            ipNamePlayer.Await();
            return;
        }
        if (Hub.dataCreatePlayer!.characterUnlocks.Count == 0) NoteFirstDay();
        CreatePlayer(heroId, name);
        BaseTracking.Instance.firebase.ButtonClick("Character", "Create", Hub.selectedHeroId);
        camp.PlayGamePlayer(camp.dataCreatePlayerInfos.Count - 1);
    }

    /// <summary>Notes the day on which the player made his first hero.</summary>
    static void NoteFirstDay() => GameCounter.Instance.allTimeCounterData.createTime = new(Clock.Local);

    static void CreatePlayer(int characterId, string namePlayer)
    {
        var hub = Hub;
        hub.CreateHero(characterId, namePlayer);
        if (!hub.dataCreatePlayer!.CheckUnlockCharacter(characterId)) hub.dataCreatePlayer.UnLockCharacter(characterId);
    }
}
