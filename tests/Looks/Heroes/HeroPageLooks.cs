/*
 * Draws the pages that describe a hero, and the offer to unlock one. Page starts the main menu,
 * opens the character window, chooses a hero and then a skill, and hands back the running game.
 * Frames uses one such game for all heroes, dressing each in turn and gathering the cut-out
 * pictures on one sheet.
 */
using SkiaSharp;

/// <summary>The pages that tell about heroes.</summary>
static class HeroPageLooks
{
    [Look("hero-page")]
    static Headless First() => Page(0, 0);

    [Look("hero-page-skill")]
    static Headless Skill() => Page(1, 3);

    [Look("hero-page-last")]
    static Headless Last() => Page(5, 6);

    /// <summary>The frame of all heroes, with their gear's looks and their costumes.</summary>
    [Look("hero-frames")]
    static Image Frames()
    {
        using var game = Page(0, 0);
        var pages = SceneMainMenu.Instance.controlsUI.characterInfo!.pages;
        List<Image> frames = [];
        for (var hero = 0; hero < UtilityGame.MAX_HERO; hero++)
        {
            pages.Go(hero);
            // Weapon and armour get the same number, so five matching sets are shown and not the
            // 25 mixtures.
            for (var look = 0; look < 5; look++) Wear(() => pages.skin.UpdateInfoSkinNew2(0, 0, false, -1, look, look));
            foreach (var costume in ObjectDataManager.Instance.GetListSkinData(hero)) Wear(() => pages.skin.UpdateInfoSkin(0, 0, true, costume.id));
        }
        return Sheet.Of(frames, 8);

        void Wear(Action dress)
        {
            dress();
            game.Run(0.1);
            // Cuts out the hero's frame, 616 - 236 = 380 wide and 584 - 164 = 420 high; it must
            // move along if the page's layout changes.
            frames.Add(new(game.Capture().Pixels.Subset(new SKRectI(236, 164, 616, 584))));
        }
    }

    [Look("hero-offer")]
    static Headless Offer()
    {
        var game = MainMenuLooks.Start(stages: 11);
        PopupManager.Instance.GetPoup<ControlUIUnlockHero>(PopupType.UnlockHero)!.Open(1);
        game.Run(2);
        return game;
    }

    static Headless Page(int hero, int skill)
    {
        var game = MainMenuLooks.Start(stages: 11);
        var menu = SceneMainMenu.Instance.controlsUI;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.CharacterInfomation);
        menu.characterInfo!.OnSelectHero(hero);
        game.Run(1.5);
        // The skill is chosen only after the hero's page has had time to come in.
        menu.characterInfo.pages.controlUISkillCharacter.skillDataIndex.Index = skill;
        game.Run(0.5);
        return game;
    }
}
