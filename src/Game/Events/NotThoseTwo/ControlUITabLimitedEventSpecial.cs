namespace Game;

/// <summary>The page of a list with eight things. The player strikes out two, and draws the others.</summary>
public sealed class ControlUITabLimitedEventSpecial : Component, IControlLimitedEvent
{
    /// <summary>In the order of the board.</summary>
    public RewardsItemSpecial[] listRewardsItem = [];

    /// <summary>The rules are shown before the first list.</summary>
    public SceneObject ruleObj = null!, contentObj = null!;

    /// <summary>One is shown while things are struck out, the other after it.</summary>
    public SceneObject objRemoved = null!, objRollReset = null!;

    public Button buttonRule = null!, buttonRemove = null!;
    public Label textStruck = null!;

    /// <summary>Names the thing that was pressed last.</summary>
    public Label textThing = null!;
    public BoardButtons buttons = null!;
    public UIAccumulateEventSpecial accumulate = null!;

    ControlUILimitedEvent control = null!;

    static NotThoseTwo Board => NotThoseTwo.Board;
    static UserDataEventSpecial Progress => NotThoseTwo.Record;

    public void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        this.control = control;
        buttons.Init(Board, row, ShowTurn, ShowItem);
    }

    public void SetActive(bool isActive) => Object.On = isActive;

    public void ShowItem()
    {
        ruleObj.On = !Progress.isfirstTime;
        contentObj.On = Progress.isfirstTime;
        for (var i = 0; i < listRewardsItem.Length; i++) listRewardsItem[i].Init(i, Board.Prizes[i].rewardItems);
        accumulate.Show();
        textThing.Text = "";
        CheckUIRemove();
        if (!Progress.isfirstTime) Focus.GoTo(buttonRule);
    }

    public void Refresh() { }

    /// <summary>The player has read the rules.</summary>
    public void UpdateFristTime()
    {
        Progress.isfirstTime = true;
        ShowItem();
        Focus.GoTo(listRewardsItem[0].btnReward);
    }

    void CheckUIRemove()
    {
        objRemoved.On = !Progress.isRemoved;
        objRollReset.On = Progress.isRemoved;
        textStruck.Text = $"{Progress.idBlock.Count}/{NotThoseTwo.Struck}";
        if (Progress.isRemoved) buttons.Show();
    }

    public void OnClickRule()
    {
        PopupManager.Instance.UpdateBigInfo(
            Localize.Text("rule"), Localize.Text("rule_event_special"), spacingY: 0);
        PopupManager.Instance.OpenBigInfo();
    }

    /// <summary>Strikes a thing out. Once both are settled, a press tells more about it instead.</summary>
    public void Choose(RewardsItemSpecial reward)
    {
        if (Progress.isRemoved) reward.item.OnClick();
        else if (!NotThoseTwo.Strike(reward.id)) Refuse("special_event_max");
        else
        {
            reward.Strike();
            textThing.Text = PrizeText.Of(reward.item.ItemData!);
            CheckUIRemove();
            if (Progress.idBlock.Count == NotThoseTwo.Struck) Focus.GoTo(buttonRemove);
        }
    }

    public void OnConfirmRemove()
    {
        if (NotThoseTwo.Settle()) ShowItem();
        else Refuse("special_event_des_rule");
    }

    static void Refuse(string why) => PopupManager.Instance.OpenNotification(Localize.Text(why), isYesNo: false);

    void ShowTurn(BoardTurn turn)
    {
        var popup = Menu.rewardItems;
        popup?.Open(Told(turn.Prize, UtilityGame.NotificationRecieved), () =>
        {
            var why = Localize.Text("event_special_bundle_des");
            if (turn.Extra is { } extra) this.PostEvent(EventID.ReceiveItemData, Told(extra, why));
        });
        popup?.ShowEffect();
    }

    ItemDataPost Told(ItemGroup gift, string text) => new(gift, control.title.Text, text, isShowSkinOfAllHero: true);
}

/// <summary>One thing on the list.</summary>
public sealed class RewardsItemSpecial : Component
{
    const float StrokeTime = 0.16f, Gone = 0.45f;

    public ControlUITabLimitedEventSpecial page = null!;
    public Button btnReward = null!;
    public ItemviewEndGameBase item = null!;

    /// <summary>Fades when the thing can't be won any more.</summary>
    public Widget paper = null!;
    public SceneObject tick = null!;

    /// <summary>The two strokes that cross the thing out, and the pen that draws them.</summary>
    public Picture[] strokes = [];
    public SceneObject pen = null!;
    public Sound? scratch;

    public int id { get; private set; }

    static UserDataEventSpecial Progress => NotThoseTwo.Record;
    bool isRemove => Progress.idBlock.Contains(id);

    public void Init(int id, ItemGroup itemgr)
    {
        this.id = id;
        item.SetItem(itemgr.allItem[0], false, 0);
        Object.Quiet();
        pen.On = false;
        foreach (var stroke in strokes) stroke.Share = isRemove ? 1 : 0;
        tick.On = Progress.idRollAlready.Contains(id);
        paper.Alpha = tick.On || isRemove && Progress.isRemoved ? Gone : 1;
    }

    public void OnClick() => page.Choose(this);

    /// <summary>Draws both strokes one after the other, or wipes them off.</summary>
    public void Strike()
    {
        Object.Quiet();
        foreach (var stroke in strokes) stroke.Share = 0;
        pen.On = isRemove;
        if (!isRemove) return;
        SoundManager.Instance.PlayAudioFile(scratch);
        Glide.Row(Draw(strokes[0], 1), Draw(strokes[1], -1)).Then(PutAway);
    }

    Glide Draw(Picture stroke, float way) => Glide.Value(this, 0, 1, StrokeTime, share =>
    {
        const float half = 38;
        stroke.Share = share;
        pen.Place = new(way * half * (2 * share - 1), half * (1 - 2 * share), 0);
    });

    void PutAway() => pen.On = false;
}

/// <summary>The further prizes for a certain number of turns, each above its turn on the bar.</summary>
public sealed class UIAccumulateEventSpecial : Component
{
    public const float Width = 470, Mark = 66;

    public Bar progressBar = null!;
    public ItemviewEndGameBase[] items = [];
    public Label[] numbers = [];
    public SceneObject[] ticks = [], marks = [];

    public void Show()
    {
        var (extras, turns) = (NotThoseTwo.Board.Extras, NotThoseTwo.Board.ExtraTurns);
        progressBar.Value = (float)NotThoseTwo.Record.numberRoll / NotThoseTwo.Board.Turns.Count;
        for (var i = 0; i < items.Length; i++)
        {
            items[i].SetItem(extras[i].rewardItems.allItem[0], false, 0);
            numbers[i].Text = $"{turns[i]}";
            ticks[i].On = NotThoseTwo.Record.idClaim.Contains(extras[i].id);
            marks[i].Place = marks[i].Place with { X = PlaceOf(turns[i]) };
        }
    }

    /// <summary>The last prize stands at the end of the bar.</summary>
    static float PlaceOf(int turn) =>
        Math.Min(Width * ((float)turn / NotThoseTwo.Board.Turns.Count - 0.5f), (Width - Mark) / 2);
}
