/*
 * Builds the tiles at the left and right edges of the menu and hands their live parts to the two
 * panel controls. Both sides go through Entry, which makes a tile, ties it to a button object and
 * gives back its label, and through Bar, which stacks the tiles. Left has a fixed order and leaves
 * out windows that aren't built. Right walks the feature list and fills one shelf, which the panel
 * and the unlock control share.
 */
using static Content.Kit;
using static Game.TypeWindowInMainMenu;

namespace Content;

/// <summary>The bars at both sides of the menu.</summary>
static class SideBars
{
    const float Inset = 52, Top = 226;

    public static SceneObject Left(ControlUIPanelLeft bar, ControlUIPanelTop top)
    {
        // The camp tile has no Built check, and its button isn't kept in the bar.
        var tiles = new List<SceneObject> { Tile(out _, "camp", "camp", top.BackOnClick) };
        bar.buttonPremiumUser = Add(PremiumUser, "premium", "premium", out _);
        bar.buttonCollections = Add(Collection, "collection", "collection", out bar.noteCollections);
        bar.buttonSaveGame = Add(Login, "profile", "profile", out _);
        bar.buttonLeaderBoardGoogle = Add(Login, "rankings", "best_days", out _);
        return Bar(tiles).AtScreen(0, 0.5f, Inset, Top).With(bar);

        // Adds to the captured list, so the order of the calls above is the order on the bar. A
        // window that isn't built gets no tile, and null for both button and note.
        ButtonWithNotification? Add(TypeWindowInMainMenu window, string icon, string key, out Label? note)
        {
            note = null;
            if (!Built.Has(window)) return null;
            var button = new ButtonWithNotification();
            tiles.Add(Entry(button, icon, key, out note));
            return button;
        }
    }

    public static SceneObject Right(ControlUIPanelRight bar)
    {
        var unlocks = bar.buttonLevelRequiredControl = new UnlockButtonControl();
        var shelf = bar.shelf = unlocks.shelf = new FeatureShelf { satchel = new() };
        var tiles = new List<SceneObject>();
        foreach (var feature in Features.Groups.SelectMany(group => group.Features).Where(static feature => feature.IsBuilt))
        {
            var button = feature.Comes ? new ButtonWithNotificationAndTime() : new ButtonWithNotification();
            var tile = Entry(button, feature.Icon, feature.Key, out var note);
            if (button is ButtonWithNotificationAndTime timed) timed.timeRemainingText = note;
            if (feature.Window == Accessories) tile.With(new CraftNotice { dot = button.notification });
            if (feature.Unlock >= 0)
            {
                var unlock = new ButtonUnlock { id = feature.Unlock, objButton = tile };
                tile.With(unlock);
                unlocks.allButton.Add(unlock);
            }
            // Shown from the start only if it neither comes for a time nor waits for an unlock.
            tile.On = !feature.Comes && feature.Unlock < 0;
            tiles.Add(tile);
            bar.buttons[feature.Window] = button;
        }
        shelf.lasting = Features.First.Count(bar.buttons.ContainsKey);
        // Windows of Features.First lead, the others follow, and Distinct drops the repeats. With
        // First = A, B, C and buttons for B, C, D the shelf gets B, C, D and lasting is 2, so the
        // first two are the lasting ones.
        var order = Features.First.Concat(bar.buttons.Keys).Distinct();
        shelf.features = [.. order.Where(bar.buttons.ContainsKey).Select(window => bar.buttons[window])];
        tiles.Add(Entry(shelf.satchel, "satchel", "", out shelf.count));
        // Entry has just set the satchel's button and the count label, so these lines can't move
        // above it.
        shelf.satchel.button.Clicked.Add(bar.OpenSatchel);
        shelf.count.Object.At(0, -21);
        shelf.count.Colour = Colour.White;
        shelf.bar = Bar(tiles).AtScreen(1, 0.5f, -Inset, Top + 22);
        shelf.stowed = new SceneObject("Satchel") { On = false };
        return new SceneObject("Right", shelf.bar, shelf.stowed, Next(unlocks, bar.UnlockModeOnClick)).With(shelf, unlocks, bar);
    }

    /// <summary>The bar keeps its upper end, and grows downwards.</summary>
    static SceneObject Bar(List<SceneObject> tiles)
    {
        var bar = SideBar([.. tiles]);
        bar.Get<Widget>()!.Pivot = new(0.5f, 1);
        return bar;
    }

    /// <summary>
    /// The click goes to the button object, which is therefore made by the caller before its tile;
    /// the picture, dot and label are tied to it afterwards.
    /// </summary>
    static SceneObject Entry(ButtonWithNotification button, string icon, string key, out Label note)
    {
        var tile = Tile(out var way, icon, key, button.OnClickButton);
        button.button = way.Button;
        button.notification = way.Dot;
        button.icon = way.Icon;
        note = way.Note;
        return tile.With(button);
    }

    /// <summary>Announces the next feature that the campaign opens.</summary>
    static SceneObject Next(UnlockButtonControl unlocks, Action seeAll)
    {
        unlocks.next = Tappable(Sheet("plate", 302, 58, Image(out unlocks.iconUnlockNext, "feature_raid", 48).At(-118, 0),
            Text(out unlocks.nameUnlockNext, "", TextStyle.Caption.In(0xffd95e), Kit.Left, 220, 24).At(-82, 12),
            Text(out unlocks.levelUnlockNext, "", TextStyle.Small, Kit.Left, 220, 22).At(-82, -12)), seeAll).AtScreen(1, 0, -378, 76);
        // Hidden at first, with empty texts, until there is a feature to announce.
        unlocks.next.On = false;
        return unlocks.next;
    }
}
