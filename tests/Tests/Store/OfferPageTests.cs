/*
 * Fills the table of limited offers with three small packs and checks how their window is turned,
 * steered by keys, dragged, tried and bought from. The constructor wins stages, lets days pass,
 * opens a shop and leaves the window open on its first page, so each test begins there. Open
 * returns the window and is called again where a test needs a second opening. The last test leaves
 * the packs aside and opens a package window by a command.
 */
using Window = Game.TypeWindowInMainMenu;

/// <summary>Pages of offers, as other tables may fill them.</summary>
public sealed class OfferPageTests : IDisposable
{
    /// <summary>
    /// Stands in for the one table at its path and answers null for other types.
    /// </summary>
    sealed class Offers : IAssetSource
    {
        /// <summary>
        /// Tests count on this layout: page 0 has five offers, page 1 one offer of two things, page
        /// 2 one offer of a single thing.
        /// </summary>
        readonly DataLimitedOffer table = new()
        {
            listLimitedOfferData =
            [
                Pack(0, "KeyItem:0:20", "Skin:0:5~PetSupport:8:1", "KeyItem:1:8", "KeyItem:2:5", "Hero:3:1"),
                Pack(1, "Hero:4:1~PetSupport:8:1"),
                Pack(2, "PetSupport:3:1"),
            ],
        };

        public IEnumerable<string> Paths => ["Data/LimitedOfferData"];
        public object? Load(string path, Type type) => type == typeof(DataLimitedOffer) ? table : null;

        /// <summary>
        /// Each string becomes one row, and its id is ten times the pack's plus its place: the last
        /// offer of pack 0 is limited_4, the one of pack 1 is limited_10.
        /// </summary>
        static LimitedOfferPackData Pack(int id, params string[] goods) => new([.. goods.Select((things, place) =>
        {
            var row = new TableRow("offers", place)
            {
                ["idPack"] = $"{id}", ["duration"] = "172800", ["timeRepeat"] = "0", ["stageRequired"] = "0", ["timeRequired"] = "0",
                ["levelRequired"] = "0", ["maxBuy"] = "0", ["id"] = $"{id * 10 + place}", ["price"] = "1", ["originPrice"] = "2",
                ["idStoreAndroid"] = $"limited_{id * 10 + place}",
            };
            // "Hero:4:1~PetSupport:8:1" fills reward_0 and reward_1 of the same row, so both are
            // sold together.
            foreach (var (column, thing) in things.Split('~').Index()) row[$"reward_{column}"] = thing;
            return row;
        })]);
    }

    readonly string receipts = Path.GetTempFileName();
    readonly Player player = new(more: new Offers());
    readonly StandIns.PracticeStore store;
    readonly ControlUILimitedOffer window;

    public OfferPageTests()
    {
        player.EnterMenu();
        LanguageManager.Instance.InitLanguage();
        player.Win(30);
        player.Game.Later(TimeSpan.FromDays(15));
        store = Till.Open(receipts);
        // The menu is entered anew because stages, days and the shop have changed since the first
        // time.
        player.EnterMenu();
        player.Game.Run(1);
        window = Open();
    }

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    ControlUILimitedOffer Open()
    {
        Navigator.OpenPopupAndCloseParent(Window.LimitedOffer);
        player.Game.Run(1);
        return Scenes.Find<ControlUILimitedOffer>()!;
    }

    [Fact]
    public void Keys_lead_to_the_last_of_five_offers()
    {
        Focus.GoTo(window.several[0].price.money);
        // Four steps to the right lead from several[0] to several[4].
        player.Game.Keys("> > > >");
        player.Game.Run(0.5);
        Assert.Equal(window.several[4].price.money.Get<TapArea>(), Focus.Leading!.Target);
    }

    /// <summary>The window opens on the next new page. The keys were on the first one, and turned back to it.</summary>
    [Fact]
    public void Keys_begin_on_the_page_that_is_shown()
    {
        // The constructor's opening showed page 0, so this second one shows page 1, and the key
        // must not turn it back.
        Navigator.CloseToNonePopup();
        player.Game.Run(1);
        Open();
        player.Game.Keys("v");
        player.Game.Run(1);
        Assert.Equal(1, window.centerOnChild.Centre!.Index);
    }

    /// <summary>A single one beside the price, others each on its own picture.</summary>
    [Theory]
    [InlineData(0, "Skin_0_5 PetSupport_8_1 Hero_3_1")]
    [InlineData(1, "Hero_4_1 PetSupport_8_1")]
    [InlineData(2, "beside the price")]
    public void Whoever_is_on_offer_can_be_tried(int page, string tried)
    {
        for (var turn = 0; turn < page; turn++) window.Next();
        player.Game.Run(1);
        var single = window.large.tryButton!.Shown ? "beside the price" : "";
        // Only things with a visible try button count. On page 0 the three key items have none,
        // which leaves costume, pet and hero.
        var each = window.tabs[page].Object.AllBelow<LimitedElementWithTry>().Where(static part => part.buttonTry.Shown).ToArray();
        // Both parts are joined, so page 2 passes only if nothing but the button beside the price
        // is there.
        Assert.Equal(tried, single + string.Join(' ', each.Select(static part => part.itemView.ItemData)));
        if (single != "") window.large.Try();
        else each[0].OnClickTry();
        // The trial has really begun once the hero can be steered; leaving earlier would not test
        // the way back.
        player.Game.RunUntil(() => ManagerModeBase.Instance is { mController.isControl: true }, 10);
        player.EnterMenu();
        player.Game.Run(3);
        Assert.Equal(page, Scenes.Find<ControlUILimitedOffer>()!.centerOnChild.Centre!.Index);
    }

    /// <summary>To the left and back; a short way turns no page.</summary>
    [Fact]
    public void A_page_follows_the_finger()
    {
        // Page 1 is the middle one and has a neighbour on either side.
        window.Next();
        player.Game.Run(1);
        Assert.Equal((2, 1, 1), (Drag(-40), Drag(40), Drag(3)));

        int Drag(float step)
        {
            // Nine points make eight steps: -40 draws the finger from 206 to -114 and brings page
            // 2, 40 brings page 1 back, and 3 moves it by 24 in all, too little to turn.
            player.Game.Drag([.. Enumerable.Range(0, 9).Select(at => (206 + at * step, 80f))]);
            player.Game.Run(1);
            // The page is read from the one dot that has the picture of the chosen page.
            return Array.FindIndex(window.dotSprites, static dot => dot.Sprite == "package_tap_1");
        }
    }

    /// <summary>It lay over the seller. Enter brings its page back.</summary>
    [Fact]
    public void The_frame_of_the_keys_stays_inside_the_window()
    {
        var frame = Focus.Leading!.Frame!;
        Assert.True(frame.Shown);
        window.Next();
        player.Game.Run(1);
        Assert.False(frame.Shown);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.True(frame.Shown);
    }

    /// <summary>The keys were at the hero of the page before.</summary>
    [Fact]
    public void Enter_buys_nothing_that_a_finger_has_moved_out_of_view()
    {
        window.Next();
        player.Game.Run(1);
        Focus.GoTo(window.large.price.money);
        // The finger goes 320 to the left and page 2 comes, while the keys stay at the price on
        // page 1.
        player.Game.Drag([.. Enumerable.Range(0, 9).Select(static at => (206 - at * 40f, 80f))]);
        player.Game.Run(1);
        // The first Enter only turns back to page 1. The second one, with the price in view again,
        // asks whether to buy.
        player.Game.Keys("!");
        Assert.False(PopupManager.Instance.IsNotificationOpening());
        player.Game.Run(1);
        Assert.Equal(1, window.centerOnChild.Centre!.Index);
        player.Game.Keys("!");
        Assert.StartsWith("Sibyl for", PopupManager.Instance.controlNotification.txtDes.Text);
    }

    /// <summary>Only developers open it. Of the costumes it shows those of the hero who is played.</summary>
    [Fact]
    public void A_package_has_a_window_of_its_own()
    {
        Commands.Run("ShowPackage 4 0:1:7~2:1~5");
        player.Game.Run(0.5);
        var package = Menu.controlPackageInfo!;
        Assert.Equal(("Key Ring", "You will receive", true), (package.txtName.Text, package.txtLabel.Text, package.txtPrice.Shown));
        // Nothing of "2:1" is among the icons, as that costume belongs to another hero, while the
        // 5 without a hero comes out as Skin_0_5.
        Assert.Equal(["Skin_0_1", "Skin_0_7", "Skin_0_5"], package.listSprites.Icons.Select(static icon => $"{icon.ItemData}"));
        // The sale comes straight from the store, and the open window must change from promise to
        // receipt by itself.
        store.Sell("package_4");
        Assert.Equal(("You have received", true), (package.txtLabel.Text, package.buttonOk.Object.On));
    }
}
