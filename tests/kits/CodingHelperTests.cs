using R3;
using Tovana.Common.Script.CommonLecture.Coding;
using Tovana.Common.Utils;
using Tovana.Modules.Common.Selk;

namespace Tovana.Kits.Tests;

/// <summary>What coding lectures show beside their panel.</summary>
public sealed class CodingHelperTests : GameTests
{
    [Fact]
    public void ArrowsLieBetweenTheCellsAndEndWhereTheWayEnds()
    {
        var arrow = new Node("arrow").Add<SpriteRenderer>(static renderer =>
            (renderer.Sprite, renderer.Mode) = (new Sprite(Picture.Draw("arrow", 20, 30, static _ => { })), SpriteMode.Tiled));
        var guide = new Node("guide").Add<CodingDirectionArrowGuide>(own => own.guideImagePrefab = arrow);
        Game.Step();
        guide.Render(new(10, 0, 0), [CodingDirectionArrowGuide.DirectionType.Right, CodingDirectionArrowGuide.DirectionType.Skip,
            CodingDirectionArrowGuide.DirectionType.Up, CodingDirectionArrowGuide.DirectionType.None, CodingDirectionArrowGuide.DirectionType.Left], new(100, 80));
        var shown = guide.Node.FindAll<SpriteRenderer>(Among.Active).OrderBy(static one => one.Node.Position.X).ToArray();
        Assert.Equal([new Vector3(60, 0, 0), new Vector3(110, 40, 0)], shown.Select(static one => one.Node.Position));
        Assert.Equal([new Vector2(20, 90), new Vector2(20, 60)], shown.Select(static one => one.Size));
        guide.Clear();
        Assert.Empty(guide.Node.FindAll<SpriteRenderer>(Among.Active));
    }

    [Fact]
    public void AHintGoesAfterThreeSecondsAndCanThenBeAskedForAgain()
    {
        var hint = new Node("hint", active: false);
        var button = UiNodes.Canvas("canvas").Panel(Color.White).Button();
        var asked = 0;
        button.Node.Add<CodingHintButton>(own => (own.hintButton, own.hintObject) = (button, hint)).HintButtonClickObservable.Subscribe(_ => asked++);
        Game.Step();
        button.Click();
        button.Click();
        Assert.Equal((true, 1), (hint.IsSwitchedOn, asked));
        Assert.True(Game.StepUntil(() => !hint.IsSwitchedOn, 3.2f));
        button.Click();
        Assert.Equal((true, 2), (hint.IsSwitchedOn, asked));
    }

    [Theory]
    [InlineData(150, 130), InlineData(110, 100), InlineData(50, 190)]
    public void AHintButtonStandsBesideThePanelOrOnItsEdge(float room, float leftEdgeFromRight)
    {
        new Node("camera").Add<Camera>();
        var canvas = UiNodes.Canvas("canvas");
        var panel = canvas.Panel(Color.White).Fill(right: room).Rect;
        var button = canvas.Panel(Color.White).Place(new(0.3f, 0), new(0, 200), new(100, 80)).Button();
        Game.Step();
        button.Node.Add<CodingHintButton>(own => own.hintButton = button).SetXPosition(panel);
        var area = UIUtils.GetWorldRect(button.Node.Rect!);
        Assert.Equal(960 - leftEdgeFromRight, area.Left, 0.01f);
        Assert.Equal((100f, -540f + 160), (area.Width, area.Bottom));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void AHintButtonComesFromBelowTheScreenAndGoesBack(bool isAnimated)
    {
        new Node("camera").Add<Camera>();
        var canvas = UiNodes.Canvas("canvas");
        var panel = canvas.Panel(Color.White).Fill(right: 150).Rect;
        var button = canvas.Panel(Color.White).Place(new(0.5f, 0), new(0, 20), new(100, 100)).Button();
        var hint = button.Node.Add<CodingHintButton>(own => own.hintButton = button);
        void Shows(bool isShown)
        {
            hint.ShowOrHide(isShown, isAnimated);
            Assert.False(Game.StepUntil(static () => false, 1));
            var area = UIUtils.GetWorldRect(button.Node.Rect!);
            Assert.Equal(isShown, button.Node.IsActive && area.Bottom >= -540 && area.Top <= 540);
        }
        Shows(false);
        hint.SetXPosition(panel);
        Shows(true);
        Shows(false);
        Shows(true);
    }

    [Fact]
    public async Task ThingsAreBuiltByTheirAddressAndGiveItBack()
    {
        AssetReferenceLoadManager.Initialize();
        var made = 0;
        Game.Assets.Add("box", () =>
        {
            made++;
            return new NodeSource("box", static node => new Node("lid", node).Add<BoxCollider>());
        });
        var box = AddressableUtility.PrefabInstantiateAsync<BoxCollider>("box");
        Assert.True(Game.StepUntil(() => box.IsCompleted, 1));
        Assert.Equal("lid", (await box)!.Node.Name);
        (await box)!.Node.Parent!.DestroyNow();
        var nothing = AddressableUtility.PrefabInstantiateAsync("no such thing");
        var second = AddressableUtility.PrefabInstantiateAsync("box");
        Assert.True(Game.StepUntil(() => nothing.IsCompleted && second.IsCompleted, 1));
        Assert.Null(await nothing);
        Assert.Equal(2, made);
    }
}
