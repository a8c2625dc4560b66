namespace Tovana.Contents.Exp.E1462;

/// <summary>Airbags catch a small rover, but burst under a big one. So the child builds him a crane that flies.</summary>
[SoundsOf(typeof(PartStage))]
public sealed class E1462Scene : MissionScene
{
    private const float Ground = -360, DropsAt = -20;
    private const int Rovers = 20, People = 15, Front = 40;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
        [SoftLanding.DropsEggs, SoftLanding.LooksAtTheCrane, SoftLanding.WaitsForAHighFive, SoftLanding.DrawsAFlyingCrane, SoftLanding.LiftsOff];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF2C879), steps: 6);
        scene.Stage<E1462_Stage1>(static stage =>
        {
            SoftLanding.Site.AddTo(stage.Node);
            stage.buttonRoot = new("noisy buttons", stage.Node.OverFilm());
            SoundToy.Add(stage.buttonRoot, Pictures.Get("police car light"), new(600, 200), (E1462_SoundKey.mm608_alarm_2, 1.4f));
            SoundToy.Add(stage.buttonRoot, Pictures.Get("clapping hands"), new(600, 10), (E1462_SoundKey.c0263_13_clap, 0.8f), (E1462_SoundKey.c0262_09_clap, 0.7f));
            SoundToy.Add(stage.buttonRoot, Pictures.Get("chicken"), new(600, -180), (E1462_SoundKey.mo405_11_chicken02, 2.1f));
        });
        scene.Stage<SmallDrop>(static stage =>
        {
            LayOut(stage, isBig: false, size: 0.42f, beside: -290);
            stage.bigRobot = stage.zoomRoot.Figure(OpenVehicles.Rover(isBig: true).Front, new(400, Ground), 0.5f, Rovers);
        });
        scene.Stage<BigDrop>(static stage => LayOut(stage, isBig: true, size: 0.46f, beside: -370));
        scene.Stage<E1462_Stage3>(static stage =>
        {
            SoftLanding.Site.AddTo(stage.Node);
            stage.hifiveButton = FilmButton.HighFive(stage.Node.OverFilm(), Color.Rgb(0x6EC1F2), new(60, 60));
            stage.hifiveEffect = stage.Node.OverFilm("joy").Effect(Particles.Confetti, order: 5);
        });
        scene.Stage<E1462_Stage4>(BuildLandingGear);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.HillTop.AddTo(stage.Node);
            stage.films = [SoftLanding.LiftsOff];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xF2C879), E1462_SoundKey.kr_E1462_bi_02);
        });
    }

    private static void LayOut(E1462_Stage2 stage, bool isBig, float size, float beside)
    {
        var site = stage.zoomRoot = new("building site", stage.Node);
        Backdrops.BuildingPlot.AddTo(site);
        stage.crane = TestCrane.Add(site, new(-650, Ground + 60), DropsAt, order: 10);
        stage.airbagManager = AirbagRover.Add(site, isBig, new(DropsAt, Ground), size, Rovers);
        stage.talkAnim = site.Figure(Cast.Vezo, new(beside, Ground + 10), 0.8f, People);
        stage.bimo = site.Figure(Cast.Bimo, new(beside - 150, Ground + 30), 0.75f, People);
        stage.talkAnim.Wear(Things.HardHat());
        stage.bimo.Wear(Things.HardHat());
        stage.leverRoot = stage.Node.Picture(s_leverBox, new(300, -455), 120, Front + 1).Node;
        stage.leverAnim = stage.leverRoot.Picture(s_lever, default, order: Front).Node;
        stage.leverAnim.LocalAngles = new(0, 0, 32);
        stage.leverClick = new("knob", stage.leverAnim) { LocalPosition = new(0, 200, 0) };
        stage.leverClick.Area(new(170));
        stage.countObjs = [.. new[] { Colors.Red, Colors.Orange, Colors.Green }.Select((color, i) => stage.Node.Numeral(3 - i, new(330, 90), 300, color, Front).Node)];
    }

    private static void BuildLandingGear(E1462_Stage4 stage)
    {
        const float Floor = -250, Size = 0.62f;
        stage.Node.Add<NextMark>();
        var hall = stage.zoomRoot = new("hall", stage.Node);
        Backdrops.ConveyorHall.AddTo(hall);
        stage.hero = hall.Figure(OpenVehicles.Rover(isBig: true).Front, new(60, Floor), Size, Rovers);
        stage.vezo = stage.Node.Figure(Cast.Vezo, new(-560, Floor - 50), 1.2f, order: People);
        stage.dragBox = new("bench", stage.Node);
        var bench = Bench.Add(stage.dragBox, new(60, -530), new(420, 120), Colors.Wood);
        Offer(LandingGear.Crane, new(0, 318), LandingGear.CraneHeight, Rovers + 1, E1462_SoundKey.kr_E1462_mini_17, E1462_SoundKey.kr_E1462_mini_20);
        Offer(Things.Parachute(Colors.Orange), new(0, 590), LandingGear.ParachuteHeight, Rovers - 1, E1462_SoundKey.kr_E1462_mini_18, "");
        Offer(LandingGear.Cover, new(50, 240), LandingGear.CoverHeight, Rovers + 2, E1462_SoundKey.kr_E1462_mini_19, "");
        stage.hi = E1462_SoundKey.kr_E1462_mini_16;

        void Offer(Picture piece, Vector2 at, float height, int order, string question, string praise)
        {
            var place = PartPlace.On(stage.hero, "frame", piece, at, height, order);
            stage.Offer(new(place, question, praise), bench, 0, (piece, null));
        }
    }

    private static readonly Picture s_leverBox = Picture.Draw("box of a lever", 230, 130, static p =>
    {
        p.Solid(Shape.Rounded(14, new(-106, -60), new(106, -60), new(80, 56), new(-80, 56)), Colors.Blue, 12);
        p.Fill(Craft.Box(0, 34, 104, 18, 9), Colors.Ink.WithAlpha(0.6f));
    });

    /// <summary>Turns about its lower end.</summary>
    private static readonly Picture s_lever = Picture.Draw("lever", 120, 480, static p =>
    {
        p.Solid(Craft.Box(0, 100, 30, 190, 12), Colors.Steel, 6);
        p.Solid(Shape.Circle(new(0, 200), 38), Colors.Red, 9);
        p.Fill(Shape.Ellipse(Rect.Around(new(-12, 214), new(20, 14))), Color.White.WithAlpha(0.7f));
    });
}
