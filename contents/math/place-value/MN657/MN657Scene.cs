using static Tovana.Contents.Math.MN657.Scripts.MN657_SoundKey;

namespace Tovana.Contents.Math.MN657;

/// <summary>Two bridges and two ponds: numbers up to a thousand, by ones, tens and hundreds, lead over them.</summary>
public sealed class MN657Scene : Lecture
{
    private const float SlideSeconds = 2, SlotY = -105, PiecesY = -400;

    private static readonly int[][] s_numbers = [[198, 199, 200, 201, 202], [460, 470, 480, 490, 500], [500, 600, 700, 800, 900], [996, 997, 998, 999, 1000]];

    public override IEnumerable<int> Numbers => s_numbers.SelectMany(static numbers => numbers);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9AD0C2));
        // The second bridge lies behind the first one, and so do the ponds.
        scene.Stage<MoveTransitionStageGroup>(bridges =>
        {
            bridges.moveInfo = new(bridges.Node, new(-Backdrop.Width, 0, 0), SlideSeconds);
            foreach (var i in new[] { 0, 1 })
                scene.Stage<MN657_BoardStage>(bridges, stage =>
                {
                    // The first one also tells what it is all about.
                    stage.records = i == 0 ? 2 : 1;
                    Fill(stage, i, Backdrops.Mountainside, Shores.Water(Color.Rgb(0x86CF6A), Color.Rgb(0xB98A5A), Color.Rgb(0x5DB6E8)), Shores.Plank);
                    (stage.opening, stage.ready) = (i == 0 ? [narr_0, narr_10] : [narr_13, narr_14], narr_12);
                    stage.hero = stage.Node.Figure(Cast.Dodu, default, 0.8f, order: 30);
                    stage.hero.Wear(Things.Helmet());
                    stage.hero.Node.Picture(Shores.Board, new(0, -10), order: 29);
                    stage.end = new(i == 0 ? 1400 : 470, Shores.Ground + 35);
                    if (i == 1)
                        stage.house = stage.Node.Figure(Rigs.Opener(Shores.House, Shores.OpenHouse, 370), new(580, Shores.Ground), order: 20);
                });
        });
        scene.Stage<MoveTransitionStageGroup>(ponds =>
        {
            ponds.moveInfo = new(ponds.Node, new(-Backdrop.Width, 0, 0), SlideSeconds);
            foreach (var i in new[] { 0, 1 })
                scene.Stage<MN657_CatStage>(ponds, stage =>
                {
                    Fill(stage, i + 2, Backdrops.Garden.At(Daytime.Evening), Shores.Water(Color.Rgb(0x7DA86A), Color.Rgb(0x9A7160), Color.Rgb(0x6C8FD0)), Shores.Leaf);
                    (stage.opening, stage.ready) = (i == 0 ? [narr_16, narr_17] : [narr_18], narr_19);
                    stage.hero = stage.Node.Figure(Animals.Get("cat"), default, 0.75f, order: 30);
                    (stage.start, stage.end) = (new(Shores.Left - 90, Shores.Ground), new(455, Shores.Ground));
                    if (i == 0)
                        return;
                    stage.friend = stage.Node.Figure(Animals.Get("dog"), new(650, Shores.Ground), 0.75f, order: 30, looksLeft: true);
                    stage.Node.Picture(Pictures.Fish, new(550, Shores.Ground + 62), 80, order: 32);
                    stage.Node.Picture(Things.Bowl(Colors.Blue), new(550, Shores.Ground + 25), 80, order: 33);
                    stage.hearts = stage.Node.Effect(Particles.Hearts, "hearts", new(550, 160));
                });
        });
    }

    private static void Fill(MN657_Stage stage, int round, Backdrop where, Picture water, Picture piece)
    {
        const float Apart = 178, Middle = (Shores.Left + Shores.Right) / 2;
        stage.Node.LocalPosition = new(round % 2 * Backdrop.Width, 0, 0);
        where.AddTo(stage.Node);
        stage.Node.Picture(water, default, Backdrop.Height, order: 1);
        stage.start = new(Shores.Left - 90, Shores.Ground + 35);
        var (numbers, row) = (s_numbers[round], Arrange.Row(5, Apart));
        var homes = Game.Current.Random.Shuffle(row);
        stage.slots = [.. numbers.Select((number, i) => Slot(stage.Node, number, piece, row[i] + new Vector2(Middle, SlotY), (homes[i] * 1.1f) + new Vector2(Middle, PiecesY)))];
    }

    private static MN657_DropItem Slot(Node stage, int number, Picture look, Vector2 at, Vector2 home)
    {
        const float Width = 177;
        var height = Width * look.Size.Y / look.Size.X;
        var node = new Node($"slot {number}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(Width, 190));
        var piece = stage.Picture(look, home, height, order: 20).Node;
        piece.Name = $"piece {number}";
        piece.Area(new(Width, 150));
        piece.Words($"{number}", new(0, 5), 68, Colors.Ink, order: 21);
        return node.Add<MN657_DropItem>(slot =>
        {
            (slot.number, slot.place, slot.piece) = (number, node.Add<DropPlace>(), piece.Add<LoosePiece>());
            slot.gap = node.Picture(look.Silhouette(Color.White), default, height, order: 10);
        });
    }
}
