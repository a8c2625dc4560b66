namespace Tovana.Contents.Logic.LD605;

/// <summary>Moles with balloons in five places. Their balloons get more and more alike.</summary>
public sealed class LD605Scene : Lecture
{
    private const float SignX = -545, SignY = 110;

    // On a narrow screen the last balloon has to be seen, too, and no balloon comes close to another mole.
    private static readonly Vector2[] s_three = [new(-300, -360), new(40, -285), new(380, -360)], s_four = [new(-410, -385), new(-110, -285), new(190, -385), new(490, -285)];

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Garden, 0xA9764E, LD605_SoundKey.Hello, LD605_SoundKey.FirstStageNarration, LD605_SoundKey.Star,
            [(Things.Piece(Form.Heart, Colors.Red), LD605_SoundKey.NotHeart), (Things.Piece(Form.Star, Colors.Yellow), null), (Things.Piece(Form.Moon, Colors.Blue), LD605_SoundKey.NotMoon)]),
        new(Backdrops.Beach, 0xF0C987, LD605_SoundKey.Hello2, LD605_SoundKey.FindSameObjNarration, LD605_SoundKey.Cat,
            [(Pictures.Get("cat face"), null), (Pictures.Get("rabbit face"), LD605_SoundKey.NotRabbit), (Pictures.Get("bear"), LD605_SoundKey.NotBear)]),
        new(Backdrops.Park.In(Season.Autumn), 0x8F6244, LD605_SoundKey.Hello3, LD605_SoundKey.Ask3, LD605_SoundKey.Plane,
            [(Pictures.Get("rocket"), LD605_SoundKey.NotRocket), (Pictures.Get("helicopter"), LD605_SoundKey.NotHelicopter), (Pictures.Get("airplane"), null)]),
        new(Backdrops.SnowField, 0xD9E6F2, LD605_SoundKey.Hello4, LD605_SoundKey.Ask4, LD605_SoundKey.Flower,
            [(Flower(8), LD605_SoundKey.NotEight), (Flower(5), null), (Flower(3), LD605_SoundKey.NotThree)]),
        new(Backdrops.Meadow.At(Daytime.Night), 0x7A5A4A, LD605_SoundKey.Hello5, LD605_SoundKey.Ask5, LD605_SoundKey.Fish,
            [(Fish(ShapePattern.Dots), LD605_SoundKey.NotDots), (Fish(ShapePattern.Zigzag), LD605_SoundKey.NotZigzag), (Fish(ShapePattern.Stripes), null), (Fish(ShapePattern.Plain), LD605_SoundKey.NotPlain)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD8C2F0));
        foreach (var round in s_rounds)
            scene.Stage<LD605_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var wanted = LD605_Balloon.Make(Array.Find(round.Balloons, static balloon => balloon.Reason is null).Shape);
                stage.itemExample = stage.Node.Picture(wanted.OnCard(Colors.Purple, 320, 430), new(SignX, SignY), 430, order: 20).OnPosts().Node;
                stage.itemExample.Area(new(320, 430));
                var (holes, size) = round.Balloons.Length == 4 ? (s_four, 0.66f) : (s_three, 0.86f);
                foreach (var ((shape, reason), at) in round.Balloons.Zip(Game.Current.Random.Shuffle(holes)))
                    stage.Add(LD605_Hole.Add(stage.Node, at, size, Color.Rgb(round.Soil), shape, order: 30 - (int)(at.Y / 100)), reason);
                stage.digs = round == s_rounds[0];
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
            });
    }

    /// <summary>A flower with so many petals.</summary>
    private static Picture Flower(int petals) => Picture.Draw($"flower with {petals} petals", 200, 200, p =>
    {
        for (var i = 0; i < petals; i++)
            p.At(Craft.Turned(0, 0, i * 360f / petals), p => p.Solid(Shape.Ellipse(new(-150f / petals, 18, 300f / petals, 76)), Colors.Pink, 5));
        p.Fill(Shape.Circle(30), Colors.Yellow);
    });

    /// <summary>A fish with this on its skin.</summary>
    private static Picture Fish(ShapePattern pattern) => Picture.Draw($"fish with {pattern}", 220, 150, p =>
    {
        p.Solid(Shape.Rounded(12, new(-104, 60), new(-46, 0), new(-104, -60)), Colors.Orange.Darker(0.1f), 6);
        p.Fill(Shape.Ellipse(new(-76, -62, 180, 124)), Colors.Orange, pattern);
        p.Fill(Shape.Circle(new(62, 14), 15), Color.White);
        p.Fill(Shape.Circle(new(65, 14), 8), Colors.Ink);
    });

    /// <param name="Where">The place.</param>
    /// <param name="Soil">What the moles have dug out there.</param>
    /// <param name="Hi">Is said at first.</param>
    /// <param name="Question">The task.</param>
    /// <param name="Smile">Names what was found.</param>
    /// <param name="Balloons">Each wrong one with its reason.</param>
    private sealed record Round(Backdrop Where, uint Soil, string Hi, string Question, string Smile, (Picture Shape, string? Reason)[] Balloons);
}
