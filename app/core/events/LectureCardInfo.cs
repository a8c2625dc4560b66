namespace Tovana.Common.Script.Common.WebEvent;

/// <summary>The lecture that was chosen on a page of the host.</summary>
public sealed record LectureCardInfo(string? lectureCode, string? subcategoryName);
