/// <summary>All that a hero can wear, side by side and in motion.</summary>
static class WardrobeLooks
{
    const int Columns = 5;
    /// <summary>
    /// Five columns share the 1280 units of the stage, 256 for each.
    /// </summary>
    const float Wide = 1280f / Columns, High = 238, Size = 0.72f;

    /// <summary>A weapon, an armour, a clip and a moment of it, as a share.</summary>
    static readonly (string Weapon, string Armour, string Clip, float At)[] Gear =
    [
        ("", "", "idle", 0), ("weapon_2", "armour_2", "idle", 0), ("weapon_3", "armour_3", "idle", 0), ("weapon_4", "armour_4", "idle", 0), ("weapon_5", "armour_5", "idle", 0),
        ("weapon_3", "armour_2", "run", 0.1f), ("weapon_5", "armour_3", "attack_1", 0.3f), ("weapon_2", "armour_4", "run", 0.6f), ("weapon_4", "armour_5", "attack_2", 0.3f), ("weapon_5", "armour_5", "hurt", 0.3f),
    ];

    [Look("wardrobe-0")] static Image Duduv() => Wardrobe(0);
    [Look("wardrobe-1")] static Image Vuvovaz() => Wardrobe(1);
    [Look("wardrobe-2")] static Image Rivoru() => Wardrobe(2);
    [Look("wardrobe-3")] static Image Zarorov() => Wardrobe(3);
    [Look("wardrobe-4")] static Image Mage() => Wardrobe(4);
    [Look("wardrobe-5")] static Image Zudivodov() => Wardrobe(5);

    /// <summary>
    /// Draws fifteen figures of one hero in three rows and dresses them afterwards. Column and row
    /// come from the index: figure 7 stands in column 2 of row 1, at x = 0 * 256 - 14 = -14 and y =
    /// 152 - 238 = -86.
    /// </summary>
    static Image Wardrobe(int hero)
    {
        using var game = Show.Interface(() =>
            [KitLooks.Block(0, 0, 1280, 720, 0x7f7aa3), .. Enumerable.Range(0, 3 * Columns).Select(i => new SceneObject($"{i}") { Scale = new(Size) }.At((i % Columns - 2) * Wide - 14, 152 - i / Columns * High).With(new Figure { Art = $"Figures/hero{hero}" }))]);
        var costumes = ObjectDataManager.Instance.GetListSkinData(hero).ConvertAll(costume => costume.animationSkinName);
        // A costume takes the weapon's place and leaves the armour empty, as it is a whole skin.
        // The first two costumes return in motion, so a hero needs at least two. Ten sets of gear,
        // three costumes and these two fill the fifteen figures exactly; with more costumes Zip
        // drops the last entries.
        var worn = Gear.Concat(costumes.Select(costume => (costume, "", "idle", 0f))).Concat([(costumes[0], "", "run", 0.1f), (costumes[1], "", "attack_1", 0.3f)]);
        foreach (var (figure, (weapon, armour, clip, at)) in Scenes.FindAll<Figure>().Zip(worn))
        {
            var look = new Skin("look");
            // Weapon and armour are joined into one skin, because Wear takes a single one. Empty
            // names and skins that the figure lacks are passed over.
            foreach (var name in (string[])[weapon, armour])
                if (name != "" && figure.FindSkin(name) is { } part) look.Add(part);
            figure.Wear(look);
            FigureLooks.Play(figure, [clip], at);
        }
        return game.Application.Told().Capture(1920, 1080);
    }
}
