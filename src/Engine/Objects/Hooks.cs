using System.Reflection;

namespace Engine;

enum Hook { Created, Shown, Started, Physics, Frame, Move, Moved, FrameLate, Touch, Touching, TouchEnd, Seen, Unseen }

/// <summary>Which hooks a kind of component overrides, and where each stands in its order.</summary>
sealed class Hooks
{
    static readonly string[] Names = Enum.GetNames<Hook>();

    readonly bool[] has = new bool[Names.Length];
    readonly int[] order = new int[Names.Length];

    Hooks(Type type)
    {
        for (var i = 0; i < Names.Length; i++)
        {
            var method = type.GetMethod("On" + Names[i], BindingFlags.Instance | BindingFlags.NonPublic)!;
            has[i] = method.DeclaringType != typeof(Component);
            order[i] = has[i] ? method.GetCustomAttribute<OrderAttribute>()?.Order ?? 0 : 0;
        }
    }

    /// <summary>Whether it wants to know when it comes into view or leaves it.</summary>
    public bool Sees => Has(Hook.Seen) || Has(Hook.Unseen);

    public bool Has(Hook hook) => has[(int)hook];

    public int Order(Hook hook) => order[(int)hook];

    public static Hooks Of(Type type) => Shared.Get(type, static t => new Hooks((Type)t));
}
