using Tovana.Contents.Math.MO522.Scripts;

namespace Tovana.Contents.Math.MO522;

/// <summary>Nine times two kinds of things: seven times in heaps, twice one by one.</summary>
public sealed class MO522Scene : Lecture
{
    private const float BeltY = -190, BoxHeight = 250, BoxX = 545, FriendX = 190, BeltX = 650, ThingsY = -425, CounterY = 265;

    private static readonly (Backdrop Place, string Left, int LeftCount, string Right, int RightCount, string LeftFriend, string RightFriend, bool IsSingle)[] s_rounds =
    [
        (Backdrops.FarmYard, "red apple", 2, "banana", 3, "pig", "cow", false),
        (Backdrops.ToyRoom, "soccer ball", 4, "teddy bear", 2, "boy", "girl", false),
        (Backdrops.Kitchen, "cupcake", 3, "cookie", 4, "father", "grandmother", false),
        (Backdrops.Beach, "spiral shell", 5, "tropical fish", 3, "frog", "polar bear", false),
        (Backdrops.CropField, "carrot", 4, "eggplant", 5, "rabbit", "hamster", false),
        (Backdrops.Park.In(Season.Autumn), "brown mushroom", 6, "maple leaf", 4, "raccoon", "wolf", false),
        (Backdrops.Cave, "gem stone", 3, "star", 7, "dwarf", "alien", false),
        (Backdrops.Classroom, "crayon", 3, "blue book", 3, "child", "cat", true),
        (Backdrops.Orchard, "cherry", 5, "pear", 2, "monkey", "koala", true),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 7);

    public override IEnumerable<string> Sums => s_rounds.Select(static round => $"{round.LeftCount} + {round.RightCount} = {round.LeftCount + round.RightCount}");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF3D39C));
        foreach (var (round, i) in s_rounds.Select(static (round, i) => (round, i)))
            scene.Stage<MO522_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.task = i == 0 ? MO522_SoundKey.kr_mo522_na3_02 : $"Task{i}";
                var color = Colors.Eight[i % Colors.Eight.Count];
                stage.left = Side(stage.Node, round.Left, round.LeftCount, round.LeftFriend, color, isLeft: true, round.IsSingle);
                stage.right = Side(stage.Node, round.Right, round.RightCount, round.RightFriend, color, isLeft: false, round.IsSingle);
                stage.centerNum = stage.Node.NumberSign(round.LeftCount + round.RightCount, new(0, 330), 170).Node;
                stage.things = [.. round.IsSingle ? Singles(stage.Node, round) : Heaps(stage.Node, round, isCrossed: i % 2 == 1)];
            });
    }

    private static IEnumerable<MO522_DragObject> Heaps(Node stage, (Backdrop, string Left, int LeftCount, string Right, int RightCount, string, string, bool) round, bool isCrossed)
    {
        var x = isCrossed ? 240 : -240;
        yield return Load(stage, round.Left, round.LeftCount, new(x, ThingsY), isLeft: true);
        yield return Load(stage, round.Right, round.RightCount, new(-x, ThingsY), isLeft: false);
    }

    /// <summary>Both kinds lie mixed in a row.</summary>
    private static IEnumerable<MO522_DragObject> Singles(Node stage, (Backdrop, string Left, int LeftCount, string Right, int RightCount, string, string, bool) round)
    {
        var all = round.LeftCount + round.RightCount;
        return Arrange.Row(all, 165).Select((at, i) =>
        {
            var isLeft = i * 3 % all < round.LeftCount;
            return Load(stage, isLeft ? round.Left : round.Right, 1, at + new Vector2(0, ThingsY), isLeft);
        });
    }

    private static MO522_DragObject Load(Node stage, string kind, int count, Vector2 at, bool isLeft)
    {
        var bundle = stage.Bundle(Pictures.Get(kind), count, at, count == 1 ? 100 : 78, order: 40);
        bundle.Node.Area(Vector2.Max(bundle.Size, new(120)));
        return bundle.Node.Add<MO522_DragObject>(thing => (thing.things, thing.isLeft) = (bundle, isLeft));
    }

    private static MO522_Side Side(Node stage, string kind, int count, string friend, Color color, bool isLeft, bool isSingle)
    {
        var side = isLeft ? -1 : 1;
        var belt = stage.Belt(new(side * BeltX, BeltY), width: (BeltX - 15) * 2, color, order: 10);
        var place = new Node($"place of {kind}", stage) { LocalPosition = new(side * BoxX, BeltY + Belt.Top + (BoxHeight / 2), 0) };
        place.Area(new(330, 380));
        return place.Add<MO522_Side>(own =>
        {
            (own.isLeft, own.belt, own.place) = (isLeft, belt, place.Add<DropPlace>(place => place.Room = count));
            own.isFor = $"For_{kind.Replace(' ', '_')}";
            own.boxes = [.. Enumerable.Range(0, count).Select(_ => Box(place, Pictures.Get(kind)))];
            own.waiting = isSingle ? null : new(0, ThingsY - place.LocalPosition.Y);
            own.character = stage.Figure(Guests.Get(friend), new(side * FriendX, BeltY - 10), 0.8f, order: 5);
            var sign = stage.Picture(Things.Card("", Colors.Yellow, 270, 150), new(side * BoxX, CounterY), 150, order: 50).Node;
            sign.Picture(Pictures.Get(kind), new(-58, 0), 86, order: 51);
            own.counter = sign.Words("0", new(58, 0), 96, Colors.Ink, order: 51);
        });
    }

    private static Container Box(Node place, Picture kind)
    {
        var box = place.Container(Vessels.Box(), default, BoxHeight, order: 20);
        box.Node.Picture(s_label, new(0, -50), 130, order: 600);
        box.Node.Picture(kind, new(0, -50), 90, order: 601);
        return box;
    }

    private static readonly Picture s_label = Picture.Draw("label of a box", 140, 140, static p => p.Fill(Shape.Circle(66), Color.Rgb(0xFFFDF4)));
}
