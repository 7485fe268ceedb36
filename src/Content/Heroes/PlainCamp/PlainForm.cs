/*
 * Fills a CreateCharacterUI with the pieces of the creation form and returns them on a board of
 * the plain camp. Two tab pages lie at the same place, one with name, description and skills, the
 * other with bars, and the form answers the buttons that choose between them. The form must arrive
 * with tabinfo, tabstats and listIdChar already created, as Build only fills these.
 */
using static Content.Kit;

namespace Content;

/// <summary>The plain camp's form for a new hero.</summary>
static class PlainForm
{
    /// <summary>The highest value of each bar.</summary>
    static readonly (string Name, float Most)[] Worths =
    [
        ("damage", 80),
        ("defence", 35),
        ("health", 1000),
        ("critical_damage", 3),
        ("critical_hits", 0.2f),
        ("attack_speed", 2),
        ("move_speed", 10),
    ];

    public static SceneObject Build(CreateCharacterUI form)
    {
        form.info = new();
        form.skinPlayer = new();
        // The position in the list equals heroId, from 0 to MAX_HERO - 1.
        for (var id = 0; id < UtilityGame.MAX_HERO; id++) form.listIdChar.Add(new() { ControlUI = form, heroId = id });
        // Sized before the bars are made, as each one is written straight into its slot. stats[i]
        // and most[i] belong to the same entry of Worths, so reordering Worths moves both
        // together.
        form.stats = new Bar[Worths.Length];
        form.most = [.. Worths.Select(worth => worth.Most)];
        form.tabstats.objTab = Column(4, [.. Worths.Select((worth, i) => Worth(worth.Name, out form.stats[i]))]);
        form.tabinfo.objTab = new SceneObject("Info",
            Text(out form.info.nameCharacter, "", TextStyle.Heading.Sized(28), width: 320, height: 36).At(0, 94),
            Text(out form.info.descriptCharacter, "", TextStyle.Body, width: 350, height: 76).At(0, 36),
            Skills(form).At(0, -34),
            Text(out form.nameSkill, "", TextStyle.Caption, width: 350, height: 24).At(0, -72),
            Text(out form.descriptionSkill, "", TextStyle.Small, width: 350, height: 44).At(0, -106));
        form.btnBack = IconButton("back", form.Back);
        // By now Skills has made form.chosenSkill, which is attached to the board here together
        // with the form.
        return PlainCamp.Board("new_hero",
            HeroFigure.Of(form.skinPlayer, 1.3f).At(-230, -196),
            Row(8, [.. form.listIdChar.Select(Kind)]).At(-200, 186),
            Row(6,
                Tab(form.tabinfo, "about", form.ClickButtonTabInfo),
                Tab(form.tabstats, "strength", form.ClickButtonTabStast)).At(240, 186),
            form.tabstats.objTab.At(240, 40),
            form.tabinfo.objTab.At(240, 40),
            TextBox(out form.ipNamePlayer, "name_hint", 260, CreateWindow.LongestName).At(180, -130),
            IconButton("dice", form.RandomName).At(356, -130),
            form.btnBack.At(-410, -220),
            Button("try_hero", form.TryHero, width: 150).At(110, -215),
            Button("create_hero", form.StartGame, Tone.Green, 220, 72).At(310, -215)).With(form.info, form.chosenSkill, form);
    }

    static SceneObject Skills(CreateCharacterUI form)
    {
        form.chosenSkill = new();
        form.initlistSkillPlayer = new ItemSkillCharacter[SkillWheel.Skills.Length];
        // The array starts with empty places, and each icon's object is written into the place its
        // index names.
        var icons = Row(6, [.. form.initlistSkillPlayer.Select((_, place) => SkillWheel.Icon(place, out form.initlistSkillPlayer[place]))]);
        icons.Scale = new(0.74f);
        return icons;
    }

    static SceneObject Kind(CharSelectUI kind)
    {
        kind.SelectChar = Sheet("slot_chosen", 78, 78);
        // SelectChar lies inside the portrait sheet but is 6 wider on each side, so it shows as a
        // rim around it.
        return Tappable(
            Sheet(UtilityGame.GetSpriteHeroName(kind.heroId), 66, 66, kind.SelectChar),
            kind.SelectItem).Into(out kind.button).With(new UIHitAlphaTest(), kind);
    }

    static SceneObject Tab(TabPlayerData tab, string key, Action open)
    {
        // Named through Kit because this class has a Tab of its own.
        var piece = Kit.Tab(out var look, key, open, 150);
        tab.selectionActiveup = look.OnLook!;
        return piece;
    }

    /// <summary>
    /// The text starts at -160 and the bar spans 0 to 160, within a row 330 wide.
    /// </summary>
    static SceneObject Worth(string name, out Bar bar) =>
        new SceneObject(name,
            Text(name, TextStyle.Body.Sized(19), Left, 150, 26).At(-160, 0),
            Bar(out bar, Fill.Gold, 160, 24).At(80, 0)).With(new Widget { Width = 330, Height = 28 });
}
