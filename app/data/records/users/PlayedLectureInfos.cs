namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The lectures that a child has played to their end.</summary>
public sealed class PlayedLectureInfos
{
    public Dictionary<string, bool>? playedLectureMap { get; set; }
}
