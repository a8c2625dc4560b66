namespace Tovana.Stock;

/// <summary>The cast: all side by side, or one of them in every animation, several moments each: "cast bimo".</summary>
internal static class CastSheet
{
    private const float Cell = 320;
    private const int Moments = 5;

    public static Picture Draw(string[] words)
    {
        if (words is [var name, ..] && Cast.All.FirstOrDefault(figure => figure.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } one)
            return PictureSheet.Grid(
                [.. one.Animations.Where(movement => words.Length < 2 || words[1..].Contains(movement.Name)).SelectMany(static movement => Enumerable.Range(0, Moments).Select(i => (Movement: movement, Time: movement.Length * (i + 0.5f) / Moments)))],
                (p, moment, area) => Pose(p, one, moment.Movement.Name, moment.Time, area),
                static moment => $"{moment.Movement.Name} {moment.Time:0.00}",
                columns: Moments * 3,
                cell: 200);
        return PictureSheet.Grid([.. Cast.All], static (p, figure, area) => Pose(p, figure, "idle", 0, area), static figure => figure.Name, columns: 5, cell: Cell);
    }

    public static void Pose(Painter p, SkeletonData figure, string animation, float time, Rect area)
    {
        var state = new AnimationState(new Skeleton(figure));
        state.Set(0, animation, loop: true).MixDuration = 0;
        state.Advance(time);
        var scale = MathF.Min(area.Width / figure.Bounds.Width, area.Height / figure.Bounds.Height);
        p.At(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(area.Center.X, area.Bottom), p => state.Skeleton.Draw(p, Color.White));
    }
}
