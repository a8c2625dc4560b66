namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// Says which further scenes lend a scene their sounds. A class has one base, but a lecture may have blocks to lay, roads to drive on and
/// numbers to write. It counts for the scenes that derive from it, too.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class SoundsOfAttribute(params Type[] scenes) : Attribute
{
    /// <summary>The classes of these scenes.</summary>
    public IReadOnlyList<Type> Scenes => scenes;
}
