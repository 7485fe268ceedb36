/*
 * Builds the skill window: the tree above, and below it the chosen skill with its level, prices
 * and buttons. Tree reads the skills and their links from ObjectDataManager, so that data must be
 * loaded first. Node makes the control and the visible piece for a skill, and Places says where it
 * stands. Foot fills the fields of ControlUISKillUpPlayer, whose methods the buttons call.
 */
using static Content.Kit;

namespace Content;

/// <summary>The hero's skill tree, and below it the chosen skill.</summary>
static class SkillWindow
{
    /// <summary>
    /// Lines count in half steps of 33, so skills can stand between one another: four in a column
    /// use 3, 1, -1 and -3, which is 99 down to -99.
    /// </summary>
    const float Width = 790, TreeHeight = 282, FootHeight = 177, ColumnStep = 78, HalfLine = 33, Rim = 10, Corner = 13;

    /// <summary>The place of each skill: its column, and its line in half steps above the middle.</summary>
    static readonly (int Column, int Line)[] Places =
    [
        (0, 0), (1, 0), (2, 2), (2, -2), (3, 2), (3, -2), (4, 3), (4, 1), (4, -1), (4, -3),
        (5, 2), (5, -2), (6, 0), (7, 2), (7, -2), (8, 3), (8, 1), (8, -1), (8, -3), (9, 0),
    ];

    static readonly Colour Far = Colour.Of(0x8390bd, 0.65f), Light = Colour.Of(0xffe9a8, 0.9f), Sunrise = Colour.Of(0xff9a6a, 0.75f);

    [Template("UI/Skill")]
    static SceneObject Skill()
    {
        // Tree adds its nodes to controlTreeSkill, so that must exist before the tree is built.
        var skills = new ControlUISKillUpPlayer { controlTreeSkill = new(), show = new() };
        var foot = Foot(skills).At(0, -159);
        var window = SideWindow(skills, "skills", Tree(skills).At(0, 83), foot).KeysSay("keys_road");
        // Focus and Page are parts of the finished window, so they can be looked up only now. The
        // search takes in hidden objects too.
        skills.focus = window.Below<Focus>(hidden: true)!;
        window.Below<Page>(hidden: true)!.ShowsSkills = true;
        return window.With(skills.show);
    }

    static SceneObject Tree(ControlUISKillUpPlayer skills)
    {
        // The tree is built from entry 0, and Node asks for its skills under the same 0.
        var nodes = ObjectDataManager.Instance.GetSkillsConnection(0).listSkills;
        // Three lists keep the layers apart while the loop goes skill by skill: dark links, lit
        // links, and the skills on top.
        List<SceneObject> ways = [], lit = [], all = [];
        foreach (var data in nodes)
        {
            var node = Node(data, out var piece);
            skills.controlTreeSkill.listSkill.Add(node);
            all.Add(At(data.skillIndex, piece));
            foreach (var child in data.connectSkillIndex)
            {
                ways.Add(Way("link_dark", data.skillIndex, child));
                // The node keeps its own lit links, so they can be switched on with it. The dark
                // link beneath stays visible.
                node.listNoteConnect.Add(Lit(data.skillIndex, child));
            }
            lit.AddRange(node.listNoteConnect);
        }
        // The glow belongs to the last skill in the list, so its place assumes that the skill
        // indices run from 0 without gaps.
        var sun = At(nodes.Count - 1,
            new SceneObject("Sun").With(new Picture { Image = Engine.Image.Glow, Width = 620, Height = 620, Colour = Sunrise }));
        // The glow is 620 wide and would spill over the frame, so the sky clips it. The rim leaves
        // 5 free on each side.
        var sky = new SceneObject("Sky", Image("night", Width, TreeHeight), sun)
            .With(new Panel { Width = Width - Rim, Height = TreeHeight - Rim, Clips = true, Corner = Corner });
        return Well(Width, TreeHeight, [sky, .. ways, .. lit, .. all]).With(skills.controlTreeSkill);
    }

    /// <summary>
    /// Taking off 4.5 centres the ten columns: column 0 stands at -351 and column 9 at 351. A skill
    /// index beyond Places throws, so a new skill needs an entry there.
    /// </summary>
    static Vector2 Place(int skill) => new((Places[skill].Column - 4.5f) * ColumnStep, Places[skill].Line * HalfLine);

    static SceneObject At(int skill, SceneObject piece) => piece.At(Place(skill).X, Place(skill).Y);

    static SceneObject Way(string sprite, int from, int to)
    {
        // The link is a picture as long as the distance, turned about its left end. From skill 1
        // to skill 2 the way is (78, 66), which gives a length of about 102 and a turn of about 40
        // degrees.
        var way = Place(to) - Place(from);
        return At(from, new SceneObject($"{from} to {to}") { Turn = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI) })
            .With(new Picture { Sprite = sprite, Width = way.Length(), Height = 14, Pivot = new(0, 0.5f) });
    }

    /// <summary>The link between two skills. Light runs along it when it appears.</summary>
    static SceneObject Lit(int from, int to)
    {
        var way = Way("link", from, to);
        way.On = false;
        // Scaling starts from the picture's pivot, so the light grows out of the first skill and
        // reaches the second after 0.3.
        return way.With(new Motion(new MotionState("Light", 0.3f).Scale(way, (0, 0), (0.3f, 1))) { Begin = "Light" });
    }

    /// <summary>
    /// Gives back two things: the control for the tree's list, and the tappable object for the
    /// screen.
    /// </summary>
    static NoteUISkill Node(SkillData data, out SceneObject piece)
    {
        var node = new NoteUISkill
        {
            skillIndex = data.skillIndex,
            colorInActive = Far,
        };
        // The first skill is lit from the start.
        if (data.connectSkillIndex.Length == 0) node.colorInActive = Colour.White;
        // A skill without links gets the large sun, one found as a SkillActive gets a ring, and
        // the rest get small tiles.
        var (shape, size, icon) = data.connectSkillIndex.Length == 0 ? ("skill_sun", 104f, 48f)
            : ObjectDataManager.Instance.GetSkill<SkillActive>(0, data.skillIndex) != null
                ? ("skill_ring", 68f, 44f)
                : ("skill_tile", 54f, 36f);
        // The badge sits 2 above the lower edge: -32 for a ring and -25 for a tile. The sun has
        // its own measure and comes to -36, well inside its size of 104.
        var foot = -(shape == "skill_sun" ? 38 : size / 2) + 2;
        node.learned = Image(shape, size);
        node.activeNote = new SceneObject("Chosen").With(
            new Picture { Image = Engine.Image.Glow, Width = size * 1.9f, Height = size * 1.9f, Colour = Light });
        node.badge = Sheet("badge_gold", 26, 22, Text(out node.txtLevel, "", TextStyle.Key.Sized(16)).At(0, 1)).At(0, foot);
        node.plus = Image("add", 25).At(size * 0.36f, size * 0.36f);
        // These marks start hidden, so a fresh node shows its dark shape until its control turns
        // them on.
        node.learned.On = node.activeNote.On = node.badge.On = node.plus.On = false;
        piece = Tappable(new SceneObject(data.name,
            node.activeNote,
            Image(shape + "_dark", size),
            node.learned,
            Image(out node.iconSprite, "", icon, icon),
            node.badge,
            node.plus)
            .With(new Widget { Width = size, Height = size }, node), node.ClickSelect).Into(out node.btnSkill);
        return node;
    }

    /// <summary>
    /// Upgrades can be paid in two ways, so each button has its own Price and its own method. The
    /// button objects are kept as well, for the control to reach them later.
    /// </summary>
    static SceneObject Foot(ControlUISKillUpPlayer skills) => Well(Width, FootHeight,
        Image("skill_ring", 96).At(-329, 15), Image(out skills.imgIconSelect, "", 62, 62).At(-329, 15),
        Text(out skills.txtNameSkill, "", TextStyle.Heading, Left, 250, 30).At(-258, 68),
        Text(out skills.txtNextLevelSkill, "", TextStyle.Warning.Sized(18), Right, 160, 26).At(140, 68),
        Description(out skills.txtDesSkill).At(-258, 4),
        Pips(out skills.slUpdateSkills).At(-140, -66),
        Text(out skills.txtLevelSkill, "", TextStyle.Number.Sized(21), Left, 110, 28).At(-8, -66),
        Button(
            Beside(6, Text("raise", TextStyle.Button), Image("coin", 32), Price(out skills.txtGoldBuySkill)),
            skills.UpdateSkillWithGold, Tone.Green, 210, 68).Into(out skills.btnGoldButton).At(268, 41),
        Button(
            new SceneObject("Face",
                Text("raise", TextStyle.Button.Sized(17), width: 120, height: 20).At(0, 12),
                Beside(6, Image("soul", 28), Price(out skills.txtGemBuySkill)).At(0, -11)).With(new Widget()),
            skills.UpdateSkillWithGem, Tone.Purple, 136, 64).Into(out skills.btnGemButton).At(231, -41),
        TakeBack(skills).Into(out skills.btnResetButton).At(343, -41));

    /// <summary>It has a key of its own: on the way there the arrows choose another skill.</summary>
    static SceneObject TakeBack(ControlUISKillUpPlayer skills)
    {
        var button = IconButton("back", skills.ClickResetSkill, Tone.Red, 60).ByKey(Camp.Remove);
        button.Add(KeyCap.Of(Camp.Remove, "Del").At(0, -36));
        return button;
    }

    static SceneObject Description(out Label label)
    {
        var text = Text(out label, "", TextStyle.Body.Sized(19), Left, 414, 96);
        // Text starts at the upper left, so a short description stays below the name and does not
        // float in the middle.
        label.Align = new(0, 1);
        return text;
    }

    static SceneObject Price(out Price price)
    {
        price = new();
        return Text(out _, "", TextStyle.Button).With(price);
    }

    static SceneObject Pips(out ProgressNode progress)
    {
        const float size = 24;
        // Called twice, for the dark pips and for the lit ones that cover them. The 4.5 centres a
        // row of ten, from -108 to 108; another MAX_SKILL_LEVEL would need another middle.
        SceneObject[] Row(string sprite) =>
            [.. Enumerable.Range(0, UtilityGame.MAX_SKILL_LEVEL).Select(i => Image(sprite, size).At((i - 4.5f) * size, 0))];
        var glow = new SceneObject("Next").With(new Picture { Image = Engine.Image.Glow, Width = 40, Height = 40, Colour = Light });
        progress = new ProgressNode { uiLevel = new SceneObject("Level", Row("pip")), bgLight = glow };
        return new SceneObject("Pips", [glow, .. Row("pip_dark"), progress.uiLevel]).With(progress);
    }
}
