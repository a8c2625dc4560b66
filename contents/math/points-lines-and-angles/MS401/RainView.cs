namespace Tovana.Contents.Math.MS401;

/// <summary>How much one sees: all of it, or what lies there a little nearer, once the board is away.</summary>
internal static class RainView
{
    private const float Near = 500, Seconds = 1.2f;

    /// <param name="after">How many seconds the board takes to go.</param>
    public static void ComeNearer(float after) => Game.Current.Screen.MainCamera!.ZoomTo(Near, Seconds).After(after);

    public static void StayNear() => Game.Current.Screen.MainCamera!.Size = Near;

    public static void ShowAll() => Game.Current.Screen.MainCamera!.Size = Screen.Height / 2;
}
