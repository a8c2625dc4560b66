using Tovana.Modules.Common.Holvan;

namespace Tovana.Kits.Tests;

/// <summary>Units find their vessels, or their way home, and tell of it.</summary>
public sealed class DragVesselTests : RunningApp
{
    private readonly DragCanvas _canvas;
    private readonly DragVessel _fruit, _all;
    private readonly DragUnit[] _units;
    private readonly List<string> _told = [];

    public DragVesselTests()
    {
        SceneBasics.Add();
        var canvas = UiNodes.Canvas("Units", CanvasMode.Overlay);
        (_fruit, _all) = (Tray(250), Tray(-250));
        _fruit.dropInEnabledTags = ["fruit"];
        _all.dropInTagsRule = DragVessel.DropInTagsRuleItems.doNotDropInDisabledTags;
        _units = [.. new[] { "fruit", "toy", "fruit" }.Select((tag, i) => _all.Node.Rect!.Panel(Color.White, name: $"{i}").Place(Corner.Middle, size: new(80)).Node.Add<DragUnit>(unit =>
        {
            (unit.tag, unit.orderIndex) = (tag, i);
            unit.onEvent += (name, data) => _told.Add($"{name} {((Data<int>)data!).value}");
        }))];
        _canvas = DragCanvas.Add(canvas);
        Step(0.1f);

        DragVessel Tray(float y)
        {
            var tray = canvas.Panel(Color.White, name: "Tray").Place(Corner.Middle, new(0, y), new(600, 200));
            tray.Node.Add<LineLayout>(static line => line.Spacing = 20);
            return tray.Node.Add<DragVessel>(static vessel => vessel.AnimatedVessle = false);
        }
    }

    [Fact]
    public void AVesselTakesWhatItMayAndHasRoomFor()
    {
        _fruit.maxNumberOfUnits = 1;
        Bring(_units[0], _fruit);
        Assert.Equal(_fruit, _units[0].ParentDDVessel);
        foreach (var refused in _units[1..])
        {
            var (place, index) = (refused.Node.Position, refused.Node.SiblingIndex);
            Bring(refused, _fruit);
            Assert.Equal((_all, place, index), (refused.ParentDDVessel, refused.Node.Position, refused.Node.SiblingIndex));
        }
        Assert.Equal(["DragStart 0", "DragStart 1", "DragEndFail 1", "DragStart 2", "DragEndFail 2"], _told);
        _all.dragOutDisabledTags = ["toy"];
        Bring(_units[1], _fruit);
        Assert.Equal(5, _told.Count);
    }

    [Fact]
    public void AnAnimatedVesselSendsAllOfThemHome()
    {
        _fruit.AnimatedVessle = _canvas.enableMultipleSelection = true;
        Game.Input.Press(Key.LeftControl);
        Tap(MiddleOf(_units[0].Node));
        Bring(_units[2], _fruit);
        Assert.Equal(["DragStart 2", "DragStart 2", "DragEndSuccess 0", "DragEndSuccess 2"], _told.Order().OrderByDescending(static told => told.StartsWith("DragStart", StringComparison.Ordinal)));
        Assert.All(_units, unit => Assert.Equal(_all, unit.ParentDDVessel));
    }

    [Fact]
    public void TwoChangePlacesUnlessOneIsRefused()
    {
        _fruit.dropOverUnit = DragVessel.DropOverUnitItems.switchUnitsPositions;
        Bring(_units[0], _fruit);
        _all.dropInDisabledTags = ["fruit"];
        Bring(_units[2], _units[0]);
        Assert.Equal((_fruit, _all), (_units[0].ParentDDVessel, _units[2].ParentDDVessel));
        _all.dropInDisabledTags = [];
        Bring(_units[2], _units[0]);
        Assert.Equal((_all, _fruit), (_units[0].ParentDDVessel, _units[2].ParentDDVessel));
    }

    [Theory]
    [InlineData(DragUnit.DropOnVoidItems.backToLastPosition)]
    [InlineData(DragUnit.DropOnVoidItems.stayInReleasePosition)]
    [InlineData(DragUnit.DropOnVoidItems.kill)]
    public void BesideAllVesselsItGoesHomeOrStaysOrIsGone(DragUnit.DropOnVoidItems what)
    {
        var unit = _units[0];
        unit.dropOnVoid = what;
        Drag(MiddleOf(unit.Node), Middle);
        if (what == DragUnit.DropOnVoidItems.kill)
            Assert.False(unit.IsAlive);
        else
            Assert.Equal(what == DragUnit.DropOnVoidItems.backToLastPosition ? _all : null, unit.ParentDDVessel);
        Assert.Equal(what == DragUnit.DropOnVoidItems.backToLastPosition ? 2 : 1, _told.Count);
    }

    [Fact]
    public void MessagesComeInTheirOrderAfterAllHasMovedAndNoneIsLost()
    {
        var root = new Node("root").Add<Root>();
        var sub = new Node("sub", root.Node).Add<Sub>();
        sub.onEvent += (name, data) =>
        {
            _told.Add($"{name} {data}");
            if (name == "a")
                sub.Say("c");
        };
        sub.Hear((name, data) => _told.Add($"{name} {data}"));
        Step(0.1f);
        Assert.True(sub.HasBegun);
        sub.sendMessage("own", true);
        sub.Say("a");
        sub.Say("b");
        Assert.Empty(_told);
        Game.Step();
        Assert.Equal(["a ", "b ", $"own {new Data<bool>(true)}"], _told);
        Game.Step();
        Assert.Equal("c ", _told[^1]);
        Assert.Equal(("stage", "start", "plain", "plain"), (IEventGameRootCtrl.castMainMsg("stage.start.now"), IEventGameRootCtrl.castSubMsg("stage.start.now"), IEventGameRootCtrl.castMainMsg("plain"), IEventGameRootCtrl.castSubMsg("plain")));
    }

    [Fact]
    public void DataIsCopiedAndNamesAreRead()
    {
        var list = new List<int> { 1, 2 };
        var copy = KUtil.DeepClone(list)!;
        copy.Add(3);
        Assert.Equal([1, 2], KUtil.DeserializeString<List<int>>(KUtil.SerializeList(list))!);
        Assert.Equal(DragUnit.DragAnchorItems.pivotPosition, KUtil.parserByDigit<DragUnit.DragAnchorItems>("1"));
        Assert.EndsWith("7", Assert.Throws<ArgumentException>(() => KUtil.parserByDigit<DragUnit.DragAnchorItems>("7")).Message, StringComparison.Ordinal);
    }

    private static Vector2 MiddleOf(Node part) => part.Rect!.WorldCorners.Aggregate(Vector2.Zero, static (sum, corner) => sum + (corner.AsVector2() / 4));

    private void Bring(Component unit, Component to) => Drag(MiddleOf(unit.Node), MiddleOf(to.Node));

    private void Drag(Vector2 from, Vector2 to)
    {
        Game.Input.Drag(from, to).Forget();
        Step(0.6f);
    }

    private sealed class Root : IEventGameRootCtrl;

    private sealed class Sub : IEventGameSubCtrl
    {
        public bool HasBegun { get; private set; }

        public override void begin() => HasBegun = true;

        public void Say(string name) => invoke(name);

        public void Hear(Action<string, Data?> hear) => onMessage = hear;
    }
}
