/*
 * Measures how far the hero is from his enemy, the potion, the opposing companion or the target on
 * the map. `Place` turns a type into a point, or null when the thing isn't there; the range checks
 * turn null into `float.MaxValue`, so that a missing thing counts as out of reach. Across and
 * upwards are measured apart, never as one slanting distance.
 */
namespace Game;

/// <summary>How far things are.</summary>
public abstract partial class PlayerAI
{
    /// <summary>What a distance is measured to.</summary>
    public const int ToEnemy = 0, ToItem = 1, ToPet = 2, ToMapTarget = 3;

    sealed class Pickup
    {
        public BonusInGame? Item;
    }

    /// <summary>The potion that heroes fight over.</summary>
    public static BonusInGame? itemBonus
    {
        get => Application.State<Pickup>().Item;
        set => Application.State<Pickup>().Item = value;
    }

    public bool HasBonusItem => itemBonus is { Shown: true, isTake: false };

    BaseCharacterController? _petController;

    /// <summary>The opponent's companion.</summary>
    public BaseCharacterController? petController
    {
        get
        {
            // The companion found last is kept while it lives; only after that is the list
            // searched again.
            if (_petController.IsAlive() && !_petController!.isDead) return _petController;
            _petController = null;
            foreach (var pet in ManagerModeBase.Instance.listPets)
            {
                // Pets without an owner are skipped, as are those whose owner is on the hero's own
                // side.
                if (pet is not PetController { isDead: false, playerController: { } owner } || owner.isEnemy == mController!.isEnemy)
                    continue;
                _petController = pet;
                break;
            }
            return _petController;
        }
    }

    public float GetDistanceVertical(float y) => MathF.Abs(y - mController!.positionY);

    /// <summary>
    /// `ToEnemy` needs an `eController`. A number that is none of the four gives the hero's own
    /// place, and so a distance of 0.
    /// </summary>
    Vector2? Place(int type) => type switch
    {
        ToEnemy => new(eController!.positionX, eController.positionY),
        ToItem => HasBonusItem ? Flat(itemBonus!.Object.ScenePlace) : null,
        ToPet => petController is { } pet ? new(pet.positionX, pet.positionY) : null,
        ToMapTarget => ManagerModeBase.Instance.target is { IsActive: true } target ? target.GetPosition() : null,
        _ => new(X, mController!.positionY),
    };

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    float DistanceTo(int type) => Place(type) is { } place ? GetDistance(place.X) : float.MaxValue;

    /// <summary>
    /// Both ends count: from 1 to 4, distances of 1 and 4 are in, 4.1 is out. A `multiple` of
    /// `float.MaxValue` accepts even a missing thing, which is how skills without a listed reach
    /// strike from anywhere.
    /// </summary>
    public bool InMultipleRangeAttack(float multiple, float inRange = 0, int type = ToEnemy)
    {
        var distance = DistanceTo(type);
        return inRange <= distance && distance <= multiple;
    }

    public bool InMultipleRangeAttackVertical(int type, float multiple, float inRange)
    {
        var distance = Place(type) is { } place ? GetDistanceVertical(place.Y) : float.MaxValue;
        return inRange <= distance && distance <= multiple;
    }
}
