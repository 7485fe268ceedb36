namespace Game;

/// <summary>The page of the quilt. A board of those who finished first can be opened over it.</summary>
public sealed class ControlUITabLimitedEventPuzzle : ControlTabLimitedEventSteps
{
    /// <summary>One of these is shown.</summary>
    public SceneObject quilt = null!, rankPanel = null!;
    public QuiltPlace[] places = [];

    /// <summary>Shown to players without an account, who have no place on the board.</summary>
    public SceneObject unknown = null!;
    public Button buttonRank = null!, buttonBack = null!;

    /// <summary>The prize of the player's place was handed out, or he was told that he has no room for it.</summary>
    bool wasPaid;

    /// <summary>The prize for his place is shown over the board, and the page comes back with that.</summary>
    bool tellsPlace;

    public override void ShowItem()
    {
        wasPaid = false;
        Show(ranking: tellsPlace);
        base.ShowItem();
        if (tellsPlace) Focus.GoTo(buttonBack);
        tellsPlace = false;
    }

    /// <summary>Hands out the prize of the player's place as soon as the server has told it.</summary>
    public override void Refresh()
    {
        base.Refresh();
        if (wasPaid || !Quilt.IsPlaceDue) return;
        wasPaid = true;
        if (Quilt.TakePlace() is not var (place, gift)) return;
        tellsPlace = true;
        Show(ranking: true);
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

/// <summary>A line of the board: place, name, time and prize.</summary>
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
        (player.Text, time.Text) = finished == null ? ("–", "") : (HeroName.Read(finished.na), Quilt.TimeOf(finished));
        own.On = place == Quilt.Place;
        prize.GenerateItems(prizes[place].rewardItems);
    }
}
