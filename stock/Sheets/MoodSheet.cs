namespace Tovana.Stock;

/// <summary>Heads in all moods, as small as they have to be told apart: at rest, while they talk, and while they look aside. "moods girl Vezo" shows these.</summary>
internal static class MoodSheet
{
    private const float HeadWidth = 150, Cell = 230;

    private static readonly string[] s_faces = ["girl", "boy", "mother", "grandfather", "baby", "Bimo", "Vovev", "Vezo", "Zerodavi", "Veziz", "horse", "duck", "robot", "fish"];

    public static Picture Draw(string[] words)
    {
        var moods = Enum.GetValues<Mood>();
        (string Animation, Vector2? Gaze)[] ways = words.Length == 0 ? [("idle", null)] : [("idle", null), ("talk", null), ("idle", new(-9, -6))];
        return PictureSheet.Grid(
            [.. (words.Length == 0 ? s_faces : words).SelectMany(name => ways.SelectMany(way => moods.Select(mood => (Figure: Find(name), Way: way, Mood: mood))))],
            static (p, one, area) => Head(p, one.Figure, one.Mood, one.Way.Animation, one.Way.Gaze, area),
            static one => $"{one.Figure.Name}: {one.Mood}",
            columns: moods.Length,
            cell: Cell);
    }

    private static SkeletonData Find(string name) =>
        Cast.All.FirstOrDefault(figure => figure.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? (Guests.Names.Contains(name) ? Guests.Get(name) : Animals.Get(name));

    private static void Head(Painter p, SkeletonData figure, Mood mood, string animation, Vector2? gaze, Rect area)
    {
        var state = new AnimationState(new Skeleton(figure));
        state.Skeleton.Feel(mood);
        if (gaze is not null)
            state.Skeleton.Overlay = Expression.Of(state.Skeleton).With(gaze);
        state.Set(0, animation).MixDuration = 0;
        state.Advance(0.05f);
        var neck = state.Skeleton.PlaceOf(figure.FindBone("head"));
        var size = HeadWidth / (194 * neck.M11);
        p.Within(Shape.Box(area), p => p.At(Matrix3x2.CreateTranslation(-neck.Translation - new Vector2(0, 84 * neck.M11)) * Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(area.Center), p =>
            state.Skeleton.Draw(p, Color.White)));
    }
}
