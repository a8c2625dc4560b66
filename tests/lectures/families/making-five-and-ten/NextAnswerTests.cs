using Tovana.Contents.Math.MO511.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>After a right answer the child can go on at once, while that one is still told.</summary>
public sealed class NextAnswerTests
{
    [Fact]
    public void WhoErrsWhileTheLastAnswerIsToldHearsWhy()
    {
        using var run = LectureRun.Begin("MO511");
        var stage = run.PlayTo<MO511_Stage>(static stage => stage.Index == 1);
        Join(isRight: true);
        Assert.True(SoundManager.Instance.IsPlayingNar);
        var praise = SoundManager.Instance.Line;
        Join(isRight: false);
        Assert.Equal(1, stage.StageResult!.wrongCount.Value);
        Assert.NotEqual(praise, SoundManager.Instance.Line);

        void Join(bool isRight)
        {
            var free = stage.dice.Where(static die => !die.IsConnected).ToArray();
            var (top, bottom) = free.Where(static die => die.isTop).SelectMany(top => free.Where(static die => !die.isTop), static (top, bottom) => (top, bottom))
                .First(pair => pair.top.value + pair.bottom.value == stage.whole == isRight);
            run.Game.Carry(top.Node, bottom.Node.Position);
        }
    }
}
