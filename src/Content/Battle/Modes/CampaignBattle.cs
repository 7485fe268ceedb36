namespace Content;

/// <summary>The scenes of battles along a road. Its land comes from the stage.</summary>
static class CampaignBattle
{
    [Template("Scenes/gameplayPVEMode")]
    static SceneObject Campaign() => Road("Campaign", new ManagerPVEMode());

    /// <summary>A hero to try, and the very first battle.</summary>
    [Template("Scenes/gameplayHeroTryingMode")]
    static SceneObject Trial()
    {
        var night = new Picture { Image = Image.White, Colour = Colour.Of(0x0b0a24, 0) };
        var cover = new SceneObject("Night") { DrawLayer = DrawLayer.Front, On = false }.With(night, new Anchor { ToScreen = true, Stretch = Vector2.One });
        return Road("Trial", new ManagerHeroTryingMode { effectTryHeroTutorial = night }, cover);
    }

    static SceneObject Road(string name, ManagerRoadMode battle, params SceneObject[] over)
    {
        var scene = Stage.Build(name, [], [BattleScreen.Build(out var screen, out var controls), .. over], Land.Eye());
        scene.Child("Main Camera")!.With(new ManagerStateCamera());
        (battle.controlUI, battle.inputControlUI) = (screen, controls);
        (battle.objHp, battle.objCoin, battle.objEventCoin) = (Thing("HitNumber"), Thing("Coin"), Thing("EventCoin"));
        (battle.objSoul, battle.objAccessory) = (Thing("Soul"), Thing("Accessory"));
        (battle.objDropHPB, battle.objDropDefB) = (Thing("PotionHealth"), Thing("PotionDefence"));
        (battle.objDropSpeedB, battle.objDropAtkB) = (Thing("PotionSpeed"), Thing("PotionAttack"));
        battle.a_levelUp = new() { animPre = Assets.Get<SceneObject>("Effect/LevelUp") };
        return scene.With(battle);
    }

    static SceneObject? Thing(string name) => Assets.Get<SceneObject>("Battle/" + name);
}
