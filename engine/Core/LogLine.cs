namespace Tovana.Engine;

/// <summary>One report, with the trace of where it came from when it tells of a failure.</summary>
public readonly record struct LogLine(LogKind Kind, string Text, string Trace)
{
    /// <summary>Whether it tells of a failure.</summary>
    public bool IsFailure => Kind is LogKind.Error or LogKind.Assert or LogKind.Exception;
}
