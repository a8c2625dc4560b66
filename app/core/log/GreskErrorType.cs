namespace Tovana.Common.Script.Global;

/// <summary>The kinds of reports.</summary>
public static class GreskErrorType
{
    public const string ApplicationLogMessage = "ApplicationLogMessage";
}
