using static Content.Kit;

namespace Content;

/// <summary>The day's gifts for videos: two shelves beside the hero.</summary>
static class DailyGifts
{
    const float Width = 188, Height = 212, Shelf = 4;

    [Template("UI/AdsRewardMain")]
    static SceneObject AdsRewardMain()
    {
        var window = new ControlUIAdsReward();
        window.itemsGrid = new Grid { CellWidth = Width + Near, CellHeight = Height + Near, PerLine = (int)Shelf, Pivot = new(0.5f) };
        var gifts = new SceneObject("Gifts", Gift(window, out window.example)).With(window.itemsGrid);
        return SideWindow(window, "videos",
            gifts.At(0, 4),
            Text(out window.totalAutoTime, "", TextStyle.Small.Sized(21), width: 760, height: 30).At(0, -238));
    }

    static SceneObject Gift(ControlUIAdsReward window, out RewardAdsMainView gift)
    {
        var face = gift = new RewardAdsMainView { reward = new() { widthMax = 74, heightMax = 74 } };
        var item = gift.reward;
        gift.special = Sheet("slot_chosen", Width + 8, Height + 8);
        gift.fade = new SceneObject("Taken", Shade(), Image("tick", 62).At(0, -66));
        var take = Beside(6, Image("postcard", 34), Text(out gift.buttonLabel, "", TextStyle.Button));
        var name = Text(out item.txtName, "", TextStyle.Small);
        name.On = false;
        return Card(Width, Height,
            gift.special,
            Text(out gift.timeTitle, "", TextStyle.Caption, width: 80, height: 26).At(-44, 82),
            Text(out gift.multiLabel, "", TextStyle.Reward.Sized(22), width: 60, height: 28).At(62, 82),
            Image(out item.sprItem, "", 74).At(-36, 28),
            Text(out item.txtValue, "", TextStyle.Reward.Sized(24), width: 84, height: 32).At(44, 28),
            name,
            Beside(4, Image("repeat", 24), Text(out gift.autoReward, "", TextStyle.Small.Sized(19))).At(0, -22),
            gift.fade,
            Button(take, window.WatchNextVideo, Tone.Green, Width - 24, 58).Into(out gift.button).At(0, -68)).With(item, face);
    }

    /// <summary>Dims a gift that was taken.</summary>
    static SceneObject Shade()
    {
        var shade = Sheet("panel_dark", Width, Height);
        shade.Get<Widget>()!.Alpha = 0.7f;
        return shade;
    }
}
