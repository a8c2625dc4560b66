namespace Tovana.Stock;

/// <summary>
/// Animals and vehicles. All of them in what they do most, or some of them in all they do, or only in what is named, six moments in a row:
/// "animals", "animals dog", "vehicles bus open close".
/// </summary>
internal static class StripSheet
{
    private const int Moments = 6;
    private const float Cell = 230, SmallCell = 170;

    private static readonly string[] s_most = ["idle", "walk", "run", "swim", "fly", "eat", "sit", "correct", "open", "move"];

    public static Picture DrawAnimals(string[] words) => Draw(words, Animals.Names, Animals.Get);

    public static Picture DrawVehicles(string[] words) => Draw(words, Vehicles.Names, Vehicles.Get);

    private static Picture Draw(string[] words, IEnumerable<string> all, Func<string, SkeletonData> get)
    {
        var names = all.Where(words.Contains).ToArray();
        var movements = words.Except(names).ToArray();
        var figures = (names.Length > 0 ? names : all).Select(get).ToArray();
        var isOverview = words.Length == 0;
        var moments = figures.SelectMany(figure => figure.Animations
            .Where(movement => isOverview ? s_most.Contains(movement.Name) : movements.Length == 0 || movements.Contains(movement.Name))
            .Take(isOverview ? Moments : int.MaxValue)
            .SelectMany(movement => Enumerable.Range(0, isOverview ? 1 : Moments).Select(i => (figure, movement, Time: movement.Length * (isOverview ? 0.45f : (float)i / Moments)))));
        var largest = figures.Max(Reach);
        return PictureSheet.Grid(
            [.. moments],
            (p, moment, area) => CastSheet.Pose(p, moment.figure, moment.movement.Name, moment.Time, area, area.Width / (isOverview ? largest * 0.8f : Reach(moment.figure))),
            static moment => $"{moment.figure.Name} {moment.movement.Name} {moment.Time:0.0}",
            columns: Moments * 2,
            cell: isOverview ? SmallCell : Cell,
            ground: Color.Rgb(0xC9EBA6));

        static float Reach(SkeletonData figure) => MathF.Max(figure.Bounds.Height, figure.Bounds.Width);
    }
}
