using Tovana.Contents.Exp.E2062;
using Tovana.Contents.Exp.E2062.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A robot that takes orders in a café.</summary>
public sealed class ChatbotTests : IDisposable
{
    private readonly LectureRun _run = new(new E2062Scene());

    public void Dispose() => _run.Dispose();

    [Fact]
    public void InTheChatTheRobotSaysWhatTheChildHasChosenLast()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var robot = new Robot(_run.Game, PlayStyle.Right);
        var answers = _run.Game.Scenes.Find<E2062_Stage2>(Among.All)!;
        robot.PlayUntil(() => answers.Interact is { CanInteract: true } && answers.Node.IsActive);
        foreach (var category in answers.categories)
        {
            Tap(category.Node);
            foreach (var card in category.cards)
                Tap(card);
        }
        Tap(answers.categories[0].Node);
        Tap(answers.categories[0].cards[1]);
        var said = _run.Listen();
        Tap(answers.clearClick, isLast: true);
        robot.PlayUntil(() => said.Contains(TextOf(nameof(E2062_SoundKey.ThankYou))));

        string[] chosen = [nameof(E2062_SoundKey.kr_E2062_ro_02), nameof(E2062_SoundKey.kr_E2062_ro_05), nameof(E2062_SoundKey.kr_E2062_ro_07), nameof(E2062_SoundKey.kr_E2062_ro_09)];
        Assert.Equal(chosen.Select(TextOf), said.Where(line => _run.Lecture.Sounds.Speech.Any(one => one.Key.Contains("_ro_") && one.Text == line)));
        Assert.Empty(_run.Failures);

        void Tap(Node thing, bool isLast = false)
        {
            _run.Game.Tap(thing);
            Assert.True(isLast || _run.Game.StepUntil(() => answers.Interact!.CanInteract, 20));
        }
    }

    [Fact]
    public void TheNextCardCanComeWhileTheRobotStillLooksAtTheLastOne()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var lesson = _run.Game.Scenes.Find<E2062_Stage1>(Among.All)!;
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(() => lesson.Interact is { CanInteract: true } && lesson.Node.IsActive);

        foreach (var card in lesson.table.cards)
            _run.Game.Carry(card.Node, lesson.robot.Node.Position + new Vector3(0, 290, 0));

        Assert.Equal(lesson.table.cards.Count, lesson.StageResult!.correctCount.Value);
        Assert.True(_run.Game.StepUntil(() => lesson.IsCompleted, 20));
        Assert.All(lesson.table.cards, static card => Assert.False(card.Node.IsActive));
        Assert.Empty(_run.Failures);
    }

    private string TextOf(string key) => _run.Lecture.Sounds.Speech.Single(line => line.Key == key).Text;
}
