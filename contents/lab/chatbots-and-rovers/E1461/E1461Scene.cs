namespace Tovana.Contents.Exp.E1461;

/// <summary>A little rover doesn't answer any more. The child finds Mars among the planets, and drives the rover over it until he finds ice.</summary>
[SoundsOf(typeof(DrivingScene))]
public sealed class E1461Scene : MissionScene
{
    private const float RoverSize = 0.85f, RoadLength = 14300, BarrierAt = -950, Ahead = 260;
    private const int Behind = 3, Front = 60;

    /// <summary>What flies off while a finger rubs.</summary>
    private static readonly ParticleSettings s_crumbs = Particles.Puff with
    {
        Colors = [Color.Rgb(0xB9BAC8), Color.Rgb(0x9C9DAE)],
        Bursts = [],
        Loops = true,
        Rate = 60,
        Area = new(70, 70),
        Size = (40, 90),
        StaysBehind = true,
    };

    /// <summary>On Mars, as one sees it from space.</summary>
    private static readonly Vector2 s_lostRover = new(130, -70);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
        [RoverStory.StarsAreOut, RoverStory.VezoCalls, RoverStory.WaitsForAHighFive, RoverStory.OffToSpace, RoverStory.WakesUp, RoverStory.PicturesArrive];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF0A57E), steps: 6);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(620, 280), new(480, 360)));
        scene.Stage<E1461_Stage1>(static stage =>
        {
            RoverStory.Evening.AddTo(stage.Node);
            stage.Node.Picture(FromSpace.Mars, FromSpace.MarsOverTheHill, 50);
            stage.Node.Figure(Cast.Bimo, new(-560, -330), 1.2f);
            stage.Node.Figure(Cast.Dozo, new(560, -330), 1.2f);
            stage.call = IncomingCall.Add(stage.Node, Cast.Vezo, Color.Rgb(0xB9C8F2));
            stage.call.ringsAfter = 0.5f;
            stage.hifiveButton = FilmButton.HighFive(stage.Node.OverFilm(), Color.Rgb(0xFFD75E), new(330, -40));
            stage.hifiveEffect = stage.Node.OverFilm("joy").Effect(Particles.Confetti, order: 5);
        });
        scene.Stage<E1461_Stage2>(FindMars);
        scene.Stage<E1461_Stage3>(DriveOverMars);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            RoverStory.Evening.AddTo(stage.Node);
            stage.films = [RoverStory.PicturesArrive];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xF0A57E), E1461_SoundKey.kr_E1461_bi_06);
        });
    }

    private static void FindMars(E1461_Stage2 stage)
    {
        Backdrops.OpenSpace.AddTo(stage.Node);
        stage.zoomRoot = new Node("sun and planets", stage.Node);
        stage.zoomRoot.Picture(SolarSystem.Orbits, default, order: 1);
        stage.planets = [.. SolarSystem.All.Select(kind => Planet.Add(stage.zoomRoot, kind, order: 10))];
        stage.root2 = new Node("mars from near", stage.Node);
        stage.root2.Picture(FromSpace.Mars, new(0, -30), 780, order: 1);
        stage.marMarks = [.. new Vector2[] { new(0, 306), new(0, -366), s_lostRover }.Select(at => stage.root2.Picture(SolarSystem.Mark, at, 130, order: 5).Node)];
        stage.rover = FilmButton.Add(stage.root2, OpenVehicles.Rover().Front.ToPicture().On(SolarSystem.Spot, new(230)), s_lostRover, 260, E1461_SoundKey.pop, order: 10);
        stage.clearButton = FilmButton.Add(stage.Node, Vehicles.Get("rocket").ToPicture().On(SolarSystem.Spot, new(230)), new(40, -410), 220, E1461_SoundKey.pop, Front);
        stage.completeEffect = stage.Node.Effect(Particles.Twinkle, order: 30);
        stage.dust = stage.Node.Effect(s_crumbs, order: 25);
        SpeakerWindow.Add(stage.Node, Cast.Vezo, Color.Rgb(0xB9C8F2), new(-585, -375), 230, Front);
    }

    private static void DriveOverMars(E1461_Stage3 stage)
    {
        stage.Node.Add<NextMark>();
        stage.showsHand = true;
        stage.drive = Road.Add(stage.Node, Backdrops.Mars, OpenVehicles.Rover(), RoverSize, E1461_SoundKey.rover);
        (stage.drive.ahead, stage.drive.lead) = (Ahead, 90);
        stage.goal = RoadLength;
        stage.stops =
        [
            Stop(1700, Finds.Sand, "shovel", E1461_SoundKey.kr_E1461_mars_02, E1461_SoundKey.kr_E1461_mini_14),
            Stop(3900, Finds.Rock, "drill", E1461_SoundKey.HardRock, E1461_SoundKey.kr_E1461_mars_03),
            Stop(12200, Finds.Ice, "shovel", E1461_SoundKey.SomethingWhite, E1461_SoundKey.kr_E1461_mars_04, E1461_SoundKey.kr_E1461_mini_15),
        ];
        stage.storm = DustStorm.Add(stage.Node, stage.drive, from: 5600, to: 10800);
        stage.barrier = stage.Node.Picture(MarsThings.Boulders, new(BarrierAt, Road.Lane + 110), 300, order: 20).Node;
        stage.Node.Picture(MarsThings.Antenna, new(RoadLength + 560, Road.Edge + 190), 420, Behind);
        stage.progress = DriveProgress.Add(stage.Node, 0, RoadLength, stage.stops.Select(static stop => stop.x), Colors.Blue, OpenVehicles.Rover().Front.ToPicture());

        RoverStop Stop(float x, Find find, string tool, string task, params string[] tells)
        {
            stage.Node.Picture(find.Outside, new(x + 350, Road.Lane + (find.Height / 2) - 30), find.Height, order: 5);
            return RoverStop.Add(stage.Node, x, x + Ahead, find, tool, task, tells);
        }
    }
}
