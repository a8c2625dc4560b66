namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>What a stop on the road of days can be.</summary>
public enum LectureGroupKind
{
    /// <summary>Where the road begins: saying hello to the friends.</summary>
    Intro,
    Day,

    /// <summary>A day in the lab.</summary>
    Exp,

    /// <summary>Behind each finished round: parents sign it.</summary>
    ProtectorConfirm,
    SeeMore,
    GoToAge6,
    GoToLogin,
}
