namespace Tovana.Common.Script.Manager;

/// <summary>What the child chose at the end of a lecture, and the lecture that it leads to.</summary>
public sealed record ContinuousPlayInfo(EContinuousPlayMode PlayMode, string LectureCode);
