/// <summary>The skill tree: at the beginning, on the way, and at its end.</summary>
static class SkillTreeLooks
{
    /// <summary>
    /// Looked up anew on each use, since each look starts a game with its own scene.
    /// </summary>
    static ControlUISKillUpPlayer Window => SceneMainMenu.Instance.controlsUI.controlSkillUpdate!;

    [Look("skills")]
    static Headless Usual() => Open(level: 11, gold: 128400, chosen: 4, (0, 6), (1, 4), (2, 3), (4, 3));

    [Look("skills-new")]
    static Headless New() => Open(level: 0, gold: 0, chosen: 0);

    [Look("skills-full")]
    static Headless Full() => Open(level: 499, gold: 999_999_999, chosen: 19, (0, 10), (1, 10), (3, 10), (5, 10), (9, 10), (11, 10), (12, 10), (14, 10), (17, 10), (19, 10));

    /// <summary>
    /// Starts without a chosen skill and walks four steps to the right. Two frames after each press
    /// let it be handled before the next one comes, and the longer run at the end lets the last
    /// move finish.
    /// </summary>
    [Look("skills-keys")]
    static Headless Keys()
    {
        var game = Open(level: 11, gold: 128400, chosen: 0, (0, 6), (1, 4), (2, 3), (4, 3));
        foreach (var key in (string[])[Controls.Right, Controls.Right, Controls.Right, Controls.Right])
        {
            Controls.Tap(key);
            game.Frames(2);
        }
        game.Run(0.45);
        return game;
    }

    /// <summary>The longest name.</summary>
    [Look("skills-name")]
    static Headless Name() => Open(hero: 1, level: 40, gold: 5000, chosen: 11, (0, 6), (1, 4), (3, 3), (5, 3), (8, 1), (11, 2));

    /// <summary>The longest text.</summary>
    [Look("skills-text")]
    static Headless Text() => Open(hero: 5, level: 40, gold: 5000, chosen: 11, (0, 6), (1, 4), (3, 3), (5, 3), (8, 1), (11, 2));

    /// <summary>Where the way parts for the first time.</summary>
    [Look("skills-choice")]
    static Headless Choice()
    {
        // Skill 2 is chosen but not yet learned, while 0 and 1, which lead to it, are. Paying for
        // it therefore brings up the choice between the ways.
        var game = Open(level: 11, gold: 128400, chosen: 2, (0, 6), (1, 4));
        SceneMainMenu.Instance.controlsUI.controlSkillUpdate!.UpdateSkillWithGold();
        game.Run(0.6);
        return game;
    }

    /// <summary>Where it parts again.</summary>
    [Look("skills-fork")]
    static Headless Fork() => Open(level: 56, gold: 329400, chosen: 14, (0, 8), (1, 7), (2, 8), (4, 7), (6, 8), (10, 7), (12, 8));

    [Look("skills-fork-asks")]
    static Headless ForkAsks()
    {
        var game = Fork();
        SceneMainMenu.Instance.controlsUI.controlSkillUpdate!.UpdateSkillWithGold();
        game.Run(0.6);
        return game;
    }

    [Look("skills-wide")]
    static Image Wide() => Shape(1680);

    [Look("skills-tall")]
    static Image Tall() => Shape(960);

    /// <summary>
    /// Keeps the interface at least 1280 units wide and 720 high: a width of 1680 gives 1680 by
    /// 720, while 960 gives 1280 by 1280 * 720 / 960 = 960. The picture itself is 720 high in both
    /// cases.
    /// </summary>
    static Image Shape(int width)
    {
        var game = Open(level: 30, gold: 300, chosen: 8, (0, 6), (1, 4), (2, 3), (4, 3));
        Screen.Size = new(Math.Max(width, 1280), Math.Max(720, 1280 * 720 / width));
        game.Frames(2);
        return game.CaptureAndEnd(width, 720);
    }

    static Headless Open(int level, int gold, int chosen, params (int Skill, int Level)[] learned) => Open(0, level, gold, chosen, learned);

    /// <summary>
    /// Skills and gold are set before the button opens the tree, so that it is drawn from them.
    /// Each pair names a skill by its place in the list and the level it has reached.
    /// </summary>
    static Headless Open(int hero, int level, int gold, int chosen, params (int Skill, int Level)[] learned)
    {
        var game = MainMenuLooks.Start(stages: 11, hero, level: level + 1);
        foreach (var (skill, reached) in learned) MainMenuController.Instance.ListSkillPlayer[skill].UpdateInfo(true, reached);
        var ledger = Ledger;
        // The purse is emptied first, so that the hero has exactly the given gold and not that
        // much on top of what Start gave him.
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, ledger.GetResourceGold);
        ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, gold);
        SceneMainMenu.Instance.controlsUI.controlUIBottom.SkillOnClick();
        game.Run(1);
        // 0 means that nothing is clicked, so the window keeps the choice it opens with.
        if (chosen > 0) Window.controlTreeSkill.listSkill[chosen].ClickSelect();
        game.Run(0.35);
        return game;
    }
}
