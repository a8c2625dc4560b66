namespace Tovana.SchoolDebug.Kits;

public sealed class TT458Scene : KitScene
{
    private const float Apart = 260;

    public override string Title => "Toolbox: other ways to find things, and to hear of them";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("PointObservable", ShowPointer),
        ("VaskFinder", ShowFinder),
        ("PlavoMonoCollider2DGroup", ShowArea),
        ("DrissoUtil", static stage =>
        {
            var stars = stage.Table.Effect(Particles.Stars);
            stage.Button("a copy of an effect", () => DrissoUtil.SpawnPlayParticle(stars, new(stage.Game.Random.Range(-400f, 400f), 0, 0)));
        }),
    ];

    private static void ShowPointer(KitStage stage)
    {
        var thing = Thing(stage, "bell", 0);
        thing.Area(new(230));
        stage.Text = "Touch it, and pull.";
        thing.OnPointerClickAsObservable().Subscribe(_ => stage.Text = "a tap").AddTo(thing);
        thing.OnDragAsObservable().Subscribe(pointer => stage.Text = $"a drag to {pointer.WorldPosition.X:0}, {pointer.WorldPosition.Y:0}").AddTo(thing);
    }

    private static void ShowFinder(KitStage stage)
    {
        foreach (var (i, name) in new[] { "red apple", "banana", "carrot" }.Index())
            Thing(stage, name, i - 1).Name = $"Item{i}";
        stage.Button("the numbered ones nod", () => VaskFinder.ByName(stage.Table, static i => $"Item{i}")!.ForEach(static found => found.Pulse()));
    }

    private static void ShowArea(KitStage stage)
    {
        foreach (var column in new[] { -1, 1 })
            Thing(stage, "cloud", column).Area(new(230));
        var clouds = stage.Table.Add<PlavoMonoCollider2DGroup>();
        stage.Text = "Two clouds are one area.";
        stage.Button("is the middle in it?", () => stage.Text = clouds.OverlapPoint(default) ? "yes" : "no");
        stage.Button("is the left cloud in it?", () => stage.Text = clouds.OverlapPoint(new(-Apart, 0)) ? "yes" : "no");
    }

    private static Node Thing(KitStage stage, string name, int column) => stage.Table.Picture(Pictures.Get(name), new(column * Apart, 0), 220).Node;
}
