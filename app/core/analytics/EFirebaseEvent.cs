namespace Tovana.Common.Script.Manager.FirebaseAnalytics;

/// <summary>What is told to the statistics.</summary>
public enum EFirebaseEvent
{
    None,
    Login,
    LectureStart,
    LectureEnd,
    ContinuousModeSelect,
    OverAllSubCategorySelect,
}
