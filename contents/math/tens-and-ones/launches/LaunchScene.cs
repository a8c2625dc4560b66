namespace Tovana.Contents.Math.Launches;

/// <summary>Six skies with ten spaceships, and one to ten more that the child sends up.</summary>
public abstract class LaunchScene : Lecture
{
    private const float Apart = 150, ShipWidth = 138, ShipHeight = 118, ShipsX = -260, CardX = 300, LineY = 165;

    /// <param name="Paint">The colour of the ships.</param>
    protected sealed record Sky(Backdrop Place, int Number, string Paint);

    protected abstract IReadOnlyList<Sky> Skies { get; }

    /// <summary>The kind of vehicle.</summary>
    protected abstract string Ships { get; }

    /// <summary>The keys of the tasks, of which the last one is for all later stages; of what is said after the fifth ship, in turn; and of the flights.</summary>
    protected abstract (NumberedKeys Tasks, NumberedKeys Guides, NumberedKeys Flights) Keys { get; }

    protected abstract bool OneAtATime { get; }

    protected abstract Color Cover { get; }

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        var firstGuide = Game.Current.Random.Range(0, Keys.Guides.Count);
        foreach (var (index, sky) in Skies.Index())
            scene.Stage<LaunchStage>(stage =>
            {
                sky.Place.AddTo(stage.Node);
                (stage.isFlyAnimation, stage.oneAtATime) = (index == 0, OneAtATime);
                (stage.task, stage.guide, stage.flights) = (Keys.Tasks[System.Math.Min(index, Keys.Tasks.Count - 1)], Keys.Guides[(firstGuide + index) % Keys.Guides.Count], Keys.Flights);
                stage.line10 = Line(stage.Node, 10, LineY, sky.Paint);
                stage.line1 = Line(stage.Node, sky.Number - 10, -LineY - 10, sky.Paint);
                stage.line1.Node.IsSwitchedOn = false;
                stage.button = PushButton.Add(stage.Node, Colors.Red);
                stage.button.Node.LocalPosition = new(555, -350, 0);
                stage.button.Node.IsSwitchedOn = false;
                stage.boomEffect = stage.Node.Effect(Particles.Stars, order: 50);
            });
    }

    private ShipLine Line(Node stage, int count, float y, string paint)
    {
        var node = new Node($"line {count}", stage) { LocalPosition = new(0, y, 0) };
        var places = Enumerable.Range(0, count).Select(static i => new Vector2(ShipsX + (((i % 5) - 2) * Apart), (0.5f - (i / 5)) * Apart)).ToArray();
        node.Picture(s_panel, new(ShipsX, 0), order: 9);
        foreach (var place in places)
            node.Picture(s_place, place, order: 10);
        return node.Add<ShipLine>(line =>
        {
            line.ships = [.. places.Select((place, i) => Ship(node, place, i, paint))];
            line.card = PlaceCard.Add(node, count, new(CardX, 0), order: count == 10 ? 30 : 32);
        });
    }

    private Ship Ship(Node line, Vector2 at, int i, string paint)
    {
        var node = new Node($"ship {i + 1}", line) { LocalPosition = new(at, 0) };
        node.Area(new(Apart * 0.9f));
        var data = Vehicles.Get(Ships);
        var size = MathF.Min(ShipWidth / data.Bounds.Width, ShipHeight / data.Bounds.Height);
        return node.Add<Ship>(ship =>
        {
            ship.figure = node.Figure(data, -data.Bounds.Center * size, size, order: 20);
            ship.figure.Skeleton.SetSkin(paint);
        });
    }

    /// <summary>A dark window behind the ships, so that they stand out from every landscape.</summary>
    private static readonly Picture s_panel = Picture.Draw("panel of ships", (Apart * 5) + 40, (Apart * 2) + 24, static p =>
    {
        var area = Rect.Around(default, new((Apart * 5) + 36, (Apart * 2) + 20));
        p.Fill(Shape.Box(area, 46), Color.Rgb(0x35315E).WithAlpha(0.82f));
        p.Stroke(Shape.Box(area.Grow(-5), 42), Color.White.WithAlpha(0.6f), 6);
    });

    /// <summary>Where a ship is expected.</summary>
    private static readonly Picture s_place = Picture.Draw("place of a ship", 146, 146, static p =>
    {
        p.Fill(Shape.Circle(68), Color.White.WithAlpha(0.22f));
        p.Stroke(Shape.Circle(66), Color.White.WithAlpha(0.75f), 5);
    });
}
