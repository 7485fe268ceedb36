/*
 * Builds the window whose tabs lead to the pages for jewels, materials and chests, and a window of
 * help about them. Accessories makes one empty object for the pages, and its local Add gives each
 * tab that object as contentGroup. Help is simpler: its four tabs share a single label.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window for jewels, materials and chests. Each page is a template of its own.</summary>
static class JewelWindow
{
    const float TabWidth = 150, HelpWidth = 620;

    [Template("UI/Accessories")]
    static SceneObject Accessories()
    {
        var window = new ControlUIAccessories();
        var content = new SceneObject("Pages");
        // Add appends to this list, so the order of its calls is the order of the tabs.
        var tabs = new List<SceneObject>();
        window.tabInventory = Add(AccessoriesTab.Inventory, "bags");
        window.tabCraft = Add(AccessoriesTab.Craft, "craft");
        window.tabCombine = Add(AccessoriesTab.Combine, "combine");
        window.tabChest = Add(AccessoriesTab.Chest, "chests");
        // Takes the tabs that are in the list by now; one that is added later doesn't join this
        // row.
        var pages = Row(Near, [.. tabs]).With(new TabRow()).At(-20, 208);
        window.tabCheat = Add(AccessoriesTab.Cheat, "test", width: 70);
        return SideWindow(window, "feature_accessories",
            pages,
            tabs[^1].At(-374, 208),
            Button("how", window.OpenGui, width: 48, height: 46).At(366, 208),
            content).KeysSay("keys_road");

        TabUiAccessories? Add(AccessoriesTab page, string name, float width = TabWidth)
        {
            // For Inventory this asks for "Accessories/Inventory". Without such a template there
            // is no tab, and the window's field for it becomes null.
            if (!Built.Has($"Accessories/{page}")) return null;
            var tab = new TabUiAccessories
            {
                window = window,
                typeTab = page,
                contentGroup = content,
                tabName = name,
                isSelect = page == AccessoriesTab.Inventory,
            };
            var piece = Kit.Tab(out tab.button, name, tab.OnSelectTab, width).With(tab);
            // The dot becomes a part of the tab, switched off at first, and CraftNotice holds it.
            if (page == AccessoriesTab.Craft) piece.With(new CraftNotice { dot = Mark(piece) });
            tabs.Add(piece);
            return tab;
        }
    }

    static SceneObject Mark(SceneObject tab)
    {
        // This is 63 from the middle, near the right end of a tab of the usual width; a tab of
        // another width would need another place.
        tab.Add(Dot(out var dot, on: false).At(TabWidth / 2 - 12, 14));
        return dot;
    }

    [Template("UI/GuiAccessory")]
    static SceneObject Help()
    {
        var help = new ControlUIGuiAccessory();
        var tabs = Row(Near,
            Tab(out help.craft, "craft", help.OnClickTabCraft),
            Tab(out help.inventory, "bags", help.OnClickTabInventory),
            Tab(out help.combine, "combine", help.OnClickTabCombine),
            Tab(out help.chest, "chests", help.OnClickTabChest)).With(new TabRow());
        return Window(help, "how_it_works", HelpWidth, 360,
            tabs.At(0, 108),
            Well(HelpWidth - 40, 220, Text(out help.text, "", TextStyle.Body.Sized(22), width: HelpWidth - 90, height: 190)).At(0, -28));
    }
}
