namespace Game;

/// <summary>The quilt's page. Over it lies, when the player asks for it, who was how early, and what that brings.</summary>
public sealed class ControlUITabLimitedEventPuzzle : ControlTabLimitedEventSteps
{
    /// <summary>One of the two is there.</summary>
    public SceneObject quilt = null!, rankPanel = null!;
    public QuiltPlace[] places = [];

    /// <summary>For who has no place because nobody knows him.</summary>
    public SceneObject unknown = null!;
    public Button buttonRank = null!, buttonBack = null!;

    /// <summary>Whoever has no room for it is told so once.</summary>
    bool wasPaid;

    public override void ShowItem()
    {
        wasPaid = false;
        Show(ranking: false);
        base.ShowItem();
    }

    /// <summary>The first look hands out what his place brings, as soon as the server has heard of him.</summary>
    public override void Refresh()
    {
        base.Refresh();
        if (wasPaid || !Quilt.IsPlaceDue) return;
        wasPaid = true;
        if (Quilt.TakePlace() is not var (place, gift)) return;
        this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            gift, Localize.Text("puzzle_event_title"), Localize.Text("event_puzzle_congrat_top10", place + 1), isShowSkinOfAllHero: true));
    }

    public void btnRankClick()
    {
        Show(ranking: true);
        Focus.GoTo(buttonBack);
    }

    public void btnBackRankClick()
    {
        Show(ranking: false);
        Focus.GoTo(buttonRank);
    }

    void Show(bool ranking)
    {
        (quilt.On, rankPanel.On) = (!ranking, ranking);
        buttonRank.Object.On = !ranking;
        if (!ranking) return;
        for (var place = 0; place < places.Length; place++) places[place].Show(place);
        unknown.On = !Quilt.HasName;
    }
}

/// <summary>Who was the first, the second …, how long it took him, and what he gets for it.</summary>
public sealed class QuiltPlace : Component
{
    public Label number = null!, player = null!, time = null!;
    public UIShowItemsData prize = null!;
    public SceneObject own = null!;

    public void Show(int place)
    {
        var (prizes, finished) = (Quilt.Places, Quilt.Finished.ElementAtOrDefault(place));
        Object.On = place < prizes.Count;
        if (!Object.On) return;
        number.Text = $"{place + 1}";
        (player.Text, time.Text) = finished == null ? ("–", "") : (Names.Plain(finished.na), Quilt.TimeOf(finished));
        own.On = place == Quilt.Place;
        prize.GenerateItems(prizes[place].rewardItems);
    }
}
