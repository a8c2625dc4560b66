using Tovana.VaskLab;

namespace Tovana.Kits.Tests;

/// <summary>Each thing has one place of its own.</summary>
public sealed class DragPairTests : RunningApp
{
    private readonly List<string> _told = [];
    private readonly Node[] _things, _places;
    private readonly VaskDragDropPairSystem _pairs = new();

    public DragPairTests()
    {
        SceneBasics.Add();
        (_things, _places) = (Lay("thing", 0), Lay("place", 300));
        _pairs.onDragEndEvent = end =>
        {
            _told.Add($"{end.PairItem.DragObject.Name} {end.Result}");
            end.MoveDropItem(0.3f);
        };
        _pairs.onAllDragComplete = () => _told.Add("all");
    }

    public static TheoryData<VaskDragDropPairAnswerCheckerBase> Checkers => [new VaskDragDropPairAnswerCheckerWithDistance(50), new VaskDragDropPairAnswerCheckerWithCollider()];

    [Theory]
    [MemberData(nameof(Checkers))]
    public void AWrongThingGoesHomeAndARightOneStays(VaskDragDropPairAnswerCheckerBase checker)
    {
        _pairs.Init(_things, _places, checker);
        Game.Step();
        Bring(0, to: 1);
        Assert.Equal(new Vector3(-200, 0, 0), _things[0].Position);
        Bring(0, to: 0);
        Assert.Equal(_places[0].Position, _things[0].Position);
        // It can't be taken away again.
        Drag(Middle + _places[0].Position.AsVector2(), Middle);
        Bring(1, to: 1);
        Assert.Equal(["thing0 False", "thing0 True", "thing1 True", "all"], _told);
    }

    [Fact]
    public void JustAsFarAsAllowedIsStillRight()
    {
        var checker = new VaskDragDropPairAnswerCheckerWithDistance(200);
        _things[0].Position = _places[0].Position + new Vector3(200, 0, 70);
        Assert.True(checker.IsCollide(new(_things[0], _places[0])));
        _things[0].Position += new Vector3(1, 0, 0);
        Assert.False(checker.IsCollide(new(_things[0], _places[0])));
    }

    [Fact]
    public void WhatIsInTheHandWhenAllIsOverCountsNoMore()
    {
        _pairs.Init(_things, _places, new VaskDragDropPairAnswerCheckerWithDistance(50));
        Game.Step();
        Game.Input.Press(0, Middle - new Vector2(200, 0));
        Game.Input.Move(0, Middle);
        Step(0.1f);
        _pairs.Dispose();
        Step(0.1f);
        Game.Input.Release(0, Middle);
        Step(0.1f);
        Assert.Empty(_told);
    }

    private static Node[] Lay(string name, float y) => [.. new[] { -200, 200 }.Select((x, i) =>
    {
        var node = new Node($"{name}{i}") { LocalPosition = new(x, y, 0) };
        node.Area(new(100));
        return node;
    })];

    private void Drag(Vector2 from, Vector2 to)
    {
        Game.Input.Drag(from, to).Forget();
        Step(0.5f);
    }

    private void Bring(int thing, int to)
    {
        Drag(Middle + _things[thing].Position.AsVector2(), Middle + _places[to].Position.AsVector2());
        Step(0.5f);
    }
}
