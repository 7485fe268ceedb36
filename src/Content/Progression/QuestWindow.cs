/*
 * Builds the window with two pages, daily quests and achievements, one shown at a time under a row
 * of tabs. Build makes the window and its two controls first, since the tabs, pages and rows all
 * write their parts into them. Today takes its cards from QuestCard, while Achievements hands a
 * scrolling list a function that makes a row when one is asked for. Presses go back to methods of
 * the window, the control or the row, so no rule of claiming is decided here.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window of quests and achievements.</summary>
static class QuestWindow
{
    const float CardHeight = 136, RowWidth = 766, RowHeight = 78, TabWidth = 170;

    [Template("UI/DailyQuestAchievement")]
    static SceneObject Build()
    {
        var window = new PanelQuestAchievement { controlDailyQuest = new(), controlAchievement = new() };
        var today = Tab(out window.btnQuest, "daily", window.OpenQuest, TabWidth).Into(out window.controlDailyQuest.tab);
        var ever = Tab(out window.btnAchievement, "achievements", window.OpenAchievement, TabWidth).Into(out window.controlAchievement.rest);
        today.Add(Dot(out window.questWaits, on: false).At(TabWidth / 2 - 12, 14));
        ever.Add(Dot(out window.achievementWaits, on: false).At(TabWidth / 2 - 12, 14));
        var fame = Achievements(window.controlAchievement);
        // The chosen tab and the hidden page have to agree: the quests start chosen, so the
        // achievements start off.
        window.btnQuest.Value = true;
        fame.On = false;
        return SideWindow(window, "quests", Row(Near, today, ever).With(new TabRow()).At(0, 200), Today(window.controlDailyQuest), fame);
    }

    /// <summary>The daily quests in two rows, and below them the one for finishing all.</summary>
    static SceneObject Today(ControlUIDailyQuest list)
    {
        const int perLine = 3;
        // Going down one row of cards costs 136 + 6 = 142.
        var (first, step) = (104f, CardHeight + QuestCard.Gap);
        var cards = QuestCard.Cards(list, perLine, CardHeight);
        // As wide as three cards with the gaps between them: 3 * 264 - 6 = 786.
        var all = QuestCard.Build(list, out list.allOthers, perLine * (QuestCard.Width + QuestCard.Gap) - QuestCard.Gap, CardHeight - 8);
        // At replaces both coordinates, so the X that Cards worked out (-264 for three) is handed
        // back in. The wide card lies at 104 - 284 + 4 = -176; the 4 is half of the 8 it is lower,
        // which keeps the gap above it at 6.
        return new SceneObject("Today", cards.At(cards.Place.X, first), all.At(0, first - 2 * step + 4)).With(list);
    }

    static SceneObject Achievements(ControlUIDailyAchievement list)
    {
        var rows = Rows(out list.rows, RowWidth + 8, 414, RowHeight + 6, () => Achievement(list));
        list.btnService = Button("achievements_service", list.TryOpenAchievementUi, width: 172, height: 48);
        return new SceneObject("Achievements", rows, list.btnService.At(292, 244)).At(-6, -42).With(list);
    }

    static SceneObject Achievement(ControlUIDailyAchievement list)
    {
        const float left = 20 - RowWidth / 2, end = RowWidth / 2 - 80;
        var row = new UIItemAchievement
        {
            list = list,
            finished = Sheet("panel_gold", RowWidth, RowHeight),
            open = Sheet("panel_row", RowWidth, RowHeight),
            tickImage = Image("tick", 40),
        };
        Taking.Looks(out row.claimButton, out row.claimNext, 132);
        // Button, plain word and tick share the place at the right end, x = 303, so they are meant
        // to take turns there.
        var piece = new SceneObject("Achievement",
            row.finished, row.open, row.claimButton.At(end, 1), row.claimNext.At(end, 0), row.tickImage.At(end, 0),
            Text(out row.txtName, "", TextStyle.Caption.Sized(22), Left, 330, 30).At(left, 16),
            Text(out row.txtDescription, "", TextStyle.Caption.Sized(18), Left, 330, 26).At(left, -15),
            Bar(out row.sldProgress, out row.txtProgress, Fill.Gold, 190, 28).At(58, 0),
            Text(out row.txtRewardInfo, "", TextStyle.Caption.Sized(22), width: 84, height: 30).At(196, 0));
        // The whole row is the button. The green sheet has no press of its own, so a tap anywhere
        // on the row reaches OnClickClaimButton.
        return Tappable(piece.With(new Widget { Width = RowWidth, Height = RowHeight }, row), row.OnClickClaimButton).Into(out row.button);
    }
}
