namespace Tovana.Engine.Tests;

/// <summary>What is drawn as one thing, and what a mask leaves of it.</summary>
public sealed class GroupTests : PictureTests
{
    [Fact]
    public void NothingComesBetweenTheThingsOfAGroup()
    {
        var group = new Node("group");
        Box(Red, 9, group);
        Box(Green, -9, group).Size = new Vector2(200);
        Box(Blue, 1).Size = new Vector2(300);
        Assert.Equal((Red, Blue), (ColorAt(0, 0), ColorAt(80, 0)));

        group.Add<SortingGroup>().SortingOrder = 2;
        Assert.Equal((Red, Green, Blue), (ColorAt(0, 0), ColorAt(80, 0), ColorAt(120, 0)));

        group.Get<SortingGroup>()!.SortingOrder = 0;
        Assert.Equal((Blue, Blue), (ColorAt(0, 0), ColorAt(80, 0)));
    }

    [Fact]
    public void AGroupFadesAndLosesItsColoursAsOneThing()
    {
        var group = new Node("group").Add<SortingGroup>();
        Box(Red, 1, group.Node);
        Box(Green, 0, group.Node);
        Box(Blue, -1);

        group.Alpha = 0.5f;
        AssertNear(new Color(0.5f, 0, 0.5f), ColorAt(0, 0));

        (group.Alpha, group.Filter) = (1, PictureFilter.Grey);
        AssertNear(new Color(0.3f, 0.3f, 0.3f), ColorAt(0, 0));
    }

    [Fact]
    public void AGroupFadesInItsOwnPlaceWhateverWasDrawnBefore()
    {
        Box(Blue, -1).Node.LocalScale = default;
        var group = new Node("group").Add<SortingGroup>();
        Box(Red, 0, group.Node);
        group.Alpha = 0.5f;
        AssertNear(new Color(0.5f, 0, 0), ColorAt(0, 0));
    }

    [Fact]
    public void OutlinesWithoutAColourHaveThatOfTheirGroup()
    {
        const string Flag = """
            <svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32"><g fill="none">
            <g fill="#ff0000"><g fill="#0000ff"><path d="M16 0h16v32h-16z"/></g><path d="M0 0h16v32h-16z"/></g></g></svg>
            """;
        new Node("flag").Add<SpriteRenderer>(static flag => flag.Sprite = new Sprite(Picture.FromSvg("flag", Flag, 200)));
        Assert.Equal((Red, Blue), (ColorAt(-50, 0), ColorAt(50, 0)));
    }

    [Theory]
    [InlineData(Masking.None, true, true)]
    [InlineData(Masking.Inside, true, false)]
    [InlineData(Masking.Outside, false, true)]
    public void MasksShowAndHideWhatAsksForThem(Masking masking, bool showsInside, bool showsOutside)
    {
        var mask = new Node("mask").Add<SpriteMask>();
        mask.Sprite = Plain(40);
        var box = Box(Red);
        box.Masking = masking;
        Box(Green, -1).Size = new Vector2(300);

        Assert.Equal((showsInside ? Red : Green, showsOutside ? Red : Green), (ColorAt(0, 0), ColorAt(40, 0)));

        mask.Enabled = false;
        Assert.Equal(masking == Masking.Inside ? Green : Red, ColorAt(0, 0));
    }

    [Fact]
    public void ALargeMaskThatMovesChangesOnlyWhatItCuts()
    {
        using var surface = new BitmapSurface(480, 270);
        Game.Screen.Surface = surface;
        Box(Green).Masking = Masking.Inside;
        var mask = new Node("mask").Add<SpriteMask>();
        mask.Sprite = Plain(900);
        Run(0.2f);

        mask.Node.Position = new(460, 0, 0);
        Game.Step();
        using var seen = surface.Capture();
        using var whole = Game.Screen.DrawWhole();
        Assert.Equal((Color.Black, Green), (seen.GetPixel(235, 135), seen.GetPixel(247, 135)));
        Assert.Equal(whole.GetPixels(), seen.GetPixels());
        Assert.InRange(surface.ChangedShare, 0, 0.02f);
    }

    [Fact]
    public void AMaskInAGroupLeavesOthersAlone()
    {
        var group = new Node("group");
        group.Add<SortingGroup>();
        new Node("mask", group).Add<SpriteMask>().Sprite = Plain(40);
        var box = Box(Red);
        box.Masking = Masking.Inside;
        Assert.Equal(Color.Black, ColorAt(0, 0));

        box.Node.Parent = group;
        Assert.Equal(Red, ColorAt(0, 0));
    }
}
