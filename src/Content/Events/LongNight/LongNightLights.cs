/*
 * Builds the quest page around a single sample card. Card makes that card, with both of its
 * backgrounds and the pieces for its states, and stores it in the list as sampleQuestItem. Build
 * then puts the card under the object that carries the list and its grid, inside an area that
 * grows downwards. The page and the card both refer to the same list.
 */
using static Content.Kit;

namespace Content;

/// <summary>Flat cards, two side by side. Ten fit.</summary>
static class LongNightLights
{
    const float Width = 384, Height = 62, Gap = 5;

    [Template("UI/EventNoel/Quest")]
    static SceneObject Build()
    {
        const int perLine = 2, lines = 5;
        var list = new LongNightQuests();
        var page = new TabQuestEvent { quests = list };
        var card = Card(list);
        list.questGrid = new Grid { PerLine = perLine, CellWidth = Width + Gap, CellHeight = Height + Gap, Pivot = new(0.5f, 0.5f) };
        // The area's middle is worked out from its first line, which stays at 112: with five lines
        // of 67 it is 112 - 4 * 67 / 2 = -22. A change of lines moves the lower edge and leaves
        // the upper one.
        return new SceneObject("Quest",
            Text(out page.descriptions, "", TextStyle.Heading.Sized(20), width: 740, height: 26).At(0, 169),
            Growing(out _, perLine * (Width + Gap) + 18, lines * (Height + Gap), sideways: false, Width + Gap + 4,
                new SceneObject("Quests", card).With(list.questGrid, list)).At(0, 112 - (lines - 1) * (Height + Gap) / 2)).With(page);
    }

    static SceneObject Card(QuestCards list)
    {
        // The claim looks, the bar and the tick share the place around state, so they cover one
        // another if shown together. The icon and the rewards mirror each other at -160 and 160.
        const float left = -Width / 2, state = 66, wide = 108;
        var quest = new UIItemQuest { list = list, textOpen = TextStyle.Body.Colour, textFinished = TextStyle.TabChosen.Colour, rise = 40 };
        list.sampleQuestItem = quest;
        quest.finished = Sheet("panel_gold", Width, Height);
        quest.open = Sheet("panel_row", Width, Height);
        Taking.Looks(out quest.claimButton, out quest.claimNext, wide);
        quest.tickImage = Image("tick", 36).At(state, 0);
        quest.goToQuestButton = Image("chevron", 16).At(state + 50, 0);
        var card = new SceneObject("Quest",
            quest.finished, quest.open,
            quest.claimButton.At(state, 2), quest.claimNext.At(state, 0),
            Image(out quest.icon, "scroll", 42, 42).At(left + 32, 0),
            Text(out quest.txtQuestName, "", TextStyle.Body.Sized(17), Left, 138, 46).At(left + 60, 0),
            Rewards.Small(out quest.showItems, 48).At(-left - 32, 0),
            Bar(out quest.progressImage, out quest.txtQuestProgress, Fill.Gold, wide - 18, 26).At(state - 10, 0),
            quest.tickImage, quest.goToQuestButton);
        return Tappable(card.With(new Widget { Width = Width, Height = Height }, quest), quest.Press).Into(out quest.button);
    }
}
