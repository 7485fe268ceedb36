/*
 * Builds the plain menu as one window with four tabs, and three small windows that lead on to
 * survival, arena and profile. A Tab and its Page are built apart and belong together by an equal
 * key, such as "skill". The tabs come first in Menu, because the skill and hero pages need the
 * dots that they hand out. Buttons call the shared UiMainMenuController, the menu itself, or
 * static methods of ControlUIPlainMenu.
 */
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
        var ribbon = Ribbon(out var title);
        title.Text = "Plain menu";
        // Arguments are evaluated from left to right. Skills therefore registers with the menu
        // before Hero, and their contents and dots enter its lists in that order. The shop and
        // setting pages register nothing there.
        return SideWindow(menu, ribbon,
            Purses().At(0, 202),
            Row(Near,
                Tab("shop", "stall", out _),
                Tab("skill", "fire_slash", out var skillDot),
                Tab("upgrade", "armour", out var gearDot),
                Tab("setting", "gear", out _)).At(0, 126),
            Well(770, 236).At(0, -44),
            Page("shop", Shop(keys), first: true),
            Page("skill", PlainMenuPages.Skills(menu, skillDot)),
            Page("upgrade", PlainMenuPages.Hero(menu, gearDot)),
            Page("setting", PlainMenuPages.Player()),
            Row(Near,
                Button("feature_survival", menu.AboutSurvival, width: 170),
                Button("arena", menu.AboutArena, width: 150),
                Button("profile", menu.AboutProfile, width: 150),
                Videos(),
                IconButton("camp", keys.ButtonBack)).At(0, -212)).With(keys);
    }

    /// <summary>
    /// Four buttons in cells of 220 by 84 make a block of 440 by 168, which fits the well of 770 by
    /// 236 behind the page.
    /// </summary>
    static SceneObject Shop(UiMainMenuController keys) => new SceneObject("Shop",
        Button("soul", keys.ShowGemShop),
        Button("stamina", keys.ShowStaminaShop),
        Button("consumable", keys.ShowUniqueShop),
        Button("packages", keys.ShowPackageShop))
        .With(new DravikGrid { PerLine = 2, CellWidth = 220, CellHeight = 84, Pivot = new(0.5f) });

    static SceneObject Purses()
    {
        var top = new TabTopMainMenu();
        return Row(Far,
            Sum(out top.stamina, "stamina"), Sum(out top.skip, "ticket"), Sum(out top.gold, "coin"), Sum(out top.gem, "soul")).With(top);

        static SceneObject Sum(out Label label, string icon) => Well(150, 44,
            Image(icon, 34).At(-52, 0), Text(out label, "", TextStyle.Number, width: 96, height: 30).At(18, 0));
    }

    static SceneObject Page(string key, SceneObject content, bool first = false) =>
        new SceneObject(key, content).At(0, -44).With(new PanelInMainMenuSelect { key = key, startSelect = first, window = content });

    static SceneObject Tab(string key, string icon, out SceneObject dot)
    {
        // The outline is made before the button, as the tab and the picture must hold the same
        // object. At 84 it stands out 4 beyond each side of the plate of 76.
        var tab = new TabBottonMainMenu { key = key, outLineButton = Sheet("slot_chosen", 84, 84) };
        return Tappable(
            Sheet("slot_back", 76, 76, Image(icon, 50), tab.outLineButton, Dot(out dot, on: false).At(32, 32)), tab.ButtonSelect).With(tab);
    }

    static SceneObject Videos()
    {
        var way = new ControlButtonUIMM { OnClick = ControlUIPlainMenu.ToVideos };
        var button = IconButton("postcard", way.OnClickButton).Into(out way.button);
        button.Add(Dot(out way.notification).At(24, 22));
        return button.With(way);
    }

    [Template("UI/PlainMenu/Survival")]
    static SceneObject Survival() => About(ControlWindow.TypeWindow.Survival, "feature_survival", ControlUIPlainMenu.ToSurvival);

    [Template("UI/PlainMenu/Arena")]
    static SceneObject Arena() => About(ControlWindow.TypeWindow.Arena, "feature_arena", ControlUIPlainMenu.ToArena);

    [Template("UI/PlainMenu/Login")]
    static SceneObject Profile() => About(ControlWindow.TypeWindow.Login, "profile", ControlUIPlainMenu.ToProfile);

    /// <summary>A small window. Opening it hides the one below.</summary>
    static SceneObject About(ControlWindow.TypeWindow kind, string name, Action go)
    {
        // One ControlWindow is shared: the animation holds it as its control, and it also sits on
        // the window as a component. The name serves as both title and picture.
        var window = new ControlWindow { window = kind };
        return Window(new ControlAnimationWindow { control = window }, name, 420, 300,
            Image(name, 120).At(0, 30),
            Button("go_there", go, Tone.Green).At(0, -90)).With(window);
    }
}
