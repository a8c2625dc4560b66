using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <content>Turns in which something is carried.</content>
public sealed partial class TurnTests
{
    [Fact]
    public void PlacesAreFilledWhileOneIsToldAndWhatFallsBesideThemIsNoMistake()
    {
        var placed = 0;
        DropPlace[] places = [Place(-400), Place(400)];
        LoosePiece[] pieces = [.. _stage.Cards.Take(2).Select(static card => card.Add<LoosePiece>())];
        foreach (var (place, piece) in places.Zip(pieces))
            place.Takes = other => other == piece;
        _stage.Begin(stage => stage.Fill(places, async _ =>
        {
            await stage.Speak("Yes");
            placed++;
        }, why: static _ => "IsDog"));
        Drag(0, new(0, -300));
        Step(1);
        Assert.Equal(0, _stage.StageResult!.tryCount.Value);
        Drag(0, new(400, 300));
        Assert.Equal(1, _stage.StageResult.wrongCount.Value);
        Step(3);
        Assert.Equal(["That is the dog."], _heard.Where(static line => line.StartsWith("That", StringComparison.Ordinal)));
        Drag(0, new(-400, 300));
        Drag(1, new(400, 300));
        // What was said of the first one was cut off.
        Assert.Equal(("", 0), (_stage.Course, placed));
        Step(3);
        Assert.Equal(("over", 1, 2), (_stage.Course, placed, _stage.StageResult.correctCount.Value));
    }

    [Fact]
    public void WhoeverTouchesAPieceAndThenAPlaceHasBroughtItThere()
    {
        DropPlace[] places = [Place(-400), Place(400)];
        LoosePiece[] pieces = [.. _stage.Cards.Select(static card => card.Add<LoosePiece>())];
        places[0].Takes = piece => piece == pieces[0];
        places[1].Takes = piece => piece == pieces[1];
        _stage.Begin(stage => stage.Fill(places));
        // A place alone means nothing; after the wrong one, the right one is enough.
        foreach (var (card, place, tries) in new[] { (-1, 0, 0), (0, 1, 1), (-1, 0, 2) })
        {
            if (card >= 0)
                Tap(card);
            Step(1);
            Touch(places[place].Middle);
            Step(2);
            Assert.Equal(tries, _stage.StageResult!.tryCount.Value);
        }
        Assert.Equal((places[0], 1, 1), (pieces[0].Place, _stage.StageResult!.correctCount.Value, _stage.StageResult.wrongCount.Value));
        // One that is gone since then comes nowhere.
        Tap(1);
        _stage.Cards[1].Destroy();
        Touch(places[1].Middle);
        Step(1);
        Assert.Equal(2, _stage.StageResult.tryCount.Value);
    }

    /// <summary>Whoever takes something, and thinks better of it, has given no answer, unless all that is let go counts.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void WhatIsBroughtBackIsJudgedOnlyWhereAllThatIsLetGoCounts(bool countsSlips, int expected)
    {
        var drops = 0;
        _stage.Cards[0].Add<LoosePiece>().Dropped += _ => drops++;
        _stage.countsSlips = countsSlips;
        _stage.Begin(static stage => stage.Open());
        var home = Game.Screen.MainCamera!.WorldToScreen(_stage.Cards[0].Position);
        End(Game.Input.Draw([home, home - new Vector2(0, 200), home], 30));
        Step(1);
        Assert.Equal(expected, drops);
    }

    private DropPlace Place(float x)
    {
        var place = new Node("place", _stage.Node) { LocalPosition = new(x, 300, 0) };
        place.Area(new(200));
        return place.Add<DropPlace>();
    }
}
