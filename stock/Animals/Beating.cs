namespace Tovana.Stock;

/// <summary>Adds fins and wings to a figure and lets them beat.</summary>
internal static class Beating
{
    public static void AddBones(this SkeletonBuilder figure, IEnumerable<FinPart> parts)
    {
        foreach (var part in parts)
            figure.Bone(part.Name, "body", part.Joint.X, part.Joint.Y);
    }

    public static void AddSlots(this SkeletonBuilder figure, IEnumerable<FinPart> parts, bool isBehind)
    {
        foreach (var part in parts)
        {
            if (part.IsBehind != isBehind)
                continue;
            figure.Slot(part.Name, part.Name, part.IsHidden ? [] : [part.Look]);
            figure.Data.DefaultSkin.Set(part.Name, part.Look);
        }
    }

    /// <summary>Beats a whole number of times, with a share of the full strength.</summary>
    public static AnimalActing Beat(this AnimalActing a, IEnumerable<FinPart> parts, int times, float strength = 1, bool isInAir = false)
    {
        foreach (var part in parts)
        {
            if (part.IsHidden && isInAir)
                a.Show(part.Name, part.Look.Name);
            var lifted = isInAir ? part.Lifted : 0;
            if (part.Turn != 0 || lifted != 0)
                a.Turn(part.Name, Wave(part, wave => lifted + (wave * part.Turn * strength)));
            if (part.Fold.X > 0)
                a.ScaleX(part.Name, Wave(part, wave => 1 - ((wave + 1) / 2 * part.Fold.X * strength)));
            if (part.Fold.Y > 0)
                a.ScaleY(part.Name, Wave(part, wave => 1 - ((wave + 1) / 2 * part.Fold.Y * strength)));
        }
        return a;

        // The keys reach beyond both ends, so that a late part goes on without a jump.
        MotionKey[] Wave(FinPart part, Func<float, float> value) =>
            [.. Enumerable.Range(-2, (times * 2) + 5).Select(i => new MotionKey((i + (part.Delay * 2)) / (times * 2f), value(i % 2 == 0 ? -1 : 1)))];
    }
}
