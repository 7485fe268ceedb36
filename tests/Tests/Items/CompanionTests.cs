/// <summary>The small companions: how one gets them, and what they do.</summary>
public class CompanionTests
{
    /// <summary>
    /// Ids as the hero and the list of owned companions hold them; 0 stands for no companion.
    /// </summary>
    const int Wick = 1, Drizzle = 7, LittleNoon = 8;

    /// <summary>
    /// Brings the gems to exactly soul by adding the difference, then opens the companions' window
    /// in place of its parent. The caller has to dispose the player.
    /// </summary>
    static Player AtWindow(int soul)
    {
        var player = Player.InMenu();
        player.Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, soul - player.Ledger.GetResourceSoul);
        player.Game.Run(0.5);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PetSupport);
        return player;
    }

    /// <summary>
    /// The prices are labels of buttons: 150 buys Wick, id 1, and 300 Sir Moth, id 2, out of 500
    /// gems. Owning and taking along are separate: Later leaves the hero alone, and going home
    /// takes nobody off the owned list, which is still complete after Return.
    /// </summary>
    [Fact]
    public void A_companion_is_bought_comes_along_and_goes_home()
    {
        using var player = AtWindow(soul: 500);
        player.Game.Press("150");
        player.Game.Press("Yes");
        player.Game.Press("Later");
        Assert.Equal((350, 0), (player.Ledger.GetResourceSoul, player.Hero.activePetSupportId));
        player.Game.Press("300");
        player.Game.Press("Yes");
        player.Game.Press("Come along");
        Assert.Equal(2, player.Hero.activePetSupportId);
        // Takes Sir Moth from the hero again, so that the page of owned ones starts with nobody
        // along.
        player.Hub.SetEquipPetSupport(0);
        player.Game.Press("Yours");
        Assert.Equal(["Sir Moth", "Wick"], Scenes.FindAll<ItemPetSupport>().Select(card => card.txtName.Text));
        player.Game.Press("Come along");
        Assert.Equal((2, 2), (player.Hero.activePetSupportId, SceneMainMenu.Instance.PetSupportObj!.Get<PetSupportController>()!.id));
        // Sir Moth is along by now, so this press reaches Wick, who takes his place: the hero has
        // one companion at a time.
        player.Game.Press("Come along");
        Assert.Equal(Wick, player.Hero.activePetSupportId);
        player.Game.Press("Go home");
        Assert.Equal((0, null), (player.Hero.activePetSupportId, SceneMainMenu.Instance.PetSupportObj));
        player.Return();
        Assert.Equal([1, 2], player.Device.ownedPetSupport);
    }

    [Fact]
    public void A_suggestion_leads_to_them_and_keeps_the_market_quiet()
    {
        // Not AtWindow, since the suggestion itself has to lead to the window.
        using var player = Player.InMenu();
        Content.Developer.Open("UI/PetSuggest");
        player.Game.Run(0.5);
        player.Game.Press("New friends");
        player.Game.Run(0.5);
        Assert.Equal((TypeWindowInMainMenu.PetSupport, 1), (Navigator.currentWindow, Preferences.Whole(ControlUIEventNotice.KeyKnown)));
        player.Game.Keys("x");
        // None means that no other window, such as an offer, comes up after leaving.
        Assert.Equal(TypeWindowInMainMenu.None, Navigator.currentWindow);
    }

    /// <summary>Players only learn how he comes.</summary>
    [Fact]
    public void In_test_mode_the_store_has_also_who_cannot_be_bought()
    {
        using var player = AtWindow(soul: 0);
        var receipts = Path.GetTempFileName();
        Till.Open(receipts);
        var buttons = Scenes.FindAll<ItemPetSupport>(hidden: true).First(card => card.txtName.Text == "Drizzle").buttons;
        // The same ShowInfo is called twice: without test mode it ends in an OK and nobody is
        // owned, with it a Yes adds Drizzle, although the player has no gems.
        player.Hub.isTest = false;
        buttons.ShowInfo();
        player.Game.Press("OK");
        Assert.Empty(player.Device.ownedPetSupport);

        player.Hub.isTest = true;
        buttons.ShowInfo();
        player.Game.Press("Yes");
        Assert.Equal([Drizzle], player.Device.ownedPetSupport);
        File.Delete(receipts);
    }

    [Fact]
    public void Keys_alone_buy_the_companion_that_one_looks_at()
    {
        // 500 gems would also pay for the one at 300, so owning Wick alone shows that the keys
        // bought the card they had reached.
        using var player = AtWindow(soul: 500);
        player.Game.Keys("v !");
        player.Game.Keys("> > !");
        player.Game.Keys("> !");
        Assert.Equal([Wick], player.Device.ownedPetSupport);
    }

    [Fact]
    public void Enter_never_buys_companion_after_companion()
    {
        // After the 150 there are 4850 gems left, so a lack of gems is not what keeps Enter from
        // buying more.
        using var player = AtWindow(soul: 5000);
        player.Game.Press("150");
        player.Game.Press("Yes");
        player.Game.KeepPressingEnter();
        Assert.Equal([Wick], player.Device.ownedPetSupport);
    }

    [Fact]
    public void Who_lacks_gems_buys_nobody()
    {
        // One gem short of the price: a window about buying comes instead of the question, and the
        // 149 stay.
        using var player = AtWindow(soul: 149);
        player.Game.Press("150");
        Assert.Equal((PopupType.BuyItem, 149), (PopupManager.Instance.currentPopup, player.Ledger.GetResourceSoul));
        Assert.Empty(player.Device.ownedPetSupport);
    }

    [Theory]
    [InlineData("Next")]
    [InlineData("keys")]
    public void The_page_is_full_wherever_the_player_has_come_to(string way)
    {
        using var player = AtWindow(soul: 0);
        player.Game.Run(1);
        var window = Navigator.GetPanelControl<ControlPetSupport>(TypeWindowInMainMenu.PetSupport)!;
        var view = window.container.Object.Above<Panel>()!;
        var all = window.container.Object.AllBelow<ItemPetSupport>();
        HashSet<string> seen = [];
        // Runs one turn more than there are cards, so the page is also checked after a step beyond
        // the last one.
        for (var turn = 0; turn <= all.Count; turn++)
        {
            // A card counts as shown when both its sides lie within the view, give or take 1; one
            // cut off at the edge does not.
            var shown = all.FindAll(card => card.Get<Widget>()!.BoxIn(view.Object) is var (low, high) && low.X > view.Box.Low.X - 1 && high.X < view.Box.High.X + 1);
            Assert.Equal(3, shown.Count);
            Assert.Contains(shown, card => card.chosen.On);
            seen.UnionWith(shown.Select(card => card.txtName.Text));
            // The first key leads down into the cards and the later ones move along them.
            if (way == "Next") player.Game.Tap(window.btnNext.Get<Widget>()!);
            else player.Game.Keys(turn == 0 ? "v" : ">");
            // Lets the page come to rest, as a card caught halfway would spoil the count of three.
            player.Game.Run(1);
        }
        Assert.Equal(all.Count, seen.Count);
    }

    /// <summary>
    /// The companion is set before the stage starts, so the hero enters with it. The StageFight
    /// takes over the player, and the tests dispose just the fight.
    /// </summary>
    static StageFight With(int companion)
    {
        var player = new Player();
        player.Hub.SetEquipPetSupport(companion);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        return new(player);
    }

    /// <summary>Her feathers tickle whoever strikes, with or without a bow.</summary>
    [Theory]
    [InlineData(Wick, false)]
    [InlineData(StatPlayerController.Griffin, true)]
    public void A_griffin_quickens_who_strikes(int companion, bool expected)
    {
        using var fight = With(companion);
        var (stats, quick) = (fight.Hero.statPlayer, false);
        var calm = stats.attackSpeed.FinalValue;
        // One quickening among a hundred blows is enough, as quick keeps what it once found. It
        // has to exceed the calm speed by more than a tenth, which Wick must not bring about even
        // once.
        for (var blow = 0; blow < 100; blow++)
        {
            stats.OnPlayerBeAttacked(fight.Hero);
            quick |= stats.attackSpeed.FinalValue > calm * 1.1f;
        }
        Assert.Equal(expected, quick);
    }

    /// <summary>Coins that far away come to nobody else while somebody is left to fight.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(Wick, 110)]
    [InlineData(LittleNoon, 150)]
    public void A_companion_fetches_coins_from_afar_and_finds_more(int companion, int expected)
    {
        using var fight = With(companion);
        // Walks on until an enemy is there, for 10 seconds at most, because the coins are to be
        // dropped while the fight lasts.
        Controls.Hold("Horizontal+");
        fight.Game.RunUntil(() => fight.Battle.listEnemies.Count > 0, 10);
        Controls.Release("Horizontal+");
        // 100 coins land 12 to the side of the hero, out of his own reach: alone he gets 0, Wick
        // makes them 110 and the companion with id 8 makes them 150.
        fight.Battle.DropGold(100, new(1, 1), fight.Hero.Object.ScenePlace + new Vector3(12, 1, 0));
        fight.Game.Run(3);
        Assert.Equal(expected, fight.Battle.goldEndGame);
    }

    [Fact]
    public void What_is_still_to_be_fetched_at_the_end_is_there_at_once()
    {
        using var fight = With(Wick);
        fight.Battle.DropGold(100, new(1, 1), fight.Hero.Object.ScenePlace + new Vector3(12, 1, 0));
        fight.Game.Run(0.55);
        Assert.Equal(0, fight.Battle.goldEndGame);
        // Called twice on purpose: the coins must count once, 110 and not 220, and the three
        // seconds after it must not add them again.
        for (var time = 0; time < 2; time++) fight.Hero.petSupportController!.CollectAll();
        fight.Game.Run(3);
        Assert.Equal(110, fight.Battle.goldEndGame);
    }

    /// <summary>The coins fly when the stage's time runs out.</summary>
    [Fact]
    public void What_is_still_to_be_fetched_survives_the_end_of_time()
    {
        using var fight = With(Wick);
        var time = fight.Battle.TotalTimePlay;
        // Waits until the stage's clock has moved before setting it to one second short of the
        // end.
        fight.Game.RunUntil(() => fight.Battle.TotalTimePlay > time, 2);
        fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - 1;
        fight.Game.Run(0.4);
        fight.Battle.DropGold(100, new(1, 1), fight.Hero.Object.ScenePlace + new Vector3(12, 1, 0));
        // 0.4 and 0.55 make 0.95 seconds, just before the end, with the coins still on their way.
        // Another 0.2 passes the end, and by then the 110 must be counted.
        fight.Game.Run(0.55);
        Assert.Equal((0, false), (fight.Battle.goldEndGame, fight.Battle.isFinishGame));
        fight.Game.Run(0.2);
        Assert.Equal((110, true), (fight.Battle.goldEndGame, fight.Battle.isFinishGame));
    }

    /// <summary>Nobody moves while the game waits, and whoever loses his hero leaves.</summary>
    [Fact]
    public void A_companion_stays_with_its_hero()
    {
        using var fight = With(Wick);
        var pet = fight.Hero.petSupportController!;
        // Time to settle, so that the place noted next is one of rest.
        fight.Game.Run(5);
        var place = pet.Object.ScenePlace;
        Assert.InRange(Vector3.Distance(place, fight.Hero.heart!.ScenePlace), 0.5f, 2);
        Assert.Equal("idle", pet.skeletonAnimation.Current(0).Clip);
        // Moved six to the left before the pause, so the companion has a reason to follow; that it
        // stays put is due to the pause. Afterwards it flies, mirrored towards the hero.
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace + new Vector3(-6, 0, 0));
        UtilityGame.PauseGame();
        fight.Game.Run(1);
        Assert.Equal(place, pet.Object.ScenePlace);
        UtilityGame.UnPauseGame();
        fight.Game.Frames(3);
        Assert.Equal(("fly", true), (pet.skeletonAnimation.Current(0).Clip, pet.Object.Mirrored));
        // Without the heart, which it keeps close to, the companion must be switched off within
        // two frames.
        fight.Hero.heart!.Destroy();
        fight.Game.Frames(2);
        Assert.False(pet.Object.On);
    }
}
