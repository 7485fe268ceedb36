/*
 * Builds three pages of the plain menu: skills, hero and player. The methods create the
 * controllers, let the texts and buttons write themselves into them through out arguments, and
 * attach them to the page at the end. Skills and Hero also register a content and its dot with the
 * menu through Add, while Player needs no menu.
 */
using static Content.Kit;

namespace Content;

/// <summary>The pages of the plain menu about the hero.</summary>
static class PlainMenuPages
{
    /// <summary>
    /// The cell, the scroll view and the skill itself share this width, so one skill fills the
    /// view. If they differed, a neighbour would show at the edge or a skill would be cut.
    /// </summary>
    const float SkillWidth = 580;

    /// <summary>The hero's skills, one at a time.</summary>
    public static SceneObject Skills(ControlUIPlainMenu menu, SceneObject dot)
    {
        var pages = new ControlUIPage
        {
            controlCenterChildren = new(),
            gridAllStep = new() { PerLine = SkillWheel.Skills.Length, CellWidth = SkillWidth },
        };
        var skills = new SkillPages { pages = pages };
        // Skill appends to skills.skills while the loop appends to pages.allChildren, so a place
        // means the same skill in both lists. The loop must end before the children are copied
        // into the object that follows.
        for (var place = 0; place < SkillWheel.Skills.Length; place++) pages.allChildren.Add(Skill(place, skills));
        var all = new SceneObject("Pages", [.. pages.allChildren]).With(pages.gridAllStep, pages.controlCenterChildren);
        Add(menu, skills, dot);
        return new SceneObject("Skills",
            Scroll(out _, SkillWidth, 150, sideways: true, all).At(0, 40),
            PageButton(pages.Back, back: true).Into(out pages.backbtn).At(-330, 40),
            PageButton(pages.Next).Into(out pages.nextBtn).At(330, 40),
            Button("skills", ControlUIPlainMenu.ToSkills).At(0, -74)).With(pages, skills);
    }

    static SceneObject Skill(int place, SkillPages skills)
    {
        var skill = new SkillInfo();
        skills.skills.Add(skill);
        return new SceneObject("Skill",
            SkillWheel.Face(place, out skill.icon).At(-220, 0),
            Text(out skill.nameSkill, "", TextStyle.Heading, Left, 400, 34).At(-160, 40),
            Text(out skill.txtDes, "", TextStyle.Body, Left, 400, 80).At(-160, -20)).With(new Widget { Width = SkillWidth, Height = 150 }, skill);
    }

    /// <summary>The hero's name and numbers.</summary>
    public static SceneObject Hero(ControlUIPlainMenu menu, SceneObject dot)
    {
        var panel = new ControlPanelRight { info = new() };
        var strengths = Strengths.Build(out panel.stats);
        var story = new SceneObject("Story",
            Text(out panel.info.nameCharacter, "", TextStyle.Heading, width: 330, height: 36).At(0, 50),
            Text(out panel.info.descriptCharacter, "", TextStyle.Body, width: 330, height: 110).At(0, -20));
        Add(menu, panel, dot);
        return new SceneObject("Hero",
            Flap(out panel.btnInfo, "about", panel.OnClickInfo, story).At(-280, 40),
            Flap(out panel.btnStats, "strength", panel.OnCLickStats, strengths).At(-280, -40),
            story, strengths,
            Button("gear", ControlUIPlainMenu.ToGear, width: 140).At(290, 0)).With(panel.info, panel.stats, panel);
    }

    /// <summary>The player's first hero, and the settings.</summary>
    public static SceneObject Player()
    {
        var info = new InfoPlayerMainMenu();
        var lines = new SceneObject("Info",
            Text(out info.namePlayer, "", TextStyle.Heading, width: 260, height: 36).At(0, 74),
            Text(out info.levelPlayer, "", TextStyle.Body, width: 260, height: 28).At(0, 42),
            Stat(out info.damagePlayer, "damage", 250).At(0, 4),
            Stat(out info.defensePlayer, "defence", 250).At(0, -26),
            Stat(out info.healthPlayer, "health", 250).At(0, -56)).With(info);
        // With markup off, signs in the player's name are shown as typed and not read as
        // formatting.
        info.namePlayer.Markup = false;
        return new SceneObject("Player",
            new SceneObject("Heroes", [.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(static _ => Hero())]).At(-260, -90),
            lines,
            Button("settings", ControlUIPlainMenu.ToSettings).At(260, 0));

        // Inside Player this local function hides the page method of the same name. It gives each
        // figure a skin of its own.
        static SceneObject Hero()
        {
            var hero = new CharacterMainMenu { skinPlayer = new() };
            return HeroFigure.Of(hero.skinPlayer, 0.7f).With(hero);
        }
    }

    static SceneObject Flap(out ItemTabRight tab, string key, Action press, SceneObject content)
    {
        // The tab comes first because Text writes its label into it. Its box has to wait for
        // Tappable, which supplies the TapArea.
        tab = new() { content = content, unEquipColor = Colour.White.Fade(0.6f) };
        var flap = Tappable(Sheet("plate", 160, 60, Text(out tab.tabLabel, key, TextStyle.Button, width: 140, height: 34)), press);
        tab.box = [flap.Get<TapArea>()!];
        return flap.With(tab);
    }

    /// <summary>
    /// Content and dot go in together, so that the same index in both lists belongs to one page.
    /// </summary>
    static void Add(ControlUIPlainMenu menu, BaseTabContent content, SceneObject dot)
    {
        menu.contents.Add(content);
        menu.dots.Add(dot);
    }
}
