using static Content.Kit;

namespace Content;

/// <summary>The camp in its plainest form, without a fire: `SelectCharacterPlain` can take the place of the scene `SelectCharacter`.</summary>
static class PlainCamp
{
    const float Width = 960, Height = 560, RowWidth = 330, RowHeight = 62;

    [Template("Scenes/SelectCharacterPlain")]
    static SceneObject SelectCharacterPlain()
    {
        var cover = LoadingScreen.Cover();
        var camp = new SceneLoadCharacter { controlUI = new ControlUISelectPlayer { controlUILoading = cover.Get<ControlUILoading>()!, slotPlayerControl = new(), createChar = new() } };
        var (select, create) = (Select(camp.controlUI.slotPlayerControl, camp.controlUI), Create(camp.controlUI.createChar));
        select.On = create.On = false;
        return Stage.Build("SelectCharacterPlain", [Backdrops.Camp(DuskRoad.Ground)], [select, create, cover]).With(camp.controlUI, camp);
    }

    static SceneObject Board(string title, params ReadOnlySpan<SceneObject> content) =>
        new SceneObject(title, [Sheet("panel", Width, Height), .. content, Ribbon(title).At(0, Height / 2 - 4)]).With(new Panel { Width = Width, Height = Height }).LedByKeys();

    static SceneObject Select(ManagerCreateSelectSlotPlayer list, ControlUISelectPlayer windows)
    {
        for (var i = 0; i < UtilityGame.MAX_HERO; i++) list.listSlotPlayer.Add(new() { control = list });
        list.btnCreate = Button("new_hero", windows.ChangeToCreateChar, width: RowWidth, height: RowHeight);
        list.btnUnlock = Card(RowWidth, RowHeight, Image("lock", 38));
        list.skinPlayer = new();
        var rows = Below(6, [.. list.listSlotPlayer.Select(Slot), list.btnCreate, list.btnUnlock]).At(-290, 215);
        rows.Get<Widget>()!.Pivot = new(0.5f, 1);
        return Board("heroes", rows, HeroFigure.Of(list.skinPlayer, 1.3f).At(20, -130),
            Text(out list.txtNameChar2, "", TextStyle.Heading.Sized(28), width: 260, height: 36).At(330, 170), Text(out list.txtlevelInfoSlot, "", TextStyle.Body, width: 260, height: 28).At(330, 136),
            Stat(out list.txtAtack, "damage", 250).At(330, 80), Stat(out list.txtDef, "defence", 250).At(330, 44), Stat(out list.txtHP, "health", 250).At(330, 8),
            Button("set_out", list.StartGamePlayer, Tone.Green, 250, 76).At(330, -110), IconButton("bin", list.DeletePlayer, Tone.Red).At(330, -200)).With(list);
    }

    static SceneObject Slot(ControlSlotPlayerCreate row)
    {
        row.bgSelected = Sheet("slot_chosen", RowWidth + 10, RowHeight + 10);
        var card = Tappable(Card(RowWidth, RowHeight, Image(out row.portrait, "", 50, 50).At(-130, 0),
            Text(out row.txtNameChar, "", TextStyle.Body, Left, 220, 26).At(-94, 13), Text(out row.txtLevel, "", TextStyle.Small, Left, 220, 24).At(-94, -13), row.bgSelected), row.SelectCharacter);
        row.txtNameChar.Markup = false;
        return card.With(row);
    }

    static SceneObject Create(CreateCharacterUI form)
    {
        (form.info, form.skinPlayer) = (new(), new());
        for (var id = 0; id < UtilityGame.MAX_HERO; id++) form.listIdChar.Add(new() { ControlUI = form, heroId = id });
        (string Name, float Most)[] worth = [("damage", 80), ("defence", 35), ("health", 1000), ("critical_damage", 3), ("critical_hits", 0.2f), ("attack_speed", 2), ("move_speed", 10)];
        (form.stats, form.most) = (new Bar[worth.Length], [.. worth.Select(stat => stat.Most)]);
        form.tabstats.objTab = Column(4, [.. worth.Select((stat, i) => Worth(stat.Name, out form.stats[i]))]);
        form.tabinfo.objTab = new SceneObject("Info", Text(out form.info.nameCharacter, "", TextStyle.Heading.Sized(28), width: 320, height: 36).At(0, 70), Text(out form.info.descriptCharacter, "", TextStyle.Body, width: 320, height: 140).At(0, -20));
        form.btnBack = IconButton("back", form.Back);
        return Board("new_hero", HeroFigure.Of(form.skinPlayer, 1.3f).At(-230, -196), Row(8, [.. form.listIdChar.Select(Kind)]).At(-200, 186),
            Row(6, Tab(form.tabinfo, "about", form.ClickButtonTabInfo), Tab(form.tabstats, "strength", form.ClickButtonTabStast)).At(240, 186), form.tabstats.objTab.At(240, 40), form.tabinfo.objTab.At(240, 40),
            TextBox(out form.ipNamePlayer, "name_hint", 260, CreateWindow.LongestName).At(180, -130), IconButton("dice", form.RandomName).At(356, -130),
            form.btnBack.At(-410, -220), Button("try_hero", form.TryHero, width: 150).At(110, -215), Button("create_hero", form.StartGame, Tone.Green, 220, 72).At(310, -215)).With(form.info, form);
    }

    static SceneObject Kind(CharSelectUI kind)
    {
        kind.SelectChar = Sheet("slot_chosen", 78, 78);
        return Tappable(Sheet(UtilityGame.GetSpriteHeroName(kind.heroId), 66, 66, kind.SelectChar), kind.SelectItem).Into(out kind.button).With(kind);
    }

    static SceneObject Tab(TabPlayerData tab, string key, Action open)
    {
        var piece = Kit.Tab(out var look, key, open, 150).Into(out tab.btnObj);
        tab.selectionActiveup = look.OnLook!;
        return piece;
    }

    static SceneObject Worth(string name, out Bar bar) =>
        new SceneObject(name, Text(name, TextStyle.Body.Sized(19), Left, 150, 26).At(-160, 0), Bar(out bar, Fill.Gold, 160, 24).At(80, 0)).With(new Widget { Width = 330, Height = 28 });
}
