using static Content.Kit;

namespace Content;

/// <summary>The journey of the first days: the road with its chests, then the days, then what the chosen one asks for.</summary>
static class JourneyWindow
{
    const float CardHeight = 112, RoadWidth = 786, RoadHeight = 176, Ground = -44, Chest = 76, FirstChest = -286, NextChest = 148;
    const float TabWidth = 126, TabHeight = 52, StoneStep = 29, PinSize = 0.75f;

    /// <summary>The last one is no chest: there hangs what it holds.</summary>
    static readonly string[] Chests = ["trunk_0", "trunk_1", "trunk_2", "trunk_4", "costume"];

    [Template("UI/NewJourneyPopup")]
    static SceneObject Build()
    {
        var window = new NewJourneyManager { controlUiNewJourneyQuest = new(), controlUiNewJourneyAccumulate = new() };
        window.uiNewJourneyPages = new UINewJourneyPage[UserNewJourneyData.Pages];
        var days = Row(4, [.. window.uiNewJourneyPages.Select((_, day) => Day(out window.uiNewJourneyPages[day], day))]).With(new TabRow());
        var cards = QuestCard.Cards(window.controlUiNewJourneyQuest, 3, CardHeight).With(window.controlUiNewJourneyQuest);
        window.controlUiNewJourneyQuest.rest = window.uiNewJourneyPages[0].button;
        return SideWindow(window, Ribbon("a_new_journey", 400),
            days.At(0, 2),
            cards.At(cards.Place.X, -84),
            Road(window.controlUiNewJourneyAccumulate).At(0, 126),
            Button("how", window.Rule, width: 48, height: 46).At(-364, 240),
            Text(out window.txtTimeEnd, "", TextStyle.Small, Right, 146, 24).At(366, 234));
    }

    static SceneObject Day(out UINewJourneyPage page, int day)
    {
        page = new UINewJourneyPage { indexPage = day, textPlain = TextStyle.Tab.Colour, textChosen = TextStyle.TabChosen.Colour };
        var (on, off) = (Sheet("tab_on", TabWidth, TabHeight), Sheet("tab_off", TabWidth, TabHeight));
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

    static SceneObject Road(ControlUINewJourneyAccumulate road)
    {
        var chests = Chests.Select((picture, i) => Milestone(road, picture).At(FirstChest + i * NextChest, 0)).ToArray();
        road.controlUiNewJourneyChests = [.. chests.Select(chest => chest.Get<ControlUINewJourneyChest>()!)];
        var places = Enumerable.Range(0, (int)((RoadWidth - 40) / StoneStep)).Select(i => 34 - RoadWidth / 2 + i * StoneStep).ToArray();
        road.stones = new Picture[places.Length];
        var stones = places.Select((x, i) => Image(out road.stones[i], "step_dark").At(x, Ground)).ToArray();
        road.pin = CampaignMap.Pin(out road.hero);
        road.pin.Scale = new(PinSize);
        return Well(RoadWidth, RoadHeight,
        [
            Land(), .. stones, .. chests, road.pin.At(0, Ground),
            Sheet("plate", 104, 34,
                Image("new_journey_point", 34).At(-40, 0),
                Text(out road.txtCurrency, "", TextStyle.Number.Sized(20), width: 56, height: 26).At(12, 0)).At(62 - RoadWidth / 2, RoadHeight / 2 - 26),
        ]).With(road);
    }

    /// <summary>The Dusk Road: what stands at its end, and the way there.</summary>
    static SceneObject Land() => new SceneObject("Land",
        CampaignMap.Land(0).At(0, -130),
        Strip(0xf3bfa0, -26, 5),
        Strip(0xd59a93, -48, 40),
        Strip(0x5b3f6b, -80, 24)).With(new Panel { Width = RoadWidth - 10, Height = RoadHeight - 10, Clips = true, Corner = 13 });

    static SceneObject Strip(int colour, float y, float height)
    {
        var strip = new Picture { Image = Engine.Image.White, Width = RoadWidth, Height = height, Colour = Colour.Of(colour) };
        return new SceneObject("Road").With(strip).At(0, y);
    }

    static SceneObject Milestone(ControlUINewJourneyAccumulate road, string picture)
    {
        var hasLid = picture.StartsWith("trunk");
        var chest = new ControlUINewJourneyChest
        {
            road = road,
            chestShut = Image(picture, Chest),
            chestOpened = hasLid ? Image(picture + "_open", Chest) : new SceneObject("Taken", Image(picture, Chest), Image("tick", 40)),
            effectCanReward = Image("rays", 190),
        };
        chest.preview = Well(96, 84, Rewards.Small(out chest.items, 60)).At(0, 20);
        chest.preview.On = false;
        var piece = new SceneObject("Chest",
            chest.effectCanReward, chest.chestShut, chest.chestOpened,
            Sheet("stake", 60, 28, Text(out chest.txtCurrency, "", TextStyle.Caption.Sized(18), width: 50, height: 24)).At(0, Ground - 12),
            chest.preview);
        return Tappable(piece.With(new Widget { Width = 96, Height = 130 }, chest), chest.OnClick).Into(out chest.button);
    }
}
