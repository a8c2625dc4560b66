namespace Tovana.Common.Script.Common;

/// <summary>One plain object of its class in each running game. It exists only after <see cref="Initialize"/>.</summary>
public abstract class Singleton<TInst> : BaseSingleton where TInst : BaseSingleton, new()
{
    public static TInst Instance => Game.Current.Services.Find<TInst>()
        ?? throw new InvalidOperationException($"Singleton {typeof(TInst).FullName} Initialize");

    public static bool IsInitialized => Game.Current.Services.Find<TInst>() is not null;

    public static void Initialize() => Game.Current.Services.Get<TInst>().OnInitialized();
}
