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
        ("VaskStageIndexer", ShowIndexer),
        ("ComponentUtils", ShowComponents),
        ("ActiveStateBehavior", ShowClip),
        ("PabboFore", ShowFront),
        ("DrissoUtil", static stage =>
        {
            var stars = stage.Table.Effect(Particles.Stars);
            stage.Button("a copy of an effect", () => DrissoUtil.SpawnPlayParticle(stars, new(stage.Game.Random.Range(-400f, 400f), 0, 0)));
        }),
    ];

    private static void ShowPointer(KitStage stage)
    {
        var thing = stage.Thing("bell");
        stage.Text = "Touch it, and pull.";
        thing.OnPointerClickAsObservable().Subscribe(_ => stage.Text = "a tap").AddTo(thing);
        thing.OnDragAsObservable().Subscribe(pointer => stage.Text = $"a drag to {pointer.WorldPosition.X:0}, {pointer.WorldPosition.Y:0}").AddTo(thing);
    }

    private static void ShowFinder(KitStage stage)
    {
        foreach (var (i, name) in new[] { "red apple", "banana", "carrot" }.Index())
            stage.Thing(name, (i - 1) * Apart).Name = $"Item{i}";
        stage.Button("the numbered ones nod", () => VaskFinder.ByName(stage.Table, static i => $"Item{i}")!.ForEach(static found => found.Pulse()));
    }

    private static void ShowArea(KitStage stage)
    {
        foreach (var column in new[] { -1, 1 })
            stage.Thing("cloud", column * Apart);
        var clouds = stage.Table.Add<PlavoMonoCollider2DGroup>();
        stage.Text = "Two clouds are one area.";
        stage.Button("is the middle in it?", () => stage.Text = clouds.OverlapPoint(default) ? "yes" : "no");
        stage.Button("is the left cloud in it?", () => stage.Text = clouds.OverlapPoint(new(-Apart, 0)) ? "yes" : "no");
    }

    private static void ShowIndexer(KitStage stage)
    {
        foreach (var (i, name) in new[] { "seedling", "tulip", "wilted flower" }.Index())
            stage.Thing(name, (i - 1) * Apart).Name = $"Stage{i + 1}";
        var stages = VaskStageIndexer<StageBase>.Create<StageBase>(stage.Table, 3, 1);
        Show();
        stage.Button("the next one", () =>
        {
            if (stages.HasNext())
                stages.Next();
            else
                stages.SetIndex(0);
            Show();
        });

        stage.Button("only this one", () => stages.GetCurrent()!.ExRadioActiveInSiblings(true));
        stage.Button("all again", () => stages.GetCurrent()!.ExActionInSiblings<StageBase>(static one => one.ExSetActive(true)));

        void Show() => stages.ForEach((one, i) => one.Node.ExSetAlpha(i == stages.GetIndex() ? 1 : 0.2f));
    }

    private static void ShowComponents(KitStage stage)
    {
        stage.Thing("balloon").Name = "balloon";
        PabboSwing? swing = null;
        stage.Button("does it swing?", () => stage.Text = ComponentUtils.IfNullTryGetComponent(stage.Table.Named("balloon")!, ref swing) ? "yes" : "no");
        stage.Button("let it swing", () => ComponentUtils.GetOrAddComponent<PabboSwing>(stage.Table.Named("balloon")!));
        stage.Button("find it, and let it nod", () => ComponentUtils.FindComponentChildren<SpriteRenderer>(stage.Table, "balloon")?.Node.Pulse());
    }

    /// <summary>A clip moves a thing, and switches it off at its end.</summary>
    private static void ShowClip(KitStage stage)
    {
        var rocket = stage.Thing("rocket");
        rocket.Add<ActiveStateBehavior>(static state => state.isActive = false);
        var animator = rocket.Add<Animator>();
        var clip = new Clip()
            .Set(Curve.Straight((0, -200), (1.5f, 800)), static (node, height) => node.LocalPosition = new(200, height, 0))
            .Call<ActiveStateBehavior>(1.5f, static state => state.OnStateEnter());
        stage.Button("take off", () =>
        {
            rocket.IsSwitchedOn = true;
            animator.Play(clip);
        });
    }

    private static void ShowFront(KitStage stage)
    {
        var front = UiNodes.Canvas("front", order: 50, parent: stage.Table);
        front.SortingLayer = SortingLayers.Foreground;
        front.Node.Add<PabboFore>();
        stage.Button("stick a star in front of everything", () => PabboFore.Front?.Image(new Sprite(Pictures.Get("star"))).Place(Corner.Middle, new(stage.Game.Random.Range(-800f, 800f), stage.Game.Random.Range(-400f, 400f)), new(120)));
    }
}
