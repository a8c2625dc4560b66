/*
 * Puts together a lecture of five stages: three flights, one for each kind of line, then one where
 * rockets are carried to planets, and one where the lines are searched for. Build registers them
 * with callbacks that fill the public fields which the stages read when they run. Planet and Ship
 * make the nodes for all of them. Ships are only placed here; the stages call Land, Fly and Harden
 * on them, and Land sets the line's start and direction.
 */
namespace Tovana.Contents.Math.MS602;

/// <summary>Rockets between the stars draw a segment, a ray and a straight line; the child sends them off, and finds the lines again.</summary>
public sealed class MS602Scene : Lecture
{
    private const float Sway = 3, SwaySeconds = 2.5f, RocketSize = 0.42f, PlanetHeight = 210, SmallRocketSize = 0.31f, SmallPlanetHeight = 124, BoardY = -425, Above = 820, Aside = 700, Tilt = -6;

    private static readonly Dictionary<LineKind, (string Skin, Color Color)> s_lines =
        new() { [LineKind.Segment] = ("orange", Colors.Orange), [LineKind.Ray] = ("green", Colors.Green), [LineKind.Straight] = ("pink", Colors.Pink) };

    /// <summary>
    /// Planet takes an index into this table, so a look must lie between 0 and 4.
    /// </summary>
    private static readonly (Color Color, Color? Ring)[] s_planets =
        [(Colors.Blue, null), (Colors.Red, Colors.Yellow), (Colors.Purple, null), (Color.Rgb(0x2FA9A0), Color.Rgb(0xF7C6DC)), (Color.Rgb(0xE0A24A), null)];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2A2260));
        scene.Stage<MS602_FlightStage>(static stage =>
        {
            Prepare(stage, LineKind.Segment, new(-480, -190));
            // Only the segment gets a second planet, and its direction comes from there: 950
            // across and 360 up make about 21 degrees. The other two flights leave it null and set
            // degrees instead.
            stage.to = Planet(stage.Node, 1, new(470, 170), PlanetHeight);
            (stage.opening, stage.flown, stage.name, stage.sparkleAfter) = (MS602_SoundKey.kr_ms602_na3_01, [MS602_SoundKey.kr_ms602_na3_03], MS602_SoundKey.kr_ms602_na3_04, 2.25f);
        });
        scene.Stage<MS602_FlightStage>(static stage =>
        {
            Prepare(stage, LineKind.Ray, new(-240, -110));
            (stage.closeUp, stage.degrees) = (350, 15);
            (stage.opening, stage.flown, stage.name, stage.sparkleAfter) = (MS602_SoundKey.kr_ms602_na3_05, [MS602_SoundKey.kr_ms602_na3_09, MS602_SoundKey.kr_ms602_na3_06], MS602_SoundKey.kr_ms602_na3_10, 3.1f);
        });
        scene.Stage<MS602_FlightStage>(static stage =>
        {
            // Prepare has to come first, because it sets the task for one rocket, which the next
            // line replaces for two.
            Prepare(stage, LineKind.Straight, new(0, -20));
            (stage.closeUp, stage.degrees, stage.task) = (350, -14, MS602_SoundKey.TouchOne);
            (stage.opening, stage.flown, stage.name, stage.sparkleAfter) = (MS602_SoundKey.kr_ms602_na3_08, [MS602_SoundKey.kr_ms602_na3_07], MS602_SoundKey.kr_ms602_na3_11, 3.1f);
        });
        scene.Stage<MS602_SendStage>(AddBoard);
        scene.Stage<MS602_FindStage>(AddLines);
    }

    private static void Prepare(MS602_FlightStage stage, LineKind kind, Vector2 at)
    {
        Backdrops.OpenSpace.AddTo(stage.Node);
        // Twice the kind gives an even look, so it never equals look 1 of the segment's far
        // planet; kinds must stay within 0 to 2.
        stage.from = Planet(stage.Node, (int)kind * 2, at, PlanetHeight);
        // The rocket waits 700 to the right of its planet and high above, from where Land brings
        // it down.
        stage.ship = Ship(stage.Node, new Node("ship", stage.Node), kind, s_lines[kind].Color, RocketSize, new(at.X + Aside, Above));
        stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
        stage.task = MS602_SoundKey.kr_ms602_na3_02;
    }

    private static Node Planet(Node stage, int look, Vector2 at, float height)
    {
        var planet = stage.Picture(Things.Planet(s_planets[look].Color, s_planets[look].Ring), at, height, order: 10).Node;
        planet.Name = $"planet {look + 1}";
        planet.TurnTo(new Vector3(0, 0, Sway), SwaySeconds).Ease(Ease.InOutSine).BackAndForth();
        return planet;
    }

    /// <summary>Rockets side by side, and the line that they will draw.</summary>
    private static MS602_Spaceship Ship(Node stage, Node holder, LineKind kind, Color color, float size, Vector2 at) => holder.Add<MS602_Spaceship>(ship =>
    {
        // A straight line needs two rockets, one for each direction; at size 0.42 they start 126
        // apart.
        ship.rockets = [.. Arrange.Row(kind == LineKind.Straight ? 2 : 1, 300 * size).Select(place =>
        {
            var rocket = holder.Figure(Vehicles.Get("rocket"), at + place, size, order: 20);
            rocket.Skeleton.SetSkin(s_lines[kind].Skin);
            // A rocket's origin is at its feet, so the middle of its touch area lies half its
            // height above.
            rocket.Node.Area(new(330, 430), new(0, 215));
            return rocket;
        })];
        // The line hangs on the stage and not on the holder, so it doesn't move along when a piece
        // is dragged.
        ship.line = new Node($"{kind} line", stage).Add<DotLine>(line => (line.Kind, line.Color, line.SortingOrder) = (kind, color, 5));
    });

    private static void AddBoard(MS602_SendStage stage)
    {
        Backdrops.OpenSpace.AddTo(stage.Node);
        foreach (var (i, x) in new[] { -580, -290, 0, 290, 580 }.Index())
        {
            // Even planets lie at -20 and odd ones at 190, in a zigzag that keeps neighbours about
            // 358 apart.
            var planet = Planet(stage.Node, i, new(x, i % 2 == 0 ? -20 : 190), SmallPlanetHeight);
            planet.Area(new(230));
            stage.planets.Add(planet.Add<DropPlace>(static place => place.Spot = null));
        }
        var board = Things.Board(1060, 170);
        stage.board = stage.Node.Picture(board, new(0, BoardY), order: 15).Node;
        foreach (var (i, (kind, line)) in s_lines.Index())
        {
            var piece = new Node($"{line.Skin} rocket", stage.Node) { LocalPosition = new((i - 1) * 340, BoardY, 0) };
            // Lowered by half a rocket's height, about 67, so that the rocket is centred on its
            // piece. The ship component sits on the piece's own node, where the stage looks it up.
            Ship(stage.Node, piece, kind, line.Color, SmallRocketSize, new(0, -215 * SmallRocketSize));
            // Two rockets 93 apart need a wider area than one.
            piece.Area(new(kind == LineKind.Straight ? 220 : 130, 160));
            stage.pieces.Add(piece.Add<LoosePiece>());
        }
    }

    private static void AddLines(MS602_FindStage stage)
    {
        Backdrops.OpenSpace.AddTo(stage.Node);
        stage.degrees = Tilt;
        stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
        // Starts and ends are put on this slope, so the three lines are parallel: at -6 degrees a
        // start at x -360 lies about 38 above the line's height at x 0.
        var slope = MathF.Tan(Tilt * MathF.PI / 180);
        // Shuffled, so that the place from top to bottom doesn't give the kind away.
        var heights = Game.Current.Random.Shuffle([240f, 0, -240]);
        Add(LineKind.Segment, heights[0], -360, 370);
        Add(LineKind.Ray, heights[1], -520);
        Add(LineKind.Straight, heights[2], 60);

        void Add(LineKind kind, float height, float start, float? end = null)
        {
            var from = new Vector2(start, height + (start * slope));
            var ship = Ship(stage.Node, new Node($"{kind} ship", stage.Node), kind, Colors.Yellow, SmallRocketSize, from);
            // The lines are what is chosen here; with their boxes off, rockets don't catch a touch
            // meant for a line.
            foreach (var rocket in ship.rockets)
                rocket.Node.Get<BoxCollider>()!.Enabled = false;
            // Looks 0 to 2 go to the starts and 3 to the segment's end, so no two planets here are
            // alike.
            stage.flights.Add((ship, Planet(stage.Node, (int)kind, from, SmallPlanetHeight), end is { } x ? Planet(stage.Node, 3, new(x, height + (x * slope)), SmallPlanetHeight) : null));
            ship.line.AddArea();
        }
    }
}
