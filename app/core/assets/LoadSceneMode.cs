namespace Tovana.Common.Script.Manager;

/// <summary>What becomes of the scenes that are there when another is loaded.</summary>
public enum LoadSceneMode
{
    /// <summary>They go.</summary>
    Single,

    /// <summary>They stay beside it.</summary>
    Additive,
}
