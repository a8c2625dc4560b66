namespace Tovana.Contents.Logic.LS416;

/// <summary>Cracks in the moon. Blocks fit together where their sides are alike.</summary>
[SoundsOf(typeof(RoadTrip))]
public sealed class LS416Scene : Lecture
{
    private const float Width = 150, Half = RoadPieces.Thickness / 2, WaveDepth = 32, ToothDepth = 24, UfoSize = 0.75f, LegHeight = 70;
    private const int Steps = 48, Teeth = 3;

    private static readonly Vector2 s_ufo = new(480, RoadPieces.Top + LegHeight - 48);

    /// <summary>The sides of the blocks from the left to the right: straight, wavy or with teeth; a stray one has two.</summary>
    private static readonly (string Sides, string[] Strays, int[] Loose, Color Color, string Thing, RoadTalk Talk)[] s_rounds =
    [
        ("|~|", [], [1, 0], Colors.Yellow, "battery", new(LS416_SoundKey.hole1, LS416_SoundKey.task1, LS416_SoundKey.wrong1, LS416_SoundKey.whole1, LS416_SoundKey.found1)),
        ("|^|", ["|~"], [0, 2, 1], Colors.Orange, "flashlight", new(LS416_SoundKey.hole2, LS416_SoundKey.task2, LS416_SoundKey.wrong2, LS416_SoundKey.whole2, LS416_SoundKey.found2) { Why = static (block, _) => block < 2 ? LS416_SoundKey.other_side : LS416_SoundKey.wrong2 }),
        ("|~^|", [], [1, 2, 0], Colors.Pink, "sandwich", new(LS416_SoundKey.hole3, LS416_SoundKey.task3, LS416_SoundKey.wrong3, LS416_SoundKey.whole3, LS416_SoundKey.found3) { Why = static (block, hole) => block == 1 ? LS416_SoundKey.middle3 : hole == 1 ? LS416_SoundKey.both3 : LS416_SoundKey.wrong3 }),
        ("|^~|", ["^^"], [3, 0, 2, 1], Colors.Green, "teddy bear", new(LS416_SoundKey.hole4, LS416_SoundKey.task4, "", LS416_SoundKey.whole4, LS416_SoundKey.found4) { Why = static (_, hole) => TellGap("|^~"[hole]) }),
        ("^~|^", ["~~"], [2, 0, 3, 1], Colors.Red, "", new(LS416_SoundKey.hole5, LS416_SoundKey.task5, "", LS416_SoundKey.whole5, LS416_SoundKey.found5) { Why = static (_, hole) => TellGap("^~|"[hole]) }),
    ];

    private static readonly RoadLook s_moon = new(Color.Rgb(0xA99BD6), Color.Rgb(0x5B4F8C), Color.Rgb(0xCFC4F2)) { Size = new(130, 94), Rounding = 44 };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LS416Canvas, StageBase>(Code);
        var share = scene.Share;
        Backdrops.Moon.AddTo(share.Node).Follow();
        var alien = share.mainCharacter = share.Node.Figure(Guests.Get("alien"), new(-1100, RoadPieces.Top), order: 30);
        FillingBasket.Give(alien, static depth => Things.Basket(Colors.Blue, depth), basket => alien.Hold(basket, 180));
        (share.helloKey, share.stepKey) = (LS416_SoundKey.hello, LS416_SoundKey.lm403_01_walking_3count);
        foreach (var round in s_rounds)
            scene.Road(round.Talk, stage =>
            {
                var left = -(round.Sides.Length - 1) * Width / 2;
                stage.BrokenRoad(s_moon with { Blocks = [round.Color] }, [.. Enumerable.Range(0, round.Sides.Length - 1).Select(i => Block(left + (i * Width), round.Sides[i], round.Sides[i + 1]))],
                    round.Loose, [.. round.Strays.Select(static sides => Block(0, sides[0], sides[1]))]);
                if (round.Thing == "")
                    AddSaucer(stage, share);
                else
                    stage.Reward(Pictures.Get(round.Thing), height: 140);
            });
    }

    /// <summary>In the last two holes there is only one gap with each left side.</summary>
    private static string TellGap(char left) => left switch
    {
        '|' => LS416_SoundKey.teeth_right,
        '^' => LS416_SoundKey.teeth_waves,
        _ => LS416_SoundKey.waves_left,
    };

    private static void AddSaucer(FillTheBrokenRoadWithBlocksStage stage, LS416Canvas share)
    {
        share.ufo = stage.Node.Figure(Vehicles.Get("flying saucer"), s_ufo, UfoSize, order: 26);
        share.ufo.TimeScale = 0;
        stage.rewardObject = share.ufo.Node;
        share.legs = new Node("legs", share.ufo.Node) { LocalPosition = new(0, 50, 0) };
        share.legs.Picture(Legs, new(0, -LegHeight / 2), LegHeight + 20, order: 25);
    }

    private static Picture Legs { get; } = Picture.Draw("legs of a saucer", 300, LegHeight + 20, static p =>
    {
        foreach (var x in new[] { -110, 0, 110 })
        {
            p.Stroke(Shape.Draw(o => o.Move(x * 0.7f, 45).Line(x, -34)), Colors.Steel.Darker(0.2f), 14);
            p.Fill(Craft.Box(x, -36, 54, 16, 8), Colors.Steel);
        }
    });

    private static Shape Block(float x, char left, char right) =>
        Shape.Polygon([.. Side(x, left), .. Side(x + Width, right).Reverse()]);

    /// <summary>From below to above.</summary>
    private static IEnumerable<Vector2> Side(float x, char kind) => Enumerable.Range(0, Steps + 1).Select(i =>
    {
        var share = (float)i / Steps;
        var outwards = kind switch
        {
            '~' => WaveDepth * MathF.Sin(share * MathF.Tau),
            '^' => ToothDepth * ((4 * MathF.Abs((share * Teeth) - MathF.Round(share * Teeth))) - 1),
            _ => 0,
        };
        return new Vector2(x + outwards, Half * ((2 * share) - 1));
    });
}
