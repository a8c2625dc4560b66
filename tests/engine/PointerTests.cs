namespace Tovana.Engine.Tests;

/// <summary>Who hears of a pointer, and in which order.</summary>
public sealed class PointerTests : PointingTests
{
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
        Events.Reach = reach;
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
        Events.TapReach = 50;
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
        card.Get<Card>()!.OnRelease = () => card.Get<Card>()!.Heard.Add($"on {string.Join(" and ", touched)}");
        Input.Press(Finger, At(0));
        Input.Move(Finger, At(400));
        Input.Release(Finger, At(400));
        Game.Step();
        Assert.Contains($"on {slot}", card.Get<Card>()!.Heard);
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
        Events.Enabled = false;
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
        Events.Select(field);
        Drag(0, 0);
        Assert.Equal(field, Events.Selected);
        Drag(500, 500);
        Assert.Null(Events.Selected);
        Assert.Equal("field select, field deselect", Heard());
    }

    [Fact]
    public void TheSystemThatCameFirstWorksUntilItIsSwitchedOff()
    {
        Thing<Button>("button", 0);
        var other = new Node("popup").Add<EventSystem>();
        Drag(0, 0);
        Assert.Equal("button press, button release, button click", Heard());
        Events.Enabled = false;
        Assert.Equal(other, Input.Events);
        Drag(0, 0);
        Assert.Equal("button press, button release, button click", Heard());
        other.Enabled = false;
        Drag(0, 0);
        Assert.Equal("", Heard());
    }
}
