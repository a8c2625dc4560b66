namespace Tovana.Engine.Tests;

/// <summary>Fingers and wheels come in as the window would put them.</summary>
public sealed class ScrollTests : GameTests
{
    private static readonly Vector2 s_middle = new(960, 540);

    private readonly Canvas _canvas;

    public ScrollTests()
    {
        new Node("events").Add<EventSystem>();
        _canvas = UiNodes.Canvas("canvas", CanvasMode.Overlay);
    }

    [Fact]
    public void APositionSetBeforeTheContentExistsHoldsAfterTheLayout()
    {
        var view = View(600);
        view.Position = new(0, 0.25f);
        Run(0.1f);
        var column = view.Content.Node.Add<LineLayout>(column => (column.IsVertical, column.FitsHeight) = (true, true));
        for (var i = 0; i < 20; i++)
            column.Box();
        Game.Step();
        Assert.Equal((0.25f, 1050), (view.Position.Y, view.Content.Node.LocalPosition.Y - 300));
    }

    [Fact]
    public void WhatIsShorterThanItsWindowStaysAtTheTop()
    {
        var view = View(600);
        view.Content.Size = new(400, 200);
        Drag(new(0, -200));
        Run(2);
        Assert.Equal((300, 1), (view.Content.Node.LocalPosition.Y, view.Position.Y));
    }

    [Theory]
    [InlineData(0, true), InlineData(0.5f, false)]
    public void AListGlidesOnAfterAFlickButNotAfterARest(float rest, bool glides)
    {
        var view = View(600);
        view.Content.Size = new(400, 6000);
        Drag(new(0, 300), rest);
        var released = view.Content.Node.LocalPosition.Y;
        Run(3);
        Assert.Equal(glides, view.Content.Node.LocalPosition.Y > released + 100);
    }

    [Fact]
    public void WhatGoesAcrossARowMovesThePageAroundIt()
    {
        var page = View(600);
        page.Content.Size = new(400, 3000);
        var row = page.Content.Scroll(isHorizontal: true).Place(Corner.Top, new(0, -300), new(400, 600));
        row.Content.Size = new(2000, 600);

        Drag(new(-200, 20));
        Assert.True(row.Position.X > 0.05f && page.Position.Y == 1);
        Run(3);
        var before = row.Position.X;
        Drag(new(10, 100));
        Assert.True(row.Position.X == before && page.Position.Y < 0.99f);
        Run(3);
        page.Position = new(0, 1);
        Game.Input.Scroll(s_middle, new(0, -1));
        Game.Step();
        Assert.Equal((before, 1 - (60 / 2400f)), (row.Position.X, page.Position.Y));
    }

    [Fact]
    public void ALongListHasOnlyTheCellsThatOneSeesAndUsesThemAgain()
    {
        var source = new Numbers(_canvas.Node);
        var list = _canvas.List(source).Place(Corner.Middle, size: new(400, 600));
        Game.Step();
        for (var share = 0f; share < 1; share += 0.01f)
        {
            list.Node.Get<ScrollView>()!.Position = new(0, 1 - share);
            Game.Step();
        }
        Assert.Equal(999, list.Shown.Last());
        Assert.InRange(source.Cells.Count, 6, 14);
        Assert.True(source.WokeEachTime);

        list.Reload(list.Progress);
        Assert.Equal("999", list.CellAt(999)!.Name);
        Assert.Equal(new(400, 100), list.CellAt(999)!.Rect!.Size);
    }

    [Fact]
    public void AJumpArrivesAtOnceOrInTimeOrSaysThatAFingerStoppedIt()
    {
        var list = _canvas.List(new Numbers(_canvas.Node)).Place(Corner.Middle, size: new(400, 600));
        var atOnce = list.Jump(500);
        Assert.True(atOnce is { IsCompletedSuccessfully: true, Result: false });
        Assert.Equal(300, TopOf(500), 0.5f);

        var inTime = list.Jump(10, windowShare: 0.5f, cellShare: 0.5f, seconds: 0.5f);
        Run(0.6f);
        Assert.True(inTime is { IsCompletedSuccessfully: true, Result: false });
        Assert.Equal(50, TopOf(10), 0.5f);

        var stopped = list.Jump(900, seconds: 5);
        Run(0.5f);
        Drag(new(0, 50));
        Assert.True(stopped is { IsCompletedSuccessfully: true, Result: true });
        Assert.True(list.Shown.Last() < 900);

        float TopOf(int index) => _canvas.Node.ToLocal(list.CellAt(index)!.Rect!.WorldCorners[1]).Y;
    }

    private ScrollView View(float height) => _canvas.Scroll().Place(Corner.Middle, size: new(400, height));

    /// <summary>Moves a finger within a tenth of a second, lets it rest and lifts it.</summary>
    private void Drag(Vector2 way, float rest = 0)
    {
        const int Steps = 6;
        Game.Input.Press(Input.Mouse, s_middle);
        for (var i = 1; i <= Steps; i++)
        {
            Game.Step();
            Game.Input.Move(Input.Mouse, s_middle + (way * i / Steps));
        }
        Game.Step();
        Run(rest);
        Game.Input.Release(Input.Mouse, s_middle + way);
        Game.Step();
    }

    private sealed class Numbers(Node parent) : IListSource
    {
        private readonly Node _template = new Node("cell", parent, active: false).Add<UiRect>().Node;

        public HashSet<Node> Cells { get; } = [];
        public bool WokeEachTime { get; private set; } = true;
        public int Count => 1000;
        public float SizeOf(int index) => 100;
        public Node TemplateOf(int index) => _template;

        public void Show(int index, Node cell)
        {
            cell.Name = $"{index}";
            WokeEachTime &= !cell.IsActive;
            Cells.Add(cell);
        }
    }
}
