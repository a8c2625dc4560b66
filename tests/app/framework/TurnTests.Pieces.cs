using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <content>Turns in which something is carried.</content>
public sealed partial class TurnTests
{
    /// <summary>A quick finger may even have let go of it by then. Of two that belong there, the hand would bring the first.</summary>
    [Theory]
    [InlineData(1, 0.02f)]
    [InlineData(1, 0.2f)]
    [InlineData(2, 0.2f)]
    public void WhoeverTakesTheNextPieceWhileAWrongOneStillGlidesHomeNeedntTakeItAgain(int next, float pace)
    {
        DropPlace[] places = [Place(-400), Place(400)];
        LoosePiece[] pieces = [.. _stage.Cards.Select(static card => card.Add<LoosePiece>())];
        places[0].Takes = piece => piece == pieces[0];
        (places[1].Takes, places[1].Room) = (piece => piece != pieces[0], 2);
        _stage.Begin(stage => stage.Fill(places));
        Drag(0, new(400, 300));
        Assert.False(_stage.Interact!.CanInteract);
        var camera = Game.Screen.MainCamera!;
        var (from, to) = (camera.WorldToScreen(pieces[next].Node.Position), camera.WorldToScreen(new(400, 300, 0)));
        Game.Input.Press(0, from);
        for (var share = 0f; share < 1; share += pace)
        {
            Game.Input.Move(0, Vector2.Lerp(from, to, share));
            Game.Step();
        }
        Game.Input.Release(0, to);
        Step(1);
        Assert.Equal((places[1], 1, 1), (pieces[next].Place, _stage.StageResult!.correctCount.Value, _stage.StageResult.wrongCount.Value));
    }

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

    /// <summary>Little children touch twice. What is no mistake answers each touch.</summary>
    [Theory]
    [InlineData(true, 1, 2)]
    [InlineData(false, 2, 3)]
    public void ADoubleTapOnAPieceIsOneMistake(bool isWrong, int afterTwo, int afterThree)
    {
        var taps = 0;
        _stage.Cards[0].Add<LoosePiece>().Tapped += _ =>
        {
            taps++;
            if (isWrong)
                _stage.StageResult!.AddWrongCount();
        };
        _stage.Begin(static stage => stage.Open());
        Tap(0);
        Tap(0);
        Assert.Equal(afterTwo, taps);
        Step(TouchRules.SecondsOfADoubleTap);
        Tap(0);
        Assert.Equal(afterThree, taps);
    }

    private DropPlace Place(float x)
    {
        var place = new Node("place", _stage.Node) { LocalPosition = new(x, 300, 0) };
        place.Area(new(200));
        return place.Add<DropPlace>();
    }
}
