namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Whether and when the server told which videos there are.</summary>
public sealed class VideoDataState
{
    public DateTime time { get; set; }
    public bool isServerListLoadComplete { get; set; }
}
