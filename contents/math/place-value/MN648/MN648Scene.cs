using Tovana.Contents.Math.MN648.Scripts;

namespace Tovana.Contents.Math.MN648;

/// <summary>A workshop for numbers: first any number, then five that are asked for.</summary>
public sealed class MN648Scene : Lecture
{
    private const float ShelvesApart = 436, ShelfY = 246, PileY = -320, DigitY = -20, Long = 280, Cube = 42;

    private static readonly Vector2 s_shelf = new(412, 350);

    private static readonly (int Number, Backdrop Place, string[] Task)[] s_rounds =
    [
        (0, Backdrops.ToyRoom, [MN648_SoundKey.kr_mn648_na2_01, MN648_SoundKey.kr_mn648_na2_02]),
        (213, Backdrops.ConstructionSite, [MN648_SoundKey.kr_mn648_na2_10]),
        (132, Backdrops.Garden, [MN648_SoundKey.kr_mn648_na2_11]),
        (321, Backdrops.Classroom, [MN648_SoundKey.kr_mn648_na2_12]),
        (224, Backdrops.Playground, [MN648_SoundKey.kr_mn648_na2_13]),
        (415, Backdrops.ConveyorHall, [MN648_SoundKey.kr_mn648_na2_14]),
    ];

    private static readonly (int Number, Color Color, float Height, string Pick, string Drop)[] s_kinds =
    [
        (100, Colors.Purple, Long, MN648_SoundKey.c0161_07_bigfinger, MN648_SoundKey.mn607_06_drop),
        (10, Colors.Orange, Long, MN648_SoundKey.c0162_04_pop_02, MN648_SoundKey.mm401_02_drop_01),
        (1, Colors.Blue, Cube, MN648_SoundKey.c0162_04_pop, MN648_SoundKey.mm401_02_drop_02),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(0, 100).Concat(Enumerable.Range(1, 9).Select(static hundreds => hundreds * 100));

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7D3A1));
        foreach (var round in s_rounds)
            scene.Stage<MN648_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                (stage.main, stage.targetNumber, stage.taskKeys) = (scene.Entry, round.Number, round.Task);
                stage.stackBlocks = [.. s_kinds.Zip(Arrange.Row(3, ShelvesApart), (kind, at) => Stack(stage.Node, at.X, kind))];
            });
    }

    private static MN648_StackBlock Stack(Node stage, float x, (int Number, Color Color, float Height, string Pick, string Drop) kind)
    {
        var node = new Node($"shelf of {kind.Number}", stage) { LocalPosition = new(x, ShelfY, 0) };
        var shelf = Things.Card("", kind.Color, s_shelf.X, s_shelf.Y);
        node.Picture(shelf, default, order: 5).OnPosts();
        var sign = Things.Card("", kind.Color, 130, 116);
        node.Picture(sign, new(0, DigitY - ShelfY), order: 6);
        var look = Framed(Things.Block(kind.Number, kind.Color));
        var pile = new Node("pile", stage) { LocalPosition = new(x, PileY, 0) };
        var rest = new Node("rest", pile);
        var apart = kind.Number switch { 100 => new Vector2(12, 10), 10 => new(52, 0), _ => new(78, 0) };
        for (var i = 2; i > 0; i--)
            rest.Picture(look, apart * i, kind.Height, order: 5 - i);
        var block = new Node($"block of {kind.Number}", pile);
        block.Picture(look, default, kind.Height, order: 20);
        // Whoever pulls at one of the others takes this one.
        block.Area(Vector2.Max(new(120), look.Size * (kind.Height / look.Size.Y)) + (apart * 2), apart);
        return node.Add<MN648_StackBlock>(stack =>
        {
            (stack.number, stack.look, stack.height, stack.pickKey, stack.dropKey) = (kind.Number, look, kind.Height, kind.Pick, kind.Drop);
            (stack.pile, stack.rest, stack.quizBlock, stack.shelf) = (pile, rest, block.Add<LoosePiece>(), s_shelf);
            stack.digit = node.Numeral(0, new(0, DigitY - ShelfY), 84, kind.Color, order: 7);
            // A block may be dropped on any shelf, and finds its own.
            var area = new Node("area", node);
            area.Area(new(ShelvesApart * 3, s_shelf.Y), new(-x, 0));
            stack.blockArea = area.Add<DropPlace>();
        });
    }

    /// <summary>With a pale edge, so that one can count those that lie on each other.</summary>
    private static Picture Framed(Picture block) => Picture.Draw($"framed {block.Name}", block.Size.X + 12, block.Size.Y + 12, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, block.Size + new Vector2(10)), 12), Color.White);
        p.Draw(block, Rect.Around(default, block.Size));
    });
}
