using static Content.Kit;

namespace Content;

/// <summary>The modes beside the campaign, and what the campaign opens.</summary>
static class Modes
{
    const float CardWidth = 270, CardHeight = 330, RowWidth = 400, RowHeight = 80;

    [Template("UI/Mode")]
    static SceneObject Mode()
    {
        var modes = new ControlUIMode();
        var survival = new ControlUnlockMode { isCommingSoon = !Built.Has(TypeWindowInMainMenu.Survival) };
        var trick = new ControlUnlockTrickMode { isCommingSoon = !Built.Has(TypeWindowInMainMenu.TrickGame) };
        var raid = new ControlUnlockRaidMode { isCommingSoon = !Built.Has(TypeWindowInMainMenu.PopupRaidInfo) };
        modes.survivalMode = survival;
        modes.trickMode = trick;
        modes.raidMode = raid;
        return Window(modes, "modes", 920, 440, Kit.Row(Apart,
            Card(survival, "feature_survival", modes.SelectSurvival, Play(survival, modes.ButtonPlayOnClick)),
            Card(trick, "feature_trick_mode", modes.SelectTrickMode, Play(trick, modes.ButtonPlayOnClickTrickMode)),
            Card(raid, "feature_raid", modes.SelectRaidMode, Column(4,
                Raid(out raid.btnGold, out raid.turnGold, "raid_gold", modes.ButtonPlayOnClickRaidGold),
                Raid(out raid.btnExp, out raid.turnExp, "raid_exp", modes.ButtonPlayOnClickRaidExp),
                Raid(out raid.btnItem, out raid.turnItem, "raid_items", modes.ButtonPlayOnClickRaidItem)).At(0, 8))).At(0, -14));
    }

    static SceneObject Card(ControlUnlockMode card, string feature, Action select, SceneObject ways)
    {
        card.focus = Sheet("slot_chosen", CardWidth + 14, CardHeight + 14);
        card.content = new SceneObject("Ways", ways).At(0, -92);
        card.focus.On = card.content.On = false;
        return Tappable(Sheet("panel_row", CardWidth, CardHeight,
            Image(feature, 96).At(0, 92), Text(feature, TextStyle.Heading, width: CardWidth - 30, height: 32).At(0, 22),
            Image(out card.sprLock, "lock", 40).At(44, 62), Text(out card.lbStatus, "", TextStyle.Caption, width: CardWidth - 40, height: 50).At(0, -24),
            card.content, Dot(out card.noti, on: false).At(CardWidth / 2 - 10, CardHeight / 2 - 10), card.focus), select).Into(out card.button).With(card);
    }

    static SceneObject Play(ControlUnlockMode card, Action press)
    {
        var play = Button("to_fight", press, Tone.Green, 200).Into(out Button button);
        card.btnPlay = button;
        return play;
    }

    static SceneObject Raid(out Button? play, out Label turns, string key, Action press)
    {
        var raid = Button(Beside(Near, Text(key, TextStyle.Button.Sized(20)), Text(out turns, "", TextStyle.Caption)), press, width: 220, height: 46).Into(out Button button);
        play = button;
        return raid;
    }

    [Template("UI/UnlockMode")]
    static SceneObject UnlockMode()
    {
        var coming = new ControlUIModeUnlock();
        var description = Text(out var told, "", TextStyle.Body.Sized(22), width: 250, height: 240);
        var row = Feature(out coming.item, told);
        var list = Scroll(out coming.scrollView, RowWidth + 24, 344, sideways: false, new SceneObject("Rows", row).With(coming.grid = new Grid { PerLine = 1, CellHeight = RowHeight + 10 }));
        coming.none = Text("all_is_open", TextStyle.Body.Sized(22), width: 380, height: 100);
        return Window(coming, "down_the_road", 780, 440, list.At(-150, -18), coming.none.At(-150, -18), Well(280, 344, description).At(226, -18));
    }

    static SceneObject Feature(out ItemModeUnlock row, Label description)
    {
        row = new ItemModeUnlock { spriteSizeWidth = 62, spriteSizeHeight = 62, description = description, look = new Toggle { OnLook = Sheet("slot_chosen", RowWidth + 8, RowHeight + 8) } };
        return Tappable(Kit.Card(RowWidth, RowHeight,
            Image(out row.icon, "feature_raid", 62).At(44 - RowWidth / 2, 0),
            Text(out row.modeName, "", TextStyle.Caption.Sized(21).In(0xffd95e), Left, RowWidth - 100, 28).At(88 - RowWidth / 2, 14),
            Text(out row.levelUnlock, "", TextStyle.Body.Sized(18), Left, RowWidth - 100, 24).At(88 - RowWidth / 2, -15),
            new SceneObject("Chosen", row.look.OnLook!).With(row.look)), row.OnSelect).Into(out row.button).With(row);
    }
}
