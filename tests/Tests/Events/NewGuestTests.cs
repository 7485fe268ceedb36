/// <summary>A guest whom the game doesn't know: his rules, his table and his page are all that there is of him.</summary>
public sealed class NewGuestTests : IDisposable
{
    /// <summary>The number by which servers call him.</summary>
    const LimitedEventType Kind = (LimitedEventType)200;

    /// <summary>Counts who falls on the road, and pays for it.</summary>
    sealed class TollKeeper : EventSteps
    {
        /// <summary>
        /// Built anew at each read, with a new TollKeeper. That does no harm, as the keeper has no
        /// state of its own: what he counts lies in the account's TollSave. Deeds other than killed
        /// monsters add 0.
        /// </summary>
        [LiveEvent]
        public static LiveEvent Row => LiveEvent.Of<TollSave>(Kind).Gives(new TollKeeper()) with
        {
            Title = "event_stage_title",
            Window = TypeWindowInMainMenu.LimitedShop,
            Deed = static deed => Save.fallen += deed.Type == QuestType.KillMonster ? deed.Value : 0,
        };

        /// <summary>
        /// Looked up at each use, so the same expression gives the record of whichever account is
        /// loaded, also after a restart or on the second computer.
        /// </summary>
        public static TollSave Save => Account.Of<TollSave>();
        static List<Toll> Tolls => Assets.Get<TollTable>("Data/LimitedEventData")!.tolls;

        protected override List<int> Taken => Save.taken;
        protected override IEnumerable<IEnumerable<EventRow>> Content => [Tolls];

        /// <summary>
        /// Steps are made from the table and the save at each read. After three kills the first has
        /// 3 of 3 done and the second 3 of 500.
        /// </summary>
        public override IEnumerable<EventStep> Now => Tolls.Select(row => new EventStep(row.id, $"{row.fallen}", row.rewardItems)
        {
            Task = Localize.Text("hunt"),
            Done = Save.fallen,
            Needed = row.fallen,
            IsTaken = IsTaken(row),
        });
    }

    /// <summary>
    /// What has to outlive the program: the count and the ids of the steps already paid.
    /// </summary>
    sealed class TollSave : EventRecord
    {
        public int fallen;
        public List<int> taken = [];
    }

    /// <summary>
    /// Adds just the column of its own; the id goes to the base class, which also provides the
    /// reward items.
    /// </summary>
    sealed class Toll(TableRow row) : EventRow(row, row.Int("id"))
    {
        public readonly int fallen = row.Int("fallen");
    }

    /// <summary>Guests of the game have such a field in <see cref="LimitedEventData"/>, and a file beside their page.</summary>
    sealed class TollTable : ITable
    {
        [EventTable("Tolls")]
        public List<Toll> tolls = [];

        void ITable.Load(TableTexts texts) => EventTables.Load(this, texts);
    }

    sealed class Files : IAssetSource
    {
        /// <summary>
        /// Three kills reach the first row and stay far from the second, so exactly one key is
        /// paid. The two rows give different keys, and the test counts only the first kind.
        /// </summary>
        const string Tolls = """
            id,fallen,reward_0
            0,3,KeyItem:1:1
            1,500,KeyItem:2:1
            """;

        public IEnumerable<string> Paths => [];

        public object? Load(string path, Type type)
        {
            // Null for any other type leaves the request to the other sources.
            if (type != typeof(TollTable)) return null;
            ITable table = new TollTable();
            // Every name gets the same text, as there is only one table to read.
            table.Load(new(static name => new(name, Tolls), path));
            return table;
        }
    }

    [Template("UI/LimitedEvent/200")]
    static SceneObject Page() => GuestPage.Steps(
        new(new("tuskling", 1.6f, "emblem_boot", 0x5f9a4a, 0x6b4fa8, "monster_0", "event_stage_says"), "emblem_boot"), 2);

    /// <summary>The server lets him come on the first or the second Monday of a test.</summary>
    sealed class Week(int day) : IEventSchedule
    {
        /// <summary>
        /// With day 5 the visit runs from 20260105 to 20260112, with day 12 from there to 20260119:
        /// the second begins where the first ends.
        /// </summary>
        public void Ask(Action<int, List<EventData>> told) =>
            told(Answer.Good, [new() { eid = (int)Kind, dt = [new() { ts = $"202601{day:00}000000", te = $"202601{day + 7:00}000000" }] }]);
    }

    readonly Player player = NewPlayer();

    static Player NewPlayer() => new(more: [Templates.Of(typeof(NewGuestTests).Assembly), new Files()]);

    public void Dispose() => player.Dispose();

    static void Enter(Player player, int monday = 5)
    {
        // Guest and schedule have to be in place before the player enters, and again after each
        // restart, which is why the tests come in through here.
        LimitedEvents.Now.All = [.. LimitedEvents.Now.All, TollKeeper.Row];
        ServerManager.Instance.ModuleEvent.playable = null;
        ServerManager.Instance.ModuleEvent.schedule = new Week(monday);
        player.Enter();
    }

    static int Keys(Player player) => player.Ledger.GetItems(TypeResources.KeyItem).Where(static key => key.idItem == 1).Sum(static key => key.count);

    /// <summary>He stands at the fair, pays once for those who fell, and knows it after a crash and on another computer.</summary>
    [Fact]
    public void Rules_a_table_and_a_page_make_a_guest()
    {
        Enter(player);
        var keys = Keys(player);
        // Exactly what the first row asks for.
        QuestManager.AddValueToQuest(QuestType.KillMonster, 3, 0);
        player.Game.PressInSatchel("Fair");
        player.Game.Run(1);
        player.TakeAll();
        Assert.Equal((keys + 1, 3), (Keys(player), TollKeeper.Save.fallen));

        // Nothing is saved on the way out, so reward, count and taken id must have been written
        // before.
        player.ReturnKilled();
        Enter(player);
        // Single also gives back the one id in the list, 0, which is that of the first row.
        Assert.Equal((keys + 1, 3, 0), (Keys(player), TollKeeper.Save.fallen, Assert.Single(TollKeeper.Save.taken)));

        player.SignIn();
        // The copy is packed before the second player exists, so it can hold only what the first
        // one did.
        var packed = Copies.Packed();
        using var elsewhere = NewPlayer();
        elsewhere.SignIn();
        Copies.Bring(packed);
        elsewhere.Game.Run(4);
        elsewhere.Hub.SelectPlayerStartGame(0);
        Enter(elsewhere);
        Assert.Equal((keys + 1, 3, 0), (Keys(elsewhere), TollKeeper.Save.fallen, Assert.Single(TollKeeper.Save.taken)));
    }

    /// <summary>
    /// A day later it is the same visit and the count of 3 stays. Another week on, the schedule
    /// names the second Monday, and the new visit starts from 0.
    /// </summary>
    [Fact]
    public void The_next_time_he_begins_anew()
    {
        Enter(player);
        QuestManager.AddValueToQuest(QuestType.KillMonster, 3, 0);
        player.Game.Later(TimeSpan.FromDays(1));
        Enter(player);
        Assert.Equal(3, TollKeeper.Save.fallen);
        player.Game.Later(TimeSpan.FromDays(7));
        Enter(player, monday: 12);
        Assert.Equal(0, TollKeeper.Save.fallen);
    }
}
