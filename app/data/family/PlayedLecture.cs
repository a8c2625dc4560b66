namespace Tovana.Common.Script.Manager.GameData;

/// <summary>One play of a lecture, as parents see it.</summary>
/// <param name="CourseCode">Which lecture.</param>
/// <param name="Time">When it ended, local time.</param>
/// <param name="Stars">The stages that were played to their end: one star each.</param>
/// <param name="IsCompleted">Whether the child came to the end of the lecture.</param>
public sealed record PlayedLecture(string CourseCode, DateTime Time, int Stars, bool IsCompleted);
