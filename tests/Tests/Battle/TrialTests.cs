/// <summary>Battles with a hero on loan.</summary>
public class TrialTests
{
    /// <summary>
    /// The names come from NameScene by nameof, so renaming a member there changes these strings or
    /// breaks the build, but doesn't leave an old name behind.
    /// </summary>
    const string Trial = nameof(NameScene.gameplayHeroTryingMode), Camp = nameof(NameScene.SelectCharacter);

    static DataSceneManager Setup => DataSceneManager.Instance;
    /// <summary>
    /// Looked up anew at each use, and the cast fails when another kind of battle is running. Use
    /// it while the trial's scene is there; a test that needs the battle for longer keeps it in a
    /// variable.
    /// </summary>
    static ManagerHeroTryingMode Battle => (ManagerHeroTryingMode)ManagerModeBase.Instance;

    static bool IsAskedForName => SelectCharacterManager.Instance.createWindow.On;

    /// <summary>
    /// Brings the player into a trial and returns once the hero obeys. The flags and the saved
    /// choice have to be set before the scene is loaded. For the very first trial, hero and skin
    /// aren't passed on, as that one has its own saved setup.
    /// </summary>
    static void Enter(Player player, bool isFirst, int hero = 0, int skin = -1)
    {
        player.Hub.isTryingHero = true;
        Setup.isTutorialTryHero = isFirst;
        if (isFirst) Setup.SaveDataHeroTryingTutorial();
        else Setup.SaveDataHeroTrying(hero, skin);
        player.Game.Load(Trial);
        player.Game.RunUntil(() => Battle.mController!.isControl, 5);
    }

    /// <summary>
    /// Sends the blow through the hero's own damage handling instead of setting an outcome, so the
    /// battle has to notice the defeat and end by itself.
    /// </summary>
    static void Fall() => Battle.mController!.takeDamage.Execute(new() { damage = 1e9f, canHurt = true, reduceDamage = 1 });

    /// <summary>
    /// A victory is reached without fighting: CheckTotalEnemy is called until the battle says that
    /// it is finished. A defeat is one heavy blow. From there both rows must take the same way,
    /// through the dark to the camp and the question for a name.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_very_first_battle_leads_into_the_dark_and_then_to_a_name(bool isWon)
    {
        using var player = new Player(heroes: 0);
        // There are fewer maps: the last one holds.
        DynamicDataLoader.Instance.remoteConfigValue = new() { IndexMapTutorials = 9 };
        Enter(player, isFirst: true);
        Assert.Equal("hero 0, level 29", $"hero {Battle.mController!.id}, level {Battle.mController.Level.Lv}");
        Assert.True(Battle.TotalEnemyRemaining > 10, $"Only {Battle.TotalEnemyRemaining} monsters come");
        if (isWon)
            while (!Battle.isFinishGame) Battle.CheckTotalEnemy();
        else Fall();
        // Half dark is enough as a sign that the fading has begun. It has to be seen before the
        // camp is awaited, because the effect belongs to the battle.
        player.Game.RunUntil(() => Battle.effectTryHeroTutorial!.Colour.A > 0.5f, 7);
        player.Game.RunUntil(() => Scenes.Current == Camp, 6);
        player.Game.Run(1);
        Assert.True(IsAskedForName, "Nobody asks for a name");
        Assert.Equal(Localize.Text("popup_after_try_hero"), PopupManager.Instance.controlNotification.txtDes.Text);
        // Both flags must be down and the mode must be the usual one again, or the next battle
        // would still count as a trial.
        Assert.False(player.Hub.isTryingHero || Setup.isTutorialTryHero, "The trial goes on");
        Assert.Equal(TypeMode.PVEMode, ModeManager.Instance.CurrentModePlay);
    }

    [Fact]
    public void Who_leaves_it_early_isnt_praised()
    {
        // Leaving by the menu ends in the camp with the same question for a name as a finished
        // trial. The difference lies in the notification, which must stay closed here.
        using var player = new Player(heroes: 0);
        Enter(player, isFirst: true);
        player.Game.Keys("x");
        player.Game.Press("Leave");
        player.Game.Press("Yes");
        player.Game.RunUntil(() => Scenes.Current == Camp, 6);
        player.Game.Run(1);
        Assert.True(IsAskedForName, "Nobody asks for a name");
        Assert.False(PopupManager.Instance.IsNotificationOpening(), "He is praised");
    }

    /// <summary>Who pressed Enter tried the hero again and again.</summary>
    [Theory]
    [InlineData(50, "mainMenu")]
    [InlineData(5000, Camp)]
    public void Enter_takes_a_hero_along_only_when_he_can_be_paid(int gems, string scene)
    {
        using var player = new Player();
        // The gems decide where Enter leads: 50 don't pay for the hero and end in the main menu,
        // 5000 do and end in the camp.
        player.Put(TypeResourcesValue.Soul, gems);
        player.Win(stages: 5);
        ManagerHeroTryingMode.sourceTryHero = SourceTryHero.Unlock;
        Enter(player, isFirst: false, hero: 1);
        Fall();
        player.Game.RunUntil(() => Battle.controlUI!.dialogFinishTutorialTryHero.IsOpen, 8);
        player.Game.Keys("!");
        player.Game.RunUntil(() => Scenes.Current == scene, 6);
        // The rest concerns the camp, where the focus must rest on the button that buys with gems.
        // The row with 50 gems has shown what it should by reaching the menu.
        if (scene != Camp) return;
        player.Game.Run(1);
        Assert.Equal(SelectCharacterManager.Instance.createCharacter.purchaseCharacter.btnBuyGem, Focus.Leading!.Target!.Object);
    }

    [Fact]
    public void Who_is_tried_looks_as_announced()
    {
        using var player = Player.InMenu();
        var offer = PopupManager.Instance.GetPoup<ControlUIUnlockHero>(PopupType.UnlockHero)!;
        offer.Open(1);
        // Read before the trial is entered, as that loads another scene and the offer belongs to
        // the menu.
        var announced = offer.skinPlayer.Get<Figure>()!.Skin;
        Enter(player, isFirst: false, hero: 1);
        Assert.Equal(announced, Battle.mController!.skeletonAnimation!.Skin);
    }

    [Fact]
    public void A_trial_has_no_switches_for_automatic_play()
    {
        using var player = new Player();
        // Both settings are on beforehand, so a hidden switch shows that the trial hides it, and
        // not that nobody had unlocked or used automatic play.
        player.Hub.isActiveAutoMode = player.Hub.isActivedAutoAttack = true;
        Enter(player, isFirst: false, hero: 1);
        Assert.False(Battle.controlUI!.autoIcons!.btnAutoAttack!.On);
    }

    /// <summary>The battle saves the hero every half minute, also in its last frames, when the player is on his way out.</summary>
    [Fact]
    public void A_trial_never_writes_over_the_own_hero()
    {
        using var player = new Player();
        player.Hub.HeroLv.SetLevel(40);
        player.Hub.UpdateLevelPlayer(40, 7);
        Enter(player, isFirst: false, hero: 1);
        // Kept in a variable because the loop has to ask this very battle whether it is still
        // alive, even when the manager's Instance has moved on.
        var battle = Battle;
        battle.BackMenu();
        var frames = 0;
        for (; battle.IsAlive(); frames++)
        {
            // Saving before each frame covers the whole way out, including the frame in which the
            // scene goes. A save that looked at a flag already cleared would write the borrowed
            // hero's level over the 40 set above.
            battle.SaveDataPlayerInGamePlay();
            player.Game.Frames(1);
        }
        // Proves that the battle outlived BackMenu by more than one frame. Had it gone at once,
        // the loop would have tried next to nothing.
        Assert.True(frames > 1);
        player.Game.RunUntil(() => Scenes.Current != Trial && !player.Hub.isTryingHero, 6);
        player.ReturnKilled();
        Assert.Equal("level 40, experience 7", $"level {player.Hero.Level}, experience {player.Hero.Exp}");
    }

    /// <summary>Records save themselves: not even for a moment may one change.</summary>
    [Fact]
    public void Nothing_of_a_trial_reaches_the_disk()
    {
        using var player = new Player();
        Enter(player, isFirst: false, hero: 1);
        // Taken after the trial has begun, so what the way in writes doesn't count. From here on
        // not one record may differ, though strength, automatic play and the combo are all
        // changed.
        var before = Saved();
        Battle.mController!.stat.physicalDamage.BaseValue = 1e6f;
        Battle.mController.autoController.SetAutoPlayer(true);
        Battle.controlUI!.SetComboText(90);
        player.Game.Run(20);
        Fall();
        player.Game.Run(6);
        Assert.Equal(before, Saved());

        // Lists each key with its text and its whole number. A changed value is noticed, and so is
        // a key that has been added or removed.
        static string[] Saved() => [.. Preferences.Keys("").Select(key => $"{key} {Preferences.Text(key)} {Preferences.Whole(key)}")];
    }

    [Theory]
    [InlineData(SourceTryHero.CreateChar, "Later", false, true)]
    [InlineData(SourceTryHero.Unlock, "Later", false, false)]
    [InlineData(SourceTryHero.Unlock, "Take along", true, true)]
    [InlineData(SourceTryHero.LimitedOffer, "OK", false, false)]
    public void A_trial_ends_with_a_question_and_leads_back_to_where_it_was_begun(SourceTryHero source, string button, bool isBought, bool isMade)
    {
        using var player = new Player();
        // Noted before the trial. The million of experience given below would lift the own hero's
        // level if it reached him.
        var (gold, level) = (player.Ledger.GetResourceGold, player.Hero.Level);
        ManagerHeroTryingMode.sourceTryHero = source;
        Enter(player, isFirst: false, hero: 1, skin: 3);
        Assert.Equal("hero 1 in costume 3", $"hero {Battle.mController!.id} in costume {Battle.dataHero.sn}");
        Battle.AddExpToPlayer(1e6f, true);
        Fall();
        player.Game.RunUntil(() => Battle.controlUI!.dialogFinishTutorialTryHero.IsOpen, 6);
        player.Game.Press(button);
        // Two frames let the button act while the trial's scene is still there. The answer is then
        // read from the setup: "Take along" after Unlock gives made and bought, while "Later"
        // gives neither, unless the trial began at the making of a character, where it still
        // counts as made.
        player.Game.Frames(2);
        Assert.Equal($"made: {isMade}, bought: {isBought}", $"made: {Setup.finishTryHero}, bought: {Setup.buyTryHero}");
        player.Game.RunUntil(() => Scenes.Current != Trial, 6);
        // Holds for "Take along" too: the answer is a note for the next scene, and neither gold
        // nor level has changed by the time the trial is left.
        Assert.Equal($"{gold} gold, level {level}", $"{player.Ledger.GetResourceGold} gold, level {player.Hero.Level}");
    }

    /// <summary>Whoever tries the hero that a victory has brought finds the next stage after it, as if he had pressed "Next".</summary>
    [Fact]
    public void After_the_trial_of_somebody_new_the_road_goes_on()
    {
        using var player = new Player();
        player.Win(5);
        player.Hub.isTryingHero = true;
        ManagerHeroTryingMode.Try(1, SourceTryHero.Unlock);
        // The scene is compared first, because Battle casts and would fail on the manager of
        // another scene. The pattern also copes with a hero who isn't there yet.
        player.Game.RunUntil(() => Scenes.Current == Trial && Battle.mController is { isControl: true }, 8);
        Fall();
        player.Game.RunUntil(() => Battle.controlUI!.dialogFinishTutorialTryHero.IsOpen, 6);
        player.Game.Press("Later");
        player.Game.RunUntil(() => Scenes.Current == "mainMenu" && Navigator.currentWindow == TypeWindowInMainMenu.MapRequest, 12);
        // Five stages of the first map are won, so the window must stand at map 0 and stage 5, the
        // one that follows them.
        Assert.Equal((0, 5), (Menu.controlRequestMap!.indexMap, Menu.controlRequestMap.stageId));
    }

    /// <summary>The own hero, as strong as he is, and nothing of it stays.</summary>
    [Fact]
    public void A_companion_on_offer_comes_along_for_a_fight()
    {
        using var player = Player.InMenu(30);
        ManagerHeroTryingMode.Try(new(TypeResources.PetSupport, 8, 1), 6);
        // Tests the type within the pattern, so that a missing manager or one of another kind
        // means waiting on, where the cast in Battle would throw.
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerHeroTryingMode { mController.isControl: true }, 10);
        var hero = Battle.mController!;
        Assert.Equal($"hero {player.Hub.selectedHeroId}, level 29, companion 8", $"hero {hero.id}, level {hero.Level.Lv}, companion {hero.petSupportController?.id}");
        // The gold falls 12 to the side of a hero who gets no orders, so what arrives in
        // goldEndGame is taken as the companion's work.
        Battle.DropGold(100, new(1, 1), hero.Object.ScenePlace + new Vector3(12, 1, 0));
        player.Game.Run(3);
        Assert.True(Battle.goldEndGame > 0, "She fetches nothing.");
        Fall();
        player.Game.RunUntil(() => Battle.controlUI!.dialogFinishTutorialTryHero.IsOpen, 8);
        player.Game.Press("OK");
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 8);
        // The borrowed companion must be gone from the own hero's record, where 0 stands, and his
        // level must be the 29 he came with.
        Assert.Equal("companion 0, level 29", $"companion {player.Hero.activePetSupportId}, level {player.Hub.HeroLv.Lv}");
    }
}
