using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.Krunet;

/// <content>How a quiz gets along with children who miss often: math lectures help more, logic lectures ask anew.</content>
public abstract partial class KrunetBaseStage
{
    /// <summary>From the fourth stage on the child knows what is asked.</summary>
    private const int StagesWithQuestion = 3;

    private const float SwellingSeconds = 2;

    /// <summary>Whether the last mistake was one that calls for stronger help.</summary>
    protected bool failGuidOn { get; private set; }

    /// <summary>Whether the question is asked anew, and hasn't been said to its end since.</summary>
    protected bool failRestartOn { get; private set; }

    /// <summary>Whether the child needs stronger help: at the sixth wrong answer, the ninth, the twelfth.</summary>
    protected bool FailGuidOnCheck() => failGuidOn = NeedsHelp;

    /// <summary>Whether the question shall be asked anew: after every second wrong answer. What was right before counts no more then.</summary>
    protected virtual bool FailRestartCheck()
    {
        failRestartOn = StageResult!.wrongCount.Value % 2 == 0;
        if (failRestartOn)
            answerCnt = 0;
        return failRestartOn;
    }

    /// <summary>
    /// Says a line of the question, unless the child knows it by now or somebody speaks already. Gives the seconds to wait for it.
    /// </summary>
    /// <param name="soundKey">The line.</param>
    /// <param name="lastNarr">Whether the question ends with it.</param>
    /// <param name="noActionOn">Whether the child hesitates: then it is said in any case.</param>
    protected virtual float PlayNarr(string soundKey, bool lastNarr = false, bool noActionOn = false)
    {
        if (Index >= StagesWithQuestion && !noActionOn && !failRestartOn)
            return 0;
        var seconds = SoundManager.Instance.IsPlayingNar ? 0 : SoundPlay(soundKey);
        failRestartOn &= !lastNarr;
        return seconds;
    }

    /// <summary>The same, to its end.</summary>
    protected Task PlayNarrCor(string soundKey, bool lastNarr = false, bool noActionOn = false) => Pause(PlayNarr(soundKey, lastNarr, noActionOn));

    /// <summary>Lets a thing pop up.</summary>
    protected static Tween Appear(Node target, float startScale = 0.7f) => target.Appear(startScale, duration: 1);

    /// <summary>Lets answers swell for a while, or until the child reacts.</summary>
    protected static async Task Swell(IEnumerable<IAnswer> answers, CancellationToken token)
    {
        IAnswer[] all = [.. answers];
        Array.ForEach(all, static answer => answer.NoReactionGuideOn(true));
        await Wait.Seconds(SwellingSeconds, token);
        Array.ForEach(all, static answer => answer.NoReactionGuideOn(false));
    }
}
