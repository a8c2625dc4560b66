namespace Tovana.Engine.Tests;

/// <summary>What a robot sees and does.</summary>
public sealed class TargetTests : GameTests
{
    public TargetTests()
    {
        var camera = new Node("camera");
        camera.Add<Camera>();
        camera.Add<ColliderCaster>();
        camera.Add<EventSystem>();
    }

    [Fact]
    public void TheListTellsWhatCanBeDoneWhereAndWhetherItIsFree()
    {
        Thing<Tappable>("half covered", 0, 1);
        Thing<Draggable>("card", 60, 2);
        Thing<Tappable>("covered", 400, 1);
        Thing<Cover>("cover", 400, 2);
        Thing<Tappable>("outside", 5000, 0);
        Thing<Refusing>("refusing", -400, 0);
        Thing<Listening>("listening", -600, 0);
        Game.Step();

        var targets = Game.Input.FindTargets().ToDictionary(target => $"{target.Kind} {target.Node}");

        Assert.Equal(["Drag card", "Drop card", "Tap covered", "Tap half covered", "Tap listening"], targets.Keys.Order());
        Assert.Equal(Rect.Around(new(960, 540), new(100, 100)), targets["Tap half covered"].Area);
        Assert.False(targets["Tap covered"].IsReachable);
        var free = targets["Tap half covered"];
        Assert.True(free.IsReachable && free.Area.Contains(free.Point) && !targets["Drag card"].Area.Contains(free.Point));

        Game.Input.Events!.Enabled = false;
        Assert.Equal("listening", Assert.Single(Game.Input.FindTargets(), target => target.IsReachable).Node.Name);
    }

    [Fact]
    public void GesturesPlayThroughTheSameEntranceAndEndWhenTheyAreHeard()
    {
        var tapped = Thing<Tappable>("button", -300, 0).Get<Tappable>()!;
        var card = Thing<Draggable>("card", 0, 1).Get<Draggable>()!;
        var slot = Thing<Draggable>("slot", 300, 2).Get<Draggable>()!;
        Game.Step();

        Await(Game.Input.Tap(new(660, 540)));
        Assert.Equal(1, tapped.Taps);

        Await(Game.Input.Drag(new(960, 540), new(1260, 540)));
        Assert.True(card.Moves > 3, "A drag takes several frames.");
        Assert.Equal(1, slot.Drops);

        Await(Game.Input.Hold(new(660, 540), 1));
        Assert.Equal(2, tapped.Taps);
        Assert.False(Game.Input.IsDown());
    }

    [Fact]
    public void ACancelledGestureLetsGo()
    {
        using var source = new CancellationTokenSource();
        var gesture = Game.Input.Hold(new(960, 540), 10, token: source.Token);
        Game.Step();
        Assert.True(Game.Input.IsDown());
        source.Cancel();
        Await(gesture);
        Assert.True(gesture.IsCanceled);
        Assert.False(Game.Input.IsDown());
    }

    private static Node Thing<T>(string name, float x, int order) where T : Component, new()
    {
        var node = new Node(name) { LocalPosition = new(x, 0, 0) };
        node.Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(Picture.Draw("plain", 100, 100, static _ => { }));
            renderer.SortingOrder = order;
        });
        node.Add<BoxCollider>();
        node.Add<T>();
        return node;
    }

    private void Await(Task gesture) => Assert.True(Game.StepUntil(() => gesture.IsCompleted, 5));

    private sealed class Tappable : Component, IPointerClick
    {
        public int Taps { get; private set; }

        public void OnPointerClick(PointerEvent pointer) => Taps++;
    }

    private sealed class Draggable : Component, IDrag, IDrop
    {
        public int Moves { get; private set; }
        public int Drops { get; private set; }

        public void OnDrag(PointerEvent pointer) => Moves++;
        public void OnDrop(PointerEvent pointer) => Drops++;
    }

    private sealed class Cover : Component;

    private sealed class Refusing : Component, IPointerClick, IOpenFor
    {
        public void OnPointerClick(PointerEvent pointer) { }
        public bool IsOpenFor(PointerTargetKind kind) => false;
    }

    private sealed class Listening : Component, IOpenFor
    {
        public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap;
    }
}
