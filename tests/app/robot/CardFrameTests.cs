using Tovana.SchoolDebug.Looks;

namespace Tovana.App.Tests.Robots;

/// <summary>Which part of the screen the card of a lecture shows.</summary>
public sealed class CardFrameTests
{
    private static readonly Rect s_screen = new(0, 0, 1920, 1080);
    private static readonly Rect s_thing = new(800, 300, 180, 180), s_near = new(1060, 240, 260, 420), s_far = new(1640, 240, 260, 420);

    [Fact]
    public void ItComesNearToTheThingAndToAFriendBesideIt()
    {
        var (frame, worth) = new CardFrame(s_screen, s_thing, [s_near], []).Find();
        Assert.Equal(s_thing, frame.Common(s_thing));
        Assert.True(frame.Common(s_near).Height > 0.9f * s_near.Height && frame.Right >= s_near.Right && frame.Height < 600, $"{frame}");
        Assert.True(worth > new CardFrame(s_screen, s_thing, [], []).Find().Worth);
    }

    [Theory]
    [InlineData(600)]
    [InlineData(480)]
    [InlineData(1000)]
    public void WhateverElseIsThereIsSeenWholeOrNotAtAll(float x)
    {
        var other = new Rect(x, 300, 170, 170);
        var (frame, _) = new CardFrame(s_screen, s_thing, [s_far], [new(other, Loss: 0.7f)]).Find();
        foreach (var one in new[] { other, s_far })
            Assert.True(!frame.Overlaps(one) || frame.Common(one).Height * frame.Common(one).Width > 0.9f * one.Width * one.Height || frame.Common(one).Width < 0.1f * one.Width, $"{one} in {frame}");
    }
}
