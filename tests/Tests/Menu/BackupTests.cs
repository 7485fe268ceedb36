/// <summary>A copy of the save on the server, and the way back.</summary>
public class BackupTests
{
    /// <summary>
    /// Asked for anew at each use, so that a test which begins the game again through a copy holds
    /// on to no earlier instance.
    /// </summary>
    static SaveCloudManager Cloud => SaveCloudManager.Instance;
    /// <summary>
    /// Rich writes a time under this key, and the test of the other computer compares its text
    /// before and after.
    /// </summary>
    const string FreeChest = UtilityGame.KeyTimeToChestFree + "1";
    /// <summary>
    /// Rich claims this one; once the copy is brought, it must be gone from the list of those still
    /// open.
    /// </summary>
    static AchievementCsv First => ObjectDataManager.Instance.dataAchievement.listAchievement[0];

    /// <summary>Signed in, and with something to lose.</summary>
    static Player Rich()
    {
        // Two heroes, because the tests below count them, give both the same index, or look for
        // both names in the question.
        var player = Player.InMenu(heroes: 2);
        player.SignIn();
        player.SetLevel(30);
        player.Put(TypeResourcesValue.Gold, 4321);
        player.GetBags();
        player.Device.Inventory.materials.Add(new() { type = TypeResources.Materials, idItem = 3, count = 17 });
        // Index, level, chosen line and whether it is equipped come first. The two differ in all
        // four, so a copy that mixes them up or drops the flag is noticed.
        player.Hero.skillData = [new(1, 3, 0, true, true), new(2, 5, 2, false, true)];
        player.Hero.listDataPowerUpMap[0].total = 4;
        player.Hub.dataAccount!.dataEventAmazing.numberChangeList.Add(new(4, 9));
        player.Hub.dataAccount.achievementData.allTimeCounterData.AddKilledEnemy("tuskling", 12);
        player.Hub.dataAccount.achievementData.Claim(First.idString);
        // A number and a text that lie beside the account data: the copy must carry both kinds,
        // and Saved lists them by name because its search for "data" is about other keys.
        Preferences.Set("lesson_road", 1);
        Preferences.Set("GiftCodes", "SUNSET");
        Preferences.SetRecord(FreeChest, new TimeInGame(2026, 1, 3, 0, 20, 0));
        player.Game.Frames(1);
        return player;
    }

    /// <summary>All that the disk has of the account.</summary>
    static string[] Saved() =>
        [.. Preferences.Keys("data").Concat(["lesson_road", "GiftCodes"]).Select(key => $"{key} {Preferences.Text(key)} {Preferences.Whole(key)}")];

    /// <summary>
    /// Only the packed text and the time of the chest pass from the first player to the second. The
    /// first is disposed of at the end of the using statement, before the second begins, so nothing
    /// found later can be a leftover in memory.
    /// </summary>
    [Fact]
    public void Another_computer_goes_on_with_the_same_heroes()
    {
        string packed, freeSince;
        using (Rich()) (packed, freeSince) = (Copies.Packed(), Preferences.Text(FreeChest));
        using var player = Player.InMenu();
        player.SignIn();
        // This and the auto mode belong to the second computer and must give way to the copy. Had
        // the 99 stayed, the sum checked near the end would be 104 instead of 5.
        player.Device.accumulateSpendLocal = 99;
        player.Hub.isActiveAutoMode = true;
        Copies.Bring(packed);
        player.Game.Run(4);
        Assert.Equal("loadingMenu", Scenes.Current);
        // The copy has led back to the loading scene, where no hero is chosen yet; one must be
        // picked before the menu is entered.
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        Assert.False(player.Hub.isActiveAutoMode, "Only members have that, and he is none.");
        // Level counts from zero, so a stored 29 is the level 30 that Rich has set.
        Assert.Equal(
            "2 heroes, level 30, 4321 gold, 17 of a material",
            $"{player.Device.listPlayerCreated.Count} heroes, level {player.Hero.Level + 1}, {player.Has(TypeResourcesValue.Gold)} gold, " +
            $"{player.Device.Inventory.materials.Single(item => item.idItem == 3).count} of a material");
        // Skills at level 0 are left out, as only the two that Rich has learned are compared.
        Assert.Equal([(1, 3, 0, true), (2, 5, 2, false)], player.Hero.skillData.Where(skill => skill.level > 0)
            .Select(skill => (skill.indexSkill, skill.level, skill.indexSelectLineSkill, skill.isEquip)));
        Assert.Equal(4, player.Hero.listDataPowerUpMap[0].total);
        Assert.Equal(12, GameCounter.Instance.allTimeCounterData.GetKilledEnemy("tuskling"));
        Assert.DoesNotContain(First, AchievementManager.GetListAchievementCurrent());
        Assert.Equal((1, "SUNSET", 7), (Preferences.Whole("lesson_road"), Preferences.Text("GiftCodes"), Preferences.Whole("KeyVersionData")));
        Assert.Equal(freeSince, Preferences.Text(FreeChest));
        // The game has begun a second time in one program: all is counted once.
        GameCounter.Instance.AddSpendLocalMoney(5);
        // The copy brought 0, and 5 were added once. A counter that still listened from the first
        // beginning would make it 10.
        Assert.Equal(5, player.Device.accumulateSpendLocal);
        var gold = player.Has(TypeResourcesValue.Gold);
        // Loading once more shows that the copy has reached the save, and not only the objects in
        // memory.
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        Assert.Equal((gold, 30), (player.Has(TypeResourcesValue.Gold), player.Hero.Level + 1));
    }

    /// <summary>
    /// In the early form each hero has an entry of his own in "lac" and "tc". The account must take
    /// them together: what either hero claimed counts as claimed, and 3 and 4 battles won make 7.
    /// </summary>
    [Fact]
    public void An_early_copy_brings_what_each_hero_had_counted()
    {
        using var player = Rich();
        // The account lies as text within the text, hence the backslash before each quote. Both
        // lists must be empty in a fresh copy, or Replace finds nothing and the checks below fail.
        var early = StringCompressor.DecompressString(Copies.Packed())
            .Replace("""\"lac\":[]""", """\"lac\":[{\"la\":[0,1]},{\"la\":[]}]""")
            .Replace("""\"tc\":[]""", """\"tc\":[{\"wbc\":3},{\"wbc\":4}]""");
        Copies.Bring(StringCompressor.CompressString(early));
        var done = player.Hub.dataAccount!.achievementData;
        Assert.Contains("achievement_knight_ii", done.claimed);
        Assert.Equal(7, done.allTimeCounterData.winBattleCount);
    }

    /// <summary>The copy doesn't know of the hero who was bought after it, nor what he cost.</summary>
    [Fact]
    public void Who_was_bought_later_comes_along()
    {
        var receipts = Path.GetTempFileName();
        using var player = Rich();
        var store = Till.Open(receipts);
        // Packed before the sale, so neither the hero nor his price is in it. What the last check
        // finds must have come from somewhere other than the copy.
        var packed = Copies.Packed();
        store.Sell("hero_1");
        var spent = player.Device.accumulateSpendLocal;
        Copies.Bring(packed);
        player.Game.Run(4);
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        Assert.Equal((true, spent), (player.Device.CheckUnlockCharacter(1), player.Device.accumulateSpendLocal));
        File.Delete(receipts);
    }

    /// <summary>His copies are from before he bought it and after it, and between them his brother plays, who has none.</summary>
    [Fact]
    public void A_quiet_road_lasts_and_is_paid_once()
    {
        var receipts = Path.GetTempFileName();
        using var player = Rich();
        // The brother's copy is packed under another id. Signing in again comes before the store
        // opens, so that the purchase is made in the player's own name.
        player.Device.idGoogle = "777";
        var brother = Copies.Packed();
        player.SignIn();
        var store = Till.Open(receipts);
        var before = Copies.Packed();
        store.Sell("no_ads");
        // Until the purchase is confirmed the store brings it again anyway.
        player.Game.Run(6);
        // Taken only after the waiting, when the purchase has been settled: this is the sum that
        // must be found again after each copy of his own.
        var (after, left) = (Copies.Packed(), Left());
        // The first copy lacks the purchase, which must come back without being counted again. The
        // brother's must switch it off, though it was on a moment ago. The last one holds purchase
        // and money already, and nothing may be added to them.
        foreach (var copy in (string[])[before, brother, after])
        {
            Copies.Bring(copy);
            player.Game.Run(4);
            if (copy == brother) Assert.False(player.Hub.removeAds);
            else Assert.Equal((true, left), (player.Hub.removeAds, Left()));
        }
        File.Delete(receipts);

        (int, float) Left() => (player.Hub.dataAccount!.pocketMoney.cents, player.Device.accumulateSpendLocal);
    }

    /// <summary>
    /// Each trial must end the same way: a plain notice, the menu still there, and not one saved
    /// value changed.
    /// </summary>
    [Fact]
    public void No_damaged_copy_touches_the_save()
    {
        using var player = Rich();
        // The fixed seed makes a trial that fails fail again in the same way at the next run.
        var (good, random) = (Copies.Packed(), new Random(5));
        var (seal, before) = (Copies.Seal, Saved());
        for (var trial = 0; trial < 200; trial++)
        {
            Cloud.Offer(new() { dt = Damage(good, seal, trial, random) }, seal);
            Assert.Equal(TypeNotificationWindow.Normal, PopupManager.Instance.controlNotification.typeNotice);
            Assert.Equal(("mainMenu", true), (Scenes.Current, PopupManager.Instance.IsNotificationOpening()));
            // Closed after each trial, so that the next one can't pass on the notice of the one
            // before.
            PopupManager.Instance.CloseNotificationPopUp(true);
            player.Game.Frames(1);
            Assert.Equal(before, Saved());
        }
        Assert.Equal(4321, player.Has(TypeResourcesValue.Gold));
    }

    /// <summary>Cut, changed anywhere, closed with another secret, or changed before it was closed.</summary>
    static string Damage(string good, CopySeal seal, int trial, Random random)
    {
        // Of each four trials the first cuts the closed text and the second changes one letter.
        // The others, but for trial 2, damage the content and then close it properly, so the seal
        // fits and only the reading can refuse them.
        var closed = seal.Close(good);
        var at = random.Next(closed.Length);
        if (trial % 4 == 0) return closed[..at];
        // An A becomes a B and all else an A, so the letter always differs from what was there.
        if (trial % 4 == 1) return closed[..at] + (closed[at] == 'A' ? 'B' : 'A') + closed[(at + 1)..];
        if (trial == 2) return new CopySeal(Copies.Id, "another").Close(good);
        var text = StringCompressor.DecompressString(good);
        // Renamed keys, a section emptied by moving its content under "dx", a foreign id, a 9 put
        // before a value, a number at the head of a list, and texts that are no save at all, the
        // last nested 100,000 deep.
        string[] faults =
        [
            text.Replace("dataAccountObscured", "dataAccount"), text.Replace("dataPlayerObscured1", "dataPlayerObscured2"),
            text.Replace(@"\""dc\"":", @"\""dc\"":{},\""dx\"":"), text.Replace(Copies.Id, "1234567899"), text.Replace(@"\""ve\"":", @"\""ve\"":9"),
            text.Replace(@"\""li\"":[", @"\""li\"":[7,"), "{}", "[]", "", new string('[', 100_000),
        ];
        // Trials 6 and 7 both give 6 / 4 = 1, the second fault; trials 42 and 43 give 10, which
        // wraps round to the first.
        return seal.Close(StringCompressor.CompressString(faults[trial / 4 % faults.Length]));
    }

    /// <summary>As another computer would leave it.</summary>
    static void CopyOfOther(Player player)
    {
        // Both are kept aside, because the copy made below under a foreign mark changes what this
        // device knows. Putting them back leaves the server ahead of it. The notice must take its
        // number before that, while the version is still the new one.
        var (mark, version) = (SaveCloudManager.Mark, Preferences.Whole("KeyVersionData"));
        Preferences.Set("KeyMarkOfCopy", "another");
        Cloud.BackupDataToServer(false);
        player.Game.Run(0.2);
        // The version before this one has told him of it, and couldn't read it.
        Preferences.Set("NoticeRestore", Preferences.Whole("KeyVersionData"));
        Preferences.Set("KeyMarkOfCopy", mark);
        Preferences.Set("KeyVersionData", version);
    }

    /// <summary>
    /// The answers are gathered in one string, so their order is checked along with their number.
    /// </summary>
    [Fact]
    public void The_server_keeps_one_copy_and_guards_it()
    {
        using var player = Rich();
        var answers = "";
        void Copy() => Cloud.BackupDataToServer(false, () => answers += "kept ", () => answers += "refused ");
        // The second one knows the first, though nobody has waited for it.
        Copy();
        Copy();
        player.Game.Run(1);
        Assert.Equal("kept kept ", answers);
        CopyOfOther(player);
        Copy();
        player.Game.Run(2);
        // The refusal opens a notice and leaves fetching switched off; it is the notice that lets
        // the next copy through.
        Assert.Equal(("kept kept refused ", true, 0), (answers, PopupManager.Instance.IsNotificationOpening(), Preferences.Whole("KeyEnableRestore")));
        // He has heard of the other one, and makes his all the same.
        PopupManager.Instance.CloseNotificationPopUp(true);
        Copy();
        player.Game.Run(2);
        Assert.EndsWith("refused kept ", answers);
        Cloud.RestoreAllData();
        player.Game.Run(1);
        Assert.Contains("Hero 0 (Level 30)\nHero 1", Copies.Question.there.heroes.Text);
    }

    /// <summary>
    /// With the same indexCreate two heroes would share one record, and one would be lost in the
    /// copy. The refusal must not block the copy that follows at once.
    /// </summary>
    [Fact]
    public void A_copy_that_would_lack_a_hero_is_refused_and_the_next_one_goes_out()
    {
        using var player = Rich();
        var (answers, heroes) = ("", player.Device.listPlayerCreated);
        heroes[1].indexCreate = heroes[0].indexCreate;
        // Announced before the copy is tried, since the message comes during it.
        player.Game.Expect("Two records are called");
        Copy();
        // It was equal to the first hero's, so one more makes the two differ again.
        heroes[1].indexCreate++;
        Copy();
        player.Game.Run(1);
        Assert.Equal("refused kept ", answers);

        void Copy() => Cloud.BackupDataToServer(false, () => answers += "kept ", () => answers += "refused ");
    }

    /// <summary>The server has kept them, and the game never heard of it. No copy of his own is told as another's.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Lost_answers_dont_end_the_copies(int lost)
    {
        using var player = Rich();
        // One copy is made and answered first, so the device knows a version before the answers
        // begin to get lost.
        Cloud.BackupDataToServer(true);
        player.Game.Run(1);
        LostAnswer.On(Routes.Backup, lost);
        for (var copy = 0; copy < lost; copy++)
        {
            Cloud.AutoBackupData();
            player.Game.Run(1);
        }
        var kept = 0;
        player.Put(TypeResourcesValue.Gold, 99);
        // Both are asked for with no frame between them. Each must report back, which makes 2, and
        // the one he asked for himself must also show its success.
        Cloud.AutoBackupData(() => kept++);
        Cloud.BackupAllData(() => kept++);
        player.Game.Run(2);
        Assert.Equal((2, UtilityGame.BackUpSuccess), (kept, PopupManager.Instance.controlNotification.txtDes.Text));
    }

    /// <summary>In a way that nobody takes for another day.</summary>
    [Fact]
    public void Whoever_copies_over_another_device_hears_of_its_copy()
    {
        using var player = Rich();
        // The stamp reads as 2 January 2026, 11:00, and the notice must put the day before the
        // month: 2/1/2026.
        Web.Answer(Routes.Backup.Path, Reply.Of("""{"er":404,"vd":5,"ti":"20260102110000","dv":"Laptop"}"""));
        Cloud.BackupAllData();
        player.Game.Run(2);
        Assert.Matches("2/1/2026 .*Laptop", PopupManager.Instance.controlNotification.txtDes.Text);
    }

    /// <summary>He has no copy of today.</summary>
    [Fact]
    public void Who_quits_while_a_copy_is_on_its_way_may_make_it_later()
    {
        using var player = Rich();
        Cloud.BackupAllData();
        // No time runs between the request and the quitting, so no answer can have marked the day
        // as done.
        player.ReturnKilled();
        Assert.False(IsMade());
        Cloud.BackupAllData();
        player.Game.Run(2);
        Assert.True(IsMade());

        bool IsMade() => player.Device.timeBackupData!.IsSameDay(Today.OfServer);
    }

    /// <summary>The reason doesn't stand in the way of the question.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_gets_no_answer_may_try_again(bool fetches)
    {
        using var player = Rich();
        var (questions, isMade) = (0, false);
        Web.Answer(fetches ? Routes.Restore.Path : Routes.Backup.Path, _ =>
        {
            questions++;
            return Reply.Failed("Nobody is there.");
        });
        if (fetches) Cloud.RestoreAllData();
        else Cloud.BackupAllData(() => isMade = true);
        player.Game.Run(3);
        // Only what the press on Yes sets off is counted; the first attempt has done its part by
        // opening the question.
        questions = 0;
        player.Game.Press("Yes");
        player.Game.Run(3);
        Assert.Equal(1, questions);
        if (fetches) return;
        // From here the server answers well. The callback given with the first request must still
        // be called, after two failures.
        Web.Answer(Routes.Backup.Path, Reply.Of("""{"er":200,"vd":3}"""));
        player.Game.Press("Yes");
        player.Game.Run(3);
        Assert.True(isMade);
    }

    /// <summary>
    /// The copy with 4321 gold goes out under the first id; then the same device becomes player 987
    /// with 5 gold. The two sums tell whose account is loaded.
    /// </summary>
    [Fact]
    public void A_tester_looks_in_on_another_player_and_comes_back()
    {
        using var player = Rich();
        Preferences.Set("NoticeRestore", 1);
        Cloud.BackupDataToServer(true);
        player.Game.Run(1);
        player.Device.idGoogle = "987";
        player.Put(TypeResourcesValue.Gold, 5);
        player.Hub.isTest = true;
        Commands.Run($"RestorePlayer {Copies.Id} {CopySecret.Own}");
        player.Game.Run(1);
        player.Game.Press("Yes");
        player.Game.Run(4);
        // Nothing that he does there gets into the other one's account.
        Assert.Equal((4321, false, false), (player.Has(TypeResourcesValue.Gold), player.Device.isLoggedGoogle, player.Device.GetSocialId().Contains(Copies.Id)));
        Commands.Run("RestoreOwn");
        player.Game.Run(4);
        Assert.Equal((5, "987"), (player.Has(TypeResourcesValue.Gold), player.Device.idGoogle));
    }

    /// <summary>At the first visit to the menu on each day. Another computer's copy is asked about once, and can be fetched from then on.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Each_day_brings_a_copy_or_a_question(bool isKnown, bool isOthers)
    {
        using var player = Rich();
        if (isKnown) Cloud.AutoBackupData();
        player.Game.Run(0.5);
        if (isOthers) CopyOfOther(player);
        // Read after CopyOfOther has put the device's own number back, so that a difference later
        // on means a copy made by the daily visit.
        var version = Preferences.Whole("KeyVersionData");
        for (var day = 0; day < 2; day++)
        {
            player.Game.Later(TimeSpan.FromDays(1));
            player.EnterMenu();
            player.Game.Run(4);
            // For another's copy, day 0 gives no new version and an open question, and day 1
            // neither. Otherwise both days give a new version and no question.
            Assert.Equal((!isOthers, isOthers && day == 0, isOthers ? 0 : 1), (Preferences.Whole("KeyVersionData") != version,
                Copies.Question.IsOpen, Preferences.Whole("KeyEnableRestore")));
            // Carried over, so that the second day is measured against the first.
            version = Preferences.Whole("KeyVersionData");
            // He stays with his own, and hears what that means.
            Copies.Question.Close();
            Assert.Equal(isOthers && day == 0, PopupManager.Instance.IsNotificationOpening());
            PopupManager.Instance.CloseNotificationPopUp(true);
        }
    }
}
