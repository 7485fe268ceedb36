/// <summary>The pages that tell about heroes.</summary>
static class HeroPageLooks
{
    [Look("hero-page")]
    static Headless First() => Page(0, 0);

    [Look("hero-page-skill")]
    static Headless Skill() => Page(1, 3);

    [Look("hero-page-last")]
    static Headless Last() => Page(5, 6);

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
        menu.characterInfo.pages.controlUISkillCharacter.skillDataIndex.Index = skill;
        game.Run(0.5);
        return game;
    }
}
