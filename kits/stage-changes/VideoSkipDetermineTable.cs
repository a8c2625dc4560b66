/*
 * Looks up video names by skip rule.
 */
namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>The videos that can be skipped, by the rule that allows it.</summary>
public sealed class VideoSkipDetermineTable
{
    public Dictionary<ESkipType, VideoNameList> videoNameListDict = [];

    public enum ESkipType
    {
        None,
        Basic,
        SchoolCourse,
    }

    /// <summary>
    /// Counts rules, not names: one rule with an empty list already makes this false.
    /// </summary>
    public bool IsEmpty => videoNameListDict.Count == 0;

    /// <summary>
    /// A rule without an entry allows nothing, and names must match exactly, including case.
    /// </summary>
    public bool CanSkipable(ESkipType skipType, string videoName) =>
        videoNameListDict.TryGetValue(skipType, out var list) && list.videoNames.Contains(videoName);

    public sealed class VideoNameList
    {
        public List<string> videoNames = [];
    }
}
