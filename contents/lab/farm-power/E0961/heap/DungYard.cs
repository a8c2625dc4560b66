using Tovana.Contents.Exp.E0961.Scripts;

namespace Tovana.Contents.Exp.E0961;

/// <summary>The pasture with the dung heap, and the cows before it.</summary>
internal static class DungYard
{
    private const float HeapWidth = 560, HeapHeight = 100, PoopSize = 0.56f, CowsY = -215, CowSize = 0.85f;
    private const int HeapOrder = 8, PoopOrder = 30;

    private static readonly Backdrop s_pasture = Backdrops.Pasture.In(Season.Spring);

    private static readonly Vector2 s_heap = new(0, -250);

    /// <summary>Where two cows stand whom nothing can move.</summary>
    private static readonly float[] s_atHome = [-370, 400];

    /// <summary>From the bottom up: three, and two on them.</summary>
    private static readonly Vector2[] s_places = [new(-170, 58), new(0, 66), new(170, 58), new(-85, 150), new(85, 150)];

    /// <summary>All of them stand in front of the straw: it can't be reached before the last one has gone.</summary>
    private static readonly Vector2[] s_cows = [new(-235, -380), new(-83, -387), new(69, -394), new(221, -401)];

    /// <summary>The pasture as the child leaves it: with two cows, and a heap between them.</summary>
    public static Backdrop WithHeap => s_pasture.With(static place =>
    {
        foreach (var x in s_atHome)
            place.Figure(Animals.Get(FarmKind.Cow.Name), new(x, CowsY), height: FarmKind.Cow.Height * CowSize, order: -3);
        place.Picture(Straw.Heap(HeapWidth, HeapHeight), s_heap + new Vector2(0, HeapHeight / 2), order: -2);
        // Those above lie behind those below.
        foreach (var (i, at) in s_places.Index().Reverse())
        {
            var dung = Dung.Look(i, DungState.Fresh);
            var height = dung.Size.Y * PoopSize;
            place.Picture(dung, s_heap + at + new Vector2(0, height / 2), height, order: -1);
        }
    });

    public static void Fill(E0961_Stage10 stage)
    {
        stage.records = 2;
        stage.Node.Add<NextMark>();
        s_pasture.AddTo(stage.Node);
        stage.Node.Figure(Guests.Get("farmer"), new(-595, -300), order: 6, height: 430);
        stage.Node.Figure(Cast.Bimo, new(620, -330), order: 6, height: 320);
        stage.others = [.. s_atHome.Select((x, i) => FarmAnimal.Add(stage.Node, FarmKind.Cow, new(x, CowsY), CowSize, 2 + i).Node.Add<SweptAnimal>(static cow => cow.IsAtHome = true))];
        var bed = Straw.Heap(HeapWidth, HeapHeight);
        var heap = new Node("dung heap", stage.Node) { LocalPosition = new(s_heap, 0) };
        heap.Picture(bed, new(0, HeapHeight / 2), order: HeapOrder);
        stage.heapPoopOutline = heap.Picture(bed.Outline(Colors.Yellow, 14), new(0, HeapHeight / 2), order: HeapOrder - 1).Node;
        heap.Area(new(HeapWidth, 360), new(0, 150));
        stage.heap = heap.Add<DropPlace>(static place => (place.Room, place.Spot) = (s_places.Length, static i => s_places[i]));
        stage.cows = [.. s_cows.Select((feet, i) => FarmAnimal.Add(stage.Node, FarmKind.Cow, feet, 1, 40 + i).Node.Add<SweptAnimal>(static cow => cow.speed = 300))];
        stage.poops = [.. new[] { new Vector2(-500, -470), new(-260, -495), new(-20, -470), new(240, -500), new(480, -465) }.Select((at, i) =>
            Dung.Add(stage.Node, at, i, PoopSize, PoopOrder + (2 * i)).Carried())];
        (stage.insertParticle, stage.completeParticle) = (stage.Node.Effect(Particles.Puff, order: 60), stage.Node.Effect(Particles.Clear));
        stage.insertParticle.Node.LocalScale = new(0.45f, 0.45f, 1);
    }
}
