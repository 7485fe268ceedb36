/*
 * Decides whether a potion falls, which kind and where. DropBonus rolls the chance, RandomPotion
 * draws a row, and CreateBonus takes that row's index as the kind, then spawns and throws the
 * potion. DropReward leaves out the chance and hides the kind under a common look.
 */
namespace Game;

/// <summary>Potions.</summary>
public partial class FieldLoot
{
    const int DropReach = 3;

    /// <summary>The look of a potion that is a reward: he finds out what is in it.</summary>
    public string spriteBonusInGames = "";

    /// <summary>By chance, or surely.</summary>
    public virtual BonusInGame? DropBonus(Vector3 position, bool isSure)
    {
        var isDropped = isSure || RandNumber.Random01() < ObjectDataManager.Instance.dataCreatePlayer.rateDropPotion;
        return isDropped ? CreateBonus(RandomPotion(), position) : null;
    }

    static int RandomPotion()
    {
        var roll = RandNumber.Random01();
        // Rates are running sums, so the first that reaches the roll wins: with 0.5, 0.8 and 1, a
        // roll of 0.6 gives row 1. Without a match the -1 becomes row 0.
        return Math.Max(ObjectDataManager.Instance.listDataPotionInGame.FindIndex(potion => potion.rateDrop >= roll), 0);
    }

    public BonusInGame? CreateBonus(int bonusId, Vector3 position)
    {
        // A number that is no kind becomes health.
        var kind = Enum.IsDefined((TypeBonusInMap)bonusId) ? (TypeBonusInMap)bonusId : TypeBonusInMap.HP;
        if (PotionOf(kind) is not { } template) return null;
        var potion = Spawn(template, position with { Z = BeforeFighters }).Get<BonusInGame>()!;
        potion.ThrowBonus(kind);
        return potion;
    }

    SceneObject? PotionOf(TypeBonusInMap kind) => kind switch
    {
        TypeBonusInMap.Def => objDropDefB,
        TypeBonusInMap.Speed => objDropSpeedB,
        TypeBonusInMap.Atk => objDropAtkB,
        _ => objDropHPB,
    };

    /// <summary>In the middle of the zone, dressed as a reward.</summary>
    public BonusInGame? DropReward()
    {
        var camera = ManagerStateCamera.Instance;
        // The draw is halved along with the gates, so it shifts the place by at most 1.5: gates at
        // 0 and 20 with a draw of 3 give 11.5.
        var middle = (camera.posLeftGate + camera.posRightGate + RandNumber.Random(-DropReach, DropReach)) / 2;
        var place = new Vector3(middle, ManagerMapBase.Instance.groundY, BeforeFighters);
        // If the drawn kind has no template, health is tried; null is left only when that is
        // missing too.
        var reward = CreateBonus(RandomPotion(), place) ?? CreateBonus(0, place);
        reward?.Dress(spriteBonusInGames);
        return reward;
    }
}
