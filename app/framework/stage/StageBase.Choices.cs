using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Rows of answers to choose from.</content>
public partial class StageBase
{
    private const float ChosenSeconds = 0.7f, FadeSeconds = 0.4f;
    private const int OverAnswers = 100;

    /// <summary>The child finds the right one of the answers that stand there. It comes to the middle then, and the others go.</summary>
    /// <param name="why">The key of what is said of a wrong one; without it the child hears what it has chosen.</param>
    /// <param name="react">What else is seen and heard of a wrong one.</param>
    public Task<Node> Find(AnswerRow answers, string why = "", Action<Node>? react = null, string task = "") => Find(answers, _ => why, react, task);

    /// <summary>The same where each wrong answer has its own reason.</summary>
    public async Task<Node> Find(AnswerRow answers, Func<Node, string> why, Action<Node>? react = null, string task = "")
    {
        var right = answers.AnswerOf(await Find(answers.Touched, thing => answers.IsRight(answers.AnswerOf(thing)), thing => why(answers.AnswerOf(thing)), react, task));
        answers.Take(right);
        return right;
    }

    /// <summary>The child finds the right one of the numbers that a tray offers. It lies where it belongs then.</summary>
    /// <param name="react">What else is seen and heard of a wrong one.</param>
    public async Task Find(NumberTray tray, Action<Node>? react = null, string task = "") =>
        tray.Take(await Find(tray.Cards, tray.IsRight, static _ => "", react, task));

    /// <summary>What is heard of a wrong answer, and who is sad about it: <c>react: Regret(fail, friend)</c>.</summary>
    protected static Action<Node> Regret(string soundKey, ISkeletonView friend) => _ =>
    {
        SoundLoader.PlaySfxFromKey(soundKey);
        friend.State.PlayOnce("wrong");
    };

    /// <summary>Lets answers rise and asks for one of them. Ends when the child has found the right one and they have gone.</summary>
    /// <param name="friend">Who is glad about a right answer, and sad about a wrong one.</param>
    /// <param name="sounds">The keys of the effects for a right and for a wrong answer.</param>
    /// <param name="things">They swell while the question is said.</param>
    protected Task<Node> Find(AnswerRow answers, string question, SkeletonRenderer friend, (string Right, string Wrong) sounds, params IReadOnlyList<Node> things) =>
        Find(answers, question, static _ => "", friend, sounds, things);

    /// <param name="why">The key of what is said of this wrong answer; without it the child hears what it has chosen.</param>
    /// <inheritdoc cref="Find(AnswerRow, string, SkeletonRenderer, ValueTuple{string, string}, IReadOnlyList{Node})"/>
    protected async Task<Node> Find(AnswerRow answers, string question, Func<Node, string> why, SkeletonRenderer friend, (string Right, string Wrong) sounds, params IReadOnlyList<Node> things)
    {
        // A new question: help comes after as many mistakes as with the last one.
        shareData?.MindSet?.Reset();
        await answers.Rise();
        GiveTask(question, things);
        var right = await Find(answers, why, Regret(sounds.Wrong, friend), question);
        SoundLoader.PlaySfxFromKey(sounds.Right);
        friend.State.PlayOnce("correct");
        Node.Effect(Particles.Stars, order: OverAnswers).PlayOnce(right.Position);
        await Pause(ChosenSeconds);
        answers.Node.ExFadeActive(false, FadeSeconds);
        return right;
    }
}
