namespace Tovana.Common.Script.Common;

/// <summary>One component of its class in each running game. It exists only after <see cref="Initialize"/>, and as long as its node.</summary>
public abstract class MonoSingleton<TInst, TDestroy> : BaseMonoSingleton
    where TInst : Component, new()
    where TDestroy : DestroyType
{
    public static TInst Instance => Current ?? throw new InvalidOperationException($"MonoSingleton {GetName()} Initialize");

    /// <summary>The instance, or null before it was initialised and after it died.</summary>
    public static TInst? Current => Game.Current.Services.Find<TInst>() is { IsAlive: true } instance ? instance : null;

    public static string GetName() => typeof(TInst).FullName!;

    /// <summary>Takes the component that is in a scene already, or makes one on a node of its own.</summary>
    public static void Initialize()
    {
        var game = Game.Current;
        if (game.Scenes.Find<TInst>() is not { } instance || instance.Node.IsDoomed)
        {
            var node = new Node(typeof(TInst).Name);
            if (typeof(TDestroy) == typeof(DontDestroyable))
                game.Scenes.Keep(node);
            instance = node.Add<TInst>();
        }
        game.Services.Set(instance);
    }

    /// <summary>Destroys the instance with its node.</summary>
    public static void DestroyThis()
    {
        if (Current is not { } instance)
            return;
        instance.Node.Destroy();
        Game.Current.Services.Remove<TInst>();
    }
}
