namespace Game;

/// <summary>The camp: the player picks one of his heroes, or makes a new one.</summary>
public sealed partial class SelectCharacterManager : SingletonMono<SelectCharacterManager>
{
    /// <summary>How many heroes there are, and may be.</summary>
    public Label numberCharCurrent = null!;
    public ControlUILoading loading = null!;
    public ControlUICreateCharacter createCharacter = null!;

    public TutorialSelectCharacter? tutorialSelectCharacter;

    /// <summary>One of the two is shown.</summary>
    public SceneObject createWindow = null!, selectWindow = null!;
    public SceneObject buttonBack = null!;

    /// <summary>Brings heroes from another computer. Shown only while there are none here.</summary>
    public SceneObject buttonElsewhere = null!;

    /// <summary>Told when a hero has gone while others stay.</summary>
    public readonly Notice changeData = new();

    public List<DataCreatePlayerInfo> dataCreatePlayerInfos => Hub.dataCreatePlayer?.listPlayerCreated ?? [];

    // After all other components of the scene.
    [Order(100)]
    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance == this) Init();
    }

    void Init()
    {
        loading.TurnOffLoading();
        UpdateNumberSlot();
        var hasHeroes = dataCreatePlayerInfos.Count > 0;
        if (DataSceneManager.Instance.finishTryHero)
        {
            buttonBack.On = hasHeroes;
            ShowSelect();
            BackTryHeroFinish();
        }
        else if (hasHeroes) HasData();
        else HasNotData();
    }

    protected override void OnStarted()
    {
        this.When(EventID.EscapeButton, BackButton);
        WelcomeAfterTrial();
        Run(Teach(tutorialSelectCharacter));
    }

    /// <summary>The very first fight was with a borrowed hero.</summary>
    public static void WelcomeAfterTrial()
    {
        var battle = DataSceneManager.Instance;
        if (!battle.finishTutorialTryHero) return;
        battle.finishTutorialTryHero = false;
        PopupManager.Instance.OpenNotification(Localize.Text("popup_after_try_hero"));
    }

    /// <summary>Shows a new player how to go on, once he has read the welcome.</summary>
    public static IEnumerator<Wait> Teach(TutorialSelectCharacter? lesson)
    {
        yield return Wait.Until(PopupManager.Instance.IsAllPopupClose);
        if (Hub.isFirstGame && lesson.IsAlive()) lesson!.Active();
    }

    public void UpdateNumberSlot() => numberCharCurrent.Text = $"{dataCreatePlayerInfos.Count}/{UtilityGame.MAX_NUMBER_SLOT}";

    public void HasData()
    {
        buttonBack.On = true;
        ShowSelect();
    }

    public void HasNotData()
    {
        buttonBack.On = false;
        ShowCreate();
    }

    public void ShowSelect() => (createWindow.On, selectWindow.On) = (false, true);

    public void ShowCreate()
    {
        buttonElsewhere.On = dataCreatePlayerInfos.Count == 0;
        createCharacter.shared.On = !buttonElsewhere.On;
        if (Hub.dataCreatePlayer?.IsCampFull == true) PopupManager.Instance.OpenNotification(Localize.Text("max_slots", UtilityGame.MAX_NUMBER_SLOT));
        else (selectWindow.On, createWindow.On) = (false, true);
    }

    /// <summary>The hero that was on trial is the one to be made, or bought first.</summary>
    void BackTryHeroFinish()
    {
        var battle = DataSceneManager.Instance;
        PaidFight.Forget();
        createCharacter.playerDataIndex.Index = UtilityGame.GetIndexHero(battle.heroId);
        // In a full camp his page doesn't open, so he is bought right away.
        if (battle.buyTryHero && Hub.dataCreatePlayer?.IsCampFull == true) createCharacter.OnClickBuyIap();
        ShowCreate();
        // Else Enter would send him on trial again.
        if (battle.buyTryHero) After(0, () => Focus.GoTo(createCharacter.PriceAtHand));
        battle.finishTryHero = battle.buyTryHero = false;
    }

    public void BackButton()
    {
        if (IsLeaving) return;
        if (createWindow.On && buttonBack.On) ShowSelect();
        else PopupManager.Instance.AskToQuit();
    }
}
