using Tovana.Contents.Math.MO513.Scripts;

namespace Tovana.Contents.Math.MO513;

/// <summary>A die that rolls seven or eight, and two hands that show it in seven ways.</summary>
public sealed class MO513Scene : Lecture
{
    private const float HandsX = 130, HandsApart = 460, HandsY = -440, HandSize = 1.25f, DieSize = 380;

    private static readonly Vector2 s_diceRest = new(HandsX, 60);

    private static readonly (Backdrop Place, SkeletonData Friend, uint Die, int Number, int Start, bool IsLeft)[] s_rounds =
    [
        (Backdrops.Playground, Guests.Get("monkey"), 0xE8503A, 7, 4, false),
        (Backdrops.Cafe, Guests.Get("cat"), 0x3D8BE0, 7, 2, false),
        (Backdrops.Park.In(Season.Autumn), Guests.Get("hamster"), 0x4BB58A, 7, 4, true),
        (Backdrops.Classroom, Guests.Get("girl"), 0x8E6BE0, 7, 2, true),
        (Backdrops.Mountainside, Guests.Get("lion"), 0xF08A2E, 8, 5, false),
        (Backdrops.SnowField, Guests.Get("snowman"), 0x3DB0A6, 8, 4, false),
        (Backdrops.Stage, Guests.Get("dancer"), 0xD6456A, 8, 3, false),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(3, 6);

    public override IEnumerable<string> Sums => s_rounds.Select(static round => round.IsLeft ? $"{round.Number - round.Start} + {round.Start} = {round.Number}" : $"{round.Start} + {round.Number - round.Start} = {round.Number}");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MO513_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9CFC0));
        scene.Share.particle = scene.Share.Node.Effect(Particles.Stars with { Looks = [Pictures.Get("coin")], Colors = [Color.White] }, order: 60);
        foreach (var round in s_rounds)
            scene.Stage<MO513_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                (stage.number, stage.startNumber, stage.diceRest, stage.diceRestSize) = (round.Number, round.Start, s_diceRest, 0.7f);
                stage.friend = stage.Node.Figure(round.Friend, new(-540, -460), 0.95f, order: 10);
                stage.dice = stage.Node.Die(1, new(HandsX, -40), DieSize, Color.Rgb(round.Die), order: 20);
                stage.dice.Node.Area(new(DieSize, DieSize), new(0, DieSize / 2));
                stage.handParent = new Node("hands", stage.Node);
                var hands = new[] { -0.5f, 0.5f }.Select(side => Hand(stage.handParent, HandsX + (side * HandsApart), isLeft: side < 0)).ToArray();
                (stage.autoHand, stage.interactionHand) = round.IsLeft ? (hands[1], hands[0]) : (hands[0], hands[1]);
                stage.numbers = [.. hands.Select(static hand => Label(hand.Node.Parent!, hand.Node.LocalPosition.X))];
            });
    }

    private static CountingHand Hand(Node parent, float x, bool isLeft)
    {
        var hand = parent.CountingHand(0, new(x, HandsY), HandSize, order: 30);
        // The thumbs of two hands that are held up point at each other.
        hand.Figure.Skeleton.ScaleX = isLeft ? 1 : -1;
        hand.Node.Area(new(400, 480), new(0, 230));
        return hand;
    }

    private static TextRenderer Label(Node parent, float x) =>
        parent.Picture(s_label, new(x, HandsY + 60), s_label.Size.Y, order: 60).Node.Words("", new(0, 2), 100, Colors.Ink, order: 61);

    private static readonly Picture s_label = Picture.Draw("number of a hand", 140, 140, static p =>
    {
        p.Fill(Shape.Circle(66), Color.Rgb(0xF2B632));
        p.Fill(Shape.Circle(56), Color.Rgb(0xFFFDF4));
    });
}
