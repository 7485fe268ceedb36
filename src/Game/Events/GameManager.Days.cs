/*
 * Gives the game manager its main feature manager, made along with it and never replaced.
 */
namespace Game;

public partial class GameManager
{
    public ManagerFeatureMain managerFeatureMain { get; } = new();
}
