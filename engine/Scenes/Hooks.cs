/*
 * Finds out by reflection, once for each component type, which frame hooks its classes override.
 * Component.Attach stores the result, ComponentList.Add uses it to enter a component only in the
 * lists it needs, and HookList sorts by Order, which is 0 without the attribute.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tovana.Engine;

/// <summary>Which hooks of a frame a class of components has, and when they are its turn.</summary>
internal sealed record Hooks(bool Update, bool LateUpdate, bool FixedUpdate, int Order)
{
    private static readonly ConcurrentDictionary<Type, Hooks> s_known = new();

    public static Hooks None { get; } = new(false, false, false, 0);

    public static Hooks Of(Type type) => s_known.GetOrAdd(type, static type => new Hooks(
        Has(type, "OnUpdate"),
        Has(type, "OnLateUpdate"),
        Has(type, "OnFixedUpdate"),
        type.GetCustomAttribute<UpdateOrderAttribute>()?.Order ?? 0));

    private static bool Has(Type type, string hook)
    {
        // Stops before Component, whose own empty hooks would otherwise make the answer true for
        // every type.
        for (var t = type; t != typeof(Component) && t is not null; t = t.BaseType)
            if (t.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly, []) is not null)
                return true;
        return false;
    }
}
