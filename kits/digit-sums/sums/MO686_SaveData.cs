namespace Tovana.Contents.Math.MO686;

/// <summary>What a child has done on its walks: how many it has finished, and the sums of the last one.</summary>
public sealed record MO686_SaveData(int LectureCompleteCount, MO686_SaveInfo[] infos);

/// <summary>A sum of the last walk: its kind, and whether there was a mistake in it.</summary>
public sealed record MO686_SaveInfo(string key, bool isFail);
