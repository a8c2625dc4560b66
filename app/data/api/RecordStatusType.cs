/*
 * Holds the lower-case words that stand for the states of a recording.
 */
namespace Tovana.Common.Script.Manager.API;

/// <summary>How a recording goes.</summary>
public static class RecordStatusType
{
    public const string Recording = "recording", Complete = "complete", Cancel = "cancel", Error = "error";
}
