namespace Tovana.Common.Script.Manager.API;

/// <summary>The host's codes for how the screen is held.</summary>
public static class UIOrientationType
{
    public const int Portrait = 1, PortraitUpsideDown = 2, LandscapeRight = 3, LandscapeLeft = 4;
}
