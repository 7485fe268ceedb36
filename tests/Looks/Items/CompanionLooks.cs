/// <summary>The small companions: their windows, and how they float beside a hero.</summary>
static class CompanionLooks
{
    [Look("companions")]
    static Headless Shop() => Open(PetSupportTab.Shop);

    /// <summary>
    /// Pets 2, 5 and 1 become owned. Being first, 2 is also the one equipped, so the order of the
    /// numbers matters.
    /// </summary>
    [Look("companions-own")]
    static Headless Own() => Open(PetSupportTab.Cage, 2, 5, 1);

    [Look("companions-none")]
    static Headless None() => Open(PetSupportTab.Cage);

    [Look("companions-all")]
    static Headless All() => Open(PetSupportTab.Collection, 3);

    [Look("companions-tall")]
    static Image Tall() => MainMenuLooks.Shape(Own(), 960);

    [Look("companions-wide")]
    static Image Wide() => MainMenuLooks.Shape(Own(), 1680);

    [Look("companion")]
    static Headless Detail()
    {
        // The shop is opened first, since the detail is shown over it and takes its pets from the
        // same loaded data.
        var game = Open(PetSupportTab.Shop);
        var all = ObjectDataManager.Instance.GetListPetSuportData;
        Menu.controlPetSupportDetail!.Show(all, 7, DetailPetType.ShowBuy);
        game.Run(1);
        return game;
    }

    [Look("companion-bought")]
    static Headless Bought()
    {
        var game = Open(PetSupportTab.Shop);
        Hub.WelcomeCompanion(3);
        game.Run(1.5);
        return game;
    }

    [Look("main-menu-companion")]
    static Headless InTheMenu()
    {
        var game = MainMenuLooks.Start(stages: 11);
        game.Run(2);
        // The popup is closed before the companion is equipped, so the five seconds that follow
        // show him in an open menu.
        PopupManager.Instance.CloseCurrentPopup();
        Hub.SetEquipPetSupport(1);
        game.Run(5);
        return game;
    }

    /// <summary>He fetches what falls.</summary>
    [Look("fight-companion")]
    static Image InBattle()
    {
        var game = CampaignStage.Enter(0, 0);
        // The active companion is set before the hero is loaded again, and the same number goes
        // into the hero's own data below. Change both together.
        Hub.currentDataPlayer!.activePetSupportId = 1;
        CampaignStage.Hero.LoadDataHero(new() { ps = 1, l = 20 }, false);
        game.Run(4);
        var hero = CampaignStage.Hero;
        // The gold falls four units to the right of the hero, so the companion has a way to go.
        // The strip begins 0.6 seconds later, when he is already about it.
        ManagerModeBase.Instance.DropGold(240, new(6, 6), hero.LostHpPlace + new Vector3(4, 0, 0));
        game.Run(0.6);
        return game.Strip(12, 0.15, 4, 640, 360);
    }

    /// <summary>He comes after a hero who runs.</summary>
    [Look("companion-flies")]
    static Image Flies()
    {
        var game = CampaignStage.Enter(0, 0);
        Hub.currentDataPlayer!.activePetSupportId = 5;
        CampaignStage.Hero.LoadDataHero(new() { ps = 5, l = 20 }, false);
        game.Run(4);
        // The key is held and not released, so the hero is still running while the strip is taken.
        Controls.Hold("Horizontal+");
        return game.Strip(6, 0.25, 2, 1280, 720);
    }

    /// <summary>
    /// Pets are owned and equipped before the window opens, so that it is filled from the finished
    /// state. The first of the given pets is equipped; with none given, nothing is owned or
    /// equipped here. Whatever popup the menu has brought up after two seconds is closed first,
    /// then the pet window is opened and turned to the wanted tab.
    /// </summary>
    static Headless Open(PetSupportTab tab, params int[] own)
    {
        var game = MainMenuLooks.Start(stages: 11);
        foreach (var pet in own) Hub.SetPetSupportOwned(pet);
        if (own.Length > 0) Hub.SetEquipPetSupport(own[0]);
        game.Run(2);
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(0.5);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PetSupport);
        Navigator.GetPanelControl<ControlPetSupport>(TypeWindowInMainMenu.PetSupport)!.TabClick(tab);
        game.Run(1);
        return game;
    }
}
