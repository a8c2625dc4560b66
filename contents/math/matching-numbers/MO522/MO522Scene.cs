using Tovana.Contents.Math.MO522.Scripts;

namespace Tovana.Contents.Math.MO522;

/// <summary>Nine times two kinds of things: seven times in heaps, twice one by one.</summary>
public sealed class MO522Scene : Lecture
{
    private const float BeltY = -190, BoxHeight = 250, BoxX = 545, FriendX = 190, BeltX = 650, ThingsY = -425, CounterY = 265;

    /// <param name="Kind">The picture of a thing.</param>
    /// <param name="Friend">Who waits for them.</param>
    /// <param name="IsFor">The key that tells whose box this is.</param>
    private sealed record Goods(string Kind, int Count, string Friend, string IsFor);

    private static readonly (Backdrop Place, Goods Left, Goods Right, bool IsSingle)[] s_rounds =
    [
        (Backdrops.FarmYard, new("red apple", 2, "pig", MO522_SoundKey.For_red_apple), new("banana", 3, "cow", MO522_SoundKey.For_banana), false),
        (Backdrops.ToyRoom, new("soccer ball", 4, "boy", MO522_SoundKey.For_soccer_ball), new("teddy bear", 2, "girl", MO522_SoundKey.For_teddy_bear), false),
        (Backdrops.Kitchen, new("cupcake", 3, "father", MO522_SoundKey.For_cupcake), new("cookie", 4, "grandmother", MO522_SoundKey.For_cookie), false),
        (Backdrops.Beach, new("spiral shell", 5, "frog", MO522_SoundKey.For_spiral_shell), new("tropical fish", 3, "polar bear", MO522_SoundKey.For_tropical_fish), false),
        (Backdrops.CropField, new("carrot", 4, "rabbit", MO522_SoundKey.For_carrot), new("eggplant", 5, "hamster", MO522_SoundKey.For_eggplant), false),
        (Backdrops.Park.In(Season.Autumn), new("chestnut", 6, "raccoon", MO522_SoundKey.For_chestnut), new("maple leaf", 4, "wolf", MO522_SoundKey.For_maple_leaf), false),
        (Backdrops.Cave, new("gem stone", 3, "dwarf", MO522_SoundKey.For_gem_stone), new("star", 7, "alien", MO522_SoundKey.For_star), false),
        (Backdrops.Classroom, new("crayon", 3, "child", MO522_SoundKey.For_crayon), new("blue book", 3, "cat", MO522_SoundKey.For_blue_book), true),
        (Backdrops.Orchard, new("cherry", 5, "monkey", MO522_SoundKey.For_cherry), new("pear", 2, "koala", MO522_SoundKey.For_pear), true),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 7);

    public override IEnumerable<string> Sums => s_rounds.Select(static round => $"{round.Left.Count + round.Right.Count} = {round.Left.Count} + {round.Right.Count}");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF3D39C));
        foreach (var (round, i) in s_rounds.Select(static (round, i) => (round, i)))
            scene.Stage<MO522_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.task = i == 0 ? MO522_SoundKey.kr_mo522_na3_02 : MO522_SoundKey.Task[i - 1];
                var color = Colors.Eight[i % Colors.Eight.Count];
                stage.left = Side(stage.Node, round.Left, color, isLeft: true, round.IsSingle);
                stage.right = Side(stage.Node, round.Right, color, isLeft: false, round.IsSingle);
                stage.centerNum = stage.Node.NumberSign(round.Left.Count + round.Right.Count, new(0, 330), 170).Node;
                stage.things = [.. round.IsSingle ? Singles(stage.Node, round.Left, round.Right) : Heaps(stage.Node, round.Left, round.Right, isCrossed: Game.Current.Random.Chance(0.5f))];
            });
    }

    private static IEnumerable<MO522_DragObject> Heaps(Node stage, Goods left, Goods right, bool isCrossed)
    {
        var x = isCrossed ? 240 : -240;
        yield return Load(stage, left.Kind, left.Count, new(x, ThingsY), isLeft: true);
        yield return Load(stage, right.Kind, right.Count, new(-x, ThingsY), isLeft: false);
    }

    /// <summary>Both kinds lie mixed in a row.</summary>
    private static IEnumerable<MO522_DragObject> Singles(Node stage, Goods left, Goods right)
    {
        var all = left.Count + right.Count;
        Vector2[] places;
        do
            places = [.. Arrange.Row(all, 165).ExShuffle()];
        while (AreApart(places[..left.Count], places[left.Count..]) || AreApart(places[left.Count..], places[..left.Count]));
        return places.Select((at, i) =>
        {
            var isLeft = i < left.Count;
            return Load(stage, (isLeft ? left : right).Kind, 1, at + new Vector2(0, ThingsY), isLeft);
        });
    }

    /// <summary>Whether all of one kind lie to the left of the other: then there is nothing to sort.</summary>
    private static bool AreApart(Vector2[] left, Vector2[] right) => left.Max(static at => at.X) < right.Min(static at => at.X);

    private static MO522_DragObject Load(Node stage, string kind, int count, Vector2 at, bool isLeft)
    {
        var bundle = stage.Bundle(Pictures.Get(kind), count, at, count == 1 ? 100 : 78, order: 40);
        bundle.Node.Area(Vector2.Max(bundle.Size, new(120)));
        return bundle.Node.Add<MO522_DragObject>(thing => (thing.things, thing.isLeft) = (bundle, isLeft));
    }

    private static MO522_Side Side(Node stage, Goods goods, Color color, bool isLeft, bool isSingle)
    {
        var side = isLeft ? -1 : 1;
        var belt = stage.Belt(new(side * BeltX, BeltY), width: (BeltX - 15) * 2, color, order: 10);
        var place = new Node($"place of {goods.Kind}", stage) { LocalPosition = new(side * BoxX, BeltY + Belt.Top + (BoxHeight / 2), 0) };
        // Whatever is laid on the belt, or given to the friend behind it, belongs to the box there.
        place.Area(new(690, 380), new(-side * 180, 0));
        return place.Add<MO522_Side>(own =>
        {
            (own.isLeft, own.belt, own.place) = (isLeft, belt, place.Add<DropPlace>(drop => (drop.Room, drop.Aim) = (goods.Count, place)));
            own.isFor = goods.IsFor;
            own.boxes = [.. Enumerable.Range(0, goods.Count).Select(_ => Box(place, Pictures.Get(goods.Kind)))];
            own.waiting = isSingle ? null : new(0, ThingsY - place.LocalPosition.Y);
            own.character = stage.Figure(Guests.Get(goods.Friend), new(side * FriendX, BeltY - 10), 0.8f, order: 5);
            var card = stage.Picture(Things.Card("", Colors.Yellow, 270, 150), new(side * BoxX, CounterY), 150, order: 50).Node;
            own.sign = card.Picture(Pictures.Get(goods.Kind), new(-58, 0), 86, order: 51).Node;
            own.counter = card.Words("0", new(58, 0), 96, Colors.Ink, order: 51);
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
