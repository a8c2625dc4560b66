namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The ages for which there are lists.</summary>
public enum EKidLevel
{
    FourAge,
    SixAge,
    SchoolCourse,
}
