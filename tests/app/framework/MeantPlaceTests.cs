using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>Small hands let go beside the place that they mean.</summary>
public sealed class MeantPlaceTests : BasketTests
{
    /// <summary>One finds out in the background what can be seen of a place.</summary>
    [Fact]
    public void ItAlsoArrivesFromBesideAPlaceOnWhichSomethingIsWritten()
    {
        Basket.Node.Get<SpriteRenderer>()!.Sprite = new(Picture.Draw("question", 150, 150, static painter => painter.Text("?", Rect.Around(Vector2.Zero, new(150)), new TextStyle { Size = 100 })));
        Drag(Apple, AtBasket - new Vector2(120, 0));
        Run(1);
        Assert.Empty(Failures);
        Assert.Equal(Basket, Apple.Place);
    }

    /// <summary>The basket begins at 125, and the bin at 225.</summary>
    [Theory]
    [InlineData(10, 0, true)]
    [InlineData(-10, 0, false)]
    [InlineData(340, 150, false)]
    public void WhatIsRightArrivesFromBesideItsPlaceUnlessAnotherOneIsNearer(float x, float y, bool arrives)
    {
        Drag(Apple, new(x, y));
        Run(1);
        Assert.Equal((arrives ? Basket : null, arrives ? 1 : 0), (Apple.Place, Drops.Count));
        Assert.Equal(arrives ? Basket.Node.Position : Tray.Position, Apple.Node.Position);
    }

    /// <summary>A lid reaches below the basket. Where it lies nearly in the middle of that, nobody can tell the two apart.</summary>
    [Theory]
    [InlineData(140, 140, false)]
    [InlineData(140, 165, true)]
    [InlineData(160, 160, true)]
    public void WhereTwoPlacesOverlapOnlyWhoeverLetsGoOnTheMiddleOfTheWrongOneMeantThat(float lid, float x, bool isRight)
    {
        Add<DropPlace>("lid", new(lid, 0), null, 100).Takes = static _ => false;
        Game.Step();
        Drag(Apple, new(x, 0));
        Assert.Equal((isRight, isRight ? "basket" : "lid"), (Drops.Single().IsRight, Drops.Single().Place?.Node.Name));
    }

    /// <summary>A large piece that is held at its edge lies on its own gap, though the finger is over the next one.</summary>
    [Theory]
    [InlineData(100, true)]
    [InlineData(200, false)]
    public void WhereItLiesCountsNotOnlyWhereItIsHeld(float x, bool isRight)
    {
        const float Y = 350;
        var piece = Add<LoosePiece>("piece", new(-600, Y), null, 400);
        Add<DropPlace>("gap", new(0, Y), null, 300);
        Add<DropPlace>("next", new(300, Y), null, 300).Takes = static _ => false;
        piece.Dropped += Drops.Add;
        Game.Step();
        Drag(piece, new(x, Y), grip: new(190, 0));
        Assert.Equal((isRight, isRight ? "gap" : "next"), (Drops.Single().IsRight, Drops.Single().Place?.Node.Name));
    }

    /// <summary>What is wrong is brought there, too. The one who has a basket and a bag takes with the bag what no longer fits into the basket.</summary>
    [Fact]
    public void WhoeverAPlaceBelongsToTakesWhatIsMeantForIt()
    {
        var friend = new Node("friend") { LocalPosition = new(-500, 300, 0) };
        friend.Add<SpriteRenderer>(static renderer => renderer.Sprite = new Sprite(Picture.Draw("friend", 300, 400, static _ => { })));
        var (pear, stone) = (Add<LoosePiece>("pear", new(150, 0), Tray, 100), Add<LoosePiece>("stone", new(-150, 0), Tray, 100));
        stone.Dropped += Drops.Add;
        var bag = Add<DropPlace>("bag", new(500, 300), null, 100);
        bag.Takes = piece => piece == pear;
        Basket.Takes = piece => piece == Apple;
        Basket.BelongsTo(friend);
        bag.BelongsTo(friend);
        Game.Step();
        foreach (var piece in new[] { stone, Apple, pear })
        {
            Drag(piece, new(-630, 480));
            Run(1);
        }
        Assert.Equal((false, true), (Drops[0].IsRight, Drops[0].Place is not null));
        Assert.Equal((null, Basket, bag), (stone.Place, Apple.Place, pear.Place));
        Assert.Equal(bag.Node.Position, pear.Node.Position);
    }
}
