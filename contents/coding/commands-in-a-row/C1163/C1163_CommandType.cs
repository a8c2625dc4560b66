namespace Tovana.Contents.Coding.C1163;

/// <summary>The moves.</summary>
public enum C1163_CommandType
{
    Swing,
    Hop,
    Dash,
    Flutter,
    Wave,
    Startle,
}
