namespace Tovana.Contents.Exp.E1262;

/// <summary>A band of turtles has to cross the water. The child rubs fog away, and traces a pole and a sail: what moves a boat?</summary>
public sealed class E1262Scene : MissionScene
{
    private const int BehindCrew = 15, BeforeBoat = 30;

    /// <summary>The pole, from the hand to the ground.</summary>
    private static readonly Vector2 s_hand = new(-480, 260), s_foot = new(-570, -385);

    /// <summary>The sail, seen from the boat: its boom points to the stern.</summary>
    private static readonly Vector2[] s_sail = [new(-60, 300), new(-60, 640), new(-510, 300)];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [AcrossTheWater.FogComesUp, AcrossTheWater.SeesNothing, AcrossTheWater.Paddles, AcrossTheWater.Arrives];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x7CCBE8), steps: 3);
        scene.Stage<E1262Stage2>(static stage =>
        {
            stage.records = 3;
            AcrossTheWater.Shallows.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            (stage.fog, stage.paddle) = (E1262FogContents.Add(front), E1262Paddle.Add(front, new(-610, AcrossTheWater.Surface + 95)));
        });
        scene.Stage<E1262Stick>(static stage =>
        {
            stage.records = 0;
            AcrossTheWater.Shallows.AddTo(stage.Node);
            foreach (var (fish, at) in AcrossTheWater.Fish)
                stage.Node.Figure(Animals.Get(fish), at, AcrossTheWater.FishSize, order: 5);
            stage.Node.Add<NextMark>();
            Board(stage, new(-90, AcrossTheWater.Surface));
            (stage.intro, stage.task, stage.praise) = (E1262_SoundKey.AtTheGround, E1262_SoundKey.Pong1, E1262_SoundKey.PoleMoves);
            stage.traceInput = stage.Node.Trace(s_hand, Route.Straight(new Vector3(s_foot, 0)), Colors.Orange);
            stage.finished = new Node("pole", stage.Node) { LocalPosition = new(s_foot, 0) };
            stage.finished.Picture(BoatDrive.Pole(s_hand - s_foot), (s_hand - s_foot) / 2, order: BeforeBoat);
        });
        scene.Stage<E1262Sail>(static stage =>
        {
            Backdrops.Sea.AddTo(stage.Node);
            Board(stage, new(-120, -260));
            (stage.intro, stage.task, stage.praise) = (E1262_SoundKey.DeepWater, E1262_SoundKey.Pong2, E1262_SoundKey.Pong3);
            Vector2[] corners = [.. s_sail.Select(corner => corner + new Vector2(-120, -260))];
            stage.traceInput = stage.Node.Trace(corners[0], Route.Straight([.. corners[1..].Append(corners[0]).Select(static corner => new Vector3(corner, 0))]), Colors.Red);
            stage.traceInput.PointsAhead();
            stage.boat.Picture(BoatDrive.Mast, new(-60, 340), BoatDrive.MastHeight, order: BehindCrew);
            stage.finished = new Node("sail", stage.boat) { LocalPosition = new(s_sail[0], 0) };
            stage.finished.Picture(BoatDrive.Sail(s_sail[2] - s_sail[0], s_sail[1] - s_sail[0]), ((s_sail[2] + s_sail[1]) / 2) - s_sail[0], order: BeforeBoat);
            stage.clearEffect = stage.Node.Effect(Particles.Clear);
            stage.gusts = [.. new[] { new Vector2(-1300, 380), new(-1300, 210), new(-1300, 60) }.Select(at => stage.Node.Picture(BoatDrive.Gust, at, 90, order: BeforeBoat + 1).Node)];
        });
        scene.Stage<E1262Stage5>(static stage =>
        {
            Backdrops.Beach.AddTo(stage.Node);
            stage.Node.Figure(Guests.Get("tiger"), new(480, Backdrops.Beach.Where(Place.Ground).Bottom), size: 1.1f, order: 2);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
            stage.lastTalk.breath = 0.5f;
        });
    }

    private static void Board(E1262Game stage, Vector2 at) => stage.boat = BandBoat.Add(stage.Node, at, out stage.captain);
}
