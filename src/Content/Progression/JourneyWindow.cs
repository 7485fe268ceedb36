/*
 * Builds the journey window around one NewJourneyManager and two helpers, for the quests and for
 * the road, which both hold a reference back to it. Day makes a tab for each page, QuestCard makes
 * the cards, and JourneyRoad builds the strip with the prizes. All of them write the parts they
 * make into these controls.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window of the first days' journey: the road with its chests, the days, and the quests of the chosen day.</summary>
static class JourneyWindow
{
    const float CardHeight = 112, TabWidth = 126, TabHeight = 52;

    [Template("UI/NewJourneyPopup")]
    static SceneObject Build()
    {
        var window = new NewJourneyManager();
        window.controlUiNewJourneyQuest = new() { journey = window };
        window.controlUiNewJourneyAccumulate = new() { journey = window };
        // Select below uses this array only for its indexes, as the slots are still empty; Day
        // then fills each slot through its out parameter. The number of tabs thus follows
        // UserNewJourneyData.Pages.
        window.uiNewJourneyPages = new UINewJourneyPage[UserNewJourneyData.Pages];
        var days = Row(4, [.. window.uiNewJourneyPages.Select((_, day) => Day(out window.uiNewJourneyPages[day], day))]).With(new TabRow());
        var cards = QuestCard.Cards(window.controlUiNewJourneyQuest, 3, CardHeight, havePoints: true).With(window.controlUiNewJourneyQuest);
        // The cards keep the x they were given and are only moved in height.
        return SideWindow(window, Ribbon("a_new_journey", 400),
            days.At(0, 2),
            cards.At(cards.Place.X, -84),
            JourneyRoad.Build(window.controlUiNewJourneyAccumulate).At(0, 126),
            Button("how", window.Rule, width: 48, height: 46).At(-364, 240),
            Text(out window.txtTimeEnd, "", TextStyle.Small, Right, 146, 24).At(366, 234));
    }

    static SceneObject Day(out UINewJourneyPage page, int day)
    {
        page = new UINewJourneyPage { indexPage = day, textPlain = TextStyle.Tab.Colour, textChosen = TextStyle.TabChosen.Colour };
        var (on, off) = (Sheet("tab_on", TabWidth, TabHeight), Sheet("tab_off", TabWidth, TabHeight));
        // Both looks lie in one place, and the toggle holds the pair so that one can stand for the
        // other.
        page.imgChoose = new Toggle { OnLook = on, OffLook = off };
        page.imgLocked = Image("lock", 30).At(TabWidth / 2 - 16, TabHeight / 2 - 4);
        var tab = new SceneObject("Day",
            new SceneObject("Look", off, on).With(page.imgChoose),
            Text(out page.txtDay, "", TextStyle.Tab, width: TabWidth - 24, height: 26).At(0, 6),
            Text(out page.txtProcess, "", TextStyle.Tab.Sized(15), width: TabWidth - 16, height: 20).At(0, -14),
            page.imgLocked,
            Dot(out page.imgNoti, on: false).At(TabWidth / 2 - 12, TabHeight / 2 - 6));
        return Tappable(tab.With(new Widget { Width = TabWidth, Height = TabHeight }, page), page.OnClick).Into(out page.button);
    }
}
