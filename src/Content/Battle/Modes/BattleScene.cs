namespace Content;

/// <summary>What the scenes of all battles share: the camera, and what flies about.</summary>
static class BattleScene
{
    public static SceneObject Build(string name, ManagerModeBase battle, ReadOnlySpan<SceneObject> field, ReadOnlySpan<SceneObject> over, ControlUIModeBase screen, InputGameController controls)
    {
        var scene = Stage.Build(name, field, over, Land.Eye());
        scene.Child("Main Camera")!.With(new ManagerStateCamera());
        battle.controlUI = screen;
        battle.inputControlUI = controls;
        (battle.objHp, battle.objCoin, battle.objEventCoin) = (Thing("HitNumber"), Thing("Coin"), Thing("EventCoin"));
        (battle.objSoul, battle.objAccessory) = (Thing("Soul"), Thing("Accessory"));
        (battle.objDropHPB, battle.objDropDefB) = (Thing("PotionHealth"), Thing("PotionDefence"));
        (battle.objDropSpeedB, battle.objDropAtkB) = (Thing("PotionSpeed"), Thing("PotionAttack"));
        battle.a_levelUp = new() { animPre = Assets.Get<SceneObject>("Effect/LevelUp") };
        return scene.With(battle);
    }

    static SceneObject? Thing(string name) => Assets.Get<SceneObject>("Battle/" + name);
}
