namespace Tovana.Modules.Maps;

/// <summary>A cloud that drifts to and fro over the land.</summary>
internal sealed class DriftingCloud : Component
{
    private const float Way = 700, Seconds = 28;

    private static readonly Picture s_cloud = Picture.Draw("cloud over a map", 330, 190, static p => p.Draw(Things.Cloud(300, 170), Rect.Around(default, new(330, 190))));

    /// <param name="at">From where it drifts to the right.</param>
    public static void Add(Node map, Vector2 at) => map.Picture(s_cloud, at, order: 25).Node.Add<DriftingCloud>();

    protected override void OnStart() => Node.MoveBy(new(Way, 0), Seconds).Ease(Ease.InOutSine).BackAndForth(-1);
}
