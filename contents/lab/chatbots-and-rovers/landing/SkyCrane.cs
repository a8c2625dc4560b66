namespace Tovana.Contents.Exp;

/// <summary>A flying crane that carries a rover, and lets it down on ropes. Its place is where the wheels are.</summary>
public sealed class SkyCrane : Component
{
    private const float CraneAt = 318 * LandingGear.Scale, CraneSize = LandingGear.CraneHeight * LandingGear.Scale, RopeLength = 100, Leaning = 7, LeanSeconds = 0.3f, Flicker = 0.16f;
    private const int Ropes = 0, Body = 2, Crane = 4, Fire = 3;

    private static readonly float[] s_nozzles = [-238, -118, 118, 238], s_held = [-120, 120];

    private static readonly string[] s_folded = ["antenna", "solar panel"];

    private Node _crane = null!;
    private Node[] _ropes = [];

    public SkeletonRenderer Rover { get; private set; } = null!;

    /// <param name="feet">Where the rover's wheels are.</param>
    internal static SkyCrane Add(Node parent, Vector2 feet, float size, int order)
    {
        var node = new Node("flying crane", parent) { LocalPosition = new(feet, 0), LocalScale = new(size, size, 1) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        return node.Add<SkyCrane>(own =>
        {
            own.Rover = node.Figure(OpenVehicles.Rover(isBig: true).Front, default, order: Body);
            own.Rover.Node.Name = "flying rover";
            own._crane = new Node("crane", node) { LocalPosition = new(0, CraneAt, 0) };
            own._crane.Picture(LandingGear.Crane, default, CraneSize, Crane);
            foreach (var x in s_nozzles)
            {
                var flame = own._crane.Picture(s_flame, new Vector2(x, 12) * LandingGear.Scale, 130, Fire).Node;
                flame.ScaleTo(new Vector3(0.8f, 1.3f, 1), Flicker).BackAndForth();
            }
            own._ropes = [.. s_held.Select(x => node.Picture(s_rope, new(x, 0), RopeLength, Ropes).Node)];
        });
    }

    /// <summary>Makes it small enough for a cover, or unfolds it again.</summary>
    public void Fold(bool isFolded)
    {
        foreach (var part in s_folded)
            Rover.Skeleton.SetAttachment(part, isFolded ? null : part);
        _crane.IsSwitchedOn = !isFolded;
        foreach (var rope in _ropes)
            rope.IsSwitchedOn = !isFolded;
        if (!isFolded)
            _crane.PopUp();
    }

    /// <summary>Leans to the side where it flies: -1, 0 or 1.</summary>
    public void Lean(int way) => Node.TurnLocalTo(-way * Leaning, LeanSeconds);

    /// <summary>The rover stays where it is, and the crane rises above it on its ropes.</summary>
    public Task PayOut(float length, float seconds, CancellationToken token) =>
        _crane.MoveLocalYTo(CraneAt + (length / Node.LocalScale.Y), seconds).Ease(Ease.InOutSine).Finished(token);

    /// <summary>The ropes come off, and the crane flies away.</summary>
    public Task FlyAway(Vector2 way, float seconds, CancellationToken token)
    {
        foreach (var rope in _ropes)
            rope.IsSwitchedOn = false;
        return _crane.MoveBy(way / Node.LocalScale.Y, seconds).Ease(Ease.InQuad).Finished(token);
    }

    /// <summary>The ropes lead from the crane down to the rover.</summary>
    protected override void OnLateUpdate()
    {
        const float Deck = 166 * LandingGear.Scale;
        var up = _crane.LocalPosition.Y;
        foreach (var rope in _ropes)
        {
            rope.LocalPosition = rope.LocalPosition with { Y = (up + Deck) / 2 };
            rope.LocalScale = rope.LocalScale with { Y = (up - Deck) / RopeLength };
        }
    }

    private static readonly Picture s_rope = Picture.Draw("rope of a flying crane", 10, RopeLength, static p => p.Fill(Craft.Box(0, 0, 7, RopeLength), Colors.Ink.Lighter(0.4f)));

    private static readonly Picture s_flame = Picture.Draw("flame of a flying crane", 60, 110, static p =>
    {
        foreach (var (width, color) in new[] { (27f, Colors.Orange), (15, Colors.Yellow) })
            p.Fill(Shape.Draw(o => o.Move(-width, 54).Curve(-width, 10, -10, 0, 0, -width * 2).Curve(10, 0, width, 10, width, 54).Close()), color);
    });
}
