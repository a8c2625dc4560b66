namespace Tovana.Modules.Maps;

/// <summary>A cloud that drifts to and fro over the land.</summary>
internal sealed class DriftingCloud : Component
{
    private const float Way = 700, Seconds = 28;

    private static readonly Picture s_cloud = Picture.Draw("cloud over a map", 330, 190, static p => p.Draw(Things.Cloud(300, 170), Rect.Around(default, new(330, 190))));

    /// <summary>One drifts above the upper row, and one below the lower row: neither covers a number.</summary>
    public static void AddTo(NumberMap map)
    {
        var beyond = (map.Numbers.Rows * NumberMap.RowsApart / 2) + 150;
        foreach (var at in new Vector2[] { new(-900, beyond), new(100, -beyond) })
            map.Node.Picture(s_cloud, map.Middle + at, order: 25).Node.Add<DriftingCloud>();
    }

    protected override void OnStart() => Node.MoveBy(new(Way, 0), Seconds).Ease(Ease.InOutSine).BackAndForth(-1);
}
