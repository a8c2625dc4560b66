using R3;

namespace Tovana.Engine.Tests;

public sealed class InterfaceTests : GameTests
{
    private readonly Canvas _canvas;

    public InterfaceTests()
    {
        new Node("camera") { Tag = Camera.MainTag }.Add<Camera>();
        new Node("events").Add<EventSystem>();
        _canvas = UiNodes.Canvas("canvas");
    }

    [Fact]
    public void RectanglesKeepToTheirParentsAndMovingANodeMovesItsAnchoredPosition()
    {
        var panel = _canvas.Panel(Color.White).Place(Corner.TopRight, new Vector2(-100, -50), new Vector2(200, 100));
        Assert.Equal(new Vector3(860, 490, 0), panel.Node.Position);
        var inner = panel.Panel(Color.White).Fill(10, 20, 30, 40);
        Assert.Equal((new Vector2(160, 40), new Vector3(850, 480, 0)), (inner.Rect.Size, inner.Node.Position));

        panel.Node.Position = Vector3.Zero;
        Assert.Equal(new Vector2(-960, -540), panel.Rect.AnchoredPosition);
        panel.Rect.MovePivot(Vector2.Zero).Anchor(Vector2.Zero, Vector2.One);
        Assert.Equal((new Vector2(200, 100), new Vector3(-100, -50, 0)), (panel.Rect.Size, panel.Node.Position));
        panel.Rect.Size = new Vector2(400, 100);
        Assert.Equal(360, inner.Rect.Size.X);
    }

    [Fact]
    public void LayoutsAreExactInTheCallAndStandBeforeTheFirstHook()
    {
        var row = _canvas.Panel(Color.White).Place(Corner.Middle, size: new Vector2(600, 200));
        var layout = row.Node.Add<LineLayout>(layout => (layout.Spacing, layout.Padding) = (20, new Vector4(10)));
        var items = Enumerable.Range(0, 3).Select(_ => row.Panel(Color.White).Place(Corner.Middle, size: new Vector2(100, 50))).ToArray();
        layout.Rebuild();
        Assert.Equal([-120f, 0, 120], items.Select(item => item.Node.LocalPosition.X));

        items[1].Node.IsSwitchedOn = false;
        Game.Step();
        Assert.Equal([-60f, 60], new[] { items[0], items[2] }.Select(item => item.Node.LocalPosition.X));
    }

    [Fact]
    public void AButtonAnswersToAFingerAndSleepsWhenItsGroupSaysSo()
    {
        var clicks = 0;
        var panel = _canvas.Panel(Color.White).Place(Corner.Middle, new Vector2(100, 0), new Vector2(200, 100));
        panel.Button(() => clicks++);
        Tap(new Vector2(1060, 540));
        Assert.Equal(1, clicks);
        var group = _canvas.Node.Add<CanvasGroup>(group => group.Interactable = false);
        Tap(new Vector2(1060, 540));
        Assert.Equal(1, clicks);
        Run(1);
        Assert.Equal(Vector3.One, panel.Node.LocalScale);
    }

    [Fact]
    public void SwitchingOneToggleOnSwitchesTheOtherOffAndBothTell()
    {
        var group = _canvas.Node.Add<ToggleGroup>();
        var told = new List<string>();
        var toggles = new[] { "a", "b" }.Select(name =>
        {
            var toggle = _canvas.Panel(Color.White, name: name).Node.Add<Toggle>(toggle => toggle.Group = group);
            toggle.Changes.Subscribe(isOn => told.Add($"{name} {isOn}"));
            return toggle;
        }).ToArray();
        toggles[0].IsOn = true;
        toggles[1].IsOn = true;
        toggles[1].IsOn = false;
        toggles[0].SetSilently(true);
        Assert.Equal(["a True", "a False", "b True"], told);
        Assert.Same(toggles[0], group.Current);
    }

    [Fact]
    public void ALongListHasOnlyTheCellsThatOneSeesAndJumpsArriveAtOnce()
    {
        var view = _canvas.Panel(Color.White).Place(Corner.Middle, size: new Vector2(400, 600));
        view.Node.Add<RectMask>();
        var scroll = view.Node.Add<ScrollView>(scroll => scroll.Content = view.Box("content"));
        var template = new Node("cell", view.Node, active: false).Add<UiRect>().Node;
        var source = new Numbers(template);
        var list = view.Node.Add<RecyclingList>(list => list.Source = source);
        scroll.Position = new Vector2(0, 0);
        Run(0.1f);
        Assert.Equal(999, list.Shown.Last());

        var jump = list.Jump(500);
        Assert.True(jump.IsCompletedSuccessfully);
        Assert.Contains(500, list.Shown);
        Assert.InRange(list.Shown.Count(), 6, 14);
        Assert.InRange(scroll.Content.Node.Children.Count, 6, 14);

        Game.Input.Drag(new Vector2(960, 400), new Vector2(960, 700)).Forget();
        Run(1);
        Assert.True(list.Shown.First() > 500, "The finger pulls later cells into view.");
    }

    private void Tap(Vector2 point)
    {
        Game.Input.Tap(point).Forget();
        Run(0.2f);
    }

    private sealed class Numbers(Node template) : IListSource
    {
        public int Count => 1000;
        public float SizeOf(int index) => 100;
        public Node TemplateOf(int index) => template;
        public void Show(int index, Node cell) => cell.Name = $"{index}";
    }
}
