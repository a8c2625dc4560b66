/*
 * Names the two path types; SceneResourceDataInfo.IsLocal compares with Local exactly.
 */
namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Where content lies.</summary>
public static class SceneResourceDataPathType
{
    public const string Local = "local", Remote = "remote";
}
