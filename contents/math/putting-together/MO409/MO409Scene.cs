using Tovana.Contents.Math.MO409.Scripts;
using Tovana.Contents.Math.Sharing;

namespace Tovana.Contents.Math.MO409;

/// <summary>Five picnics, at which Vezez and Dozo share three or four fruits.</summary>
public sealed class MO409Scene : Lecture
{
    private const float BoxX = 470, BoxY = -190, BoxSize = 1.5f, InBox = 105, FruitHeight = 122, FruitApart = 138, FruitY = -425, InBoxApart = 108;

    private static readonly (Backdrop Where, string Fruit, int Left, int Right, Color Box, string Sum)[] s_rounds =
    [
        (Backdrops.Orchard.In(Season.Autumn), "red-apple", 1, 2, Colors.Yellow, MO409_SoundKey.kr_m_na_320),
        (Backdrops.DinosaurLand, "pineapple", 2, 1, Colors.Pink, MO409_SoundKey.kr_m_na_321),
        (Backdrops.Beach, "watermelon", 2, 2, Colors.Blue, MO409_SoundKey.kr_mo409_na_04_b),
        (Backdrops.Park.In(Season.Spring), "strawberry", 3, 1, Colors.Green, MO409_SoundKey.kr_mo409_na_05_b),
        (Backdrops.Mountainside, "pear", 1, 3, Colors.Purple, MO409_SoundKey.kr_mo409_na_06_b),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var round in s_rounds)
            scene.Stage<MO409_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.sum) = (MO409_SoundKey.kr_mo409_na_01_b, round.Sum);
                stage.shares = [Box(stage.Node, Cast.Vezez, round.Left, -BoxX, round.Box), Box(stage.Node, Cast.Dozo, round.Right, BoxX, round.Box)];
                stage.Node.Picture(s_blanket, new(0, FruitY - 30), s_blanket.Size.Y, order: 5);
                var fruits = Arrange.Row(round.Left + round.Right, FruitApart);
                stage.pieces = [.. fruits.Select((at, i) => Fruit(stage.Node, round.Fruit, i, at + new Vector2(0, FruitY)))];
                stage.total = Share.Sign(stage.Node, $"{stage.pieces.Length}", new(0, 190), order: 40, size: 190).Node.Parent!;
            });
    }

    private static Share Box(Node stage, SkeletonData friend, int count, float x, Color color)
    {
        var box = new Node($"box of {friend.Name}", stage) { LocalPosition = new(x, BoxY, 0) };
        foreach (var (depth, order) in new[] { (Depth.Back, 20), (Depth.Front, 30) })
        {
            var part = Things.Box(color, isOpen: true, depth);
            box.Picture(part, default, part.Size.Y * BoxSize, order);
        }
        box.Area(new(380, 440), new(0, 40));
        return box.Add<Share>(share =>
        {
            share.friend = stage.Figure(friend, new(x, BoxY + 10), 1.1f, order: 10);
            share.number = Share.Sign(box, $"{count}", new(0, -78), order: 31);
            share.sign = share.number.Node.Parent!;
            var spots = Arrange.Row(count, InBoxApart).ToArray();
            share.place = box.Add<DropPlace>(place => (place.Room, place.Spot) = (count, i => spots[System.Math.Min(i, count - 1)] + new Vector2(0, InBox)));
        });
    }

    private static LoosePiece Fruit(Node stage, string name, int index, Vector2 at)
    {
        var fruit = stage.Picture(Pictures.Get(name), at, FruitHeight, order: 25).Node;
        fruit.Name = $"{name} {index + 1}";
        return fruit.Add<LoosePiece>();
    }

    private static readonly Picture s_blanket = Picture.Draw("blanket for fruit", 700, 190, static p =>
    {
        var cloth = Shape.Polygon(new(-270, 85), new(270, 85), new(340, -85), new(-340, -85));
        p.Fill(cloth, Color.White);
        p.Within(cloth, static p =>
        {
            for (var x = -340; x < 340; x += 100)
                p.Fill(Shape.Box(new(x, -95, 50, 190)), Color.Rgb(0xF58C7E, 0.55f));
            for (var y = -85; y < 95; y += 68)
                p.Fill(Shape.Box(new(-350, y, 700, 34)), Color.Rgb(0xF58C7E, 0.45f));
        });
    });
}
