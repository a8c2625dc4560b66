using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Answers to choose from.</content>
public partial class StageBase
{
    private const float ChosenSeconds = 0.7f, FadeSeconds = 0.4f;
    private const int OverAnswers = 100;

    /// <summary>Lets answers rise while the question is said, and ends when the child has found the right one and they have gone.</summary>
    /// <param name="friend">Who is glad about a right answer, and sad about a wrong one.</param>
    /// <param name="sounds">The keys of the effects for a right and for a wrong answer.</param>
    /// <param name="things">They swell while the question is said.</param>
    protected async Task Choose(AnswerRow answers, string question, SkeletonRenderer friend, (string Right, string Wrong) sounds, params IReadOnlyList<Node> things)
    {
        // A new question: help comes after as many mistakes as with the last one.
        shareData?.MindSet?.Reset();
        answers.Answered += Judge;
        await Task.WhenAll(answers.Rise(), Explain(question, things));
        OpenTurn();
        await Wait.While(() => answers.IsOpen, Visit);
        answers.Answered -= Judge;
        await Pause(ChosenSeconds);
        answers.Node.ExFadeActive(false, FadeSeconds);

        void Judge(Node answer, bool isRight)
        {
            if (!isRight)
            {
                MissAndHelp(sounds.Wrong, friend);
                return;
            }
            SoundLoader.PlaySfxFromKey(sounds.Right);
            friend.State.PlayOnce("correct");
            Node.Effect(Particles.Stars, order: OverAnswers).PlayOnce(answer.Position);
            CloseTurn();
            Hit();
        }
    }
}
