/*
 * Builds the window of gifts: a grid with one example letter, and lines of text below it.
 * AdsRewardMain makes the window's component first, because Gift binds the letter's button to it.
 * The helpers hand back the parts they make through out parameters, which fill the fields of the
 * window and the letter while the tree is being built.
 */
using static Content.Kit;

namespace Content;

/// <summary>The day's gifts for videos: eight letters beside the hero.</summary>
static class DailyGifts
{
    /// <summary>
    /// The size of a letter. The grid's cells add Near to it, while the shade and the button are
    /// measured from it, so they follow a change.
    /// </summary>
    const float Width = 188, Height = 204;
    /// <summary>
    /// Eight letters make two lines.
    /// </summary>
    const int PerLine = 4;

    static readonly TextStyle Ink = new(18, Colour.Of(0x5a2a12));

    /// <summary>
    /// The line for what a gift brings and the notice about missing videos share the place (0,
    /// -214), so they would overlap if both showed text.
    /// </summary>
    [Template("UI/AdsRewardMain")]
    static SceneObject AdsRewardMain()
    {
        var window = new ControlUIAdsReward();
        window.itemsGrid = new Grid { CellWidth = Width + Near, CellHeight = Height + Near, PerLine = PerLine, Pivot = new(0.5f) };
        // Gift sets window.example here, and the grid attached is the very one that the window
        // holds.
        var gifts = new SceneObject("Gifts", Gift(window, out window.example)).With(window.itemsGrid);
        return SideWindow(window, "videos",
            gifts.At(0, 14),
            Text(out window.brings, "", TextStyle.Body.Sized(20), width: 780, height: 28).At(0, -214),
            window.noticeNotHaveAds = Text("notification_dont_have_ads", TextStyle.Body.Sized(20), width: 780, height: 28).At(0, -214),
            Beside(Near, Image("repeat", 26), Text(out window.totalAutoTime, "", TextStyle.Small.Sized(20), height: 28)).At(0, -241));
    }

    /// <summary>A letter: who sends it, what is in it, and the way to open it where its address stands.</summary>
    static SceneObject Gift(ControlUIAdsReward window, out RewardAdsMainView gift)
    {
        // Both names mean one object: what is set on gift below belongs to the component attached
        // as face at the end.
        var face = gift = new RewardAdsMainView { reward = new() { widthMax = 74, heightMax = 74 }, writers = Postcards.Writers };
        var item = gift.reward;
        gift.special = Image("envelope_best");
        // Postmark, shade and tick hang under one object, so a single switch covers them.
        gift.fade = new SceneObject("Taken", Image("postmark", 116).At(12, 42), Shade(), Image("tick", 62).At(0, -60));
        var take = Beside(6, Image("postcard", 34), Text(out gift.buttonLabel, "", TextStyle.Button));
        var name = Text(out item.txtName, "", TextStyle.Small);
        name.On = false;
        var repeat = Image(out var again, "repeat", 24);
        again.Colour = Colour.Of(0xc98a54);
        return new SceneObject("Letter",
            Image("envelope"),
            gift.special,
            Text(out gift.timeTitle, "", Ink.Sized(19), Left, 56, 26).At(-78, 78),
            Text(out gift.multiLabel, "", TextStyle.Reward.Sized(22), width: 50, height: 28).At(-16, 78),
            Image(out item.sprItem, "", 74).At(-40, 33),
            Image(out gift.stamp, "stamp_hero0", 74).At(41, 43),
            Text(out item.txtValue, "", TextStyle.Title.Sized(24), width: 84, height: 32).At(-40, -17),
            name,
            Beside(2, repeat, Text(out gift.autoReward, "", Ink)).At(43, -17),
            gift.fade,
            Button(take, window.WatchNextVideo, Tone.Green, Width - 24, 58).Into(out gift.button).At(0, -64))
            .With(new Widget { Width = Width, Height = Height }, item, face);
    }

    /// <summary>Dims a gift that was taken.</summary>
    static SceneObject Shade()
    {
        // As large as the letter, to cover all of it. The sheet must carry a Widget, or setting
        // its alpha fails.
        var shade = Sheet("panel_dark", Width, Height);
        shade.Get<Widget>()!.Alpha = 0.62f;
        return shade;
    }
}
