using static Content.Kit;

namespace Content;

/// <summary>
/// The menu in its plainest form, as `SelectCharacterPlain` is the plain camp.
/// `open UI/PlainMenu` in the developer console leads there.
/// </summary>
static class PlainMenu
{
    [Template("UI/PlainMenu")]
    static SceneObject Menu()
    {
        var (menu, keys) = (new ControlUIPlainMenu(), new UiMainMenuController());
        var survival = Card(ControlWindow.TypeWindow.Survival, "feature_survival", "feature_survival", menu.ToSurvival, out var toSurvival);
        var arena = Card(ControlWindow.TypeWindow.Arena, "feature_arena", "feature_arena", menu.ToArena, out var toArena);
        var account = Card(ControlWindow.TypeWindow.Login, "profile", "profile", menu.ToAccount, out var toAccount);
        var ribbon = Ribbon(out var title);
        title.Text = "Plain menu";
        var window = SideWindow(menu, ribbon,
            Purses().At(0, 196),
            Well(720, 130).At(0, -40),
            Page("shop", Row(Near,
                Button("soul", keys.ShowGemShop, width: 160),
                Button("stamina", keys.ShowStaminaShop, width: 160),
                Button("treasures", keys.ShowUniqueShop, width: 160),
                Button("packages", keys.ShowPackageShop, width: 160)), first: true),
            Page("skill", Button("skills", menu.ToSkills)),
            Page("upgrade", Button("gear", menu.ToGear)),
            Page("setting", Button("settings", menu.ToSettings)),
            Row(Near, Tab("shop", "stall"), Tab("skill", "fire_slash"), Tab("upgrade", "armour"), Tab("setting", "gear")).At(0, 100),
            Row(Near,
                Button("feature_survival", toSurvival.OpenAndHideLastWindow, width: 170),
                Button("arena", toArena.OpenAndHideLastWindow, width: 150),
                Button("profile", toAccount.OpenAndHideLastWindow, width: 150),
                Videos(menu),
                IconButton("camp", keys.ButtonBack)).At(0, -190));
        foreach (var card in new[] { survival, arena, account }) window.Add(card);
        return window.With(keys);
    }

    static SceneObject Purses()
    {
        var top = new TabTopMainMenu();
        return Row(Far,
            Sum(out top.stamina, "stamina"), Sum(out top.skip, "ticket"), Sum(out top.gold, "coin"), Sum(out top.gem, "soul")).With(top);

        static SceneObject Sum(out Label label, string icon) => Well(150, 44,
            Image(icon, 34).At(-52, 0), Text(out label, "", TextStyle.Number, width: 96, height: 30).At(18, 0));
    }

    static SceneObject Page(string key, SceneObject content, bool first = false) =>
        new SceneObject(key, content).At(0, -40).With(new PanelInMainMenuSelect { key = key, startSelect = first, window = content });

    static SceneObject Tab(string key, string icon)
    {
        var tab = new TabBottonMainMenu { key = key, outLineButton = Sheet("slot_chosen", 92, 92) };
        return Tappable(Sheet("slot_back", 84, 84, Image(icon, 56), tab.outLineButton), tab.ButtonSelect).With(tab);
    }

    static SceneObject Videos(ControlUIPlainMenu menu)
    {
        var way = new ControlButtonUIMM { OnClick = menu.ToVideos };
        var button = IconButton("video", way.OnClickButton).Into(out way.button);
        button.Add(Dot(out way.notification).At(24, 22));
        return button.With(way);
    }

    /// <summary>A small window of the stack: one that opens over another hides it.</summary>
    static SceneObject Card(ControlWindow.TypeWindow kind, string icon, string title, Action go, out ControlWindow window)
    {
        window = new() { window = kind };
        var card = Window(new ControlAnimationWindow { control = window }, title, 420, 300,
            Image(icon, 120).At(0, 30),
            Button("go_there", go, Tone.Green).At(0, -90));
        return card.With(window);
    }
}
