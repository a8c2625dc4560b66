namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>How far the child is with somebody's wish.</summary>
public enum EGuideState
{
    /// <summary>There is none any more.</summary>
    None,
    /// <summary>The child hasn't heard it yet.</summary>
    Dot,
    /// <summary>It is known, and waits.</summary>
    Mark,
}
