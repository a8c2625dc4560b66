namespace Tovana.Engine.Tests;

/// <summary>A child has two hands, and leans on the screen with one of them.</summary>
public sealed class HandsTests : PointingTests
{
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
        Events.Enabled = false;
        Game.Step();
        Events.Enabled = true;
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

    /// <summary>A land to pull along is as large; but whoever pulls it goes on, whatever else touches the screen.</summary>
    [Theory]
    [InlineData(-300, "arrow press, arrow release, arrow click")]
    [InlineData(-100, "land begin, land end")]
    public void WhatIsPulledMakesWayAsLongAsTheHandRests(float to, string expected)
    {
        Input.IsMultiTouch = false;
        Thing<Land>("land", -300);
        Thing<Button>("arrow", 300);
        Put(Finger, -300, to);
        Put(OtherFinger, 300, 300);
        Release(OtherFinger, 300);
        Release(Finger, to);
        Assert.Equal(expected, Heard());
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
}
