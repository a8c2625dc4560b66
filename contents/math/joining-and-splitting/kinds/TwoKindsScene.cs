namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>
/// Things of two kinds: they come together in a box, each kind gets a place of its own, and then a number is missing, first that of all, then
/// that of a kind. Whoever derives from it says what the things are, and where they go.
/// </summary>
public abstract class TwoKindsScene : JoiningScene
{
    private const float PieceSize = 125, SizeInPlace = 0.62f, RimY = 205, TuneSeconds = 1.8f;

    /// <summary>Two kinds of things, and how many there are of each.</summary>
    protected sealed record Kinds((string Picture, int Count) First, (string Picture, int Count) Second)
    {
        public int Whole => First.Count + Second.Count;

        public (string Picture, int Count)[] Both => [First, Second];
    }

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10);

    /// <summary>Where a kind goes, empty, and what becomes of it when all are in it.</summary>
    protected abstract (Picture Before, Picture After) Place(Picture kind, int count, Color color);

    /// <summary>Where the first, the second, the third thing is seen in its place; null where they vanish in it.</summary>
    protected virtual Func<int, Vector2>? Seen => null;

    /// <summary>What is seen of a place before the things that vanish in it, if they sink into it.</summary>
    protected virtual Picture? Front(Color color) => null;

    /// <summary>What covers a place while things are mixed in it; nobody reaches into one that can have a lid.</summary>
    protected virtual Picture? Lid(Color color) => null;

    /// <summary>What the numbers to choose from stand on, if they are no cards.</summary>
    protected virtual Picture? Answer => null;

    /// <summary>What is seen of such a thing only while it waits to be gathered.</summary>
    protected virtual Node[] Marks(SpriteRenderer thing) => [];

    /// <summary>The key of what is heard of a wrong number that was brought, and not only touched.</summary>
    protected virtual string Brought => Joining_SoundKey.c0361_12_blockfail;

    /// <summary>So long one looks at the number that was missing, once it is there, before all is told.</summary>
    protected virtual float LookSeconds => 0;

    /// <summary>
    /// The seconds between the numbers that swell while it is told how all came together, how the whole was split, which whole was missing, and which part; none
    /// where they keep step with the words.
    /// </summary>
    protected virtual (float[] Gather, float[] Split, float[] Whole, float[] Part) Beats => ([], [], [], []);

    /// <summary>
    /// Whether each number rings like a coin as it grows, and not only when its kind is complete. The sign with the whole comes later then: after the story, or
    /// where the kinds are split last, and there the task waits for the places.
    /// </summary>
    protected virtual bool RingsEach => false;

    /// <summary>All things go into one box.</summary>
    protected void Gather(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Color table, SkeletonData friend, Kinds kinds, string story, string task, string result) =>
        scene.Stage<KindStage>(stage =>
        {
            (stage.story, stage.task, stage.result, stage.goesByTouch, stage.placesComeLast, stage.beats) = (story, task, result, true, true, Beats.Gather);
            (stage.touch, stage.wholeComesTold, stage.tuneSeconds) = (Joining_SoundKey.mo503_03_touch, RingsEach, TuneSeconds);
            if (RingsEach)
                (stage.way, stage.count) = (Joining_SoundKey.MM413_pluck_4, Joining_SoundKey.full);
            where.AddTo(stage.Node);
            stage.Node.AddTabletop(table, TableOrder);
            stage.friend = stage.Node.Figure(friend, new(-540, -230), height: 430, order: FriendOrder);
            var bubble = Things.ThoughtBubble(300, 190, tail: -0.9f);
            stage.whole = stage.Node.Picture(bubble, new(-290, 270), order: TrayOrder).Node;
            stage.whole.Words($"{kinds.Whole}", new(0, 4), 130, Colors.Ink, TrayOrder + 1);
            var box = stage.Node.Container(Vessels.Box(), new(390, -270), 340, order: 30);
            box.Node.Area(new(380, 400), new(0, 20));
            stage.places = [box.Node.Add<DropPlace>(place => (place.Room, place.Spot) = (kinds.Whole, static _ => new(0, 40)))];
            stage.tags = [.. kinds.Both.Select((kind, i) => CountTag.Add(stage.Node, Pictures.Get(kind.Picture), new(270 + (i * 285), 90), TrayOrder))];
            stage.pieces = Pieces(stage.Node, kinds, Arrange.Rows(kinds.Whole, 2, new(155, 170)), new(-230, -290));
            foreach (var piece in stage.pieces)
                piece.marks = Marks(piece.Node.Get<SpriteRenderer>()!);
        });

    /// <summary>Each kind goes into its own place.</summary>
    /// <param name="reasons">The keys of where each kind belongs, for whoever errs.</param>
    protected void Sort(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Color table, SkeletonData friend, Kinds kinds, string story, string task, string result, params string[] reasons) =>
        scene.Stage<KindStage>(stage =>
        {
            const float Side = 400;
            (stage.story, stage.task, stage.result, stage.isSplit, stage.showsPieces, stage.goesByTouch) = (story, task, result, true, Seen is not null, true);
            (stage.reasons, stage.wholeComesLast, stage.touch) = (reasons, RingsEach, RingsEach ? Joining_SoundKey.mo503_03_touch : "");
            (stage.way, stage.count) = RingsEach ? (Joining_SoundKey.MM413_pluck_4, Joining_SoundKey.full) : (Joining_SoundKey.d0262_04_smalldown, Joining_SoundKey.MM413_pluck_4);
            where.AddTo(stage.Node);
            stage.Node.AddTabletop(table, TableOrder);
            stage.friend = stage.Node.Figure(friend, new(0, -260), height: 400, order: FriendOrder);
            var whole = CountTag.Add(stage.Node, null, new(0, -250), TrayOrder);
            whole.Show(kinds.Whole);
            stage.whole = whole.Node;
            var places = kinds.Both.Select((kind, i) =>
            {
                var picture = Pictures.Get(kind.Picture);
                var (before, after) = Place(picture, kind.Count, PartColors[i]);
                var node = new Node($"place of {kind.Picture}", stage.Node) { LocalPosition = new((i * 2 * Side) - Side, -150, 0) };
                node.Area(new(420, 440));
                return (Place: node.Add<DropPlace>(place =>
                    {
                        (place.Room, place.Spot, place.Takes) = (kind.Count, Seen ?? (static _ => new(0, 90)), piece => piece is KindPiece one && one.kind == i);
                        place.SizeOf = Seen is null ? null : static _ => SizeInPlace;
                        place.Aim = Lid(PartColors[i]) is null ? null : new("rim", node) { LocalPosition = new(0, RimY, 0) };
                    }),
                    Before: node.Picture(before, default, order: PartOrder).Node, After: node.Picture(after, default, order: PartOrder).Node,
                    Tag: CountTag.Add(node, picture, new(0, -270), TrayOrder));
            }).ToArray();
            stage.places = [.. places.Select(static place => place.Place)];
            stage.before = [.. places.Select(static place => place.Before)];
            stage.after = [.. places.Select(static place => place.After)];
            foreach (var (i, before) in stage.before.Index())
                if (Front(PartColors[i]) is { } front)
                {
                    before.Picture(front, default, order: TrayOrder + 6);
                    stage.sinks = true;
                }
            (stage.placesComeLast, stage.taskWaits, stage.beats, stage.tuneSeconds) = (true, RingsEach, Beats.Split, TuneSeconds);
            stage.lids = [.. stage.before.Index().Select(before => Lid(PartColors[before.Index]) is { } lid ? before.Item.Picture(lid, default, order: TrayOrder + 6).Node : null).OfType<Node>()];
            stage.tags = [.. places.Select(static place => place.Tag)];
            stage.puffs = [.. places.Select(_ => stage.Node.Effect(Particles.Puff, order: TrayOrder + 20))];
            stage.shelf = OnLegs(stage.Node.Picture(s_shelf, new(0, TrayY), order: TrayOrder));
            stage.pieces = Pieces(stage.Node, kinds, Arrange.Row(kinds.Whole, 138), new(0, TrayY + 6));
        });

    /// <summary>A number is missing: that of all, or that of the second kind.</summary>
    protected void Bond(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, SkeletonData friend, Kinds kinds, bool asksWhole, int[] wrong, string story, string question, string result) =>
        scene.Stage<BondStage>(stage =>
        {
            (stage.story, stage.question, stage.result, stage.wrong, stage.asked, stage.brought) = (story, question, result, wrong, 2, Brought);
            (stage.lookSeconds, stage.keepsMistakes, stage.beats, stage.tuneSeconds) = (LookSeconds, false, asksWhole ? Beats.Whole : Beats.Part, TuneSeconds);
            where.AddTo(stage.Node);
            stage.friend = stage.Node.Figure(friend, new(-540, -330), height: 480, order: FriendOrder);
            stage.lines = stage.Node.Lines(new[] { -1, 1 }.Select(static side => new Vector2[] { new(0, 140), new(side * 230, -150) }), new(100, 150), 18, Colors.Orange, TableOrder);
            var whole = CountTag.Add(stage.Node, null, new(100, 290), PartOrder);
            var parts = kinds.Both.Select((kind, i) => CountTag.Add(stage.Node, Pictures.Get(kind.Picture), new(-130 + (i * 460), 0), PartOrder)).ToArray();
            foreach (var tag in parts.Append(whole))
                tag.Node.LocalScale = new(1.5f);
            stage.tags = asksWhole ? [.. parts, whole] : [whole, .. parts];
            stage.numbers = asksWhole ? [kinds.First.Count, kinds.Second.Count, kinds.Whole] : [kinds.Whole, kinds.First.Count, kinds.Second.Count];
            stage.tray = NumberTray.Add(stage.Node, wrong.Length + 1, Answer);
        });

    /// <summary>The kinds lie about, one beside the other.</summary>
    private static KindPiece[] Pieces(Node parent, Kinds kinds, Vector2[] places, Vector2 middle)
    {
        var order = Enumerable.Range(0, kinds.Whole).Select(i => i % 2 == 0 && i / 2 < kinds.First.Count ? 0 : 1).ToArray();
        return [.. places.Select((at, i) =>
        {
            var picture = Pictures.Get(kinds.Both[order[i]].Picture);
            return parent.Picture(picture, middle + at, PieceSize * MathF.Min(1, picture.Size.Y / picture.Size.X), TrayOrder + 5).Node.Add<KindPiece>(piece => piece.kind = order[i]);
        })];
    }

    private static readonly Picture s_shelf = Picture.Draw("shelf of things", 1330, 190, static p =>
    {
        p.Solid(Craft.Box(0, 0, 1310, 180, 44), Colors.Wood, 12);
        p.Fill(Craft.Box(0, 4, 1274, 140, 32), Colors.Wood.Sunny(0.5f));
    });
}
