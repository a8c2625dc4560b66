namespace Tovana.Common.Script.Manager;

/// <summary>What the child chose at the end of a lecture.</summary>
public enum EContinuousPlayMode
{
    None,
    Retry,
    Next,
}
