/*
 * Shows nine small helpers, one to a piece: pointer events, finders, an area of several colliders,
 * a stage indexer, component lookups and little animations. Each method puts named things on the
 * stage's table, then wires buttons or drags to the helper and mostly reports the result in
 * stage.Text. Several pieces find their things again by node name, so the names given at the start
 * must fit those asked for later. State that must outlast a press, such as the last number or the
 * running routine, is held in captured locals.
 */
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
        ("DrissoUtil", ShowHelpers),
        ("LogicalTween", ShowShaking),
    ];

    /// <summary>The basket hears all that a pointer does; the apple can be dropped there.</summary>
    private static void ShowPointer(KitStage stage)
    {
        const int Last = 6;
        var heard = new List<string>();
        stage.Thing("red apple", -Apart).Add<DragObject>();
        var basket = stage.Thing("basket", Apart, size: 300);
        stage.Text = "Touch the basket, pull it, and bring it the apple.";
        Tell("over it", basket.OnPointerEnterAsObservable());
        Tell("away", basket.OnPointerExitAsObservable());
        Tell("down", basket.OnPointerDownAsObservable());
        Tell("up", basket.OnPointerUpAsObservable());
        Tell("a tap", basket.OnPointerClickAsObservable());
        Tell("a drag begins", basket.OnBeginDragAsObservable());
        Tell("goes on", basket.OnDragAsObservable());
        Tell("ends", basket.OnEndDragAsObservable());
        Tell("something was dropped", basket.OnDropAsObservable());

        // A word is taken only if it differs from the last one heard, in whichever stream that
        // was. A long pull therefore adds "goes on" once, although its event comes again and
        // again. The subscriptions end with the basket.
        void Tell(string word, Observable<PointerEvent> events) => events.Where(_ => heard.LastOrDefault() != word).Subscribe(_ =>
        {
            heard.Add(word);
            // The list keeps all words; only the newest six are shown.
            stage.Text = string.Join(", ", heard.TakeLast(Last));
        }).AddTo(basket);
    }

    private static void ShowHelpers(KitStage stage)
    {
        var stars = stage.Table.Effect(Particles.Stars);
        var arrow = stage.Table.Picture(Pictures.Get("up arrow"), default, 200).Node;
        var ball = stage.Thing("soccer ball", 2 * Apart, size: 130).Add<DragObject>();
        // The angle is worked out anew at each drag event, so the arrow doesn't turn before the
        // ball is first pulled.
        ball.OnDragEvent += (_, _) => arrow.LocalAngles = new(0, 0, DrissoUtil.GetAngle(arrow.Position.AsVector2(), ball.Node.Position.AsVector2()));
        // Zero lies outside the range from one to three, so the first draw excludes none of them.
        var (source, number) = (stage.Table.Add<SoundSource>(), 0);
        Routine? sounds = null;
        stage.Text = "Pull the ball: the arrow points at it.";
        stage.Button("a copy of an effect", () => DrissoUtil.SpawnPlayParticle(stars, new(stage.Game.Random.Range(-400f, 400f), 0, 0)));
        // The assignment inside the text stores the draw, and the next press passes it in as the
        // number to avoid. The upper bound 4 is itself not drawn.
        stage.Button("another number from one to three", () => stage.Text = $"{number = DrissoUtil.RandomNewInt(number, 1, 4)}");
        // The former routine goes in and the new one is stored, so that the next press can replace
        // it and "no sound" can stop it. Before the first press it is null, and stopping does
        // nothing.
        stage.Button("two sounds in turn", () => sounds = CoroutineUtil.RestartCoroutine(source, sounds, DrissoUtil.SFXLoop(source, 0.5f, Tool_SoundKey.laneChange, Tool_SoundKey.c0162_02_maptile_02)));
        stage.Button("no sound", () => sounds?.Stop());
    }

    private static void ShowShaking(KitStage stage)
    {
        // The value is set before anyone listens, so opening the gate here doesn't overwrite the
        // text below.
        var gate = new LogicalCanInteract { Value = true };
        gate.OnInteractChange += isOpen => stage.Text = isOpen ? "The gate is open again." : "It is closed.";
        var carrot = stage.Thing("carrot");
        carrot.Add<DragObject>();
        stage.Text = "Pull the carrot somewhere.";
        stage.Button("shake, and go home", () =>
        {
            // Closed before the shaking starts; the tween gets the same gate, and the text changes
            // back when that reports open.
            gate.Value = false;
            LogicalTween.ShakeitInteract(carrot, default, gate);
        });
    }

    private static void ShowFinder(KitStage stage)
    {
        // Gives Item0, Item1 and Item2 at -260, 0 and 260. The button below builds the same names
        // from the index, so both patterns must change together.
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
        // Asks at the origin, between the clouds at -260 and 260; the other button asks at the
        // centre of the left one.
        stage.Button("is the middle in it?", () => stage.Text = clouds.OverlapPoint(default) ? "yes" : "no");
        stage.Button("is the left cloud in it?", () => stage.Text = clouds.OverlapPoint(new(-Apart, 0)) ? "yes" : "no");
    }

    private static void ShowIndexer(KitStage stage)
    {
        // The names count from one, Stage1 to Stage3, which is what the 3 and the 1 given to
        // Create stand for. The indexer's own index counts from zero.
        foreach (var (i, name) in new[] { "seedling", "tulip", "wilted flower" }.Index())
            stage.Thing(name, (i - 1) * Apart).Name = $"Stage{i + 1}";
        var stages = VaskStageIndexer<StageBase>.Create<StageBase>(stage.Table, 3, 1);
        Show();
        stage.Button("the next one", () =>
        {
            // After the last stage there is no next one, so the round begins again at index 0.
            if (stages.HasNext())
                stages.Next();
            else
                stages.SetIndex(0);
            Show();
        });

        stage.Button("only this one", () => stages.GetCurrent()!.ExRadioActiveInSiblings(true));
        stage.Button("all again", () => stages.GetCurrent()!.ExActionInSiblings<StageBase>(static one => one.ExSetActive(true)));

        // The current stage is opaque and the others are faint. It runs once before any press, so
        // the first view already agrees with the index.
        void Show() => stages.ForEach((one, i) => one.Node.ExSetAlpha(i == stages.GetIndex() ? 1 : 0.2f));
    }

    private static void ShowComponents(KitStage stage)
    {
        stage.Thing("balloon").Name = "balloon";
        // Passed by reference and kept between presses: once a swing has been found, the variable
        // holds it.
        PabboSwing? swing = null;
        stage.Button("does it swing?", () => stage.Text = ComponentUtils.IfNullTryGetComponent(stage.Table.Named("balloon")!, ref swing) ? "yes" : "no");
        // Further presses get the swing that is already there instead of adding a second one.
        stage.Button("let it swing", () => ComponentUtils.GetOrAddComponent<PabboSwing>(stage.Table.Named("balloon")!));
        stage.Button("find it, and let it nod", () => ComponentUtils.FindComponentChildren<SpriteRenderer>(stage.Table, "balloon")?.Node.Pulse());
    }

    /// <summary>A clip moves a thing, and switches it off at its end.</summary>
    private static void ShowClip(KitStage stage)
    {
        var rocket = stage.Thing("rocket");
        rocket.Add<ActiveStateBehavior>(static state => state.isActive = false);
        var animator = rocket.Add<Animator>();
        // The rocket climbs from -200 to 800 in 1.5 seconds, and the call falls on that same
        // moment, so it vanishes just at the top. Change both times together.
        var clip = new Clip()
            .Set(Curve.Straight((0, -200), (1.5f, 800)), static (node, height) => node.LocalPosition = new(200, height, 0))
            .Call<ActiveStateBehavior>(1.5f, static state => state.OnStateEnter());
        stage.Button("take off", () =>
        {
            // The last flight left the rocket switched off, so it must be switched on before the
            // clip plays again.
            rocket.IsSwitchedOn = true;
            animator.Play(clip);
        });
    }

    private static void ShowFront(KitStage stage)
    {
        var front = UiNodes.Canvas("front", order: 50, parent: stage.Table);
        front.SortingLayer = SortingLayers.Foreground;
        front.Node.Add<PabboFore>();
        // Goes through the static Front and not through the local canvas, as a caller elsewhere
        // would. If there is no front, nothing is stuck.
        stage.Button("stick a star in front of everything", () => PabboFore.Front?.Image(new Sprite(Pictures.Get("star"))).Place(Corner.Middle, new(stage.Game.Random.Range(-800f, 800f), stage.Game.Random.Range(-400f, 400f)), new(120)));
    }
}
