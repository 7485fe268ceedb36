namespace Game;

public sealed class UserDataStaminaShop
{
    /// The rows bought today, by position.
    public List<int> allUserDataStamina = [];
}
