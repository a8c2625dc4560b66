namespace Tovana.Engine;

/// <summary>Ties things to the life of a component or node.</summary>
public static class LifetimeExtensions
{
    /// <summary>Disposes this when the component ends.</summary>
    public static T AddTo<T>(this T thing, Component component) where T : IDisposable
    {
        component.Lifetime.Tie(thing);
        return thing;
    }

    /// <summary>Disposes this when the node ends.</summary>
    public static T AddTo<T>(this T thing, Node node) where T : IDisposable
    {
        node.Lifetime.Tie(thing);
        return thing;
    }
}
