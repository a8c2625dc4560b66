namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The codes of the ages, as the server knows them.</summary>
public static class KidLevel
{
    public const string FourAge = "FOUR_TO_FIVE", SixAge = "SIX_TO_SEVEN", SchoolCourse = "SCHOOL_COURSE";

    public static EKidLevel ToEKidLevel(string? kidLevel) => kidLevel switch
    {
        FourAge => EKidLevel.FourAge,
        SixAge => EKidLevel.SixAge,
        _ => EKidLevel.SchoolCourse,
    };

    public static string ToKidLevel(this EKidLevel kidLevel) => kidLevel switch
    {
        EKidLevel.FourAge => FourAge,
        EKidLevel.SixAge => SixAge,
        _ => SchoolCourse,
    };

    public static string ToKidLevelTitle(this EKidLevel kidLevel) => kidLevel switch
    {
        EKidLevel.FourAge => KidLevelTitle.FourAge,
        EKidLevel.SixAge => KidLevelTitle.SixAge,
        _ => KidLevelTitle.SchoolCourse,
    };
}
