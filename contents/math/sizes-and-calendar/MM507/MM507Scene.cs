using Tovana.Contents.Math.MM507.Scripts;

namespace Tovana.Contents.Math.MM507;

/// <summary>A seesaw on the playground, and animals who want to know which of them is heavier.</summary>
public sealed class MM507Scene : Lecture
{
    private const float BenchWidth = 1420, BenchTop = -478;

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
        var seesaw = stage.Node.Seesaw(new(0, -255), color, order: 20);
        stage.scales = seesaw.Node.Add<MM507_Seesaw>(own => (own.seesaw, own.leftSeat, own.rightSeat) = (seesaw, Seesaw.Take(seesaw.Left), Seesaw.Take(seesaw.Right)));
        stage.obj = new("bench", stage.Node) { LocalPosition = new(0, BenchTop, 0) };
        stage.obj.Picture(s_bench, new(0, -30), order: 35);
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
            return parent.Figure(figure, at, height: Height, order: order).Node.Add<MM507_Animation>();
        }
    }
}
