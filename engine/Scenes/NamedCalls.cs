using System.Reflection;

namespace Tovana.Engine;

/// <summary>Calls of methods whose names only the scene knows.</summary>
public static class NamedCalls
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly | BindingFlags.DoNotWrapExceptions;

    /// <summary>Calls the method of this name on every component of the node that has it. That none has it is logged as an error.</summary>
    public static void Call(this Node node, string method, params object?[] arguments)
    {
        var isHeard = false;
        foreach (var component in node.Components.ToArray())
        {
            if (!component.IsAlive || Find(component.GetType(), method, arguments.Length) is not { } found)
                continue;
            isHeard = true;
            Guarded.Run(node.Game.Log, () => found.Invoke(component, Declared, null, arguments, null));
        }
        if (!isHeard)
            node.Game.Log.Error($"Nothing on \"{node.Name}\" has a method \"{method}\" for {arguments.Length} arguments.");
    }

    /// <summary>The method of this name that takes so many arguments, in its most derived form; private ones of base classes count, too.</summary>
    internal static MethodInfo? Find(Type? type, string name, int arguments)
    {
        for (; type is not null && type != typeof(Component); type = type.BaseType)
            if (Array.Find(type.GetMethods(Declared), method => method.Name == name && method.GetParameters().Length == arguments) is { } found)
                return found;
        return null;
    }
}
