namespace Tovana.Engine;

/// <summary>What a line of the log tells of.</summary>
public enum LogKind
{
    Error,
    Assert,
    Warning,
    Info,
    Exception,
}
