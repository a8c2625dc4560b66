namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>A stop on the road of days.</summary>
/// <param name="Kind">What stands there.</param>
/// <param name="Curriculum">The round that it belongs to.</param>
/// <param name="Day">Its day, if it is one.</param>
public sealed record LectureGroupCellInfo(LectureGroupKind Kind, Curriculum Curriculum, CurriculumInfo? Day = null);
