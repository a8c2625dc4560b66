namespace Tovana.Stock;

/// <summary>The cast: all in the animations that every lecture uses, or one of them in each, several moments of it: "cast bimo", "cast bimo walk". A thing whose name is among the words is in its hand: "cast bimo hammer".</summary>
internal static class CastSheet
{
    private const float Cell = 320, SmallCell = 200;
    private const int Moments = 5;

    private static readonly (string Name, float Share)[] s_standard =
        [("idle", 0), ("talk", 0.3f), ("greeting", 0.3f), ("walk", 0.5f), ("correct", 0.45f), ("clear", 0.6f), ("wrong", 0.4f), ("hold", 0.2f), ("sleep", 0.5f)];

    public static Picture Draw(string[] words)
    {
        if (words is [var name, ..] && (Cast.All.FirstOrDefault(figure => figure.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? (Guests.Names.Contains(name) ? Guests.Get(name) : null)) is { } one)
        {
            var thing = words[1..].Where(Pictures.Names.Contains).Select(Pictures.Get).FirstOrDefault();
            return PictureSheet.Grid(
                [.. one.Animations.Where(movement => words.Length < 2 || words[1..].Contains(movement.Name)).SelectMany(static movement => Enumerable.Range(0, Moments).Select(i => (Movement: movement, Time: movement.Length * (i + 0.5f) / Moments)))],
                (p, moment, area) => Pose(p, one, moment.Movement.Name, moment.Time, area, dress: figure => figure.Hold(thing)),
                static moment => $"{moment.Movement.Name} {moment.Time:0.00}",
                columns: Moments * (words.Length < 2 ? 3 : 1),
                cell: words.Length < 2 ? SmallCell : Cell);
        }
        var largest = Cast.All.Max(static figure => figure.Bounds.Height);
        return PictureSheet.Grid(
            [.. Cast.All.SelectMany(static figure => s_standard.Select(moment => (Figure: figure, Movement: figure.FindAnimation(moment.Name)!, moment.Share)))],
            (p, moment, area) => Pose(p, moment.Figure, moment.Movement.Name, moment.Movement.Length * moment.Share, area, area.Height / largest),
            static moment => $"{moment.Figure.Name} {moment.Movement.Name}",
            columns: s_standard.Length,
            cell: SmallCell);
    }

    /// <summary>The guests: all of them, or those of these names, in four moods.</summary>
    public static Picture DrawGuests(string[] words) => PictureSheet.Grid(
        [.. Guests.Names.Where(name => words.Length == 0 || words.Contains(name)).SelectMany(static name => new[] { ("idle", 0f), ("talk", 0.2f), ("correct", 0.45f), ("walk", 0.55f) }.Select(moment => (Name: name, Moment: moment)))],
        static (p, guest, area) =>
        {
            var (figure, (movement, share)) = (Guests.Get(guest.Name), guest.Moment);
            Pose(p, figure, movement, figure.FindAnimation(movement)!.Length * share, area, area.Height / (Cast.Vezez.Bounds.Height * 1.25f));
        },
        static guest => $"{guest.Name} {guest.Moment.Item1}",
        columns: words.Length == 0 ? 12 : 8,
        cell: words.Length == 0 ? SmallCell : Cell);

    /// <summary>All garments, on guests of several sizes, and as they lie on buttons.</summary>
    public static Picture DrawGarments(string[] words) => PictureSheet.Grid(
        [.. Garments.All.Concat(FairyDresses.All).SelectMany(static garment => new[] { ("girl", Colors.Yellow), ("lion", Colors.Green), ("grandfather", Colors.Blue), ("", Colors.Pink) }.Select(who => (Garment: garment, Guest: who.Item1, Color: who.Item2)))],
        static (p, one, area) =>
        {
            if (one.Guest.Length == 0)
                p.Draw(one.Garment(Guests.LookOf("girl")).ToPicture(one.Color), Rect.Around(area.Center, new(area.Height)));
            else
                Pose(p, Guests.Get(one.Guest), "idle", 0, area, dress: figure => one.Garment(Guests.LookOf(one.Guest)).PutOn(figure, one.Color));
        },
        static one => $"{one.Garment.Method.Name} {one.Guest}",
        columns: 8,
        cell: Cell);

    /// <summary>A moment of an animation, standing on the area's lower edge; without a scale the figure fills it.</summary>
    public static void Pose(Painter p, SkeletonData figure, string animation, float time, Rect area, float? scale = null, Action<Skeleton>? dress = null)
    {
        var skeleton = figure.At(animation, time, figure.FindBone("seat1") < 0 ? dress : vehicle => Vehicles.Seat(vehicle, new Skeleton(Cast.All[figure.Name.Length % Cast.All.Count]), 1));
        var size = scale ?? MathF.Min(area.Width / figure.Bounds.Width, area.Height / figure.Bounds.Height);
        p.At(Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(area.Center.X, area.Bottom), p => skeleton.Draw(p, Color.White));
    }
}
