namespace Tovana.Common.Script.Manager.API;

/// <summary>What the host is told when the app shows something else.</summary>
public static class DidLoadedForSceneNameType
{
    public const string Curriculum = "curriculum", ClearCacheComplete = "clearCacheComplete", Back = "back", StartUnitySplash = "startUnitySplash";
}
