namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What a build was made for.</summary>
public enum EBuildMode
{
    Develop,
    Release,
}
