namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What kind of reward there is for a day.</summary>
public static class LectureItemType
{
    public const string FOOD = "FOOD", ORNAMENT = "ORNAMENT";
}
