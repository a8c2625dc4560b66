namespace Tovana.Contents.Math.MM674;

/// <summary>The clothes of a witch lie all over the floor, and there are three wardrobes.</summary>
public sealed class MM674Scene : Lecture
{
    private const float WitchAt = -610, FirstWardrobe = -285, WardrobesApart = 400, ItemsY = -395, ItemsApart = 148, ItemSize = 150, SmallSize = 100;

    /// <summary>So many small things of each kind are the witch's own.</summary>
    private const int SmallOfAKind = 2;

    private static readonly (Func<Color, Picture> Look, Color Wardrobe, bool Hang)[] s_kinds =
        [(Clothes.Hat, Colors.Blue.Lighter(0.2f), false), (Clothes.Dress, Colors.Pink, true), (Clothes.Shoe, Colors.Green.Lighter(0.2f), false)];

    private static readonly string[] s_names = ["hat", "dress", "shoe"];

    private static readonly Color[] s_colors = [Colors.Red, Colors.Purple, Colors.Blue, Colors.Orange, Colors.Green];

    /// <summary>How many hats, dresses and shoes the child finds.</summary>
    private static readonly (Backdrop Place, bool HasSmall, int[] Counts)[] s_rounds =
    [
        (Backdrops.DressingRoom, false, [2, 4, 3]),
        (Backdrops.DressingRoom.At(Daytime.Evening), true, [3, 2, 4]),
        (Backdrops.DressingRoom.At(Daytime.Night), true, [3, 5, 1]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Purple);
        foreach (var (place, hasSmall, counts) in s_rounds)
            scene.Stage<MM674_Stage>(stage =>
            {
                place.AddTo(stage.Node);
                var ground = place.Where(Place.Ground).Bottom;
                stage.witch = stage.Node.Figure(Guests.Get("witch"), new(WitchAt, ground - 20), 0.85f, order: 15);
                stage.witch.Hold(Pictures.MagicWand, 110);
                stage.chiffoniers =
                [
                    .. s_kinds.Select((kind, i) => MM674_Chiffonier.Add(stage.Node, kind.Look(Colors.Purple), kind.Wardrobe,
                        counts[i] + (hasSmall ? SmallOfAKind : 0), new(FirstWardrobe + (i * WardrobesApart), ground), kind.Hang)),
                ];
                stage.smallItems = hasSmall ? Items(stage, [SmallOfAKind, SmallOfAKind, SmallOfAKind], SmallSize) : [];
                stage.items = Items(stage, counts, ItemSize);
            });
    }

    /// <summary>Lays things on the floor, all kinds mixed.</summary>
    private static List<MM674_Item> Items(MM674_Stage stage, int[] counts, float size)
    {
        var kinds = counts.SelectMany(static (count, kind) => Enumerable.Repeat(kind, count)).ToArray();
        var places = Game.Current.Random.Shuffle(Arrange.Row(kinds.Length, ItemsApart));
        return [.. kinds.Select((kind, i) => Item(stage, kind, s_colors[i % s_colors.Length], places[i], i, size))];
    }

    private static MM674_Item Item(MM674_Stage stage, int kind, Color color, Vector2 at, int index, float size)
    {
        var picture = s_kinds[kind].Look(color);
        var node = stage.Node.Picture(picture, new(at.X, ItemsY - (index % 2 * 40)), size, order: 30 + index).Node;
        node.Name = s_names[kind];
        node.Area(new(MathF.Max(size, 110)));
        BrightEdge.Add(node);
        return node.Add<MM674_Item>(item => (item.home, item.size) = (stage.chiffoniers[kind], size));
    }
}
