using static Content.Kit;

namespace Content;

/// <summary>The card of a quest. It is gold when it can be claimed, and the first of these has the window's green button.</summary>
static class QuestCard
{
    public const float Width = 258, Gap = 6;

    const float Picture = 48, Reward = 48, Rim = 34, PointsWidth = 54;

    /// <summary>So many side by side.</summary>
    public static SceneObject Cards(QuestCards list, int perLine, float height, bool havePoints = false)
    {
        var card = Build(list, out list.sampleQuestItem, Width, height, havePoints);
        list.questGrid = new Grid { PerLine = perLine, CellWidth = Width + Gap, CellHeight = height + Gap };
        return new SceneObject("Quests", card).At(-(perLine - 1) * (Width + Gap) / 2, 0).With(list.questGrid);
    }

    public static SceneObject Build(QuestCards list, out UIItemQuest quest, float width, float height, bool hasPoints = false)
    {
        var (top, foot, left) = (height / 2 - Rim, 24 - height / 2, -width / 2);
        quest = new UIItemQuest { list = list, textOpen = TextStyle.Body.Colour, textFinished = TextStyle.TabChosen.Colour };
        quest.finished = Sheet("panel_gold", width, height);
        quest.open = Sheet("panel_row", width, height);
        Taking.Looks(out quest.claimButton, out quest.claimNext, width - 30);
        quest.tickImage = Image("tick", 34).At(0, foot);
        quest.goToQuestButton = Image("chevron", 20).At(-left - 20, foot);
        var points = hasPoints ? PointsWidth : 0;
        // The line of keys takes the first text of a card, so the one that says what a press does comes first.
        var card = new SceneObject("Quest",
            quest.finished, quest.open,
            quest.claimButton.At(0, foot + 4), quest.claimNext.At(0, foot),
            Image(out quest.icon, "scroll", Picture, Picture).At(left + Rim, top),
            Text(out quest.txtQuestName, "", TextStyle.Body.Sized(19), Left, width - 2 * Rim - Picture - 10, 56).At(left + Rim + 30, top),
            Rewards.Small(out quest.showItems, Reward).At(-left - Rim + 2, top),
            Bar(out quest.progressImage, out quest.txtQuestProgress, Fill.Gold, width - 64 - points, 26).At(points / 2 - 10, foot),
            quest.tickImage, quest.goToQuestButton);
        if (hasPoints) card.Add(Points(quest).At(left + Rim, foot));
        return Tappable(card.With(new Widget { Width = width, Height = height }, quest), quest.Press).Into(out quest.button);
    }

    /// <summary>How far the quest leads on the road of the journey.</summary>
    static SceneObject Points(UIItemQuest quest) => quest.points = new SceneObject("Points",
        Image("new_journey_point", 30), Text(out quest.txtPoints, "", TextStyle.Number.Sized(18), Left, 34, 24).At(18, 0));
}

/// <summary>The word for claiming: a green button on the first card, a plain text on the others.</summary>
static class Taking
{
    public static void Looks(out SceneObject first, out SceneObject next, float width)
    {
        first = Sheet("button_green", width, 46, Text("take_it", TextStyle.Button, width: width - 24, height: 32).At(0, 4));
        next = Text("take_it", TextStyle.TabChosen, width: width - 24, height: 32);
    }
}
