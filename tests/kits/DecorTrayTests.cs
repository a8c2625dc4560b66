using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Painting;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A cake of 400 units, and a tray below it.</summary>
public sealed class DecorTrayTests : RunningApp
{
    private static readonly Picture[] s_kinds = [.. new[] { "red apple", "strawberry", "cherries", "star" }.Select(Pictures.Get)];

    private readonly Node _cake;

    public DecorTrayTests()
    {
        SceneBasics.Add();
        _cake = new("cake");
        _cake.Area(new(400));
    }

    [Fact]
    public void WhatIsStuckOnStaysWhereItWasDroppedAndGoesAlongWithTheThing()
    {
        var tray = Add(2);
        var first = tray.Offered.First();
        Drag(first, new(120, 60));
        Assert.Equal([first], tray.OnThing);
        Assert.Equal(2, tray.Offered.Count());
        Assert.DoesNotContain(first.Kind, tray.Offered.Select(static piece => piece.Kind));
        Drag(first, new(-50, 80));
        _cake.Position += new Vector3(10, 0, 0);
        Assert.Equal(new Vector3(-40, 80, 0), first.Node.Position);
        Assert.Equal([first], tray.OnThing);
    }

    /// <summary>While its tray is away, nothing can be taken from the thing.</summary>
    [Fact]
    public void WithoutItsTrayAPieceStaysWhereItIs()
    {
        var tray = Add(2);
        var piece = tray.Offered.First();
        Drag(piece, default);
        tray.Node.IsSwitchedOn = false;
        Drag(piece, new(100, 100));
        Assert.Equal(Vector3.Zero, piece.Node.Position);
        Assert.True(piece.Node.IsActive);
    }

    [Fact]
    public void WhatFallsBesideTheThingIsGoneAndAPieceThatWasHardlyMovedLiesOnTheTrayAgain()
    {
        var tray = Add(2);
        var (fallen, touched) = (tray.Offered.First(), tray.Offered.Last());
        var home = touched.Node.Position;
        Drag(touched, home.AsVector2() + new Vector2(70, 0));
        Drag(fallen, new(500, 0));
        Step(1.2f);
        Assert.False(fallen.IsAlive);
        Assert.Equal(home, touched.Node.Position);
        Assert.Equal((2, 0), (tray.Offered.Count(), tray.OnThing.Count()));
    }

    /// <summary>The next one lies there already.</summary>
    [Fact]
    public void WhatIsBroughtBackToTheTrayIsGone()
    {
        var tray = Add(2);
        var piece = tray.Offered.First();
        var home = Middle + piece.Node.Position.AsVector2();
        Game.Input.Draw([home, home + new Vector2(0, 300), home]).Forget();
        Step(3);
        Assert.Equal((false, 2, 0), (piece.IsAlive, tray.Offered.Count(), tray.OnThing.Count()));
    }

    /// <summary>As many spots as kinds: what was taken comes again, so that the child can choose it anew.</summary>
    [Fact]
    public void WhereAllKindsLieOnTheTrayEachHasItsPlace()
    {
        var tray = Add(4);
        Drag(tray.Offered.ElementAt(2), default);
        Assert.Equal(s_kinds.ToHashSet(), tray.Offered.Select(static piece => piece.Kind).ToHashSet());
    }

    [Fact]
    public void ASinglePieceComesBackToTheTrayOnlyWhenItHasFallen()
    {
        var tray = Add(3, hasOneOfEach: true);
        var (fallen, kinds) = (tray.Offered.First(), tray.Offered.Select(static piece => piece.Kind).ToHashSet());
        Drag(fallen, new(500, 0));
        Assert.Equal(kinds, tray.Offered.Select(static piece => piece.Kind).ToHashSet());
        var first = tray.Offered.First();
        var kind = first.Kind;
        Drag(first, default);
        Drag(tray.Offered.First(), new(130, 130));
        Assert.Equal(2, tray.Offered.Count());
        Drag(first, new(500, 0));
        Assert.Contains(kind, tray.Offered.Select(static piece => piece.Kind));
        Assert.Equal(3, tray.Offered.Count());
    }

    private DecorTray Add(int spots, bool hasOneOfEach = false)
    {
        var tray = new Node("tray") { LocalPosition = new(0, -400, 0) }.Add<DecorTray>(tray =>
        {
            (tray.kinds, tray.thing, tray.hasOneOfEach) = (s_kinds, _cake.Add<DropPlace>(), hasOneOfEach);
            tray.spots = Arrange.Row(spots, 200);
        });
        Step(0.5f);
        return tray;
    }

    private void Drag(Decoration piece, Vector2 to)
    {
        Game.Input.Press(0, Middle + piece.Node.Position.AsVector2());
        Game.Step();
        Game.Input.Move(0, Middle + to);
        Game.Step();
        Game.Input.Release(0, Middle + to);
        Step(0.7f);
    }
}
