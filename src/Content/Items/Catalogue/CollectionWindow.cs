/*
 * Builds the collection window with its four tabbed pages, and a separate window that lists all
 * monsters. Each page method makes its own control and hands it the labels, grids and example
 * cells to work with. Treasures and Materials both use a ThingCatalogue made of CatalogueGroups,
 * one with a group for each rarity, the other with a single group and a detail card. Beast draws
 * the monsters for the page, its card and the list.
 */
using static Content.Kit;

namespace Content;

/// <summary>The collection of all heroes, monsters, jewels and materials, a page for each.</summary>
static class CollectionWindow
{
    const float Width = 900, Height = 600, Middle = -26;
    const float CellStep = 106, MonsterStep = 108;
    const int PerRow = 7, MonstersPerRow = 3;

    [Template("UI/Collection")]
    static SceneObject Collection()
    {
        // The tab group is made first, because each tab joins it, and it is put on the window at
        // the end.
        var (window, tabs) = (new ControlUICollections(), new TabGroup());
        (string Name, SceneObject Page)[] pages =
        [
            ("monsters", Monsters()),
            ("acccessories", Treasures()),
            ("material", Materials()),
            ("heroes", Heroes()),
        ];
        // The array fixes the tabs, so each is built once. Tab and window get the same page
        // object, and the first page is the one marked as first.
        var row = pages.Select((page, i) => Tab(tabs, page.Name, page.Page, isFirst: i == 0, width: 170)).ToArray();
        return Window(window, "collection", Width, Height,
        [
            Row(Near, row).With(new TabRow()).At(0, 228),
            .. pages.Select(page => page.Page),
        ]).With(tabs);
    }

    static SceneObject Heroes()
    {
        // The name label is made before the hero pages, which take it as an argument, though it is
        // listed after them.
        var name = Text(out var label, "", TextStyle.Heading.Sized(28), width: 330, height: 36).At(-214, 178);
        return new("Page", HeroPages.Build(out _, label).At(0, -42), name);
    }

    static SceneObject Treasures()
    {
        var catalogue = new ThingCatalogue { kind = TypeResources.Accessory };
        // Without ToArray the groups would be built twice, once for the catalogue and once for the
        // screen, and the catalogue would hold groups nobody sees.
        var groups = Enum.GetValues<RarityType>().Select(Group).ToArray();
        catalogue.groups = [.. groups.Select(group => group.Get<CatalogueGroup>()!)];
        var all = Below(6, groups);
        // With the pivot at the top, the list keeps its upper edge in place and grows downwards.
        all.Get<Widget>()!.Pivot = new(0.5f, 1);
        return new SceneObject("Page",
            Well(Width - 60, 440).At(0, Middle),
            Scroll(out catalogue.scrollView, Width - 76, 424, sideways: false, all).At(0, Middle)).With(catalogue);
    }

    /// <summary>All materials in a list, and the chosen one on a card.</summary>
    static SceneObject Materials()
    {
        const float left = -214, right = 216, step = 98;
        const int perLine = 4;
        var detail = new ThingDetail();
        // This group has a detail, unlike those in Group, so the card on the right can show the
        // chosen material. The same detail also goes on the page.
        var group = new CatalogueGroup
        {
            detail = detail,
            cells = new() { Width = perLine * step, Height = step, Pivot = new(0.5f, 1) },
            grid = new() { PerLine = perLine, CellWidth = step, CellHeight = step },
        };
        var catalogue = new ThingCatalogue { kind = TypeResources.Materials, groups = [group] };
        var cells = new SceneObject("Cells", Things.Thing(out group.example, 90)).With(group.grid);
        // The grid starts at the centre of its first cell. Four cells of 98 begin at -147 and end
        // at 147, and the first line lies 49 below the top.
        var rows = new SceneObject("Rows", cells.At((1 - perLine) * step / 2, -step / 2)).With(group.cells, group);
        return new SceneObject("Page",
            Well(414, 440).At(left, Middle),
            Scroll(out catalogue.scrollView, 406, 424, sideways: false, rows).At(left, Middle),
            Card(414, 440,
                Image("rays", 300).At(0, 92),
                new SceneObject("Large", Image(out detail.icon, "", 96, 96)) { Scale = new(1.9f) }.At(0, 96),
                Text(out detail.name, "", TextStyle.Reward.Sized(28), width: 380, height: 36).At(0, -26),
                Text(out detail.owned, "", TextStyle.Caption.Sized(19), width: 380, height: 26).At(0, -56),
                Text(out detail.says, "", TextStyle.Body, width: 360, height: 54).At(0, -102),
                Button("where_from", detail.WhereFrom, Tone.Green, 220, 62).At(0, -168)).At(right, Middle)).With(catalogue, detail);
    }

    static SceneObject Group(RarityType rarity)
    {
        // The height is that of one line at first, so it has to grow when more than seven things
        // are shown.
        var group = new CatalogueGroup
        {
            rarity = rarity,
            cells = new() { Width = Width - 90, Height = CellStep, Pivot = new(0.5f, 1) },
            grid = new() { PerLine = PerRow, CellWidth = CellStep, CellHeight = CellStep },
        };
        var cells = new SceneObject("Cells", Things.Thing(out group.example)).With(group.grid);
        // Seven cells of 106 run from -318 to 318, which fits the 810 of the widget. The first
        // line lies 53 below the top, where the pivot is.
        return Below(0,
            Text(out group.txtRarity, "", TextStyle.Heading.Sized(22), width: 300, height: 32),
            new SceneObject("Rows", cells.At(-(PerRow - 1) * CellStep / 2, -CellStep / 2)).With(group.cells)).With(group);
    }

    static SceneObject Monsters()
    {
        const float left = -216, right = 222;
        // One ItemCollection is both the card on the right and the page's itemCollection, so what
        // the page sets there shows on the card.
        var card = new ItemCollection();
        var page = new ControlUIEnemyCollection
        {
            itemCollection = card,
            gridButtonEnemy = new() { PerLine = MonstersPerRow, CellWidth = MonsterStep, CellHeight = MonsterStep },
        };
        // The first monster stands one step left of the well's middle and at 48. Three lines would
        // be at 48, -60 and -168, centred in the well. The description lies on the card but
        // belongs to the page.
        return new SceneObject("Page",
            Sheet("plate", 330, 52, Text(out page.nameMap, "", TextStyle.Heading, width: 240, height: 32)).At(left, 162),
            PageButton(page.OnClickBackMap, back: true).Into(out page.btnBackMap).At(left - 168, 162),
            PageButton(page.OnClickNextMap).Into(out page.btnNextMap).At(left + 168, 162),
            Well(360, 360).At(left, -60),
            new SceneObject("Monsters", Monster(out page.example)).At(left - MonsterStep, 48).With(page.gridButtonEnemy),
            Card(420, 434,
                Image("rays", 380).At(0, 50),
                Beast(out card.picture, 230).At(0, 60),
                Text(out card.txtName, "", TextStyle.Heading.Sized(28), width: 380, height: 36).At(0, -84),
                Text(out card.txtScore, "", TextStyle.Number, width: 200, height: 30).At(0, -116),
                Button("how", card.OnClickButton, width: 44, height: 42).Into(out card.objInfo).At(174, 182),
                Text(out page.description, "", TextStyle.Body, width: 370, height: 66).At(0, -168)).At(right, Middle + 2).With(card)).With(page);
    }

    [Template("UI/AllMonsters")]
    static SceneObject AllMonsters()
    {
        const float width = 560, height = 580, row = 112;
        var list = new ControlUICollection();
        // The list gets a function and not a finished row, so it can make as many entries as it
        // needs. Each takes 118, the row of 112 and a gap of 6.
        return Window(list, "monsters", width, height, Rows(out list.wrapContent, width - 60, height - 90, row + 6, () => Entry(width - 70, row)).At(-6, -16));
    }

    /// <summary>A monster in the list of all.</summary>
    static SceneObject Entry(float width, float height)
    {
        // Each entry has an ItemCollection of its own, filled with the same parts as the large
        // card on the monsters page.
        var monster = new ItemCollection();
        return new SceneObject("Monster", Card(width, height,
            Beast(out monster.picture, 96).At(-180, 0),
            Text(out monster.txtName, "", TextStyle.Heading, Left, 280, 32).At(-110, 16),
            Text(out monster.txtScore, "", TextStyle.Number, Left, 200, 30).At(-110, -20),
            Button("how", monster.OnClickButton, width: 44, height: 42).Into(out monster.objInfo).At(206, 0))).With(monster);
    }

    static SceneObject Monster(out ItemButtonEnemyCollection monster)
    {
        // The mark is made with the control, because the slot below takes it as a child. At 110 it
        // is slightly larger than the grid's step of 108.
        monster = new() { chosen = Sheet("slot_chosen", 110, 110) };
        var slot = Sheet("slot_back", SlotSize, SlotSize, Beast(out monster.picture, 84), monster.chosen);
        return Tappable(slot, monster.OnClickButton).With(monster);
    }

    static SceneObject Beast(out EnemyPicture beast, float size)
    {
        // The picture needs a sprite from the start, so it begins with "0" from the atlas. It goes
        // on the object together with the EnemyPicture that holds it.
        beast = new() { sprItem = new() { Atlas = Assets.Get<Atlas>("Bestiary/monsters"), Sprite = "0", Width = size, Height = size } };
        return new SceneObject("Monster").With(beast.sprItem, beast);
    }
}
