using Tovana.Contents.Math.MN614.Scripts;

namespace Tovana.Contents.Math.MN614;

/// <summary>Six pieces of one long road, through six countries, with coins on it.</summary>
public sealed class MN614Scene : Lecture
{
    private const float SlideSeconds = 2, Top = 90, Middle = -180, Below = -450, CoinSize = 118, VezezHeight = 235;
    private const int Ten = 10;

    /// <summary>The colours of the ground and the road, what grows there: first what is large, the corners of the road from its beginning on, and the coins in the order of the way.</summary>
    private sealed record Piece(uint Ground, uint Paving, string[] Plants, Vector2[] Corners, int[] Coins);

    private static readonly Piece[] s_pieces =
    [
        new(0xA9DB7C, 0xF6E2B8, ["deciduous tree", "tulip", "blossom", "butterfly"], [new(-570, Top), new(330, Top), new(330, Middle), new(-560, Middle), new(-560, Below), new(620, Below)], [10, 1, 1, 1, 1, 1]),
        new(0x86C46B, 0xE9D3A4, ["evergreen tree", "mushroom", "hedgehog", "herb"], [new(-570, Below), new(-280, Below), new(-280, Top), new(140, Top), new(140, Below), new(560, Below), new(560, Top)], [10, 10, 1, 1, 1]),
        new(0xF2DCA6, 0xC99F6C, ["palm tree", "spiral shell", "crab", "turtle"], [new(-570, Top), new(-380, Top), new(-380, Below), new(500, Below), new(500, Middle), new(20, Middle), new(20, Top), new(620, Top)], [10, 10, 10, 10]),
        new(0xE9B87C, 0xFBE9C4, ["cactus", "rock", "lizard", "herb"], [new(-570, Top), new(560, Top), new(560, Middle), new(-520, Middle), new(-520, Below), new(620, Below)], [1, 1, 1, 1, 10, 10, 10, 10]),
        new(0xDDC57A, 0xF7EACB, ["deciduous tree", "maple leaf", "chestnut", "chipmunk"], [new(-570, Below), new(520, Below), new(520, Middle), new(-480, Middle), new(-480, Top), new(620, Top)], [1, 1, 10, 10, 10, 10, 1]),
        new(0xEAF3FB, 0xB7C9E2, ["evergreen tree", "snowflake", "penguin", "snowman"], [new(-570, Top), new(-570, Below), new(-260, Below), new(-260, Middle), new(140, Middle), new(140, Below), new(580, Below), new(580, Top)], [1, 1, 1, 1, 1, 1, 10, 10, 10, 10]),
    ];

    public override IEnumerable<int> Numbers => s_pieces.SelectMany(static piece => piece.Coins.Select((_, i) => piece.Coins.Take(i + 1).Sum()));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Slides(SlideSeconds);
        foreach (var (i, piece) in s_pieces.Index())
            scene.Stage<MN614_Stage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                Fill(stage, piece, i > 0 ? s_pieces[i - 1] : piece);
            });
    }

    private static void Fill(MN614_Stage stage, Piece piece, Piece before)
    {
        // The road comes from the left, and leads on to the right at the same height.
        Vector2[] road = [piece.Corners[0] with { X = -1230 }, .. piece.Corners, piece.Corners[^1] with { X = 1230 }];
        var land = MN614_Land.Draw(Color.Rgb(piece.Ground), Color.Rgb(before.Ground), Color.Rgb(piece.Paving), road, piece.Plants);
        stage.Node.Picture(land, default).SortingLayer = SortingLayers.Background;
        var way = Route.Straight([.. road.Skip(1).Select(static at => new Vector3(at, 0))]).From(new(road[0], 0));
        stage.vezez = stage.Node.Figure(Cast.Vezez, road[0], height: VezezHeight, order: 20).Node.Add<MN614_Vezez>(vezez => vezez.road = way);
        stage.vezez.Node.Area(new(250, 290), new(0, 115));
        var (first, last) = (way.Points[0], way.Points[^2]);
        (stage.vezez.first, stage.vezez.last) = (first, last);
        stage.coins = [.. piece.Coins.Select((worth, i) => Coin(stage.Node, worth, way, first + ((i + 1) * (last - first) / piece.Coins.Length) - 30))];
        stage.bag = stage.Node.Picture(Things.MoneyBag, new(-590, 425), 200, order: 60).Node;
        stage.bagNumber = stage.bag.Words("0", new(205, 2), 150, Colors.Ink, order: 62);
        stage.bag.Picture(Things.Card("", Color.White, 230, 160), new(205, 0), 160, order: 61);
    }

    private static MN614_Coin Coin(Node stage, int worth, Track way, float distance)
    {
        var coin = stage.Picture(Picture(worth), way.At(distance).Place.AsVector2(), worth == Ten ? CoinSize : CoinSize * 0.8f, order: 5).Node;
        return coin.Add<MN614_Coin>(own => (own.worth, own.distance) = (worth, distance));
    }

    internal static Picture Picture(int worth) => worth == Ten ? Things.Coin("10") : Things.Coin("1", Colors.Steel);
}
