using Tovana.Contents.Math.MN630.Scripts;

namespace Tovana.Contents.Math.MN630;

/// <summary>Five numbers, and three smaller and three bigger ones to each.</summary>
public sealed class MN630Scene : Lecture
{
    private const float CardX = 400, CardY = 60, Tile = 150, TilesY = -425, TilesApart = 215;
    private const int Each = 3;

    private static readonly (Backdrop Place, string Small, string Big, int Pivot, int[] Tiles)[] s_rounds =
    [
        (Backdrops.Meadow, "mouse", "elephant", 20, [25, 8, 31, 14, 40, 19]),
        (Backdrops.Beach, "frog", "lion", 50, [70, 30, 45, 90, 12, 60]),
        (Backdrops.SnowField, "rabbit", "penguin", 35, [53, 28, 41, 17, 36, 34]),
        (Backdrops.DinosaurLand, "chick", "dinosaur", 64, [46, 80, 61, 65, 72, 29]),
        (Backdrops.Mountainside.In(Season.Autumn), "owl", "bear", 87, [78, 99, 88, 86, 52, 91]),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => round.Tiles.Append(round.Pivot)).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD6E8B4));
        foreach (var round in s_rounds)
            scene.Stage<MN630_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.pivotNumber = round.Pivot;
                stage.questionCard = stage.Node.Picture(Things.Card("", Colors.Yellow, 240, 240), new(0, 250), 240, order: 20).OnPosts().Node;
                stage.questionCard.Area(new(240));
                stage.questionCard.Words($"{round.Pivot}", new(0, 4), 150, Colors.Ink, order: 21);
                stage.cards = [Card(stage.Node, CardType.Smaller, round.Small, 200, -CardX), Card(stage.Node, CardType.Bigger, round.Big, 350, CardX)];
                stage.selections = [.. round.Tiles.Zip(Arrange.Row(round.Tiles.Length, TilesApart).ExShuffle(), (number, at) => Selection(stage.Node, number, at + new Vector2(0, TilesY)))];
                stage.correctParticle = stage.Node.Effect(Particles.Stars, order: 60);
                stage.stageClearParticle = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>The small animal takes the smaller numbers, the big one the bigger ones.</summary>
    private static MN630_Card Card(Node stage, CardType type, string animal, float height, float x)
    {
        var board = stage.Picture(type == CardType.Smaller ? s_smaller : s_bigger, new(x, CardY - 110), s_bigger.Size.Y, order: 10).OnPosts().Node;
        board.Name = $"{type}";
        board.Area(s_bigger.Size + new Vector2(30, 60));
        var figure = Animals.Names.Contains(animal) ? Animals.Get(animal) : Guests.Get(animal);
        var friend = stage.Figure(figure, new(x, CardY + 20), MathF.Min(height / figure.Bounds.Height, 420 / figure.Bounds.Width), order: 8);
        var place = board.Add<DropPlace>(static place => (place.Room, place.Spot) = (Each, static i => Arrange.Row(Each, 168)[i]));
        place.BelongsTo(friend.Node);
        return board.Add<MN630_Card>(card => (card.cardType, card.place, card.character) = (type, place, friend));
    }

    private static MN630_Selection Selection(Node stage, int number, Vector2 at)
    {
        var tile = Things.Card("", Color.White, Tile, Tile);
        var node = stage.Picture(tile, at, order: 30).Node;
        node.Name = $"number {number}";
        node.Area(new(Tile + 10));
        node.Words($"{number}", new(0, 3), 96, Colors.Ink, order: 31);
        return node.Add<MN630_Selection>(selection => (selection.number, selection.piece) = (number, node.Add<LoosePiece>()));
    }

    private static readonly Picture s_smaller = Board("smaller", Color.Rgb(0x5BA8E0)), s_bigger = Board("bigger", Color.Rgb(0xE8705A));

    private static Picture Board(string name, Color color) => Picture.Draw($"board {name}", 560, 230, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(550, 218)), 40), color.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(550, 212)), 40), color);
        for (var i = -1; i <= 1; i++)
            p.Fill(Shape.Box(Rect.Around(new(i * 168, 4), new(156, 166)), 26), color.Darker(0.14f));
    });
}
