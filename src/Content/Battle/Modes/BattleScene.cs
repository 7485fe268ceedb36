namespace Content;

/// <summary>Builds what the scenes of all battles share: the camera, and the things that fly about.</summary>
static class BattleScene
{
    /// <param name="loot">The things that may drop; nothing in modes without any.</param>
    public static SceneObject Build(
        string name, ManagerModeBase battle, FieldLoot? loot,
        ReadOnlySpan<SceneObject> field, ReadOnlySpan<SceneObject> over, ControlUIModeBase screen, InputGameController controls)
    {
        var scene = Stage.Build(name, field, over, Land.Eye());
        scene.Child("Main Camera")!.With(new ManagerStateCamera());
        battle.controlUI = screen;
        battle.inputControlUI = controls;
        return Run(scene, battle, loot);
    }

    /// <summary>Adds the battle's rules to an object, with all effects that they need.</summary>
    public static SceneObject Run(SceneObject on, ManagerModeBase battle, FieldLoot? loot)
    {
        battle.objHp = Thing("HitNumber");
        battle.a_levelUp = new() { animPre = Assets.Get<SceneObject>("Effect/LevelUp") };
        on.With(battle);
        return loot == null ? on : on.With(battle.fieldLoot = Filled(loot));
    }

    static FieldLoot Filled(FieldLoot loot)
    {
        loot.objCoin = Thing("Coin");
        loot.objEventCoin = Thing("EventCoin");
        loot.objSoul = Thing("Soul");
        loot.objAccessory = Thing("Accessory");
        loot.objDropHPB = Thing("PotionHealth");
        loot.objDropDefB = Thing("PotionDefence");
        loot.objDropSpeedB = Thing("PotionSpeed");
        loot.objDropAtkB = Thing("PotionAttack");
        loot.spriteBonusInGames = "drop_reward";
        return loot;
    }

    static SceneObject? Thing(string name) => Assets.Get<SceneObject>("Battle/" + name);
}
