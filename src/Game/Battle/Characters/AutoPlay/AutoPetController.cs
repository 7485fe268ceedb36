/*
 * Runs the `PetAISkill` that `GetInstance` puts in place, so `AddAI` adds nothing; after
 * `RemoveAI`, `Update` does nothing.
 */
namespace Game;

/// <summary>Acts for a god, always.</summary>
public class AutoPetController : AutoController
{
    public PetAISkill aiBase => (PetAISkill)_aiBase!;

    public static AutoPetController GetInstance(PetController pet) => new() { _aiBase = new PetAISkill(pet) };

    public override void AddAI() { }

    public override void Update(float deltaTime) => _aiBase?.UpdateAI(deltaTime);
}
