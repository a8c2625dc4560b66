using Tovana.Contents.Math.MM507.Scripts;

namespace Tovana.Contents.Math.MM507;

/// <summary>A seesaw on the playground, and animals who want to know which of them is heavier.</summary>
public sealed class MM507Scene : Lecture
{
    private const float PivotHeight = 210, SeatX = 430, PlankLength = 1060, BenchWidth = 1420, BenchTop = -478;
    private const int SeesawOrder = 20;

    private static readonly Friend[] s_first =
    [
        new(static () => Guests.Get("mouse"), 4, 140, MM507_SoundKey.MouseHeavier, MM507_SoundKey.MouseLighter),
        new(static () => Guests.Get("bear"), 18, 235, MM507_SoundKey.BearHeavier, MM507_SoundKey.BearLighter),
        new(static () => Cast.Vovev, 10, 200, MM507_SoundKey.RabbitHeavier, MM507_SoundKey.RabbitLighter),
    ];

    private static readonly Friend[] s_others =
    [
        new(static () => Guests.Get("hamster"), 4, 130, MM507_SoundKey.HamsterHeavier, MM507_SoundKey.HamsterLighter),
        new(static () => Guests.Get("cow"), 24, 245, MM507_SoundKey.CowHeavier, MM507_SoundKey.CowLighter),
        new(static () => Guests.Get("cat"), 8, 160, MM507_SoundKey.CatHeavier, MM507_SoundKey.CatLighter),
        new(static () => Guests.Get("pig"), 16, 205, MM507_SoundKey.PigHeavier, MM507_SoundKey.PigLighter),
        new(static () => Guests.Get("lion"), 20, 225, MM507_SoundKey.LionHeavier, MM507_SoundKey.LionLighter),
        new(static () => Guests.Get("dog"), 12, 185, MM507_SoundKey.DogHeavier, MM507_SoundKey.DogLighter),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD79A));
        scene.Stage<MM507_Stage>(stage =>
        {
            Lay(stage, Backdrops.Playground, Colors.Orange, s_first);
            (stage.task, stage.call) = (MM507_SoundKey.kr_mm507_na_02, MM507_SoundKey.mm507_rabbit);
            var friends = stage.moveObj = new Node("friends", stage.Node);
            stage.animals = [.. s_first.Zip(Arrange.Row(s_first.Length, 250), (friend, at) => friend.Add(friends, at + new Vector2(0, BenchTop), order: 40))];
        });
        scene.Stage<MM507_Stage>(stage =>
        {
            Lay(stage, Backdrops.Playground.At(Daytime.Evening), Colors.Blue, s_others);
            (stage.task, stage.turns) = (MM507_SoundKey.kr_mm507_na_03, s_others.Length / 2);
        });
    }

    private static void Lay(MM507_Stage stage, Backdrop place, Color color, Friend[] friends)
    {
        place.AddTo(stage.Node);
        stage.scales = Seesaw(stage.Node, color, new(0, -255));
        stage.obj = new("bench", stage.Node) { LocalPosition = new(0, BenchTop, 0) };
        stage.obj.Picture(s_bench, new(0, -30), s_bench.Size.Y, order: 35);
        stage.objs = [.. friends.Zip(MM507_Stage.Bench(friends.Length), (friend, at) => Item(stage.obj, friend, at))];
        stage.smoke = stage.Node.Effect(Particles.Puff, "smoke", new(0, BenchTop + 100));
        stage.particle = stage.Node.Effect(Particles.Clear);
    }

    private static MM507_Item Item(Node bench, Friend friend, Vector2 at)
    {
        var figure = friend.Add(bench, at, order: 40);
        figure.Node.Area(new(170, friend.Height + 20), new(0, friend.Height / 2));
        return figure.Node.Add<MM507_Item>(item =>
            (item.figure, item.weight, item.heavier, item.lighter) = (figure, friend.Weight, friend.Heavier, friend.Lighter));
    }

    private static MM507_Seesaw Seesaw(Node stage, Color color, Vector2 at)
    {
        var node = new Node("seesaw", stage) { LocalPosition = new(at, 0) };
        node.Picture(s_stand, new(0, PivotHeight / 2), s_stand.Size.Y, SeesawOrder);
        var plank = new Node("plank", node) { LocalPosition = new(0, PivotHeight, 0) };
        var board = Plank(color);
        plank.Picture(board, default, board.Size.Y, SeesawOrder + 1);
        return node.Add<MM507_Seesaw>(seesaw => (seesaw.plank, seesaw.leftSeat, seesaw.rightSeat) = (plank, Seat(-1), Seat(1)));

        DropPlace Seat(int side)
        {
            var seat = new Node(side < 0 ? "left seat" : "right seat", plank) { LocalPosition = new(side * SeatX, 22, 0) };
            seat.Area(new(430, 480), new(0, 100));
            return seat.Add<DropPlace>();
        }
    }

    private static readonly Picture s_stand = Picture.Draw("stand of a seesaw", 260, PivotHeight + 20, static p =>
    {
        var steel = Color.Rgb(0x7B86A8);
        p.Fill(Shape.Ellipse(new(-130, -(PivotHeight / 2) - 10, 260, 34)), Colors.Shadow);
        p.Solid(Shape.Rounded(14, new(-100, -PivotHeight / 2), new(100, -PivotHeight / 2), new(24, PivotHeight / 2), new(-24, PivotHeight / 2)), steel, 12);
    });

    private static Picture Plank(Color color) => Picture.Draw($"plank of a seesaw {color}", PlankLength, 180, p =>
    {
        p.Solid(Craft.Box(0, 0, PlankLength - 10, 40, 18), color, 10);
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 268, 14).Line(side * 268, 76)), Color.Rgb(0x7B86A8), 12);
            p.Stroke(Shape.Draw(o => o.Move(side * 242, 78).Line(side * 294, 78)), color.Darker(0.3f), 16);
            p.Solid(Craft.Box(side * SeatX, 18, 170, 20, 10), Color.Rgb(0xFFF3DC), 6);
        }
        p.Fill(Shape.Circle(new(0, 0), 17), Color.Rgb(0xFFF3DC));
    });

    private static readonly Picture s_bench = Picture.Draw("bench", BenchWidth, 90, static p =>
    {
        foreach (var x in new[] { -600, -200, 200, 600 })
            p.Fill(Craft.Box(x, -18, 46, 54, 6), Colors.Wood.Darker(0.3f));
        p.Solid(Craft.Box(0, 22, BenchWidth - 10, 36, 14), Colors.Wood, 10);
    });

    private sealed record Friend(Func<SkeletonData> Figure, int Weight, float Height, string Heavier, string Lighter)
    {
        public MM507_Animation Add(Node parent, Vector2 at, int order)
        {
            var figure = Figure();
            return parent.Figure(figure, at, Height / figure.Bounds.Height, order).Node.Add<MM507_Animation>();
        }
    }
}
