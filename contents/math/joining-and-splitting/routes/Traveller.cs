namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Something that drives, seen from above. Behind it a line remains.</summary>
public sealed class Traveller : Component
{
    private const float Pace = 380, TurnSeconds = 0.2f;

    private readonly List<Vector2> _way = [];

    /// <summary>What it looks like; it is drawn on its way up.</summary>
    public Node figure = null!;

    public LineRenderer line = null!;

    /// <summary>Marks where its way begins and ends.</summary>
    public Picture dot = null!;

    /// <summary>The key of what is heard when it starts.</summary>
    public string sound = "";

    /// <summary>Drives straight to a place.</summary>
    public async Task Go(Vector2 to)
    {
        if (_way.Count == 0)
        {
            _way.Add(Node.LocalPosition.AsVector2());
            Mark();
        }
        var from = _way[^1];
        _way.Add(to);
        line.SetPoints([.. _way.Select(static place => new Vector3(place, 0))]);
        await Drive(to, at => line.SetPoint(line.Count - 1, new(at, 0)), from);
    }

    /// <summary>Drives away, without a line.</summary>
    public Task Leave(Vector2 to)
    {
        Mark();
        return Drive(to, static _ => { }, Node.LocalPosition.AsVector2());
    }

    /// <summary>Whether its way, which leads down, passes to the right of a place.</summary>
    public bool IsRightOf(Vector2 place) =>
        _way.Zip(_way.Skip(1)).Count(step => step.First.X > place.X && (step.First.Y > place.Y) != (step.Second.Y > place.Y)) % 2 == 1;

    private void Mark() => Node.Parent!.Picture(dot, Node.LocalPosition.AsVector2(), order: line.SortingOrder + 1);

    private Task Drive(Vector2 to, Action<Vector2> follow, Vector2 from)
    {
        SoundLoader.PlaySfxFromKey(sound);
        var way = to - from;
        figure.TurnLocalTo(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90, TurnSeconds);
        return Tween.Value(() => from, at =>
        {
            Node.LocalPosition = new(at, 0);
            follow(at);
        }, to, way.Length() / Pace).On(Node).Ease(Ease.Linear).Finished(Lifetime.Token);
    }
}
