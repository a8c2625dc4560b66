namespace Tovana.Stock;

/// <summary>Animals and vehicles, six moments in a row: all of them going and resting, or one of them in all it does: "animals dog", "animals dog walk run".</summary>
internal static class AnimalSheet
{
    private const int Moments = 6;
    private const float Cell = 230, SmallCell = 150;

    public static Picture Draw(string[] words)
    {
        var names = Animals.Names.Where(name => words.Length == 0 || words.Contains(name)).ToArray();
        var wanted = words.Except(names).ToArray();
        var strips = names.Select(Animals.Get).SelectMany(figure => figure.Animations.Where(movement => wanted.Length > 0 ? wanted.Contains(movement.Name) : words.Length > 0 || movement.Name is "idle" or "walk" or "swim" or "fly" or "eat").Select(movement => (figure, movement)));
        var largest = names.Select(Animals.Get).Max(Reach);
        return PictureSheet.Grid(
            [.. strips.SelectMany(static strip => Enumerable.Range(0, Moments).Select(i => (strip.figure, strip.movement, Time: strip.movement.Length * i / Moments)))],
            (p, moment, area) => CastSheet.Pose(p, moment.figure, moment.movement.Name, moment.Time, area, area.Width / (words.Length > 0 ? Reach(moment.figure) : largest)),
            static moment => $"{moment.figure.Name} {moment.movement.Name} {moment.Time:0.0}",
            columns: Moments * (words.Length == 0 ? 3 : 2),
            cell: words.Length == 0 ? SmallCell : Cell,
            ground: Color.Rgb(0xC9EBA6));

        static float Reach(SkeletonData figure) => MathF.Max(figure.Bounds.Height, figure.Bounds.Width);
    }
}
