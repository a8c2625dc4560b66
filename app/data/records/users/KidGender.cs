namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The letters by which the server tells boys from girls.</summary>
public static class KidGender
{
    public const string Male = "M", Female = "F";
}
