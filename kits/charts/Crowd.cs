namespace Tovana.Modules.Charts;

/// <summary>Animals or vehicles of several kinds. Each has a place of its own, elsewhere in every play.</summary>
/// <param name="places">Where feet can be.</param>
/// <param name="room">How much room there is above each place.</param>
public sealed class Crowd(Node stage, IEnumerable<Vector2> places, Vector2 room)
{
    private const float TailRoom = 1.2f;

    private static readonly string[] s_pastimes = ["idle", "idle2", "curious"];

    private readonly Queue<Vector2> _free = new(Game.Current.Random.Shuffle(places));

    public T[] Add<T>(string animal, int count, string trick, string cry = "") where T : VisualTargetObject, new() => Add<T>(Animals.Get(animal), count, trick, cry);

    public T[] Add<T>(SkeletonData data, int count, string trick, string cry = "") where T : VisualTargetObject, new()
    {
        // Tails may reach beyond their place.
        var size = MathF.Min(room.X * TailRoom / data.Bounds.Width, room.Y / data.Bounds.Height);
        return [.. Enumerable.Range(0, count).Select(_ =>
        {
            var at = _free.Dequeue();
            var figure = stage.Figure(data, at, size, order: 10 - (int)(at.Y / 100));
            figure.Node.Area(room, new(0, room.Y / 2));
            return figure.Node.Add<T>(one => (one.animSelected, one.soundSelected, one.pastimes) = (trick, cry, s_pastimes));
        })];
    }
}
