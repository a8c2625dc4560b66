/*
 * Furnishes the three stages of the mission and lists its films. Build puts pictures, figures,
 * buttons and effects on each stage's node and hands them to the stage's public fields; Try does
 * this for the second stage, FindTheWay for the third. The managers use those fields without null
 * checks, so one that is left out here shows up only in play. Several arrays are matched by
 * position, with each other or with arrays in the managers.
 */
namespace Tovana.Contents.Exp.E0161;

/// <summary>Papa bear sleeps in the woods. The child tries to wake him up, and then finds the way home.</summary>
public sealed class E0161Scene : MissionScene
{
    private static readonly Vector2 s_sleeper = new(-610, -250), s_house = new(540, 120);
    /// <summary>
    /// The way ends at the house; its start, the sleeper, is not in the list and is given to Trace
    /// separately.
    /// </summary>
    private static readonly Vector3[] s_way = [new(-330, -330, 0), new(-190, -60, 0), new(-430, 190, 0), new(-80, 270, 0), new(150, 20, 0), new(170, -270, 0), new(430, -250, 0), new(s_house, 0)];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        SleepyPapa.FallsAsleep, SleepyPapa.Calls, SleepyPapa.WaitsForTheButton, SleepyPapa.FliesInABubble,
        HeavyPapa.SleepsOn, HeavyPapa.KnowsTheWay, HeavyPapa.NeedsWheels,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF2B279), steps: 5);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(620, 280), new(480, 360)));
        scene.Stage<E0161_0_Manager>(static stage =>
        {
            Backdrops.Room.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-660, -330), size: 1.3f);
            stage.callRoot = IncomingCall.Add(stage.Node, BearFamily.Tobi, Color.Rgb(0xF7C89A));
            (stage.callRoot.ringsAlone, stage.callRoot.speaksAlone) = (0, 1);
            stage.gunButton = FilmButton.Add(stage.Node.OverFilm(), PushToBlow(), new(0, -330), 260, E0161_SoundKey.waterpop);
            // The machine has a red button, too.
            stage.gunButton.Node.Area(new(740, 460), new(-230, 100));
        });
        scene.Stage<E0161_1_Manager>(Try);
        scene.Stage<E0161_2_Manager>(FindTheWay);
    }

    private static void Try(E0161_1_Manager stage)
    {
        BearFamily.Woods.AddTo(stage.Node);
        var papa = stage.Node.Figure(BearFamily.Papa, new(-150, -250), size: 1.5f, order: 2);
        papa.State.Set(0, "sleep", loop: true);
        stage.Node.Figure(BearFamily.Tobi, new(-560, -260), size: 1.2f, order: 3);
        stage.profileImg = stage.Node.Figure(Cast.Bimo, new(590, -290), size: 1.2f, order: 3);

        Picture feather = Pictures.Get("feather"), trumpet = Pictures.Get("trumpet"), honey = Pictures.Get("honey pot");
        stage.slots = TrialCards.Add(stage.Node, feather, trumpet, honey);
        stage.slots.asksWhenThere = true;
        var blown = Way<E0161_1_Direction_2>(trumpet);
        blown.trumpetEffect = stage.Node.Effect(Particles.Notes);
        // The order must be that of the cards above, since the manager takes the number of the
        // chosen card as an index here: 0 is the feather, 1 the trumpet, 2 the honey.
        stage.selectionDirection = [Way<E0161_1_Direction_1>(feather), blown, Way<E0161_1_Direction_3>(honey)];

        // It lies between papa and Bimo, and covers neither.
        T Way<T>(Picture picture) where T : E0161_1_DirectionBase, new()
        {
            var thing = stage.Node.Picture(picture, new(270, -170), 280, order: 10).Node;
            thing.IsSwitchedOn = false;
            return thing.Add<T>(way => way.bearAnim = papa);
        }
    }

    private static void FindTheWay(E0161_2_Manager stage)
    {
        Backdrops.Desk.AddTo(stage.Node);
        stage.map = new Node("map", stage.Node);
        stage.map.Picture(WoodsMap.Sheet, Vector2.Zero, order: 1);
        // The line lies on the stage, not on the map node, so it fits the map only at scale 1. The
        // manager therefore switches it on after the map has grown to full size. The traps don't
        // scale with the map either, but the pins do.
        stage.traceInput = stage.Node.Trace(s_sleeper, Route.Smooth(s_way), Colors.Orange);
        stage.biAnim = stage.Node.Figure(Cast.Bimo, new(650, -520), order: 65);
        // The house has to stay last: the manager pulses the last pin when the way is found.
        stage.pins = [Pin(s_sleeper, Colors.Blue), Pin(s_house, Colors.Red)];
        stage.trapAnim =
        [
            stage.Node.Picture(WoodsMap.Mud, new(-20, -120), 130, order: 10).Node,
            stage.Node.Picture(Pictures.Get("footprints"), new(-250, 350), 130, order: 10).Node,
            stage.Node.Picture(Pictures.Get("snowflake"), new(300, -60), 130, order: 10).Node,
        ];
        // Shares of the way, one for each trap above and for each sound in the manager: mud at
        // 22%, footprints at 45%, snowflake at 72%.
        stage.trapTriggerPer = [0.22f, 0.45f, 0.72f];
        stage.clearEffect = stage.Node.Effect(Particles.Clear, at: s_house, order: 70);
        var front = stage.Node.OverFilm();
        stage.highfiveButton = FilmButton.HighFive(front, Color.Rgb(0x6EC1F2), new(330, -40));
        stage.highfiveEffect = front.Effect(Particles.Confetti, order: 5);
        stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));

        // Raised by 75, half the size of 150, so that the pin stands on its spot instead of being
        // centred on it.
        Node Pin(Vector2 at, Color color) => stage.map.Picture(WoodsMap.Pin(color), at + new Vector2(0, 75), 150, order: 60).Node;
    }

    private static Picture PushToBlow() => Pictures.Get("bubbles").On(
        Picture.Draw("red button", 260, 260, static p => p.Solid(Shape.Circle(130), Colors.Red, 18)), new(150));
}
