/*
 * Builds a small shelf and site without a lecture and checks how solids stack, push each other and
 * vanish. The constructor runs anew for each test, so none sees the solids of another. Solids get
 * to the site by Drag, which goes through real input, or by Bring, which asks the shelf directly.
 */
using Tovana.App.Tests;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Math.SolidShapes;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A shelf with a box and a cone, and a site above it whose ground is at 0.</summary>
public sealed class SolidShelfTests : RunningApp
{
    private readonly SolidShelf _shelf;

    public SolidShelfTests()
    {
        SceneBasics.Add();
        // The box is 100 high around -50, so its top is at 0. The site is 500 high around 250 and
        // thus begins at the same height.
        new Node("ground") { LocalPosition = new(0, -50, 0) }.Add<BoxCollider>(static box => box.Size = new(5000, 100));
        var site = new Node("site") { LocalPosition = new(0, 250, 0) };
        site.Area(new(1600, 500));
        _shelf = new Node("shelf").Add<SolidShelf>(shelf =>
        {
            shelf.site = site.Add<DropPlace>();
            // The first spot has two kinds that take turns: prism 4, prism 6, then prism 4 again.
            // The second has only the cone.
            shelf.kinds = [[new(Solids.Prism(4, Colors.Green, radius: 70, height: 100)), new(Solids.Prism(6, Colors.Pink, radius: 60, height: 100))], [new(Solids.Cone(Colors.Yellow, radius: 50, height: 100))]];
            shelf.spots = [new(-300, -400), new(300, -400)];
        });
        Game.Step();
    }

    [Fact]
    public void WhatIsDroppedIntoOthersLiesOnThemAndTheNextKindIsOnTheShelf()
    {
        Drag(_shelf.OnShelf[0].Piece, new(100, 60));
        Step(1);
        Drag(_shelf.OnShelf[0].Piece, new(110, 60));
        Step(2);
        // Both solids are 100 high, so the lower centre rests at 50 and the upper one at 150,
        // though both were let go at 60.
        Assert.Equal(50, _shelf.AtSite[0].Node.Position.Y, 4f);
        Assert.Equal(150, _shelf.AtSite[1].Node.Position.Y, 4f);
        Assert.Equal(["prism 4", "prism 6"], _shelf.AtSite.Select(static solid => solid.Pose.Solid.Name));
        Assert.Equal("prism 4", _shelf.OnShelf[0].Pose.Solid.Name);
    }

    [Fact]
    public void WhatIsDroppedOnOthersKnocksThemAside()
    {
        _shelf.isFlicked = true;
        _shelf.Bring(0, new(100, 60));
        Step(1);
        _shelf.Bring(0, new(110, 60));
        Step(1);
        // It was brought to 100, so it must have been pushed more than 100 to the left.
        Assert.True(_shelf.AtSite[0].Node.Position.X < 0, $"It is still at {_shelf.AtSite[0].Node.Position.X}.");
    }

    [Fact]
    public void WhatIsLetGoBesideTheSiteIsGoneAndTheNextOneStandsOnTheShelf()
    {
        var (brought, missed) = (_shelf.OnShelf[0], _shelf.OnShelf[1]);
        Drag(brought.Piece, new(100, 60));
        Step(1);
        // A height of -300 is below the site, which begins at 0. One solid comes from the site and
        // the other straight from the shelf, and both must go.
        Drag(brought.Piece, new(0, -300));
        Drag(missed.Piece, new(0, -300));
        Step(1);
        Assert.False(brought.IsAlive || missed.IsAlive);
        Assert.True(_shelf.OnShelf[1].IsAlive);
        Assert.Empty(_shelf.AtSite);
    }

    /// <summary>
    /// Each touch event gets a step of its own, so that press, move and release are not taken in
    /// one frame.
    /// </summary>
    private void Drag(LoosePiece piece, Vector2 to)
    {
        Game.Input.Press(0, Middle + piece.Node.Position.AsVector2());
        Game.Step();
        Game.Input.Move(0, Middle + to);
        Game.Step();
        Game.Input.Release(0, Middle + to);
        Game.Step();
    }
}
