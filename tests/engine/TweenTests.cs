namespace Tovana.Engine.Tests;

public sealed class TweenTests : GameTests
{
    private readonly Node _node;

    public TweenTests() => _node = new Node("box");

    [Fact]
    public void FourLegsThereAndBackEndWhereTheyBegan()
    {
        var legs = 0;
        var tween = _node.MoveTo(new Vector2(100, 0), 0.5f).Ease(Ease.Linear).BackAndForth(4).OnLeg(() => legs++);
        Run(0.5f);
        Assert.Equal(100, _node.Position.X, 0.5f);
        Run(1.25f);
        Assert.Equal(50, _node.Position.X, 4f);
        Run(0.3f);
        Assert.Equal(0, _node.Position.X, 0.01f);
        Assert.Equal((4, false), (legs, tween.IsActive));
    }

    [Fact]
    public void KillingKeepsTheValueAndFreesTheAwaiterWithoutCompletion()
    {
        var completed = false;
        var tween = _node.MoveTo(new Vector2(100, 0), 1).Ease(Ease.Linear).OnComplete(() => completed = true);
        var awaiter = tween.Finished();
        Run(0.5f);
        tween.Kill();
        Run(1);
        Assert.Equal(50, _node.Position.X, 2f);
        Assert.True(awaiter.IsCompletedSuccessfully);
        Assert.False(completed);

        _node.MoveTo(new Vector2(200, 0), 1).OnComplete(() => completed = true).Complete();
        Assert.Equal((200, true), (_node.Position.X, completed));
    }

    [Fact]
    public void ASequenceRunsItsStepsInOrderInEveryLeg()
    {
        var heard = new List<string>();
        var sequence = new Sequence()
            .Then(_node.MoveTo(new Vector2(100, 0), 0.2f))
            .Then(() => heard.Add($"call at {_node.Position.X:0}"))
            .Wait(0.1f)
            .Then(_node.ScaleTo(2, 0.2f).OnComplete(() => heard.Add("scaled")))
            .Repeat(2);
        Run(0.55f);
        Assert.True(_node.Position.X < 60, "The second leg starts over.");
        Run(1);
        Assert.Equal(["call at 100", "scaled", "call at 100", "scaled"], heard);
        Assert.False(sequence.IsActive);
        Assert.Equal(2, _node.LocalScale.X);
    }

    [Fact]
    public void AZeroLengthTweenLandsBeforeTheNextPictureButNotInsideTheCall()
    {
        Game.Step();
        _node.MoveTo(new Vector2(7, 0), 0);
        Assert.Equal(0, _node.Position.X);
        Game.Step();
        Assert.Equal(7, _node.Position.X);
    }

    [Fact]
    public void ATweenEndsBeforeAWaitOfTheSameLength()
    {
        var heard = new List<string>();
        _node.MoveTo(Vector2.One, 1).OnComplete(() => heard.Add("tween"));
        Wait.Seconds(1).ContinueWith(_ => heard.Add("wait"), TaskContinuationOptions.ExecuteSynchronously);
        Run(1.1f);
        Assert.Equal(["tween", "wait"], heard);
    }

    [Theory]
    [InlineData("punch"), InlineData("shake")]
    public void SwingsEndExactlyWhereTheyBegan(string kind)
    {
        if (kind == "punch")
            _node.PunchScale();
        else
            _node.ShakePlace(new(20, 0));
        Run(0.1f);
        Assert.True(_node.LocalScale != Vector3.One || _node.LocalPosition != Vector3.Zero);
        Run(1);
        Assert.Equal((Vector3.One, Vector3.Zero), (_node.LocalScale, _node.LocalPosition));
    }
}
