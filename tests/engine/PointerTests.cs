namespace Tovana.Engine.Tests;

/// <summary>Everything here comes in as the window would put it: no test calls a handler.</summary>
public sealed class PointerTests : GameTests
{
    private const int Finger = 0, OtherFinger = 1;

    private readonly List<string> _heard = [];
    private readonly EventSystem _events;

    public PointerTests()
    {
        var camera = new Node("camera");
        camera.Add<Camera>();
        camera.Add<ColliderCaster>();
        _events = camera.Add<EventSystem>();
    }

    private Input Input => Game.Input;

    [Fact]
    public void ADropComesBetweenTheReleaseAndTheEndOfTheDrag()
    {
        Thing<Card>("card", 0);
        Thing<Card>("slot", 300, order: 1);
        Drag(0, 300);
        Assert.Equal("card press, card prepare, card begin, card drag, card release, slot drop, card end", Heard());
    }

    [Fact]
    public void WhoPaintsHearsOfEveryPlaceThatAQuickHandHasPassed()
    {
        var card = Thing<Card>("card", 0);
        var ways = new List<string>();
        card.Add<Pen>(pen => pen.Ways = ways);
        Put(Finger, 0, 20);
        foreach (var x in new[] { 30, 45, 30 })
            Input.Move(Finger, At(x));
        Input.Release(Finger, At(10));
        Game.Step();
        Assert.Equal(["20", "30 45 30", "10"], ways);
    }

    [Fact]
    public void ADragThatEndsOnItsOwnNodeIsAlsoAClickAndSaysSo()
    {
        Thing<Card>("card", 0);
        Drag(0, 40);
        Assert.Equal("card press, card prepare, card begin, card drag, card release, card click after a drag, card drop, card end", Heard());
    }

    /// <summary>The view may glide on while a child taps, or a mole may duck; whoever only covers it takes the tap.</summary>
    [Theory]
    [InlineData(true, 0, "card press, card prepare, card release, card click")]
    [InlineData(true, 40, "card press, card prepare, card begin, card drag, card release, card end")]
    [InlineData(false, 0, "card press, card prepare, card release")]
    public void AFingerThatRestsTapsWhatGlidesAwayBelowIt(bool glides, float to, string expected)
    {
        var card = Thing<Card>("card", 0);
        Input.Press(Finger, At(0));
        Game.Step();
        if (glides)
            card.LocalPosition = new(600, 0, 0);
        else
            Thing<Shield>("cover", 0, order: 1);
        if (to > 0)
            Move(Finger, to);
        Release(Finger, to);
        Assert.Equal(expected, Heard());
    }

    /// <summary>The button ends at 50, and a card begins at 100. Below both lies a wall that hears nothing.</summary>
    [Theory]
    [InlineData(70, 40, "button press, button release, button click")]
    [InlineData(80, 40, "card press, card prepare, card release, card click")]
    [InlineData(-95, 40, "")]
    [InlineData(70, 0, "")]
    public void AFingerThatHitsNothingMeansTheNearestThingWithinReach(float at, float reach, string expected)
    {
        _events.Reach = reach;
        new Node("wall").Add<BoxCollider>(static wall => wall.Size = new(1000, 1000));
        Thing<Button>("button", 0, order: 1);
        Thing<Card>("card", 150, order: 1);
        Drag(at, at);
        Assert.Equal(expected, Heard());
    }

    [Fact]
    public void AListThatTakesTheDragFromAButtonReleasesItAtOnceWithoutAClick()
    {
        var list = Thing<Card>("list", 0);
        Thing<Button>("button", 0, order: 1, parent: list);
        Drag(0, 40);
        Assert.Equal("button press, list prepare, list begin, button release, list drag, list drop, list end", Heard());

        Drag(0, 9); // below the threshold
        Assert.Equal("button press, list prepare, button release, button click", Heard());
    }

    /// <summary>Where nothing waits for a tap, a drag begins as soon as ever.</summary>
    [Theory]
    [InlineData(true, 45, "button press, list prepare, button release, button click")]
    [InlineData(true, 55, "button press, list prepare, list begin, button release, list drag, list end")]
    [InlineData(false, 15, "list press, list prepare, list begin, list drag, list release, list click after a drag, list drop, list end")]
    public void AFingerThatTremblesTapsWhatWaitsForTaps(bool hasButton, float to, string expected)
    {
        _events.TapReach = 50;
        var list = Thing<Card>("list", 0);
        if (hasButton)
            Thing<Button>("button", 0, order: 1, parent: list);
        Drag(0, to);
        Assert.Equal(expected, Heard());
    }

    [Fact]
    public void AnEmptyDragHandlerShieldsTheParentFromTheDragButNotFromTheClick()
    {
        var card = Thing<Card>("card", 0);
        Thing<Shield>("menu", 0, order: 1, parent: card);
        Drag(0, 0);
        Assert.Equal("card press, card release, card click", Heard());
        Drag(0, 40);
        Assert.Equal("card press, card release, card drop", Heard());
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void WhateverIsSwitchedOffInADragHasLostItForGood(bool isWholeNode)
    {
        var card = Thing<Card>("card", 0);
        Thing<Card>("slot", 300, order: 1);
        Put(Finger, 0, 100);
        Heard();
        Switch(false);
        Move(Finger, 200);
        Switch(true);
        Move(Finger, 300);
        Release(Finger, 300);
        Assert.Equal("card release", Heard());

        void Switch(bool isOn)
        {
            if (isWholeNode)
                card.IsSwitchedOn = isOn;
            else
                card.Get<Card>()!.Enabled = isOn;
        }
    }

    [Fact]
    public void SwitchingOffWhatPointersHitDoesNotEndADrag()
    {
        var card = Thing<Card>("card", 0);
        Thing<Card>("slot", 300);
        Put(Finger, 0, 100);
        card.Get<BoxCollider>()!.Enabled = false;
        Heard();
        Move(Finger, 300);
        Release(Finger, 300);
        Assert.Equal("card drag, card release, slot drop, card end", Heard());
    }

    [Theory]
    [InlineData(true, "left press, left begin, right press, right begin, left end, right end")]
    [InlineData(false, "left press, left begin, left end")]
    public void TwoFingersDragTwoThingsUnlessOnlyOneCounts(bool isMultiTouch, string expected)
    {
        Input.IsMultiTouch = isMultiTouch;
        Thing<Card>("left", -300);
        Thing<Card>("right", 300);
        Put(Finger, -300, -200);
        Put(OtherFinger, 300, 200);
        Assert.Equal(isMultiTouch ? 2 : 1, Input.Touches.Count);
        Release(Finger, -200);
        Move(OtherFinger, 250);
        Release(OtherFinger, 250);
        Assert.Equal(expected, Heard("prepare", "drag", "release", "click", "drop"));
    }

    /// <summary>Small children lean on the screen, and hold it by its edge.</summary>
    [Theory]
    [InlineData(-600, "card press, card begin, card end, card press, card begin, card end")]
    [InlineData(-300, "other press, other begin, other end")]
    public void OnlyAHandThatHasPressedSomethingShutsOutOthers(float hand, string expected)
    {
        Input.IsMultiTouch = false;
        Thing<Card>("other", -300);
        Thing<Card>("card", 300);
        Put(Finger, hand, hand);
        for (var i = 0; i < 2; i++)
        {
            Put(OtherFinger, 300, 200);
            // The hand trembles, and is not what one follows meanwhile.
            Move(Finger, hand + 20);
            Assert.Equal(hand == -600 ? At(200) : At(hand + 20), Input.Position);
            Release(OtherFinger, 200);
        }
        Release(Finger, hand + 20);
        Assert.Equal(expected, Heard("prepare", "drag", "release", "click", "drop"));
    }

    /// <summary>The other hand stays where it is while one game ends and the next one opens.</summary>
    [Fact]
    public void AHandThatWasThereBeforeTheSceneShutsOutNobody()
    {
        Input.IsMultiTouch = false;
        Thing<Card>("card", 300);
        Put(Finger, -600, -600);
        _events.Enabled = false;
        Game.Step();
        _events.Enabled = true;
        Put(OtherFinger, 300, 200);
        Release(OtherFinger, 200);
        Release(Finger, -600);
        Assert.Equal("card press, card begin, card end", Heard("prepare", "drag", "release", "click", "drop"));
    }

    /// <summary>A thumb at the edge lies on the road, which is as large as the screen: the arrow answers all the same.</summary>
    [Fact]
    public void WhatMakesWayLetsGoOfItsFingerAsSoonAsAnotherOneComes()
    {
        Input.IsMultiTouch = false;
        Thing<Road>("road", -300);
        Thing<Button>("arrow", 300);
        Put(Finger, -300, -300);
        Put(OtherFinger, 300, 300);
        Release(OtherFinger, 300);
        Assert.Equal("road press, road release, arrow press, arrow release, arrow click", Heard());
    }

    [Fact]
    public void WhatMakesWayHearsOfSeveralFingersOnItself()
    {
        Input.IsMultiTouch = false;
        Thing<Road>("road", -300);
        Put(Finger, -300, -300);
        Put(OtherFinger, -290, -290);
        Release(Finger, -300);
        Release(OtherFinger, -290);
        Assert.Equal("road press, road press, road release, road release", Heard());
    }

    [Fact]
    public void OfTwoFingersThatComeAtOnceTheFirstCounts()
    {
        Input.IsMultiTouch = false;
        Thing<Button>("left", -300);
        Thing<Button>("right", 300);
        Input.Press(Finger, At(-300));
        Put(OtherFinger, 300, 300);
        Release(Finger, -300);
        Release(OtherFinger, 300);
        Assert.Equal("left press, left release, left click", Heard());
    }

    [Fact]
    public void ALostReleaseIsMadeUpForByTheNextPress()
    {
        Thing<Card>("card", 0);
        Put(Finger, 0, 40);
        Heard();
        Drag(500, 500);
        Assert.Equal("card release, card click after a drag, card drop, card end", Heard());
    }

    [Fact]
    public void OneEventStaysTheSameFromThePressToTheEndOfItsDrag()
    {
        var card = Thing<Card>("card", 0).Get<Card>()!;
        Drag(0, 40);
        var first = card.Events.Distinct().ToList();
        Drag(0, 40);
        Assert.Single(first);
        Assert.Equal(2, card.Events.Distinct().Count());
    }

    [Fact]
    public void APausedGameStillTakesClicks()
    {
        Thing<Button>("button", 0);
        Game.Clock.TimeScale = 0;
        Drag(0, 0);
        Assert.Equal("button press, button release, button click", Heard());
    }

    [Fact]
    public void AHandThatLetsGoKnowsWhatItsCardLiesOnHoweverQuickItWas()
    {
        var card = Thing<Card>("card", 0);
        card.Add<Body>();
        var slot = Thing<Shield>("slot", 400);
        card.Get<BoxCollider>()!.IsTrigger = true;
        card.Get<Card>()!.FollowsPointer = true;
        var touched = new List<Node>();
        card.Add<Toucher>(toucher => toucher.Touched = touched);
        card.Get<Card>()!.OnRelease = () => _heard.Add($"on {string.Join(" and ", touched)}");
        Input.Press(Finger, At(0));
        Input.Move(Finger, At(400));
        Input.Release(Finger, At(400));
        Game.Step();
        Assert.Contains($"on {slot}", _heard);
    }

    [Fact]
    public void ThePointerEntersAndLeavesWhatLiesBelowItEvenWhenItRests()
    {
        var card = Thing<Hoverer>("card", 0);
        var cover = Thing<Hoverer>("cover", 0, order: 1);
        cover.IsSwitchedOn = false;
        Move(Input.Mouse, 0);
        cover.IsSwitchedOn = true;
        Game.Step();
        card.Destroy();
        Move(Input.Mouse, 500);
        Assert.Equal("card enter, card exit, cover enter, cover exit", Heard());
    }

    [Theory]
    [InlineData("invisible", false)]
    [InlineData("no target", true)]
    [InlineData("in a group that lets pointers through", true)]
    [InlineData("cut off by a mask", true)]
    [InlineData("on a canvas that casts nothing", true)]
    public void ATapGoesThroughACoverOnlyWhenItIs(string how, bool reachesTheButton)
    {
        Thing<Button>("button", 0);
        var canvas = UiNodes.Canvas("canvas", order: 1);
        var frame = canvas.Box().Place(Corner.Middle, new(200, 0), new(100, 100));
        var cover = frame.Panel(Color.Clear).Place(Corner.Middle, new(-200, 0), new(300, 300));
        cover.IsTarget = how != "no target";
        frame.Node.Add<CanvasGroup>(group => group.BlocksPointers = !how.Contains("lets pointers through"));
        frame.Node.Add<RectMask>(mask => mask.Enabled = how.Contains("mask"));
        canvas.Node.Get<CanvasCaster>()!.Enabled = !how.Contains("casts nothing");
        Drag(0, 0);
        Assert.Equal(reachesTheButton, Heard().Contains("click"));
        Assert.Equal(reachesTheButton, Input.FindTargets().Single(target => target.Node.Name == "button").IsReachable);
    }

    [Theory]
    [InlineData(960, 540), InlineData(1920, 1080), InlineData(3840, 2160), InlineData(2400, 1080)]
    public void APlaceInThePictureIsTheSameInEveryWindow(float width, float height)
    {
        Game.Screen.FixAspect(16f / 9);
        Game.Screen.SetWindow(width, height);
        Thing<Button>("button", 300);
        var middle = new Vector2(width, height) / 2;
        var place = Game.Screen.FromWindow(middle + new Vector2(300 * height / 1080, 0), new(width, height));
        Assert.Equal((1260, 540), (MathF.Round(place.X), MathF.Round(place.Y)));
        Input.Press(Finger, place);
        Game.Step();
        Assert.Equal("button press", Heard());
    }

    [Fact]
    public void AColliderHearsOfItsPressEveryFrameWithoutAnyEventSystem()
    {
        _events.Enabled = false;
        Thing<Pressed>("bell", 0);
        Thing<Pressed>("background", 0, order: -1);
        Put(Finger, 0, 400);
        Release(Finger, 400);
        Assert.Equal("bell press, bell hold, bell release", Heard());
    }

    [Fact]
    public void APressElsewhereClearsTheChosenElement()
    {
        var field = Thing<Field>("field", 0);
        _events.Select(field);
        Drag(0, 0);
        Assert.Equal(field, _events.Selected);
        Drag(500, 500);
        Assert.Null(_events.Selected);
        Assert.Equal("field select, field deselect", Heard());
    }

    [Fact]
    public void TheSystemThatCameFirstWorksUntilItIsSwitchedOff()
    {
        Thing<Button>("button", 0);
        var other = new Node("popup").Add<EventSystem>();
        Drag(0, 0);
        Assert.Equal("button press, button release, button click", Heard());
        _events.Enabled = false;
        Assert.Equal(other, Input.Events);
        Drag(0, 0);
        Assert.Equal("button press, button release, button click", Heard());
        other.Enabled = false;
        Drag(0, 0);
        Assert.Equal("", Heard());
    }

    private Node Thing<T>(string name, float x, int order = 0, Node? parent = null) where T : Probe, new()
    {
        var node = new Node(name, parent) { LocalPosition = new(x, 0, 0) };
        node.Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(Picture.Draw("plain", 100, 100, static _ => { }));
            renderer.SortingOrder = order;
        });
        node.Add<BoxCollider>();
        node.Add<T>(probe => probe.Heard = _heard);
        return node;
    }

    private Vector2 At(float x) => new(960 + x, 540);

    private void Put(int pointer, float from, float to)
    {
        Input.Press(pointer, At(from));
        Game.Step();
        Move(pointer, to);
    }

    private void Move(int pointer, float to)
    {
        Input.Move(pointer, At(to));
        Game.Step();
    }

    private void Release(int pointer, float at)
    {
        Input.Release(pointer, At(at));
        Game.Step();
    }

    private void Drag(float from, float to)
    {
        Put(Finger, from, to);
        Release(Finger, to);
    }

    private string Heard(params string[] without)
    {
        var heard = string.Join(", ", _heard.Where(line => !without.Any(line.Contains)));
        _heard.Clear();
        return heard;
    }

    private abstract class Probe : Component
    {
        public List<string> Heard { get; set; } = [];

        protected void Say(string what) => Heard.Add($"{Node.Name} {what}");
    }

    private sealed class Road : Probe, IPointerDown, IPointerUp, IMakesWay
    {
        public void OnPointerDown(PointerEvent pointer) => Say("press");
        public void OnPointerUp(PointerEvent pointer) => Say("release");
    }

    private sealed class Card : Probe, IPointerDown, IPointerUp, IPointerClick, IDragPrepare, IDragBegin, IDrag, IDragEnd, IDrop
    {
        public List<PointerEvent> Events { get; } = [];
        public Action? OnRelease { get; set; }
        public bool FollowsPointer { get; set; }

        public void OnPointerDown(PointerEvent pointer) => Hear("press", pointer);
        public void OnPointerClick(PointerEvent pointer) => Hear(pointer.IsDragging ? "click after a drag" : "click", pointer);
        public void OnDragPrepare(PointerEvent pointer) => Hear("prepare", pointer);
        public void OnDragBegin(PointerEvent pointer) => Hear("begin", pointer);
        public void OnDragEnd(PointerEvent pointer) => Hear("end", pointer);
        public void OnDrop(PointerEvent pointer) => Hear("drop", pointer);

        public void OnPointerUp(PointerEvent pointer)
        {
            Hear("release", pointer);
            OnRelease?.Invoke();
        }

        public void OnDrag(PointerEvent pointer)
        {
            Hear("drag", pointer);
            if (FollowsPointer)
                Node.Position = pointer.PressCamera!.ScreenToWorld(pointer.Position);
        }

        private void Hear(string what, PointerEvent pointer)
        {
            Events.Add(pointer);
            Say(what);
        }
    }

    private sealed class Button : Probe, IPointerDown, IPointerUp, IPointerClick
    {
        public void OnPointerDown(PointerEvent pointer) => Say("press");
        public void OnPointerUp(PointerEvent pointer) => Say("release");
        public void OnPointerClick(PointerEvent pointer) => Say("click");
    }

    private sealed class Pen : Component, IDrag
    {
        public List<string> Ways { get; set; } = [];

        public void OnDrag(PointerEvent pointer) => Ways.Add(string.Join(' ', pointer.Way.Select(static place => place.X)));
    }

    private sealed class Shield : Probe, IDrag
    {
        public void OnDrag(PointerEvent pointer) { }
    }

    private sealed class Pressed : Probe, IColliderPress, IColliderHold, IColliderRelease
    {
        public void OnColliderPress() => Say("press");
        public void OnColliderHold() => Say("hold");
        public void OnColliderRelease() => Say("release");
    }

    private sealed class Hoverer : Probe, IPointerEnter, IPointerExit
    {
        public void OnPointerEnter(PointerEvent pointer) => Say("enter");
        public void OnPointerExit(PointerEvent pointer) => Say("exit");
    }

    private sealed class Field : Probe, ISelect, IDeselect
    {
        public void OnSelect() => Say("select");
        public void OnDeselect() => Say("deselect");
    }

    private sealed class Toucher : Component, IContactEnter, IContactExit
    {
        public List<Node> Touched { get; set; } = [];

        public void OnContactEnter(Collider other) => Touched.Add(other.Node);
        public void OnContactExit(Collider other) => Touched.Remove(other.Node);
    }
}
