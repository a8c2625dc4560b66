namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The titles of the ages, as the server writes them.</summary>
public static class KidLevelTitle
{
    public const string FourAge = "1단계", SixAge = "2단계", SchoolCourse = "학교용";
}
