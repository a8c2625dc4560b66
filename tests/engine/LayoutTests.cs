namespace Tovana.Engine.Tests;

public sealed class LayoutTests : GameTests
{
    private readonly Canvas _canvas;

    public LayoutTests() => _canvas = UiNodes.Canvas("canvas", CanvasMode.Overlay);

    [Fact]
    public void LayoutsAreExactInTheCallWhateverLiesBetweenThem()
    {
        var column = _canvas.Column(10).Place(Corner.Middle, size: new(500, 400));
        (column.FitsHeight, column.FillsAcross) = (true, true);
        var frame = column.Panel(Color.White).Place(Corner.Middle, size: new(10, 200));
        var grid = frame.Grid(3, new(100, 50), new(10)).Fill();
        var cells = Enumerable.Range(0, 5).Select(_ => grid.Box()).ToArray();
        var last = column.Panel(Color.White).Place(Corner.Middle, size: new(10, 100));

        column.Rebuild();
        Assert.Equal((500, 310), (column.Rect.Size.X, column.Rect.Size.Y));
        Assert.Equal((500, -105), (last.Rect.Size.X, last.Node.LocalPosition.Y));
        Assert.Equal([(-110f, 30f), (0f, 30f), (110f, 30f), (-110f, -30f), (0f, -30f)], cells.Select(PlaceOf));
    }

    [Fact]
    public void ALineFollowsWhateverHappensToItsChildren()
    {
        var row = _canvas.Row(20).Place(Corner.Middle, size: new(600, 100));
        var items = "abc".Select(name => row.Panel(Color.White, name: $"{name}")).ToList();
        AssertOrder("a-120 b0 c120");
        items[1].Node.IsSwitchedOn = false;
        AssertOrder("a-60 c60");
        items[1].Node.IsSwitchedOn = true;
        items[1].Node.SiblingIndex = 0;
        AssertOrder("b-120 a0 c120");
        items[0].Node.Destroy();
        AssertOrder("b-60 c60");
        items[2].Rect.Size = new(200, 100);
        AssertOrder("b-110 c60");
        items[2].Node.SetParent(_canvas.Node);
        AssertOrder("b0");

        void AssertOrder(string expected)
        {
            Game.Step();
            Assert.Equal(expected, string.Join(' ', row.Node.Children.Where(child => child.IsActive).Select(child => $"{child.Name}{child.LocalPosition.X}")));
        }
    }

    [Fact]
    public void ChildrenShareTheRoomThatIsLeftAndGiveItBack()
    {
        var row = _canvas.Row().Place(Corner.Middle, size: new(600, 100));
        row.Box().Place(Corner.Middle, size: new(100, 100));
        var (small, large) = (Sharing(1), Sharing(3));
        row.Rebuild();
        Assert.Equal((125, 375), (small.Size.X, large.Size.X));
        row.Rect.Size = new(300, 100);
        row.Rebuild();
        Assert.Equal((50, 150), (small.Size.X, large.Size.X));

        UiRect Sharing(float share)
        {
            var box = row.Box();
            box.Node.Add<LayoutElement>(element => element.Share = share);
            return box;
        }
    }

    [Fact]
    public void WhoeverHearsOfANewSizeCanBuildAnewWhatIsBeingArranged()
    {
        var page = _canvas.Column();
        page.Fill().FillsAcross = true;
        var heard = new List<float>();
        var title = page.Panel(Color.White, name: "title");
        title.Rect.Resized += () =>
        {
            heard.Add(title.Rect.Size.X);
            page.Node.Child("cards")?.DestroyNow();
            page.Panel(Color.White, name: "cards");
        };
        page.Panel(Color.White, name: "cards");
        Game.Step();
        Game.Screen.SetWindow(4, 3);
        Game.Step();
        Assert.Equal([1920, 1440], heard);
        Assert.Equal(1440, page.Node.Child("cards")!.Rect!.Size.X);
    }

    [Fact]
    public void AFrameGrowsWithItsText()
    {
        var frame = _canvas.Row().Place(Corner.Middle);
        (frame.FitsWidth, frame.Padding) = (true, new(20, 0, 20, 0));
        var text = frame.Text("Hi", 40).Natural();
        Game.Step();
        var before = frame.Rect.Size.X;
        Assert.Equal(text.PreferredSize.X + 40, before, 0.01f);
        text.Text = "Hello everybody";
        Game.Step();
        Assert.Equal(text.PreferredSize.X + 40, frame.Rect.Size.X, 0.01f);
        Assert.True(frame.Rect.Size.X > before * 2);
    }

    [Fact]
    public void AStartHookFindsItsFinalPlaceWheneverItWasBuilt()
    {
        var (first, inUpdate, inStart) = (new List<float>(), new List<float>(), new List<float>());
        Build(first);
        _canvas.Node.Add<Worker>(worker => (worker.Starts, worker.Updates) = (() => Build(inStart), () => Build(inUpdate)));
        Game.Step();
        Assert.Equal([50, 50, 50], new[] { first, inStart, inUpdate }.Select(Enumerable.Single));

        void Build(List<float> found)
        {
            var row = _canvas.Row().Place(Corner.Middle, size: new(600, 100));
            row.Box();
            var last = row.Box();
            last.Node.Add<Worker>(worker => worker.Starts = () => found.Add(last.Node.LocalPosition.X));
        }
    }

    private static (float, float) PlaceOf(UiRect rect) => (rect.Node.LocalPosition.X, rect.Node.LocalPosition.Y);

    private sealed class Worker : Component
    {
        public Action? Starts { get; set; }
        public Action? Updates { get; set; }

        protected override void OnStart() => Starts?.Invoke();

        protected override void OnUpdate() => Updates?.Invoke();
    }
}
