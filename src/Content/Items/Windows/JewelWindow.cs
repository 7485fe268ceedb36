using static Content.Kit;

namespace Content;

/// <summary>All about jewels. Each page is a template of its own.</summary>
static class JewelWindow
{
    const float TabWidth = 150, HelpWidth = 620;

    static readonly (AccessoriesTab Page, string Name)[] Pages =
        [(AccessoriesTab.Inventory, "bags"), (AccessoriesTab.Craft, "craft"), (AccessoriesTab.Combine, "combine"), (AccessoriesTab.Chest, "chests")];

    [Template("UI/Accessories")]
    static SceneObject Accessories()
    {
        var (window, content) = (new ControlUIAccessories(), new SceneObject("Pages"));
        var tabs = Pages.Where(page => Built.Has($"Accessories/{page.Page}")).Select(page => Tab(window, content, page.Page, page.Name)).ToArray();
        (window.tabInventory, window.tabCraft, window.tabCombine, window.tabChest) = (Find(AccessoriesTab.Inventory), Find(AccessoriesTab.Craft), Find(AccessoriesTab.Combine), Find(AccessoriesTab.Chest));
        return SideWindow(window, "feature_accessories",
            Row(Near, tabs).With(new TabRow()).At(-20, 208), Button("how", window.OpenGui, width: 48, height: 46).At(366, 208), content).KeysSay("keys_road");

        TabUiAccessories? Find(AccessoriesTab page) => tabs.Select(tab => tab.Get<TabUiAccessories>()!).FirstOrDefault(tab => tab.typeTab == page);
    }

    static SceneObject Tab(ControlUIAccessories window, SceneObject content, AccessoriesTab page, string name)
    {
        var tab = new TabUiAccessories { window = window, typeTab = page, contentGroup = content, tabName = name, isSelect = page == AccessoriesTab.Inventory };
        return Kit.Tab(out tab.button, name, tab.OnSelectTab, TabWidth).With(tab);
    }

    [Template("UI/GuiAccessory")]
    static SceneObject Help()
    {
        var help = new ControlUIGuiAccessory();
        var tabs = Row(Near, Kit.Tab(out help.craft, "craft", help.OnClickTabCraft), Kit.Tab(out help.inventory, "bags", help.OnClickTabInventory),
            Kit.Tab(out help.combine, "combine", help.OnClickTabCombine), Kit.Tab(out help.chest, "chests", help.OnClickTabChest)).With(new TabRow());
        return Window(help, "how_it_works", HelpWidth, 360, tabs.At(0, 108), Well(HelpWidth - 40, 220, Text(out help.text, "", TextStyle.Body.Sized(22), width: HelpWidth - 90, height: 190)).At(0, -28));
    }
}
