namespace Tovana.Contents.Math.MO425;

/// <summary>Six hidden pictures of four and five squares, each to be covered with two of three pieces.</summary>
public sealed class MO425Scene : Lecture
{
    private const float SlotY = 95, BlocksY = -355, BlocksApart = 490;

    private static readonly Color[] s_colors = [Colors.Pink, Colors.Blue, Colors.Yellow];

    /// <summary>The first two pieces fill the picture, from the left. Its size is that of the shorter side of all squares.</summary>
    private static readonly (Backdrop Where, string Picture, float Size, Cells[] Pieces, string Task, string Sum)[] s_pictures =
    [
        (Backdrops.ToyRoom, "teddy-bear", 1, [new((0, 0), (0, 1)), new((1, 0), (1, 1)), new((0, 0))], MO425_SoundKey.kr_mo425_na2_01, MO425_SoundKey.kr_mo425_na2_02),
        (Backdrops.RailwayStation, "locomotive", 1, [new((0, 0)), new((1, 0), (1, 1), (0, 1)), new((0, 0), (0, 1))], MO425_SoundKey.Four, MO425_SoundKey.kr_mo425_na2_03),
        (Backdrops.FarmYard, "rooster", 1, [new((0, 0), (0, 1), (1, 0)), new((1, 1)), new((1, 1))], MO425_SoundKey.Four, MO425_SoundKey.kr_mo425_na2_04),
        (Backdrops.UnderWater, "turtle", 1, [new((0, 0), (0, 1)), new((1, 0), (1, 1), (2, 0)), new((0, 0))], MO425_SoundKey.Five, MO425_SoundKey.kr_mo425_na2_05),
        (Backdrops.SnowField, "sled", 1, [new((0, 0)), new((1, 0), (1, 1), (2, 0), (2, 1)), new((0, 0))], MO425_SoundKey.FiveAgain, MO425_SoundKey.kr_mo425_na2_06),
        (Backdrops.Space, "rocket", 1, [new((0, 0), (1, 0), (1, 1)), new((2, 0), (2, 1)), new((2, 0), (2, 1))], MO425_SoundKey.FiveAgain, MO425_SoundKey.kr_mo425_na2_07),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E4F7));
        foreach (var round in s_pictures)
            scene.Stage<MO425_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.sum, stage.picture, stage.pictureSize) = (round.Task, round.Sum, Pictures.Get(round.Picture), round.Size);
                stage.whole = new([.. round.Pieces[0].All, .. round.Pieces[1].All]);
                stage.slot = new Node("picture", stage.Node) { LocalPosition = new(0, SlotY, 0) };
                var empty = stage.whole.Blocks(Color.Rgb(0xE9EDF6));
                stage.slot.Picture(s_frame, default, order: 10).OnPosts();
                stage.slot.Picture(empty, default, order: 11);
                stage.slot.Area(new(s_frame.Size.X, s_frame.Size.Y));
                stage.place = stage.slot.Add<DropPlace>();
                stage.pictureNumberTf = new Node("number", stage.Node) { LocalPosition = new(-350, SlotY + 135, 0) };
                stage.pictureNumberTf.Picture(Things.Tile($"{stage.whole.All.Length}", size: 170), default, 178, order: 15);
                var colors = Game.Current.Random.Shuffle(s_colors);
                stage.blocks = [.. round.Pieces.Zip(Arrange.Row(round.Pieces.Length, BlocksApart).ExShuffle(), (cells, at) => (cells, at))
                    .Select((piece, i) => Block(stage.Node, piece.cells, i, colors[i], piece.at + new Vector2(0, BlocksY)))];
            });
    }

    private static MO425_DragBlock Block(Node stage, Cells cells, int index, Color color, Vector2 at)
    {
        var look = cells.Blocks(color);
        var block = stage.Picture(look, at, order: 20 + (index * 2)).Node;
        block.Name = $"piece {index + 1} of {cells.All.Length}";
        var number = new Node("number", block);
        number.Picture(s_disc, default, 84, order: 21 + (index * 2));
        number.Words($"{cells.All.Length}", new(0, 2), 66, Colors.Ink, order: 22 + (index * 2));
        return block.Add<MO425_DragBlock>(one => (one.cells, one.image, one.dragNumberObject) = (cells, block.Get<SpriteRenderer>()!, number));
    }

    private static readonly Picture s_frame = Picture.Draw("frame for squares", 590, 420, static p =>
    {
        var frame = Shape.Box(Rect.Around(default, new(560, 390)), 36);
        p.Lift(frame, 10);
        p.Solid(frame, Colors.Wood, 14);
        p.Fill(Shape.Box(Rect.Around(new(0, 3), new(510, 336)), 22), Colors.Cream);
    });

    private static readonly Picture s_disc = Picture.Draw("number of squares", 100, 100, static p => p.Fill(Shape.Circle(48), Color.White.WithAlpha(0.9f)));
}
