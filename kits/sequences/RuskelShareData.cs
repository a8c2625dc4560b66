namespace Tovana.Modules.Common.Ruskel.BaseFramework;

/// <summary>What the stages of a lecture share, and how much of the world its screen shows.</summary>
public class RuskelShareData : ShareData
{
    public const float CanvasHeight = 1080, CanvasHalfHeight = CanvasHeight / 2;

    public static float CanvasWidth => CanvasHeight * Game.Current.Screen.MainCamera!.Aspect;
    public static float CanvasHalfWidth => CanvasWidth / 2;
    public static float CanvasSixthWidth => CanvasWidth / 6;
    public static Vector2 CanvasLeftTop => new(-CanvasHalfWidth, CanvasHalfHeight);

    /// <summary>The lecture's entry.</summary>
    public AbstractEntry? AbstractEntry => Node.Get<AbstractEntry>();
}
