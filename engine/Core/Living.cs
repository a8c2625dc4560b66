using System.Diagnostics.CodeAnalysis;

namespace Tovana.Engine;

/// <summary>Something that can be destroyed while others still refer to it.</summary>
public interface ILiving
{
    /// <summary>False once it was destroyed.</summary>
    bool IsAlive { get; }
}

/// <summary>The one test for references that may be empty or point to something destroyed.</summary>
public static class Living
{
    /// <summary>Whether there is such a thing and it was not destroyed; works on interfaces and type parameters, too.</summary>
    public static bool Alive([NotNullWhen(true)] this object? thing) =>
        thing is not null && (thing is not ILiving living || living.IsAlive);
}
