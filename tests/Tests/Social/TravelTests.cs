/*
 * Plays the game on simulated computers, each in its own folder under one temporary directory, and
 * checks what copies of the heroes carry between them: progress, ladder wins, season prizes and
 * the profile. Many tests start from Commute, which gives a desk and a laptop one profile and one
 * shared folder, and leaves the laptop in use. A test then enters a computer, answers the question
 * about the copy, changes something, and calls Leave or lets the game run so that a copy goes out.
 * Preferences and the managers are statics that name no computer, so the order of calls decides
 * whose state they touch.
 */
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using StandIns;

/// <summary>Two computers, and what a player carries from one to the other.</summary>
public sealed class TravelTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("duskroad").FullName;
    readonly List<Computer> computers = [];

    public void Dispose()
    {
        // The players go first, because their folders lie inside the one that is then deleted with
        // all it holds.
        foreach (var computer in computers) computer.Player.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The game as the desktop program runs it, in a folder of its own.</summary>
    sealed class Computer
    {
        public readonly string Folder;
        public readonly Player Player;

        public Computer(string folder, int heroes)
        {
            Folder = Directory.CreateDirectory(folder).FullName;
            Player = new Player(heroes);
            Begin();
        }

        /// <summary>
        /// The constructor and Restart both come through here, because the managers are shared
        /// statics: each start points them at this computer's own profile and copies folders. The
        /// ServerManager getter is called for its effect alone, since its value is thrown away.
        /// </summary>
        void Begin()
        {
            LanguageManager.Instance.InitLanguage();
            SocialManager.Instance.Service = new LocalProfile(Path.Combine(Folder, "profile"));
            _ = ServerManager.Instance;
            (Config.Instance!.HomeFolder, Config.Instance.CopyFolder) = (Path.Combine(Folder, "copies"), TravelFolder.Chosen);
        }

        /// <summary>The player sits down here, a day after he was here last.</summary>
        public void Enter()
        {
            // The clock moves before the restart, so the new start already sees the next day. Only
            // this computer's clock moves; a test that needs the other one to keep step has to
            // advance it separately.
            Player.Game.Frames(1);
            Player.Game.Later(TimeSpan.FromDays(1));
            Restart();
            GoOn();
        }

        /// <summary>
        /// Starts anew without moving the clock or entering the menu, so that a caller can load
        /// another scene or begin a fetch before it calls GoOn.
        /// </summary>
        public void Restart()
        {
            Player.Return();
            Begin();
        }

        /// <summary>
        /// Goes on with the hero at position 0, so the save must hold one by now. A computer bought
        /// with no heroes needs a fetch first.
        /// </summary>
        public void GoOn()
        {
            Player.Hub.SelectPlayerStartGame(0);
            Player.GiftsOpen(false);
            Player.EnterMenu();
            Player.Game.Run(3);
        }

        /// <summary>
        /// Gives what the player has before him: an open notice wins over an open question about a
        /// copy, and with neither the text is empty. The mark for a newer copy comes last, so tests
        /// can ask whether the text ends with "newer".
        /// </summary>
        public string Says =>
            PopupManager.Instance.controlNotification is { IsOpen: true } notice ? notice.txtDes.Text
            : Copies.Question is { IsOpen: true } card
                ? $"{card.question.Text} {card.here.heroes.Text} or {card.there.heroes.Text}{(card.newer.On ? ", newer" : "")}"
            : "";

        /// <summary>Says yes to the heroes of a copy, and goes on with them.</summary>
        public void Change()
        {
            // After the yes the save holds the heroes of the copy, so GoOn has to choose a hero
            // and enter the menu again.
            Press("Yes");
            Player.Game.Run(4);
            GoOn();
        }

        /// <summary>
        /// Presses the captions in order and lets the game run only after the last one. A test that
        /// wants this pause between two presses calls it twice.
        /// </summary>
        public void Press(params ReadOnlySpan<string> captions)
        {
            foreach (var caption in captions) Player.Game.Press(caption);
            Player.Game.Run(2);
        }

        /// <summary>Then the return key.</summary>
        public void Type(string text)
        {
            // The run comes before Reader is used, which has to be set by then. Selecting
            // everything first makes the new text replace whatever the field holds.
            Player.Game.Run(0.5);
            var input = Player.Game.Application.Input;
            input.Reader!.KeyPressed("SelectAll");
            input.Reader.Typed(text);
            input.Reader.KeyPressed("Return");
            Player.Game.Run(2);
        }
    }

    /// <summary>
    /// Keeps the computer in the list so that Dispose finds it. The name becomes its folder, and
    /// with no heroes it stands for a new player's machine. Since the constructor calls Begin, the
    /// computer bought last is the one that the managers point to.
    /// </summary>
    Computer Buy(string name, int heroes = 0)
    {
        computers.Add(new(Path.Combine(folder, name), heroes));
        return computers[^1];
    }

    [Fact]
    public void Heroes_go_to_another_computer_and_back()
    {
        var desk = Buy("desk", heroes: 2);
        desk.Enter();
        desk.Player.Put(TypeResourcesValue.Gold, 777);
        desk.Press("Profile", "That's me");
        desk.Press("Keep a copy", "Yes");
        Assert.Contains(Path.Combine(desk.Folder, "copies"), desk.Says);
        var profile = SceneMainMenu.Instance.controlsUI.controlUILogin!;
        var (number, secret) = (profile.lbIdentification.Text, profile.lbSecret.Text);
        var stick = Directory.CreateDirectory(Path.Combine(folder, "stick")).FullName;
        foreach (var file in Directory.GetFiles(Path.Combine(desk.Folder, "copies")))
        {
            // The copy travels on a stick that others may read, so the secret must not stand in it
            // as plain text.
            Assert.DoesNotContain(CopySecret.Own, File.ReadAllText(file));
            File.Copy(file, Path.Combine(stick, Path.GetFileName(file)));
        }

        // A new player there, who has set up his machine.
        var laptop = Buy("laptop");
        // These three settings belong to the machine and not to the heroes. They differ from what
        // the desk has, so the check after the fetch shows that the copy left them alone.
        UtilityGame.SaveSoundBGM(-7);
        laptop.Player.Hub.Quality = (int)QualityState.Low;
        laptop.Player.Hub.IsEnableNotiFullStamina = false;
        laptop.Player.Game.Load(nameof(NameScene.SelectCharacter));
        laptop.Press("My heroes are elsewhere");
        laptop.Type(number);
        // The secret is typed in small letters to show that its case doesn't matter. The first try
        // finds nothing, because the laptop doesn't look at the stick until its folder is typed in
        // below.
        laptop.Type(secret.ToLowerInvariant());
        Assert.Contains("There is no copy", laptop.Says);
        laptop.Press("OK", "Folder");
        laptop.Type(stick);
        laptop.Press("Fetch my copy");
        Assert.Contains("Hero 0 (Level 1), Hero 1 (Level 1)", laptop.Says);
        laptop.Press("Yes");
        laptop.Player.Game.Run(4);
        laptop.GoOn();
        // Two heroes and 777 gold are what the desk had when it made the copy, and the number
        // shows that the profile came along with them.
        Assert.Equal((2, 777, number), (laptop.Player.Device.listPlayerCreated.Count, laptop.Player.Has(TypeResourcesValue.Gold), SocialManager.Instance.Player!.Id));
        Assert.Equal((-7f, 30, false), (UtilityGame.GetSoundBGM(0), laptop.Player.Hub.Quality, laptop.Player.Hub.IsEnableNotiFullStamina));

        // A day of play there, whose copy goes to the stick by itself.
        laptop.Player.Put(TypeResourcesValue.Gold, 888);
        laptop.Enter();

        // The desk still looks into its own folder when it starts, so the question about the
        // laptop's copy comes only once the stick is named as its folder.
        desk.Enter();
        desk.Press("Profile", "Folder");
        desk.Type(stick);
        Assert.Contains(Localize.Text("id_has_data_ask"), desk.Says);
        desk.Press("Yes");
        desk.Player.Game.Run(4);
        desk.GoOn();
        Assert.Equal(888, desk.Player.Has(TypeResourcesValue.Gold));

        // Without the stick the copies stay here, and the player is told.
        Directory.Delete(stick, recursive: true);
        desk.Enter();
        Assert.Contains("no copy of them gets into", desk.Says);
        desk.Press("OK");
        desk.Press("Profile", "Keep a copy", "Yes");
        Assert.Contains("didn't get into", desk.Says);
        desk.Press("OK");
        // No profile of this number has been made here, but the missing folder is what the player
        // must hear about, since nothing can be looked up without it.
        SaveCloudManager.Instance.Fetch(new("42", "ABCD"));
        desk.Player.Game.Run(2);
        Assert.Contains($"There is no folder {stick}", desk.Says);
    }

    /// <summary>He plays here and there in turn, and never makes a copy himself.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_changes_computers_finds_his_last_evening(bool isKilled)
    {
        // Soul counts the evenings: Commute leaves it at 0 and each evening writes its own number.
        // On evening 2 the desk must therefore find the 1 from the laptop, on evening 3 the laptop
        // the 2 from the desk.
        var (desk, laptop) = Commute();
        for (var evening = 1; evening <= 4; evening++)
        {
            var (here, there) = evening % 2 == 0 ? (desk, laptop) : (laptop, desk);
            // Enter moves the clock of the computer he sits at, so the other one gets its day here
            // and both stay on the same date.
            there.Player.Game.Later(TimeSpan.FromDays(1));
            here.Enter();
            // On the first evening the laptop already has the newest heroes from Commute, so no
            // question is expected.
            if (evening > 1)
            {
                Assert.EndsWith("newer", here.Says);
                here.Change();
            }
            Assert.Equal(evening - 1, here.Player.Has(TypeResourcesValue.Soul));
            // Long after he has come to the menu.
            here.Player.Game.Run(70);
            here.Player.Put(TypeResourcesValue.Soul, evening);
            // A killed game never reaches Leave. The copy must then go out by itself within this
            // short run after the last change.
            if (isKilled) here.Player.Game.Run(4);
            else SaveCloudManager.Instance.Leave();
        }
    }

    /// <summary>He has won it there, and closed the game before the menu could pay him.</summary>
    [Fact]
    public void A_raid_won_here_is_paid_there()
    {
        var (desk, laptop) = Commute();
        var prize = MapLevelManager.Instance.GetRaidStage(0, 0)!.reward[0];
        // The win is kept without its prize, and the laptop doesn't enter the menu again. The
        // prize is still owed when the copy goes out.
        DataSceneManager.Instance.KeepWonRaid(0, 0);
        laptop.Player.Game.Run(4);
        desk.Enter();
        // Counted with the desk's own heroes before the change. The laptop's hero came from the
        // desk and has gained none of this item since, so afterwards the difference is exactly the
        // prize.
        var before = Owned();
        desk.Change();
        Assert.Equal(before + prize.value, Owned());

        long Owned() => Ledger.GetCountItemByIdItem(prize.type, prize.id);
    }

    /// <summary>Each computer has a server of its own. It knows his heroes as he brings them, and none whom he has deleted elsewhere.</summary>
    [Fact]
    public void Wins_on_the_ladder_count_there_too()
    {
        var (desk, laptop) = Commute();
        var id = laptop.Player.Hero.GetPVPId();
        // A second id that the laptop's server knows but that no hero in the save has. It stands
        // for a hero who is deleted later.
        var gone = id + "1";
        Meet(id, gone);
        Win(id, "1", "2", "3");
        SaveCloudManager.Instance.Leave();
        desk.Enter();
        // The desk's server has not met this hero yet. It learns of him and his three wins from
        // the copy, not from a shared server.
        Assert.Null(Wins(desk, id));
        desk.Change();
        Assert.Equal((3, 0), (Wins(desk, id), Wins(desk, gone)));
        // The farewell is told at the desk only. The laptop still has the id in its own records,
        // and must drop it when it takes over the desk's copy: four wins for the hero, null for
        // the one who has gone.
        ServerManager.Instance.TellFarewell(gone);
        Win(id, "4");
        SaveCloudManager.Instance.Leave();
        laptop.Enter();
        laptop.Change();
        Assert.Equal((4, null), (Wins(laptop, id), Wins(laptop, gone)));
    }

    /// <summary>He has bought it for his laptop, later for the desk, and goes back to the free one there.</summary>
    [Fact]
    public void The_paid_edition_goes_on_with_all_that_the_free_one_has_left()
    {
        var desk = Buy("desk", heroes: 1);
        desk.Enter();
        desk.Press("Profile", "That's me");
        // The secret is kept for both fetches below. The paid edition puts "b" before the number,
        // but the same secret opens its copy.
        var (free, secret) = Numbers();
        Meet(free + "0");
        Win(free + "0", "1", "2");
        desk.Press("Keep a copy", "Yes");
        var laptop = Buy("laptop");
        Buying(laptop, true);
        Fetch(desk, laptop, free);
        var (paid, _) = Numbers();
        // The two wins have moved to the id of the paid edition. The old id must not hold them as
        // well, whether the server answers with no group or with one that has no wins.
        Assert.Equal(("b" + free, 2, 0), (paid, Wins(laptop, paid + "0"), Wins(laptop, free + "0") ?? 0));
        Win(paid + "0", "3");
        laptop.Press("Profile", "Keep a copy", "Yes", "OK");

        foreach (var isPaid in (bool[])[true, false])
        {
            // The desk becomes the paid edition and then the free one again. Both must show the
            // two wins under the id that their hero has at that time, though the third win so far
            // exists only at the laptop.
            desk.Player.Game.Frames(1);
            Buying(desk, isPaid);
            desk.Enter();
            Assert.Equal(2, Wins(desk, desk.Player.Hero.GetPVPId()));
        }
        // Each edition has a copy of its own, so here an older one lies.
        desk.Press("No", "OK");
        Fetch(laptop, desk, paid);
        // The paid number was typed into the free edition, yet the hero goes by his free id and
        // brings all three wins: two from before and the one won at the laptop.
        Assert.Equal((free + "0", 3), (desk.Player.Hero.GetPVPId(), Wins(desk, free + "0")));

        static void Buying(Computer here, bool isPaid) => here.Player.Game.Application.Host.IsPaid = here.Player.Hub.isBuyVersion = isPaid;

        static (string Number, string Secret) Numbers() => (Hub.dataCreatePlayer!.GetSocialId(), CopySecret.Own);

        void Fetch(Computer from, Computer to, string number)
        {
            // Carries the files by hand, as these computers share no folder. Overwriting is needed
            // because the receiver may already hold a copy under the same name.
            foreach (var file in Directory.GetFiles(Path.Combine(from.Folder, "copies")))
                File.Copy(file, Path.Combine(Directory.CreateDirectory(Path.Combine(to.Folder, "copies")).FullName, Path.GetFileName(file)), overwrite: true);
            to.Player.Game.Frames(1);
            PopupManager.Instance.GetPoup<FetchCopyCard>(PopupType.FetchCopy)!.Open();
            to.Type(number);
            to.Type(secret);
            to.Press("Yes");
            to.Player.Game.Run(4);
            to.GoOn();
        }
    }

    /// <summary>In 1.1.0 he had a rank at each of them, or at one only, and no copy knew any.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_highest_rank_of_an_earlier_version_stays(bool hasFoughtThere)
    {
        var (desk, laptop) = Commute();
        var id = laptop.Player.Hero.GetPVPId();
        // With this the laptop's server knows the hero with no wins, without it not at all. In
        // both cases the desk's three wins are the higher rank and have to stay.
        if (hasFoughtThere) Meet(id);
        SaveCloudManager.Instance.Leave();
        desk.Enter();
        var gone = id + "1";
        Meet(id, gone);
        Win(id, "1", "2", "3");
        desk.Player.Hero.battleWin = 1;
        ServerManager.Instance.SendEndBattle(EndBattleData.Of(desk.Player.Hero), null, isNoti: false);
        const string Book = "server/LadderBook";
        // Makes the desk's ladder records look like those of a version that carried no ranks. The
        // replacement matches the exact text, with no space after the colon, and changes nothing
        // if the records come to be written in another way.
        Preferences.Set(Book, Preferences.Text(Book).Replace("\"isCarried\":true", "\"isCarried\":false"));
        desk.Change();
        // The id without a hero is dropped although it was in the old records, while the hero
        // keeps his wins and his place in the arena.
        Assert.Equal((3, null), (Wins(desk, id), Wins(desk, gone)));
        Assert.True(ArenaPlace(desk, id) >= 0);
    }

    /// <summary>The desk's clock has run ahead.</summary>
    [Fact]
    public void The_prize_of_a_season_is_paid_once_wherever_he_comes_first()
    {
        var (desk, laptop) = Commute();
        Meet(laptop.Player.Hero.GetPVPId());
        Win(laptop.Player.Hero.GetPVPId(), "1");
        SaveCloudManager.Instance.Leave();
        // The visits happen from left to right, and each takes one day more than its number. The
        // desk goes 2 days ahead and is paid; the laptop after 1 day, the desk after 1 more and
        // the laptop after 7 more get nothing for the same season.
        Assert.Equal((true, false, false, false), (IsPaid(desk, after: 1), IsPaid(laptop, after: 0), IsPaid(desk, after: 0), IsPaid(laptop, after: 6)));
    }

    /// <summary>Those at the desk were paid for it, and he doesn't want them: at once, or when he has seen them.</summary>
    [Theory]
    [InlineData("No", "OK")]
    [InlineData("Yes", "Profile", "Heroes from before", "Go back", "Yes")]
    public void Whoever_stays_with_his_heroes_gets_the_prize_of_their_season(params string[] answers)
    {
        var (desk, laptop) = Commute();
        Meet(laptop.Player.Hero.GetPVPId());
        Win(laptop.Player.Hero.GetPVPId(), "1");
        SaveCloudManager.Instance.Leave();
        // The laptop is 9 days on when it turns down the desk's heroes, so its own are still owed
        // the prize although the desk was paid. The same answer 4 days later brings nothing more.
        Assert.Equal((true, true, false), (IsPaid(desk, after: 3), IsPaid(laptop, after: 8, answers), IsPaid(laptop, after: 3, "No", "OK")));
    }

    /// <summary>
    /// Visits the computer and tells whether opening the ladder brought points. With no answers
    /// given, a question about a copy gets a yes; with no question open, the answers are skipped.
    /// </summary>
    static bool IsPaid(Computer here, int after, params string[] answers)
    {
        here.Player.Game.Later(TimeSpan.FromDays(after));
        here.Enter();
        foreach (var answer in Copies.Question.IsOpen ? answers is [] ? ["Yes"] : answers : [])
            if (answer == "Yes") here.Change();
            else here.Press(answer);
        here.Player.SetLevel(20);
        here.Player.Hero.namePVP = "Tester";
        // Counted after the answers, so that points which came with other heroes aren't taken for
        // a prize.
        var before = here.Player.Has(TypeResourcesValue.LadderPoint);
        Menu.controlUiLadder!.Calculator();
        here.Player.Game.RunUntil(() => Menu.controlUiLadder.IsOpened, 5);
        SaveCloudManager.Instance.Leave();
        return here.Player.Has(TypeResourcesValue.LadderPoint) > before;
    }

    /// <summary>The other computer's server still knows the old one.</summary>
    [Fact]
    public void No_new_hero_gets_the_rank_of_a_deleted_one()
    {
        var (desk, laptop) = Commute();
        GoOnWithSecond(laptop.Player);
        SaveCloudManager.Instance.Leave();
        desk.Enter();
        desk.Change();
        desk.Player.Hub.RemovePlayer(1);
        SaveCloudManager.Instance.Leave();
        laptop.Enter();
        laptop.Change();
        laptop.Player.Hub.CreateHero(0, "Third");
        // The second hero had index 1 and was deleted at the desk. The laptop's server still has
        // his rank under that index, so the third must get 2 although 1 looks free.
        Assert.Equal([0, 2], laptop.Player.Device.listPlayerCreated.Select(static hero => hero.indexCreate));
    }

    /// <summary>He makes room, and may come back.</summary>
    [Fact]
    public void No_new_hero_gets_the_rank_of_one_from_before()
    {
        var (desk, laptop) = Commute();
        laptop.Player.Game.Run(70);
        laptop.Player.Put(TypeResourcesValue.Soul, 1);
        SaveCloudManager.Instance.Leave();
        desk.Enter();
        // This second hero takes index 1 at the desk and leaves the save with the change below. As
        // he may come back, the next new hero gets 2.
        GoOnWithSecond(desk.Player);
        desk.Change();
        desk.Player.Hub.CreateHero(0, "Third");
        Assert.Equal([0, 2], desk.Player.Device.listPlayerCreated.Select(static hero => hero.indexCreate));
    }

    /// <summary>He has begun here without a profile, and finds that of his other heroes when he comes back.</summary>
    [Fact]
    public void No_hero_without_a_profile_gets_the_rank_of_another()
    {
        var (_, laptop) = Commute();
        var id = laptop.Player.Hero.GetPVPId();
        var seal = new CopySeal(SocialManager.Instance.Player!.Id, CopySecret.Own);
        Meet(id);
        Win(id, "1");
        SaveCloudManager.Instance.Leave();
        var guest = Buy("guest", heroes: 1);
        guest.Enter();
        // The guest gets his hero before he knows the shared folder. That hero has no profile yet,
        // and the fetch then brings the profile of the others.
        Preferences.Set(TravelFolder.Key, Path.Combine(folder, "stick"));
        guest.Enter();
        SaveCloudManager.Instance.Fetch(seal);
        guest.Player.Game.Run(2);
        guest.Change();
        guest.Press("Profile", "Heroes from before", "Go back");
        guest.Change();
        // Back in the save, he now has the same id as the hero who won at the laptop, for both are
        // the first of this profile. The server must therefore know no wins for him.
        Assert.Equal((id, null), (guest.Player.Hero.GetPVPId(), Wins(guest, id)));
    }

    /// <summary>He was on the board here before he grew there.</summary>
    [Fact]
    public void Others_meet_him_as_he_has_become()
    {
        var (desk, laptop) = Commute();
        laptop.Player.Hero.namePVP = "Tester";
        laptop.Player.SetLevel(20);
        laptop.Enter();
        SaveCloudManager.Instance.Leave();
        desk.Enter();
        desk.Change();
        desk.Player.SetLevel(60);
        desk.Player.Game.Run(40);
        SaveCloudManager.Instance.Leave();
        laptop.Enter();
        laptop.Change();
        var (id, level) = (laptop.Player.Hero.GetPVPId(), 0);
        // The board counts levels from 0, hence the 1 added. The answer comes through a callback,
        // so the game runs on before the level is compared.
        Ladder.GetLeaderBoardLadder((_, boards) => level = boards!.bpl.dt.First(line => line.id == id).lv + 1);
        laptop.Player.Game.Run(1);
        Assert.Equal(60, level);
    }

    static ServerModuleLadder Ladder => ServerManager.Instance.ModuleLadder;

    /// <summary>
    /// Null means that no board came or that no answer came in time. A hero with a place has 0 or
    /// more.
    /// </summary>
    static int? ArenaPlace(Computer here, string hero)
    {
        int? place = null;
        ServerManager.Instance.GetLeaderBoard(hero, board => place = board?.rk);
        here.Player.Game.Run(1);
        return place;
    }

    /// <summary>
    /// Asks anew by forgetting the group that was loaded before. Null means that the server
    /// answered without a group; 0 means a group without wins, and is also what remains if no
    /// answer comes.
    /// </summary>
    static int? Wins(Computer here, string hero)
    {
        int? wins = 0;
        ServerModuleLadder.ForgetGroup();
        Ladder.GetGroupData(hero, 0, (_, group) => wins = group?.pdt.wi);
        here.Player.Game.Run(1);
        return wins;
    }

    /// <summary>The server there knows him, too.</summary>
    static void GoOnWithSecond(Player player)
    {
        // The new hero is chosen at position 1, so the player must have exactly one hero before
        // this.
        player.Hub.CreateHero(0, "Second");
        player.Hub.SelectPlayerStartGame(1);
        player.Hero.namePVP = "Second";
        player.Hub.controlUpdatePlayerData.UpdatePlayerData();
        player.Game.Run(1);
    }

    /// <summary>
    /// Makes the ids known to the server of the computer in use, without any wins.
    /// </summary>
    static void Meet(params string[] heroes)
    {
        foreach (var id in heroes) Ladder.UpdateDataPlayer(Records.Write(new DataPlayerInGamePlay { id = id, n = "Tester" }), static _ => { });
    }

    /// <summary>
    /// Each beaten id counts as one win, so three names give three. The ids needn't belong to
    /// anyone the server has met.
    /// </summary>
    static void Win(string id, params string[] beaten)
    {
        foreach (var one in beaten) Ladder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = id, did = one }), static _ => { });
    }

    /// <summary>One stick, and one profile on both.</summary>
    (Computer Desk, Computer Laptop) Commute()
    {
        var stick = Directory.CreateDirectory(Path.Combine(folder, "stick")).FullName;
        var (desk, laptop) = (Buy("desk", heroes: 1), Buy("laptop"));
        desk.Enter();
        // The folder is set between two visits, so that the second one starts with it and the copy
        // goes there.
        Preferences.Set(TravelFolder.Key, stick);
        desk.Enter();
        desk.Press("Profile", "That's me");
        desk.Player.Put(TypeResourcesValue.Soul, 0);
        desk.Player.Game.Run(4);
        // Number and secret are read while the desk is still in use; after that the same statics
        // speak for the laptop.
        var seal = new CopySeal(SocialManager.Instance.Player!.Id, CopySecret.Own);
        laptop.Player.Game.Frames(1);
        // The desk has been entered twice, a day each time. Two days here bring the laptop to the
        // same date.
        laptop.Player.Game.Later(TimeSpan.FromDays(2));
        Preferences.Set(TravelFolder.Key, stick);
        laptop.Restart();
        SaveCloudManager.Instance.Fetch(seal);
        laptop.Player.Game.Run(2);
        laptop.Change();
        return (desk, laptop);
    }

    /// <summary>
    /// The compiler fills in the path of this source file when the argument is left out, so call it
    /// without one. The folder is looked up beside the sources, which must still lie where they
    /// were compiled.
    /// </summary>
    static string Saves([CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, "../Saves");

    /// <summary>
    /// Each folder of saves is a case of its own, so a new version is tested as soon as its folder
    /// exists.
    /// </summary>
    public static TheoryData<string> Versions => [.. Directory.GetDirectories(Saves()).Select(static folder => Path.GetFileName(folder))];

    /// <summary>On either computer, and after he has gone back to heroes from before.</summary>
    [Theory]
    [MemberData(nameof(Versions))]
    public void A_save_of_any_version_belongs_to_whoever_opens_it(string version)
    {
        var (desk, laptop) = Commute();
        var id = SocialManager.Instance.Player!.Id;
        foreach (var here in (Computer[])[laptop, desk, laptop])
        {
            here.Player.Game.Frames(1);
            // The save grows old before each visit, so every start has to read it in the old shape
            // and work out anew whose it is.
            GrowOld(version);
            here.Enter();
            Belongs();
            // Without a window he simply plays on, and otherwise he takes the copy. The save must
            // belong to him either way.
            if (here.Says == "") here.Player.Put(TypeResourcesValue.Soul, 7);
            else here.Change();
            Belongs();
            here.Player.Game.Run(70);
            SaveCloudManager.Instance.Leave();
        }
        laptop.Press("Profile", "Heroes from before", "Go back");
        laptop.Change();
        Belongs();

        void Belongs()
        {
            // The owner is noted in several places and they must agree. GrowOld deletes the one in
            // the preferences, so Enter has to have put it back.
            Assert.Equal((true, id, id), (Hub.IsCorrectAccount(), Preferences.Text(UtilityGame.KeyIdUser), Hub.dataCreatePlayer!.idGoogle));
            Assert.NotEqual("heroes_of_another", SaveCloudManager.WhyApart);
        }
    }

    /// <summary>Leaves in the save what this version could have written.</summary>
    static void GrowOld(string version)
    {
        Preferences.Delete(UtilityGame.KeyIdUser);
        var old = Preferences.Keys("").Where(static key => Preferences.Text(key) != "").ToDictionary(static key => key, static key => Preferences.Text(key));
        Preferences.ReplaceAll(() =>
        {
            foreach (var (key, text) in old)
            {
                // Finds the record a key belongs to: "dataXObscured" gives "DataX",
                // "server/LadderBook" gives "LadderBook", and other keys give an empty name. A key
                // that starts with "data" must contain "Obscured", or the range throws.
                var record = key.StartsWith("data") ? $"D{key[1..key.IndexOf("Obscured")]}" : key.Contains('/') ? key.Split('/')[^1] : "";
                var file = Path.Combine(Saves(), version, record + ".json");
                // Keys without a record go back as they are. A record for which this version has
                // no file isn't written back, as if that version had never known it.
                if (record == "") Preferences.Set(key, text);
                else if (File.Exists(file)) Preferences.Set(key, Known(JsonNode.Parse(text), JsonNode.Parse(File.ReadAllText(file)))!.ToJsonString());
            }
        }, key => !old.ContainsKey(key));

        // Keeps today's values but only the fields the old version had: {"a":1,"b":2} against
        // {"a":9} gives {"a":1}. In a list the first old item is the pattern for all; an empty old
        // list shows no pattern, so today's items stay whole. Values are cloned because a JSON
        // node can have only one parent.
        static JsonNode? Known(JsonNode? now, JsonNode? then) => (now, then) switch
        {
            (JsonObject fields, JsonObject kept) => new JsonObject(fields.Where(field => kept.ContainsKey(field.Key))
                .Select(field => KeyValuePair.Create(field.Key, Known(field.Value, kept[field.Key])))),
            (JsonArray items, JsonArray { Count: > 0 } kept) => new JsonArray([.. items.Select(item => Known(item, kept[0]))]),
            _ => now?.DeepClone(),
        };
    }

    /// <summary>Enter says no. Whoever says yes all the same can go back, also on another day.</summary>
    [Fact]
    public void Heroes_who_make_room_come_back()
    {
        var (desk, laptop) = Commute();
        laptop.Player.Put(TypeResourcesValue.Soul, 50);
        laptop.Player.Game.Run(4);
        desk.Enter();
        // This is the confirm key and not a press on a caption, and here it must decline. The
        // notice that follows shows that copies now rest.
        Controls.Tap(Controls.Confirm);
        desk.Player.Game.Run(2);
        Assert.Equal(Localize.Text("copies_rest"), desk.Says);
        desk.Press("OK");
        desk.Player.Put(TypeResourcesValue.Soul, 7);
        desk.Press("Profile", "Fetch my copy");
        desk.Change();
        Assert.Equal(50, desk.Player.Has(TypeResourcesValue.Soul));
        desk.Enter();
        desk.Press("Profile", "Heroes from before", "Go back");
        desk.Change();
        Assert.Equal(7, desk.Player.Has(TypeResourcesValue.Soul));
        // He has decided: these are copied from now on, and those who left are the ones from before.
        desk.Player.Game.Run(4);
        laptop.Enter();
        laptop.Change();
        Assert.Equal(7, laptop.Player.Has(TypeResourcesValue.Soul));
    }

    /// <summary>The stick was at home that evening. All that comes later has its heirs, and he goes on changing computers.</summary>
    [Fact]
    public void An_evening_that_exists_nowhere_else_stays()
    {
        var (desk, laptop) = Commute();
        var (stick, pocket) = (Path.Combine(folder, "stick"), Path.Combine(folder, "pocket"));
        // With the stick gone the laptop's 777 gets into no copy. The desk then plays on from
        // older heroes, so the two lines part.
        Directory.Move(stick, pocket);
        Play(laptop, 777);
        Directory.Move(pocket, stick);
        Play(desk, 1);
        // Six rounds with a change of heroes at each stop give far more saves than are kept.
        for (var day = 2; day < 14; day += 2)
        {
            Play(laptop, day);
            Play(desk, day + 1);
        }
        laptop.Enter();
        var before = HeroesBefore.Now.saves.ConvertAll(save => save.Read()!.Device.Inventory.resources.Find(held => held.idItem == (int)TypeResourcesValue.Soul)!.value);
        Assert.Contains(777, before);
        // Only five earlier saves remain, and the one with 777 must be among them, since no later
        // heroes came from it.
        Assert.Equal(5, before.Count);

        void Play(Computer computer, int gems)
        {
            computer.Enter();
            if (Copies.Question.IsOpen) computer.Change();
            computer.Player.Game.Run(70);
            computer.Player.Put(TypeResourcesValue.Soul, gems);
            computer.Player.Game.Frames(1);
            SaveCloudManager.Instance.Leave();
            (computer == desk ? laptop : desk).Player.Game.Later(TimeSpan.FromDays(1));
        }
    }

    /// <summary>Once, and then a dot on his profile remembers it until a copy gets through.</summary>
    [Theory]
    [InlineData("gone")]
    [InlineData("full")]
    [InlineData("declined")]
    public void Whoever_plays_apart_hears_it_once(string trouble)
    {
        var (desk, _) = Commute();
        var (stick, heard) = (Path.Combine(folder, "stick"), "");
        // Taken while the stick is still in place. A folder of this name later stands where the
        // next copy would be written, which makes writing fail as on a full stick.
        var next = Directory.GetFiles(stick, "*.copy").Single() + ".next";
        desk.Enter();
        if (trouble != "declined") desk.Change();
        if (trouble == "gone") Directory.Move(stick, stick + ".pocket");
        if (trouble == "full") Directory.CreateDirectory(next);
        for (var evening = 0; evening < 3; evening++)
        {
            if (evening > 0) desk.Enter();
            if (Copies.Question.IsOpen) desk.Press("No");
            desk.Player.Put(TypeResourcesValue.Soul, evening + 1);
            desk.Player.Game.Run(5);
            // Collects what is said on all three evenings, so the comparison below fails if the
            // notice comes a second time.
            heard += desk.Says;
            if (desk.Says != "") desk.Press("OK");
            Assert.True(Dot.On);
        }
        Assert.Equal(trouble == "declined" ? Localize.Text("copies_rest") : Localize.Text("copies_stay_here", stick), heard);
        if (trouble == "gone") Directory.Move(stick + ".pocket", stick);
        if (trouble == "full") Directory.Delete(next);
        if (trouble == "declined")
        {
            desk.Press("Profile", "Fetch my copy");
            desk.Change();
        }
        // The trouble is over, and the dot must go out by itself once a copy has got through in
        // this time.
        desk.Player.Game.Run(35);
        Assert.False(Dot.On);
    }

    /// <summary>
    /// Looked up at each use, because every restart brings a new menu.
    /// </summary>
    static SceneObject Dot => SceneMainMenu.Instance.controlsUI.controlPanelLeft.buttonSaveGame!.notification;

    /// <summary>He has played at the laptop meanwhile. A window that he has open isn't disturbed.</summary>
    [Fact]
    public void Who_comes_back_to_an_open_game_is_asked()
    {
        var (desk, laptop) = Commute();
        desk.Enter();
        desk.Change();
        desk.Player.Game.Run(600);
        laptop.Enter();
        laptop.Change();
        laptop.Player.Game.Run(70);
        laptop.Player.Put(TypeResourcesValue.Soul, 5);
        laptop.Player.Game.Run(4);
        // The profile window stays open while the newer copy is there to be found. The question
        // has to wait until Back closes it.
        desk.Press("Profile");
        desk.Player.Game.Run(20);
        Assert.Equal("", desk.Says);
        Controls.Tap(Controls.Back);
        desk.Player.Game.Run(20);
        Assert.EndsWith("newer", desk.Says);
    }

    /// <summary>Half a minute at the laptop: who has bought something has played, and gifts show in the purse.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_short_visit_can_be_told_from_the_evening_before(bool buys)
    {
        var (desk, laptop) = Commute();
        // Gives the desk the day that the laptop gets from Enter, so that the dates alone don't
        // set the two apart.
        desk.Player.Game.Later(TimeSpan.FromDays(1));
        laptop.Enter();
        laptop.Player.Put(TypeResourcesValue.Gold, 4321);
        if (buys) Ledger.SubResource(new(TypeResourcesValue.Gold, 21), "", "");
        SaveCloudManager.Instance.Leave();
        desk.Enter();
        Assert.EndsWith("newer", desk.Says);
        var (here, there) = (Copies.Question.here, Copies.Question.there);
        // 4321 less the 21 spent is 4300. Only digits are compared, because the purse may group
        // them with separators.
        Assert.Contains(buys ? "4300" : "4321", string.Concat(there.purse.Text.Where(char.IsAsciiDigit)));
        Assert.Equal(buys, here.played.Text != there.played.Text);
        Assert.NotEqual(here.saved!.Text, there.saved!.Text);
    }

    /// <summary>The machine still knows both numbers, and has the copy that it made by itself.</summary>
    [Fact]
    public void Who_loses_his_save_gets_his_heroes_back()
    {
        var desk = Buy("desk", heroes: 2);
        desk.Enter();
        desk.Press("Profile", "That's me");
        Preferences.DeleteAll();
        desk.Restart();
        desk.Player.Game.Load(nameof(NameScene.SelectCharacter));
        // Neither number is typed here, so both must have outlived the deleted preferences.
        desk.Press("My heroes are elsewhere", "Fetch my copy");
        desk.Press("Yes");
        desk.Player.Game.Run(4);
        desk.GoOn();
        Assert.Equal("Hero 0 Hero 1", string.Join(' ', desk.Player.Device.listPlayerCreated.Select(hero => hero.Name)));
    }

    /// <summary>Each has its heroes, its numbers and its copy. Who goes finds all of it when he comes again.</summary>
    [Fact]
    public void Two_profiles_take_turns_on_one_computer()
    {
        var (laptop, desk) = (Buy("laptop", heroes: 1), Buy("desk", heroes: 2));
        var guest = Begin(laptop);
        var host = Begin(desk);
        foreach (var file in Directory.GetFiles(Path.Combine(laptop.Folder, "copies")))
            File.Copy(file, Path.Combine(desk.Folder, "copies", Path.GetFileName(file)));
        Dictionary<(string, string), int> left = [];
        foreach (var (numbers, heroes) in (((string, string), int)[])[(guest, 1), (host, 2), (guest, 1)])
        {
            // His last deed before he goes.
            desk.Player.Put(TypeResourcesValue.Soul, left[(SocialManager.Instance.Player!.Id, CopySecret.Own)] = 100 + left.Count);
            desk.Press("Another profile");
            desk.Type(numbers.Item1);
            desk.Type(numbers.Item2);
            desk.Press("Yes");
            desk.Player.Game.Run(4);
            desk.GoOn();
            if (left.TryGetValue(numbers, out var gems)) Assert.Equal(gems, desk.Player.Has(TypeResourcesValue.Soul));
            Assert.Equal((heroes, numbers), (desk.Player.Device.listPlayerCreated.Count, (SocialManager.Instance.Player!.Id, CopySecret.Own)));
            // Opens the window that holds "Another profile" for the next round. For the first
            // round it is still open from Begin.
            desk.Press("Profile");
        }

        static (string, string) Begin(Computer computer)
        {
            computer.Enter();
            computer.Press("Profile", "That's me");
            return (SocialManager.Instance.Player!.Id, CopySecret.Own);
        }
    }
}
