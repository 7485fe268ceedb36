/*
 * Builds two windows: UI/Mode, with cards for survival, the trick mode and the raids beside a
 * board of the best, and UI/UnlockMode, a list of features with a description next to it. In the
 * first, Card, Play and Raid store labels and buttons in the control of their mode, while the
 * presses go to ControlUIMode. The controls are therefore made first and the scene objects around
 * them.
 */
using static Content.Kit;

namespace Content;

/// <summary>The modes beside the campaign, and what the campaign opens.</summary>
static class Modes
{
    const float CardWidth = 270, CardHeight = 380, WaysAt = -98, RowWidth = 400, RowHeight = 80;

    [Template("UI/Mode")]
    static SceneObject Mode()
    {
        var modes = new ControlUIMode();
        // A mode counts as coming soon when Built does not have its window.
        var survival = new ControlUnlockMode { isCommingSoon = !Built.Has(TypeWindowInMainMenu.Survival) };
        var trick = new ControlUnlockTrickMode { isCommingSoon = !Built.Has(TypeWindowInMainMenu.TrickGame) };
        var raid = new ControlUnlockRaidMode { isCommingSoon = !Built.Has(TypeWindowInMainMenu.PopupRaidInfo) };
        modes.survivalMode = survival;
        modes.trickMode = trick;
        modes.raidMode = raid;
        // The raid card has three buttons in place of one, so btnPlay is not set for it here. Each
        // button also carries a label for its turns.
        var raids = Column(12,
            Raid(out raid.btnGold, out raid.turnGold, "raid_gold", modes.ButtonPlayOnClickRaidGold),
            Raid(out raid.btnExp, out raid.turnExp, "raid_exp", modes.ButtonPlayOnClickRaidExp),
            Raid(out raid.btnItem, out raid.turnItem, "raid_items", modes.ButtonPlayOnClickRaidItem));
        var cards = Row(Apart,
            InLand(1, Card(survival, "feature_survival", "survival_pays", Play(survival, modes.ButtonPlayOnClick))),
            InLand(5, Card(trick, "feature_trick_mode", "trick_pays", Play(trick, modes.ButtonPlayOnClickTrickMode))),
            InLand(3, Card(raid, "feature_raid", "raids_pay", raids)),
            Furthest(out modes.trickModeRank));
        var window = Window(modes, "modes", 1220, 490, cards.At(0, -14));
        modes.close = CrossOf(window);
        return window;
    }

    /// <summary>Behind the picture of a mode lies a land.</summary>
    static SceneObject InLand(int land, SceneObject card)
    {
        const float size = 0.24f;
        var picture = CampaignMap.Land(land);
        picture.Scale = new(size);
        var view = Framed(CardWidth - 16, 116, picture.At(0, -10)).At(0, 124);
        card.Add(view);
        // The land was added last; at index 0 it lies behind the card's icon, lock and texts.
        view.Index = 0;
        return card;
    }

    /// <summary>The board of those who came furthest in the trick rounds.</summary>
    static SceneObject Furthest(out RankingTrickOut board)
    {
        // Ten rows fit into the well: the first is at 128 and the last at 128 - 9 * 33 = -169,
        // while the lower edge is at -190.
        const float first = 128, step = 33;
        const int places = 10;
        board = new() { viewTopTrick = new TopRankView[places] };
        board.gridParent = new("Places", BestRows.OfRounds(board.viewTopTrick, first, step));
        // This text and the next lie in the middle of the well, on top of the rows, and nothing
        // here hides them. The board holds all three, so that it can switch between them.
        board.textStory = Text("league_out_of_reach", TextStyle.Small.Sized(19), width: 250, height: 80);
        board.none = Text("be_the_first", TextStyle.Small.Sized(19), width: 250, height: 110);
        var title = League.Title("local_best_rounds", "league_best_rounds", TextStyle.Heading.Sized(20), 270, 28).At(0, 164);
        return Well(290, CardHeight, title, board.gridParent, board.textStory, board.none).With(board);
    }

    /// <param name="pays">Says what there is to win.</param>
    /// <param name="ways">The buttons into the mode. While it is closed, a text says what opens it.</param>
    public static SceneObject Card(ControlUnlockMode card, string feature, string pays, SceneObject ways)
    {
        // The buttons and lbStatus share one place at WaysAt, so the card needs a hold on the
        // buttons to show one without the other.
        card.content = ways;
        return Kit.Card(CardWidth, CardHeight,
            Image(feature, 92).At(0, 126),
            Image(out card.sprLock, "lock", 40).At(44, 96),
            Text(feature, TextStyle.Heading, width: CardWidth - 30, height: 32).At(0, 62),
            Text(pays, TextStyle.Body.Sized(19), width: CardWidth - 30, height: 48).At(0, 20),
            Text(out card.lbStatus, "", TextStyle.Caption, width: CardWidth - 40, height: 50).At(0, WaysAt),
            ways.At(0, WaysAt),
            Dot(out card.noti, on: false).At(CardWidth / 2 - 10, CardHeight / 2 - 10)).With(card);
    }

    public static SceneObject Play(ControlUnlockMode card, Action press)
    {
        // Stores the button in the control, so the card given here must be the one that Card gets
        // for the same mode.
        var play = Button("to_fight", press, width: 200).Into(out Button button);
        card.btnPlay = button;
        return play;
    }

    static SceneObject Raid(out Button? play, out Label turns, string key, Action press)
    {
        var face = Beside(Near, Text(key, TextStyle.Button.Sized(20)), Text(out turns, "", TextStyle.Caption));
        var raid = Button(face, press, width: 220, height: 46).Into(out Button button);
        play = button;
        return raid;
    }

    [Template("UI/UnlockMode")]
    static SceneObject UnlockMode()
    {
        // A cell is 90 high for a row of 80. The frame of a chosen row is 88 high and so stays
        // clear of the next row.
        var coming = new ControlUIModeUnlock { grid = new Grid { PerLine = 1, CellHeight = RowHeight + 10 } };
        // Made before the row, because the row keeps this label as its description, although the
        // label itself stands in the well on the right.
        var description = Text(out var told, "", TextStyle.Body.Sized(22), width: 250, height: 240);
        var rows = new SceneObject("Rows", Feature(out coming.item, told)).With(coming.grid);
        // Lies on the same spot as the list, for when there is nothing to show in it.
        coming.none = Text("all_is_open", TextStyle.Body.Sized(22), width: 380, height: 100);
        return Window(coming, "down_the_road", 780, 440,
            Scroll(out coming.scrollView, RowWidth + 24, 344, sideways: false, rows).At(-150, -18),
            coming.none.At(-150, -18),
            Well(280, 344, description).At(226, -18));
    }

    static SceneObject Feature(out ItemModeUnlock row, Label description)
    {
        // Places count from the left edge at -200: the icon spans -187 to -125, and the texts are
        // placed at -112.
        const float left = -RowWidth / 2;
        // The frame hangs in an object of its own that carries the toggle, so hiding the frame
        // does not switch off the toggle.
        var chosen = Sheet("slot_chosen", RowWidth + 8, RowHeight + 8);
        row = new ItemModeUnlock
        {
            spriteSizeWidth = 62,
            spriteSizeHeight = 62,
            description = description,
            look = new Toggle { OnLook = chosen },
        };
        var card = Kit.Card(RowWidth, RowHeight,
            Image(out row.icon, "feature_raid", 62).At(left + 44, 0),
            Text(out row.modeName, "", TextStyle.Caption.Sized(21).In(0xffd95e), Left, RowWidth - 100, 28).At(left + 88, 14),
            Text(out row.levelUnlock, "", TextStyle.Body.Sized(18), Left, RowWidth - 100, 24).At(left + 88, -15),
            new SceneObject("Chosen", chosen).With(row.look));
        return Tappable(card, row.OnSelect).Into(out row.button).With(row);
    }
}
