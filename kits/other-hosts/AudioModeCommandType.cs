namespace Tovana.Common.Script.Manager.API;

/// <summary>What the sound device is made ready for.</summary>
public static class AudioModeCommandType
{
    public const string Play = "play", Record = "record", RecordOnly = "recordOnly";
}
